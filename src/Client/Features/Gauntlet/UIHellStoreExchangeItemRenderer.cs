/*
 * Fills a row with the first of the goods that an exchange row names, its price, a line of notes
 * and, if it cannot be bought, the reason. Show takes the count that is left from row.vo, 0
 * without one, and hands it to Note and Refusal, so that both go by the same number.
 */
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
        Show(goods, row.PriceOf(1), $"{GoodsText.InfoOf(goods)}\n{Note(row, goods, left)}", Refusal(row, left));
        // Only a usable button is renamed here; one that is refused keeps its text.
        if (mBuy.Usable)
            mBuy.Text = row.Price > 0 ? "兑换" : "领取";
    }

    /// <summary>
    /// Notes that do not apply are empty and dropped before joining. With times_day 5 and left 2
    /// the last one reads "还可以兑换2次".
    /// </summary>
    static string Note(XmlHellExchange row, ResourceValue goods, int left) => string.Join(' ', new[]
    {
        $"数量:{goods.num}",
        PartsOf(goods) is > 0 and var parts ? $"进度：{ModelManager.GetModel<GlobalModel>().Owned(goods) ?? 0}/{parts}" : "",
        row.times_day > 0 ? $"还可以兑换{left}次" : row.need_stat > 0 && row.Price == 0 ? $"得{row.need_stat}星可领" : "",
    }.Where(static note => note.Length > 0));

    /// <summary>How many fragments make a whole.</summary>
    static int PartsOf(ResourceValue goods) => goods.bid switch
    {
        ResourceType.EquipFragmentBid => XmlModel.Get<XmlItemFragment>(goods.id)?.need_part ?? 0,
        ResourceType.HeroDebrisBid => XmlModel.Get<XmlHerosDebris>(goods.id)?.compose_num ?? 0,
        _ => 0,
    };

    /// <summary>
    /// Stars are checked first: with 20 as TopStar and 30 needed it says "30星开启", whatever is left.
    /// A row without vo is not refused for its count, although left is 0 then.
    /// </summary>
    static string? Refusal(XmlHellExchange row, int left) =>
        ModelManager.GetModel<HellBattleModel>().TopStar < row.need_stat ? $"{row.need_stat}星开启"
        : left > 0 || row.vo is null ? null
        : row.Price > 0 ? ButtonState.SoldOut : ButtonState.Claimed;
}
