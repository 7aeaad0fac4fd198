namespace Sixfold;

/// <summary>What it takes to have a place's fights back.</summary>
[ForScripts]
public sealed class DungeonGoldBuyFightData
{
    /// <summary>Tokens that the player owns.</summary>
    public int num;
    public int gold;
    public int proc_count;
}
