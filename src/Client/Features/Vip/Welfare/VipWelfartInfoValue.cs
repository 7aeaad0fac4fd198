namespace Sixfold;

/// <summary>The gift of a day that a VIP level brings.</summary>
[ForScripts]
public sealed class VipWelfartInfoValue
{
    public int vip_lv;

    /// <summary>1 can be claimed, 2 has been; 0 for a level that the player doesn't have yet.</summary>
    public int rewardStatue;
}
