namespace Sixfold;

/// <summary>Pieces of treasures are won from others, and put together.</summary>
[ForScripts]
public sealed partial class SnatchTreasureModel : RemoteModel
{
    /// <summary>Of endurance, for each attempt.</summary>
    internal const int Price = 2;

    /// <summary>None before it was asked for.</summary>
    public SnatchTreasureValue? snatchTreasureValue;
    public SnatchTreasureIndianaListValue snatchTreasureIndianaListValue = new();

    /// <summary>What several fights at once have brought last.</summary>
    public List<SnatchTreasureOneKeyRewardItemValue> snatchTreasureOneKeyRewardList = [];

    /// <summary>Kept for scripts.</summary>
    public SnatchTreasureStartStealValue? snatchTreasureStartStealValue;

    /// <summary>The treasure that was made last.</summary>
    public TreasureValue treasureValue = new() { num = 1 };

    /// <summary>Whether as many as possible are being made.</summary>
    public bool isOneKeyCompose;

    /// <summary>Whether fights for all pieces can be fought at one click. Scripts may grant it, too.</summary>
    public bool isCanOneKeySnatch;

    /// <summary>The piece whose owners were asked for last.</summary>
    public int selectFragId;

    int mTruceEnds;

    /// <summary>Seconds for which nobody will take anything from the player any more.</summary>
    internal int Truce
    {
        get => Math.Max(mTruceEnds - TimeHelper.ServerTime, 0);
        private set => mTruceEnds = TimeHelper.ServerTime + value;
    }

    public SnatchTreasureModel() : base(16, ActionResult.Type.LABEL)
    {
        Answer<SnatchTreasureValue>(1, treasures =>
        {
            (snatchTreasureValue, Truce) = (treasures, treasures.times);
            isCanOneKeySnatch |= treasures.quick == 1;
            NotifyAnObserver(SnatchTreasureType.GET_FRAGMENT_LIST_SUCCEED, treasures);
        });
        Answer<SnatchTreasureIndianaListValue>(2, rivals =>
        {
            snatchTreasureIndianaListValue = rivals;
            NotifyAnObserver(SnatchTreasureType.GET_INDIANA_LIST_SUCCEED, rivals);
        });
        Message<BattleFightValue>(3, record =>
        {
            if (record.actionResult is { result: 1 })
                NotifyAnObserver(SnatchTreasureType.START_STEAL_SUCCEED, record.get_frag > 0);
        });
        Answer<ASObject>(4, OnShield);
        Answer<ASObject>(5, reply =>
        {
            TakeAttempts(reply);
            NotifyAnObserver(SnatchTreasureType.ONE_CLICK_SUCCEED, snatchTreasureOneKeyRewardList);
        });
        Answer<ASObject>(6, OnComposed, refused: _ =>
        {
            isOneKeyCompose = false;
            NotifyAnObserver(SnatchTreasureType.FRAGMENT_SYNTHESIS_DEFAIL);
        });
        Answer<ASObject>(7, (reply, request) =>
        {
            TakeAttempts(reply);
            NotifyAnObserver(SnatchTreasureType.ONE_CLICK_FIVE_SUCCEED, snatchTreasureOneKeyRewardList.Exists(attempt => attempt.fragmentid == request.Int("fragmentid")));
        });
    }

    [FirstQuestion(ModuleName.SnatchTreasure)]
    static void AskFirst() => ModelManager.GetModel<SnatchTreasureModel>().DoGetFragmentList(1, 0);

    [Waits(ModuleName.SnatchTreasure)]
    static bool IsTreasureComplete() => ModelManager.GetModel<GlobalModel>().CheckTreasureFargmentCompose;

    /// <summary>Who lacks endurance is offered some.</summary>
    internal static bool HasEndurance()
    {
        if (GlobalModel.GetUser().endurace >= Price)
            return true;
        ItemAlert.Show(ItemAlert.ENDURACE, 0);
        return false;
    }

    public void DoGetFragmentList(int typeid, int treasureid) => Ask(1, new ASObject { ["typeid"] = typeid, ["treasureid"] = treasureid });

    public void DoGetIndianaList(int fragmentid)
    {
        selectFragId = fragmentid;
        Ask(2, new ASObject { ["fragmentid"] = fragmentid });
    }

    public void DoSnatchTreasure(int fragmentid, int steal_type, int steal_id) =>
        ModelManager.GetModel<BattleModel>().StartBattle(new BattleSnatchValue { fragmentid = fragmentid, steal_type = steal_type, steal_id = steal_id });

    /// <summary>Several fights at once against somebody who only passes by.</summary>
    public void DoSnatchTreasureFive(int fragmentid, int steal_type, int steal_id) =>
        Send(7, new ASObject { ["fragmentid"] = fragmentid, ["steal_type"] = steal_type, ["steal_id"] = steal_id });

    /// <param name="way">1 for a truce tablet, 2 for gold.</param>
    public void DoOpenNoWar(int way) => Send(4, new ASObject { ["way"] = way });

    public void DoOneClickSnatch(int treasureid) => Send(5, new ASObject { ["treasureid"] = treasureid });

    public void DoFragmentSynthesis(int treasureid, int num = 1) => Send(6, new ASObject { ["treasureid"] = treasureid, ["num"] = num });

    /// <summary>As many as the pieces of the chosen treasure make.</summary>
    public void DoOneKeyCompse(int treasureid)
    {
        isOneKeyCompose = true;
        DoFragmentSynthesis(treasureid, (int)GetOneKeyComposeCount());
    }

    void OnShield(ASObject reply)
    {
        LabelAlert.Show(reply["msg"] as string ?? "");
        Truce = reply.Int("times");
        if (snatchTreasureValue is { } value)
            (value.times, value.num) = (Truce, reply.Int("num"));
        NotifyAnObserver(SnatchTreasureType.OPEN_NO_WAR_SUCCEED, reply.Int("times"));
    }

    void TakeAttempts(ASObject reply)
    {
        snatchTreasureOneKeyRewardList = ObjectHelper.Get<List<SnatchTreasureOneKeyRewardItemValue>>(reply["oneclick"]) ?? [];
        for (var i = 0; i < snatchTreasureOneKeyRewardList.Count; i++)
            snatchTreasureOneKeyRewardList[i].index = i + 1;
    }

    void OnComposed(ASObject reply, ASObject request)
    {
        var count = request.Int("num");
        (treasureValue.item_id, isOneKeyCompose) = (request.Int("treasureid"), false);
        if (GetOneKeyComposeCount() == count)
            NotifyAnObserver(SnatchTreasureType.UPDATE_TREASURE_COMPOSE_STATE, false);
        NotifyAnObserver(SnatchTreasureType.FRAGMENT_SYNTHESIS_SUCCEED, count);
    }
}
