namespace Sixfold;

/// <summary>A <see cref="VipWelfartInfoValue"/>.</summary>
[ForScripts]
[OnTemplate("VipWelfare/VipWelfareItemRenderer")]
public sealed class UIVipWelfareItemRenderer : RewardRow<VipWelfartInfoValue>
{
    protected override void Show(VipWelfartInfoValue gift)
    {
        Show($"{UserText.Vip(gift.vip_lv)} 每日福利", RewardCells.ByKind(VipWelfareModel.GiftOf(gift.vip_lv)), gift.rewardStatue);
        if (gift.rewardStatue == 0)
            mGet.Offer("充值");
    }
}
