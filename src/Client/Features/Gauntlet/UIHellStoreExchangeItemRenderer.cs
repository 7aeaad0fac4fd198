namespace Sixfold;

/// <summary>Something that tallies buy, or that enough stars have earned.</summary>
[ForScripts]
[OnTemplate("HellStoreNew/HellStoreExchangeItemRenderer")]
public sealed class UIHellStoreExchangeItemRenderer : SaleRow<XmlHellExchange>
{
    protected override string BuyEvent => "Exchange_item";

    protected override void Show(XmlHellExchange row)
    {
        if (ResourceValue.ParseAll(row.exchage_things) is not [var goods, ..])
            return;
        var left = row.vo?.times ?? 0;
        Show(goods, row.PriceOf(1), Note(row, left), Refusal(row, left));
        if (mBuy.Usable)
            mBuy.Text = row.Price > 0 ? "兑换" : "领取";
    }

    static string Note(XmlHellExchange row, int left) =>
        row.times_day > 0 ? $"今日还可以兑换{left}次"
        : row.need_stat > 0 && row.Price == 0 ? $"一次闯关得到{row.need_stat}颗星"
        : "";

    static string? Refusal(XmlHellExchange row, int left) =>
        ModelManager.GetModel<HellBattleModel>().TopStar < row.need_stat ? $"{row.need_stat}星开启"
        : left > 0 || row.vo is null ? null
        : row.Price > 0 ? ButtonState.SoldOut : ButtonState.Claimed;
}
