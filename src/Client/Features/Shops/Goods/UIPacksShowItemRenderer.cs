/*
 * Fills one cell of a pack's contents from a ResourceValue. Icon, name and quality come from the
 * value that ToValueByBID finds for it, while the count and the info text are read from the thing
 * itself.
 */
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
        mAbout.Text = GoodsText.InfoOf(thing);
    }
}
