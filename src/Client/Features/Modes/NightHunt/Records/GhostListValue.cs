namespace Sixfold;

/// <summary>How the night's hunt stands.</summary>
[ForScripts]
public sealed class GhostListValue
{
    public ActionResult? actionResult;

    /// <summary>Price of other suspects once none are free any more.</summary>
    public int gold;

    /// <summary>Catches used today, and how many there are.</summary>
    public int cur;
    public int max;

    /// <summary>Bounty so far.</summary>
    public int num;
    public GhostTargetListValue? target;

    /// <summary>What a whole set brings besides.</summary>
    public int ghost_gas;
    public List<GhostChooseValue> choose = [];

    /// <summary>Resets used today.</summary>
    public int reset_num;

    /// <summary>The row of <see cref="XmlGhostSp"/> after this one has the price of catching the rest at once.</summary>
    public int proc_target;

    /// <summary>Free refreshes: used, and granted.</summary>
    public int[] fs = [];

    internal int CatchesLeft => Math.Max(0, max - cur);

    internal int FreeLeft => fs is [var used, var granted, ..] ? Math.Max(0, granted - used) : 0;

    internal List<GhostTargetValue> Targets => target?.list ?? [];
}
