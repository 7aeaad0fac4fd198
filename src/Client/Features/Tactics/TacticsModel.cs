namespace Sixfold;

/// <summary>What can be done with tactics. They share one level; one of them is in use.</summary>
[ForScripts]
public sealed partial class TacticsModel : Model
{
    const int module = 31;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    TacticsValue? mActiveTactics;
    TacticsValue? mSelectTactics;

    public TacticsModel()
    {
        mSocketManager.RegisterCallback(module, 2, ComposeCallback, true);
        mSocketManager.RegisterCallback(module, 3, ActiveCallback, true);
        mSocketManager.RegisterCallback(module, 4, StrengthenCallback, true);
        mSocketManager.RegisterCallback(module, 5, AbsorbCallback, true);
        mSocketManager.RegisterCallback(module, 10, StrengthenCallback, true);
    }

    /// <summary>The one that the line-up fights with.</summary>
    public TacticsValue? ActiveTactics
    {
        get => mActiveTactics;
        set => mActiveTactics = value;
    }

    /// <summary>The one on the screen.</summary>
    public TacticsValue? SelectTactics
    {
        get => mSelectTactics;
        set => mSelectTactics = value;
    }

    public void DoCompose(int fragID, int tacticsID) => mSocketManager.PushMessage(module, 2, new ASObject { ["fargment_id"] = fragID, ["form_id"] = tacticsID });

    public void DoActive(int tid) => mSocketManager.PushMessage(module, 3, new ASObject { ["tid"] = tid });

    public void DoStrengthenMore(int tid) => mSocketManager.PushMessage(module, 4, new ASObject { ["tid"] = tid });

    /// <param name="fragTID">The stack of scrolls; 0 pays gold for the next level.</param>
    public void DoStrengthenOnce(int tid, int fragTID, long num) => mSocketManager.PushMessage(module, 10, new ASObject { ["tid"] = tid, ["fargment_tid"] = fragTID, ["num"] = num });

    public void DoAbsorb(int tid, int stid) => mSocketManager.PushMessage(module, 5, new ASObject { ["tid"] = tid, ["stid"] = stid });

    void ComposeCallback(ASObject? reply, ASObject? request)
    {
        var status = ObjectHelper.Get<ActionResult>(reply?["actionResult"]);
        if (!ActionResult.Check(status, false, true))
            return;
        LabelAlert.Show(status.msg);
        var composed = Listed(reply).FirstOrDefault() is { } first ? mGlobalModel.UpdateTactics(first) : null;
        if (composed is not null)
        {
            if (composed.is_on == 1)
                mActiveTactics = composed;
            mCombineTactics?.Add(composed);
            mFragments = null;
        }

        NotifyAnObserver(TacticsEventType.COMPOSE_SUCCEED, composed);
    }

    void ActiveCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, ActionResult.Type.LABEL))
            return;
        LabelAlert.Show("成功出战");
        mActiveTactics = mGlobalModel.GetTacticsByTID(request?.Int("tid") ?? 0);
        foreach (var tactics in mGlobalModel.Tactics)
            tactics.is_on = tactics == mActiveTactics ? 1 : 0;
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        NotifyAnObserver(TacticsEventType.ACTIVE_SUCCEED, mActiveTactics);
    }

    void StrengthenCallback(ASObject? reply, ASObject? request) => OnGrown(reply, TacticsEventType.STRENGTHEN_SUCCEED, grown => mGlobalModel.UpdateAllTactics(grown[0]));

    void AbsorbCallback(ASObject? reply, ASObject? request) => OnGrown(reply, TacticsEventType.ABSORB_SUCCEED, grown => grown.ForEach(tactics => mGlobalModel.UpdateTactics(tactics)));

    /// <summary>Tells what the first of them has gained.</summary>
    void OnGrown(ASObject? reply, string eventName, Action<List<TacticsValue>> store)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            return;
        var gained = new ASObject();
        if (Listed(reply) is [var first, ..] grown && mGlobalModel.GetTacticsByTID(first.tid) is { } known)
        {
            gained["exp"] = TacticsHelper.CalculateExperience(first) - TacticsHelper.CalculateExperience(known);
            gained["level"] = first.level - known.level;
            store(grown);
        }

        NotifyAnObserver(eventName, gained);
    }

    static List<TacticsValue> Listed(ASObject? reply) => ObjectHelper.Get<List<TacticsValue>>(reply?["formList"]);
}
