namespace Sixfold;

/// <summary>What one fight of a sweep has brought.</summary>
[ForScripts]
public sealed class RewardInfoVO
{
    public FubenRewardVO[] rewardinfo = [];
    public FubenRewardVO[] spoils = [];
    public FubenRewardVO[] luckyinfo = [];
}
