namespace Sixfold;

/// <summary>Goods of the crystal store.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneStoreRender")]
public sealed class UITreasureStoneStoreRenderer : Cell<XmlGemExchange>
{
    [Child("Need")] Label mNeed;
    [Child("Cost")] Sprite mCost;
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
        if (ResourceValue.ParseAll(goods.direct_id) is not [var thing, ..])
            return;
        var item = XmlModel.Get<XmlItemDirect>(thing.id);
        mName.WriteName(goods.name, item?.quality ?? 1);
        mDescription.Text = item?.info ?? "";
        mNumber.Text = $"数量:{thing.num}";
        mGoodsItemRenderer.Data = thing.ToValueByBID();
        mCost.Picture = goods.buy_cuilian > 0 ? "crystal_shard" : "gold";
        mNeed.Text = $"{(goods.buy_cuilian > 0 ? goods.buy_cuilian : goods.buy_price)}";
    }

    public void OnExchange() => eventHandler?.Invoke(TreasureStoneEventType.CLICK_EXCHAGE, Record);
}
