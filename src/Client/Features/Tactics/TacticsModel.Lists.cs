namespace Sixfold;

public sealed partial class TacticsModel
{
    List<TacticsValue>? mTactics;
    List<TacticsValue>? mCombineTactics;
    ListCollection? mFragments;

    /// <summary>Composed ones first.</summary>
    public List<TacticsValue> GetAllTactics()
    {
        if (mTactics is null)
        {
            mTactics = [.. mGlobalModel.Tactics.Order(TacticsValueComparer.Instance)];
            mActiveTactics = mGlobalModel.GetTacticsByActive();
        }

        return mTactics;
    }

    public List<TacticsValue> GetAllCombineTactics() => mCombineTactics ??= mGlobalModel.Tactics.FindAll(static tactics => tactics.combine == 1);

    /// <summary>The one that can be composed next; none when there is nothing left to learn.</summary>
    public TacticsValue? GetNextCombineTactics() =>
        GetTacticsByFid(GetAllCombineTactics().Select(static tactics => XmlModel.Get<XmlFormation>(tactics.fid)?.next_formation ?? 0).DefaultIfEmpty().Max());

    public TacticsValue? GetTacticsByFid(int fid) => mGlobalModel.GetTacticsByID(fid);

    /// <summary>Those that another one can learn from.</summary>
    public ListCollection GetAbsorbTactics(int tid) =>
        new(GetAllTactics().FindAll(tactics => tactics.combine == 1 && tactics.tid != tid && (tactics.exp > 0 || tactics.level > 1)));

    /// <summary>Scrolls that no tactic waits for, the best first; that one is selected.</summary>
    public ListCollection GetAllFragments()
    {
        if (mFragments is not null)
            return mFragments;
        mFragments = new ListCollection(mGlobalModel.TacticsFragmenets.FindAll(IsFood).OrderByDescending(static scrolls => scrolls.item_id).ToArray());
        foreach (var scrolls in mFragments.OfType<TacticsFragmentValue>())
            scrolls.selected = scrolls == mFragments[0];
        return mFragments;
    }

    /// <summary>Whether tactics may learn from it.</summary>
    public bool IsFood(TacticsFragmentValue scrolls) =>
        XmlModel.Get<XmlFormationFragment>(scrolls.item_id) is { } row && !TacticsHelper.IsReserved(row, mGlobalModel.Tactics);

    public TacticsValue? GetActiveCombineTactics() => GetAllCombineTactics().Find(static tactics => tactics.is_on == 1);

    public TacticsValue? GetActiveTactics() => GetAllTactics().Find(static tactics => tactics.is_on == 1);

    public TacticsFragmentValue? GetFragmentByTID(int tid) => mFragments?.OfType<TacticsFragmentValue>().FirstOrDefault(scrolls => scrolls.etid == tid);

    public TacticsFragmentValue? GetSelectFragment() => mFragments?.OfType<TacticsFragmentValue>().FirstOrDefault(static scrolls => scrolls.selected);

    /// <summary>The lists are made anew when they are next asked for.</summary>
    public void Clear()
    {
        mTactics = mCombineTactics = null;
        mFragments = null;
    }
}
