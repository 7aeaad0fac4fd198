/*
 * Fills one sale row by joining the arena's record, which tells how many are left, with the table
 * row of the same id, which tells goods, price and needed rank. A row without goods in the table
 * leaves the cell as it was.
 */
namespace Sixfold;

/// <summary>Something that reputation or badges buy.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaExchangeItemRenderer")]
public sealed class UIArenaExchangeItemRenderer : SaleRow<ArenaExchangeListValue>
{
    [Child("Item")] UIGoodsItemRenderer mIcon;
    [Child("LimitLabel")] Label mLimit;

    protected override string BuyEvent => ArenaEventType.EXCHANGE_ITEM;

    protected override void Show(ArenaExchangeListValue row)
    {
        if (XmlModel.Get<XmlRankingExchange>(row.exid) is not { exchage_things.Length: > 0 } goods)
            return;
        var own = ModelManager.GetModel<ArenaModel>().athleticsVal ?? new ArenaAthleticsValue();
        // A price in badges goes before one in reputation, and the player's purse is picked to
        // match.
        var (money, price, owned) = goods.exchange_cost_hz > 0 ? (MajorType.Medal, goods.exchange_cost_hz, own.medal) : (MajorType.Prestige, goods.exchange_cost, own.score);
        var note = goods.times_limit_every > 0 ? $"(本日还可兑换{row.extime}次)" : goods.times_limit > 0 ? $"(共可兑换{row.extime}次)" : "";
        var thing = ResourceValue.ParseAll(goods.exchage_things)[0];
        // Rank is tested before stock: rank 30 with need_rank 10 reads 前10名 even when extime is 0.
        Show(thing, ResourceValue.Of(money, price), $"{GoodsText.InfoOf(thing)}\n数量:{thing.num}{note}",
            !goods.IsOpenTo(own.order_num) ? $"前{goods.need_rank}名" : row.extime < 1 ? ButtonState.SoldOut : null, owned);
        mIcon.eventHandler = (_, item) => eventHandler?.Invoke(ArenaEventType.SHOW_HERO, item);
        mLimit.Text = goods.need_rank > 0 ? $"竞技场{goods.need_rank}" : "";
        if (mBuy.Usable)
            mBuy.Text = "兑换";
    }
}
