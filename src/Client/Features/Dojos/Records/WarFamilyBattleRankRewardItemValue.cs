namespace Sixfold;

/// <summary>What a place in a dojo brings.</summary>
[ForScripts]
public sealed class WarFamilyBattleRankRewardItemValue
{
    /// <summary>1 to 3 are places, 4 is luck.</summary>
    public int index;
    public string reward = "";
}
