/*
 * Draws one day's packet from its state, its worth and the days that are over. A tap only hands
 * the record to the page, which shares IsSealed so that its messages match the status here.
 */
namespace Sixfold;

/// <summary>The packet of one day.</summary>
[ForScripts]
[OnTemplate("DayRedPacket/DayRedPacketItemRenderer")]
public sealed class UIDayRedPacketItemRenderer : Cell<GoldReturnListValue>
{
    /// <summary>
    /// With curday at 5 the seventh packet is still sealed; at 6 it can promise tomorrow.
    /// </summary>
    const int lastDay = 7;

    [Child("Name")] Label mName;
    [Child("Gold")] Label mGold;
    [Child("Status")] Label mStatus;
    [Child("GetLabel")] SceneObject mGetLabel;
    [Child("Box")] SceneObject mBox;
    [Child("Reward")] SceneObject mReward;

    /// <summary>The last packet stays closed until the others are through.</summary>
    internal static bool IsSealed(GoldReturnListValue packet) => packet is { day: lastDay, curday: < lastDay - 1 };

    protected override void Show(GoldReturnListValue packet)
    {
        mName.Text = $"第{packet.day}天红包";
        mGold.Text = $"{packet.Worth}";
        mGetLabel.Active = packet.give == 2;
        // A ready packet shows the reward even when worth 0, one not yet ready only from 1 gold
        // on. A claimed one shows neither reward nor box.
        mReward.Active = packet.give == 1 || (packet.give == 0 && packet.Worth > 0);
        mBox.Active = packet.give == 0 && packet.Worth <= 0;
        mGold.Object.Active = mReward.Active;
        mStatus.Text = packet.give switch
        {
            2 => "",
            1 => "[00ff00]可领取[-]",
            _ when packet.IsEmpty => "空红包",
            _ => packet.Worth <= 0 || IsSealed(packet) ? "未开启" : "[00ff00]明天可领[-]",
        };
    }

    protected override void OnClick() => eventHandler?.Invoke("OnClickReward", Record);
}
