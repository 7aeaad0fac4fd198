/*
 * Shows an awakening item with its name, count and attributes. An item that XmlHeroAwakenDirect
 * doesn't know leaves the cell as it was.
 */
namespace Sixfold;

/// <summary>An awakening item in the player's hands, and the way to melt it down.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeDirectRenderer")]
public sealed class AwakeDirectRenderer : Cell<AwakeBagValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Number/Label")] Label mNumber;
    [Child("Description/Label")] Label mDescription;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(AwakeBagValue item)
    {
        if (XmlModel.Get<XmlHeroAwakenDirect>(item.item_id) is not { } row)
            return;
        mItem.Data = item;
        mName.WriteName(row.name, row.quality);
        mNumber.Text = "数量: " + StringHelper.FormatNumber(item.num);
        // Two in a line.
        mDescription.Text = string.Join('\n', AwakeTexts.AttributesOf(item.item_id).Chunk(2).Select(static pair => string.Join("   ", pair)));
    }

    /// <summary>
    /// Melts nothing yet: AwakeEquipBagCanvas passes the event on, and AwakeController opens the
    /// window from which the count comes.
    /// </summary>
    public void OnUse() => eventHandler?.Invoke(AwakeEventType.ON_CLICK_AWAKE_EQUIP_SELL, Record);
}
