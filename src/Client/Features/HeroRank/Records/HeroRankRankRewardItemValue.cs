namespace Sixfold;

/// <summary>What ranks from one to another bring.</summary>
[ForScripts]
public sealed class HeroRankRankRewardItemValue
{
    public int rank1;
    public int rank2;
    public string reward = "";

    /// <summary>The title: 1 S, 2 A, 3 B.</summary>
    public int chenghao;
}
