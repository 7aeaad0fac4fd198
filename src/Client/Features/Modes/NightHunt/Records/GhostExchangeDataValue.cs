namespace Sixfold;

/// <summary>What so much bounty brings.</summary>
[ForScripts]
public sealed class GhostExchangeDataValue
{
    /// <summary>Key of <see cref="XmlGhostExchange"/>.</summary>
    public int exid;

    /// <summary>0 not reached, 1 to claim, 2 claimed.</summary>
    public int status;
    public int ghost_need;
    public ResourceValue? reward;
}
