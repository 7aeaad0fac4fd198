namespace Sixfold;

/// <summary>What a place of the ranking brings in the end.</summary>
[ForScripts]
public sealed class LimitGiftValue
{
    public int rank;
    public List<LimitRewardValue> awardVO = [];
}
