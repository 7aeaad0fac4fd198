/*
 * Shows one row of the store with its item, count and price. A click on the item is handled by the
 * item cell itself, while the exchange button sends the row up through eventHandler.
 */
namespace Sixfold;

/// <summary>Goods of the crystal store.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneStoreRender")]
public sealed class UITreasureStoneStoreRenderer : Cell<XmlGemExchange>
{
    [Child("Price")] PriceTag mPrice;
    [Child("Name")] Label mName;
    [Child("Description")] Label mDescription;
    [Child("Number")] Label mNumber;
    [Child("Item")] UIGoodsItemRenderer mGoodsItemRenderer;

    protected override void OnStart()
    {
        mGoodsItemRenderer.eventHandler = UIGoodsItemRenderer.ShowTapped;
        // It stands beside the name.
        mGoodsItemRenderer.HasNumber = false;
        base.OnStart();
    }

    protected override void Show(XmlGemExchange goods)
    {
        // Only the first thing in direct_id is shown; if none can be read, the cell is left as it
        // was.
        if (ResourceValue.ParseAll(goods.direct_id) is not [var thing, ..])
            return;
        var item = XmlModel.Get<XmlItemDirect>(thing.id);
        // An item without a table row gets the name colour of quality 1 and an empty description.
        mName.WriteName(goods.name, item?.quality ?? 1);
        mDescription.Text = item?.info ?? "";
        mNumber.Text = $"数量:{thing.num}";
        mGoodsItemRenderer.Data = thing.ToValueByBID();
        // A shard price above 0 wins and is shown against the shards held; with 0 the goods cost
        // gold.
        if (goods.buy_cuilian > 0)
            mPrice.Show(ResourceValue.Of(MajorType.Shards, goods.buy_cuilian), ModelManager.GetModel<TreasureStoneModel>().CuilianZhi);
        else
            mPrice.Show(ResourceValue.Gold(goods.buy_price));
    }

    public void OnExchange() => eventHandler?.Invoke(TreasureStoneEventType.CLICK_EXCHAGE, Record);
}
