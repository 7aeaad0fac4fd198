namespace Sixfold;

/// <summary>Something that reputation or badges buy.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaExchangeItemRenderer")]
public sealed class UIArenaExchangeItemRenderer : SaleRow<ArenaExchangeListValue>
{
    protected override string BuyEvent => ArenaEventType.EXCHANGE_ITEM;

    protected override void Show(ArenaExchangeListValue row)
    {
        if (XmlModel.Get<XmlRankingExchange>(row.exid) is not { exchage_things.Length: > 0 } goods)
            return;
        var rank = ModelManager.GetModel<ArenaModel>().athleticsVal?.order_num ?? 0;
        var price = goods.exchange_cost_hz > 0 ? (MajorType.Medal, goods.exchange_cost_hz) : (MajorType.Prestige, goods.exchange_cost);
        var note = goods.times_limit_every > 0 ? $"(本日还可兑换{row.extime}次)" : goods.times_limit > 0 ? $"(共可兑换{row.extime}次)" : "";
        Show(ResourceValue.ParseAll(goods.exchage_things)[0], new ResourceValue { bid = ResourceType.ResourceBid, id = price.Item1, num = price.Item2 }, note,
            !goods.IsOpenTo(rank) ? $"前{goods.need_rank}名" : row.extime < 1 ? ButtonState.SoldOut : null);
        if (mBuy.Usable)
            mBuy.Text = "兑换";
    }
}
