namespace Sixfold;

/// <summary>One of the things in a pack.</summary>
[ForScripts]
[OnTemplate("Shop/PacksShowItemRenderer")]
public sealed class UIPacksShowItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("NumLabel")] Label mCount;
    [Child("GoodsInfoLabel")] Label mAbout;

    protected override void Show(ResourceValue thing)
    {
        var value = thing.ToValueByBID();
        mItem.Data = value;
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        if (GoodsLook.Of(value) is { } look)
            mName.WriteName(look.Name, look.Quality);
        mCount.Text = $"数量:{StringHelper.Short(thing.num)}";
        mAbout.Text = About(thing);
    }

    static string About(ResourceValue thing) => thing.bid switch
    {
        ResourceType.EquipBid => XmlModel.Get<XmlItemArm>(thing.id)?.info,
        ResourceType.EquipFragmentBid => XmlModel.Get<XmlItemFragment>(thing.id)?.info,
        ResourceType.TreasureBid => XmlModel.Get<XmlItemTreasure>(thing.id)?.info,
        ResourceType.TreasureFragmentBid => XmlModel.Get<XmlItemTreasureFragment>(thing.id)?.info,
        ResourceType.DressBid => XmlModel.Get<XmlDress>(thing.id)?.info,
        ResourceType.DirectBid => XmlModel.Get<XmlItemDirect>(thing.id)?.info,
        ResourceType.HeroBid => XmlModel.Get<XmlHero>(thing.id)?.info,
        ResourceType.ResourceBid => XmlModel.Get<XmlResourceBaseCell>(thing.id)?.desc,
        _ => null,
    } ?? "";
}
