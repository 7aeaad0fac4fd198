namespace Sixfold;

/// <summary>The row of a reward for wins.</summary>
[ForScripts]
public sealed class HeroRankWinItemValue
{
    public OpenWinArenaValue info = new();
    public int winNum;
}
