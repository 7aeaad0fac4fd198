namespace Sixfold;

/// <summary>A row of the arena's exchange.</summary>
[ForScripts]
public sealed class ArenaExchangeListValue
{
    public int exid;
    public string exname = "";

    /// <summary>1 when several can be had at once.</summary>
    public int moretimes;

    /// <summary>How many are left.</summary>
    public int extime;
}
