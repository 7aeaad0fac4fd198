/*
 * Shows a treasure as an item with its selection mark, and reports a tap together with the record
 * held at that moment.
 */
namespace Sixfold;

/// <summary>A <see cref="SnatchTreasureItemValue"/> in the strip above.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureHeadItemRenderer")]
public sealed class UISnatchTreasureHeadItemRenderer : Cell<SnatchTreasureItemValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Select")] SceneObject mSelect;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(SnatchTreasureType.CLICK_HEAD, Record);
        base.OnStart();
    }

    protected override void Show(SnatchTreasureItemValue treasure)
    {
        mItem.Data = new TreasureValue { item_id = treasure.treaid, num = 1 };
        mSelect.Active = treasure.isSelected;
        // Complete is the smallest count: pieces of 2, 1 and 3 give 1 and a dot, 2, 0 and 3 give
        // none.
        RedDot.Show(Object, treasure.Complete > 0);
    }
}
