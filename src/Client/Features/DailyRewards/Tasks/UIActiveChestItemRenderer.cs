/*
 * Draws a chest by its state: the points it needs, a mark once it is claimed, and a moving picture
 * with an effect while it is ready. A touch opens a preview of the reward, and the popup's
 * callback raises the event that asks for it.
 */
namespace Sixfold;

/// <summary>A chest that opens with the points of the day. A touch shows what is in it.</summary>
[ForScripts]
[OnTemplate("BecomeStrong/ActiveChestItemRenderer")]
public sealed class UIActiveChestItemRenderer : Cell<List_scoreValue>
{
    [Child("Chest")] Turn mTween;
    [Child("ActivityNum")] Label mActivityNum;
    [Child("OverLabel")] SceneObject mOverLabel;
    [Child("Effect")] SceneObject mEffect;

    protected override void Show(List_scoreValue chest)
    {
        if (XmlModel.Get<XmlEverydayGift>(chest.id) is not { } row)
            return;
        var (isReady, isOpen) = (chest.finish == List_taskValue.Ready, chest.finish == List_taskValue.Claimed);
        mActivityNum.Text = row.vitality_limit.ToString();
        mOverLabel.Active = isOpen;
        mEffect.Active = mTween.Enabled = isReady;
        // A chest that has stopped moving must not stay at a slant.
        if (!isReady)
            mTween.Object.Turn = 0;
    }

    protected override void OnClick()
    {
        if (Record is not { } chest || XmlModel.Get<XmlEverydayGift>(chest.id) is not { } row)
            return;
        // The flag is true only for a ready chest, and the button's text differs only for a
        // claimed one.
        RewardPreviewPopup.Show(RewardCells.ByKind(ResourceValue.ParseAll(row.vitality_reward)), $"{row.vitality_limit}活跃宝箱", "[00FF00]完成每日任务收集活跃度可获得奖励：[-]", "",
            _ => eventHandler?.Invoke(BecomeStrongEventType.ACTIVE_RECEIVE_AWARD, chest.id), 0, chest.finish == List_taskValue.Ready, chest.finish == List_taskValue.Claimed ? "已领取" : "领取");
    }
}
