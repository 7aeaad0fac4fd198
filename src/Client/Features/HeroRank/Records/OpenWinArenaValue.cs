namespace Sixfold;

/// <summary>What a number of wins brings.</summary>
[ForScripts]
public sealed class OpenWinArenaValue
{
    /// <summary>How many wins it takes.</summary>
    public int id;
    public List<ResourceValue> reward = [];

    /// <summary>1 can be claimed, 2 has been.</summary>
    public int reach;
}
