/*
 * Sends the player's requests about tactics, brings the answers into the global model and then
 * tells the screens by an event. The number given to Send matches the one under which the
 * constructor registers the handler with Answer. Strengthening and absorbing share OnGrown, which
 * measures the gain before storing. The tactics belong to mGlobalModel; this class keeps the
 * active one, the selected one and cached lists, which must be renewed when a change affects what
 * belongs in them.
 */
namespace Sixfold;

/// <summary>What can be done with tactics. They share one level; one of them is in use.</summary>
[ForScripts]
public sealed partial class TacticsModel : RemoteModel
{
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    TacticsValue? mActiveTactics;
    TacticsValue? mSelectTactics;

    public TacticsModel() : base(31)
    {
        Answer<ASObject>(2, OnComposed);
        Answer<ASObject>(3, OnChosen);
        Answer<ASObject>(4, OnStrengthened);
        // Absorbing stores each tactic of the reply by itself, while OnStrengthened hands only the
        // first one to UpdateAllTactics.
        Answer<ASObject>(5, reply => OnGrown(reply, TacticsEventType.ABSORB_SUCCEED, grown => grown.ForEach(tactics => mGlobalModel.UpdateTactics(tactics))));
        Answer<ASObject>(10, OnStrengthened);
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

    public void DoCompose(int fragID, int tacticsID) => Send(2, new ASObject { ["fargment_id"] = fragID, ["form_id"] = tacticsID });

    public void DoActive(int tid) => Send(3, new ASObject { ["tid"] = tid });

    public void DoStrengthenMore(int tid) => Send(4, new ASObject { ["tid"] = tid });

    /// <param name="fragTID">The stack of scrolls; 0 pays gold for the next level.</param>
    public void DoStrengthenOnce(int tid, int fragTID, long num) => Send(10, new ASObject { ["tid"] = tid, ["fargment_tid"] = fragTID, ["num"] = num });

    public void DoAbsorb(int tid, int stid) => Send(5, new ASObject { ["tid"] = tid, ["stid"] = stid });

    void OnComposed(ASObject reply)
    {
        LabelAlert.Show(ObjectHelper.Get<ActionResult>(reply["actionResult"]).msg);
        AudioManager.GetInstance().PlaySound("use_fragment");
        var composed = Listed(reply).FirstOrDefault() is { } first ? mGlobalModel.UpdateTactics(first) : null;
        if (composed is not null)
        {
            if (composed.is_on == 1)
                mActiveTactics = composed;
            // Only a list that is already built is extended; a null one is filled from the global
            // model when it is next asked for.
            mCombineTactics?.Add(composed);
            // A composed tactic no longer reserves its scrolls, so there may now be more of them
            // to learn from.
            mFragments = null;
        }

        NotifyAnObserver(TacticsEventType.COMPOSE_SUCCEED, composed);
    }

    void OnChosen(ASObject reply, ASObject request)
    {
        LabelAlert.Show("成功出战");
        mActiveTactics = mGlobalModel.GetTacticsByTID(request.Int("tid"));
        foreach (var tactics in mGlobalModel.Tactics)
            tactics.is_on = tactics == mActiveTactics ? 1 : 0;
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        NotifyAnObserver(TacticsEventType.ACTIVE_SUCCEED, mActiveTactics);
    }

    void OnStrengthened(ASObject reply) => OnGrown(reply, TacticsEventType.STRENGTHEN_SUCCEED, grown => mGlobalModel.UpdateAllTactics(grown[0]));

    /// <summary>Tells what the first of them has gained.</summary>
    void OnGrown(ASObject reply, string eventName, Action<List<TacticsValue>> store)
    {
        var gained = new ASObject();
        if (Listed(reply) is [var first, ..] grown && mGlobalModel.GetTacticsByTID(first.tid) is { } known)
        {
            // Compares totals, because exp counts only from the current level. If level 2 takes
            // 100, going from level 1 with 50 to level 2 with 30 gains 130 - 50 = 80. This has to
            // come before store, which may change known.
            gained["exp"] = TacticsHelper.CalculateExperience(first) - TacticsHelper.CalculateExperience(known);
            gained["level"] = first.level - known.level;
            store(grown);
        }

        // Sent even when the reply lists nothing or the tactic is not known; gained is then empty.
        NotifyAnObserver(eventName, gained);
    }

    static List<TacticsValue> Listed(ASObject reply) => ObjectHelper.Get<List<TacticsValue>>(reply["formList"]);
}
