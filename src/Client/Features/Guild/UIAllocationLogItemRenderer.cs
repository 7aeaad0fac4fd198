/*
 * Writes one entry of the store's gift log: the time, the receiver's name behind a fixed coloured
 * phrase, and the things given, as reward cells.
 */
namespace Sixfold;

/// <summary>What a member was given from the store.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/AllocationLogItemRenderer")]
public sealed class UIAllocationLogItemRenderer : Cell<AllocationLogValue>
{
    [Child("Time")] Label mTime;
    [Child("Info")] Label mInfo;
    [Child("Rewards")] Grid mRewards;

    protected override void Show(AllocationLogValue gift)
    {
        mTime.Text = gift.timestr;
        mInfo.Text = $"[ffff00]团长分配给[-] {Label.LiteralLine(gift.nickname)}";
        RewardCells.Fill(mRewards, RewardCells.ByNumber(gift.reward));
    }
}
