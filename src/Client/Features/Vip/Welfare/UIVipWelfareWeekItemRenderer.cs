namespace Sixfold;

/// <summary>A <see cref="VipWeekShopValue"/>.</summary>
[ForScripts]
[OnTemplate("VipWelfare/VipWelfareWeekItemRenderer")]
public sealed class UIVipWelfareWeekItemRenderer : BundleRow<VipWeekShopValue>
{
    protected override string GetEvent => "OnClickBuy";

    protected override void Show(VipWeekShopValue pack)
    {
        var (rank, isAhead) = (UserText.Vip(pack.id), GlobalModel.GetUser().vip_lv < pack.id);
        Show($"{rank}专属大礼包  剩余次数:[00ff00]{pack.hnum}[-]/{pack.pnum}", RewardCells.ByKind(pack.list), 1);
        Sell(ResourceValue.Gold(pack.gold), pack.oldgold, isAhead ? $"需{rank}" : pack.hnum < 1 ? ButtonState.SoldOut : null, isAhead);
    }
}
