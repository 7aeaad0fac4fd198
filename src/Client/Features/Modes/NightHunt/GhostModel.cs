namespace Sixfold;

/// <summary>The night hunt: suspects are caught, four wanted ones make a set, and the bounty brings rewards.</summary>
[ForScripts]
public sealed class GhostModel : RemoteModel
{
    public GhostListValue? ghostListValue;
    public List<GhostExchangeDataValue> ghostExchangeDataValue = [];

    /// <summary>Where the suspect of the last catch stands.</summary>
    public int selectGhostPos;

    /// <summary>Meanwhile nobody else can be caught.</summary>
    public bool isShowingEffect;

    /// <summary>Of the present set.</summary>
    public int nowCatchedGhost;

    /// <summary>Price of other rewards.</summary>
    public int refreshCost;

    /// <summary>The list that has just come follows a set that was caught at once.</summary>
    public bool isAfterOneKeyCatch;

    /// <summary>Scripts clear it before they ask for the rewards alone: then nothing is said of whether one waits, until the next list.</summary>
    public bool isCheckHasCanExchange = true;

    /// <summary>Set by scripts, and cleared when the screen closes.</summary>
    public bool isNeedShowEffect;

    public GhostModel() : base(7)
    {
        Answer<GhostListValue>(1, ShowList, ActionResult.Type.ALERT);
        Answer<GhostListValue>(2, OnCaught, refused: OnFailed);
        Answer<GhostListValue>(3, ShowList, ActionResult.Type.ALERT);
        Answer<ASObject>(4, OnExchange, ActionResult.Type.ALERT);
        Answer<ASObject>(5, OnClaimed);
        Answer<ASObject>(6, OnOtherRewards, ActionResult.Type.ALERT);
        Answer<GhostListValue>(7, OnAllCaught, refused: OnFailed);
        Answer<ASObject>(8, OnReset);
    }

    public static ListCollection GetGhostRewardPreviews => new(XmlModel.GetAll<XmlGhostExchange>()
        .Select(static row => new GhostRewardPreviewValue { target = row.ghost_need, list = ResourceValue.ParseAll(row.reflesh_best) }).ToArray());

    public void DoGetGhostList() => Ask(1);

    public void DoCatchGhost(int pos, int targetid)
    {
        selectGhostPos = pos;
        Send(2, new ASObject { ["pos"] = pos });
    }

    public void DoRefreshChoose() => Send(3);

    public void DoOpenExchange() => Ask(4);

    /// <summary>Everything that is ready, whichever step is named.</summary>
    public void DoGhostExchange(int exid) => Send(5);

    public void DoRefreshExchange() => Send(6);

    public void DoOneKeyGetGhost() => Send(7);

    public void DoResetCatchTime() => Send(8);

    public bool CheckHasCanExchange() => ghostExchangeDataValue.Exists(static row => row.status == 1);

    /// <summary>The first who is still free; 0 when all are caught.</summary>
    public int GetLastTargetId() => ghostListValue?.Targets.Find(static target => target.status == 0)?.target ?? 0;

    void ShowList(GhostListValue list)
    {
        Take(list);
        NotifyAnObserver(GhostEventType.GET_GHOST_LIST_SUCCEED, list);
    }

    void OnCaught(GhostListValue list)
    {
        Take(list);
        NotifyAnObserver(GhostEventType.CATCH_GHOST_SUCCEED, list);
    }

    void OnAllCaught(GhostListValue list)
    {
        isAfterOneKeyCatch = true;
        ShowList(list);
    }

    void OnFailed() => NotifyAnObserver(GhostEventType.CATCH_GHOST_FAILED, ghostListValue);

    void Take(GhostListValue list)
    {
        (ghostListValue, isCheckHasCanExchange) = (list, true);
        foreach (var suspect in list.choose)
            if (list.Targets.Exists(target => target.target == suspect.targetid && target.status == 0))
                suspect.status = 1;
        nowCatchedGhost = list.Targets.Count(static target => target.status == 1);
        DoOpenExchange();
    }

    void OnExchange(ASObject reply)
    {
        ghostExchangeDataValue = ObjectHelper.Get<List<GhostExchangeDataValue>>(reply["change"]);
        refreshCost = reply.Int("gold");
        if (isCheckHasCanExchange)
            NotifyAnObserver(GhostEventType.HAS_CAN_EXCHANGE, CheckHasCanExchange());
        NotifyAnObserver(GhostEventType.OPEN_EXCHANGE_SUCCEED, ghostExchangeDataValue);
        GlobalModel.GetUser().SetMark(Marks.Ghosts, CheckHasCanExchange() || ghostListValue?.CatchesLeft > 0 ? 1 : 0);
    }

    void OnClaimed(ASObject reply)
    {
        RewardPopup.Show([.. ghostExchangeDataValue.Where(static row => row.status == 1).Select(static row => row.reward).OfType<ResourceValue>()]);
        DoOpenExchange();
    }

    void OnOtherRewards(ASObject reply)
    {
        LabelAlert.Show("刷新成功");
        DoOpenExchange();
    }

    void OnReset(ASObject reply)
    {
        DoGetGhostList();
        NotifyAnObserver(GhostEventType.RESET_CATCH_SUCCEED);
    }
}
