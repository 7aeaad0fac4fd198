namespace Sixfold;

/// <summary>A <see cref="VipWeekShopValue"/>.</summary>
[ForScripts]
[OnTemplate("VipWelfare/VipWelfareWeekItemRenderer")]
public sealed class UIVipWelfareWeekItemRenderer : BundleRow<VipWeekShopValue>
{
    protected override string GetEvent => "OnClickBuy";

    protected override void Show(VipWeekShopValue pack)
    {
        var rank = UserText.Vip(pack.id);
        Show($"{rank}专属大礼包  剩余次数:[00ff00]{pack.hnum}[-]/{pack.pnum}", RewardCells.ByKind(pack.list), 1);
        Sell(ResourceValue.Gold(pack.gold), FullPrice(pack.id), GlobalModel.GetUser().vip_lv < pack.id ? $"需{rank}" : pack.hnum < 1 ? "已兑换" : null);
        if (mGet.Usable)
            mGet.Text = "兑换";
    }

    /// <summary>The first of the rank's packs says it last: "9,99902,290,580".</summary>
    static int FullPrice(int rank)
    {
        var first = TableText.Rows(XmlModel.Get<XmlVip>(rank)?.vip_weekbuy).FirstOrDefault();
        return first is [_, _, _, var price, ..] ? (int)price : 0;
    }
}
