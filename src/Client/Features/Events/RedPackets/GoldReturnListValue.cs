using System.Globalization;

namespace Sixfold;

/// <summary>The packet of one day.</summary>
[ForScripts]
public sealed class GoldReturnListValue
{
    public int day;

    /// <summary>The share of what was spent.</summary>
    public string retv;

    /// <summary>0 not yet, 1 ready, 2 claimed.</summary>
    public int give;

    /// <summary>Spent on that day.</summary>
    public int gold;

    /// <summary>Days of the event that are over.</summary>
    public int curday;

    internal float Share => float.TryParse(retv, CultureInfo.InvariantCulture, out var share) ? share : 0;

    internal int Worth => (int)(gold * Share);

    /// <summary>Nothing will come into it any more.</summary>
    internal bool IsOver => curday >= day;

    internal bool IsEmpty => IsOver && Worth == 0;
}
