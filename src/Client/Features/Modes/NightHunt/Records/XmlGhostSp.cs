namespace Sixfold;

/// <summary>What it costs to catch the rest of a set at once.</summary>
[ForScripts]
public sealed class XmlGhostSp : IXmlRecord
{
    public int id;

    /// <summary>How many are still free.</summary>
    public int ghost_else;
    public int oneclick_cost;
}
