namespace Sixfold;

/// <summary>What it costs to draw the day's bonus the first, second, third time.</summary>
[ForScripts]
public sealed class XmlFightdayAttribute : IXmlRecord
{
    public int id;
    public string cost;

    /// <summary>All draws after the last row cost what that one says.</summary>
    [NotForScripts]
    public static ResourceValue? PriceOf(int draw, IReadOnlyList<XmlFightdayAttribute> rows) =>
        rows.Count > 0 ? ResourceValue.Parse(rows[Math.Min(draw, rows.Count) - 1].cost) : null;
}
