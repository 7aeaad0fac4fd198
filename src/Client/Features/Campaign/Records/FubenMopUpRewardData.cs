namespace Sixfold;

/// <summary>What a sweep has brought in all.</summary>
[ForScripts]
public sealed class FubenMopUpRewardData
{
    public int silverNum;
    public int soulNum;
    public int expNum;
    public int difficulty;

    /// <summary>Of <see cref="ItemValue"/>.</summary>
    public ListCollection itemList = new();
}
