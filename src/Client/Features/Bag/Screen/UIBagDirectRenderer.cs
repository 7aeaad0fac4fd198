/*
 * Draws one stack of consumables from its record and its table row. Taps on the item and on the
 * use button go to the cell's handler as two different events, both with the cell's own record.
 */
namespace Sixfold;

/// <summary>A stack of consumables, with the button that uses it.</summary>
[ForScripts]
[OnTemplate("Bag/BagDirectRenderer")]
public sealed class UIBagDirectRenderer : Cell<DirectValue>
{
    const int notByHand = 4;

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Item/New")] SceneObject mNew;
    [Child("Name")] Label mName;
    [Child("Number/Label")] Label mNumber;
    [Child("Description/Label")] Label mDescription;
    [Child("ButtonUse")] Button mUse;

    protected override void OnStart()
    {
        // The handler is read at the moment of the tap, so it may be set after the cell has
        // started.
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(BagEventType.CLICK_ITEM, Record);
        base.OnStart();
    }

    protected override void Show(DirectValue item)
    {
        if (XmlModel.Get<XmlItemDirect>(item.item_id) is not { } row)
            return;
        mItem.Data = item;
        mNew.Active = item.isNew;
        mName.WriteName(row.name, row.quality);
        mNumber.Text = "数量: " + StringHelper.FormatNumber(item.num);
        mDescription.Text = row.info;
        mUse.Object.Active = row.minor_type != notByHand;
    }

    public void OnUse() => eventHandler?.Invoke(BagEventType.USE_ITEM, Record);
}
