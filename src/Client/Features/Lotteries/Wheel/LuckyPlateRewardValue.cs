namespace Sixfold;

[ForScripts]
public sealed class LuckyPlateRewardValue
{
    public ResourceValue rewardinfo;

    /// <summary>Its place on the wheel.</summary>
    public int inkey;
}
