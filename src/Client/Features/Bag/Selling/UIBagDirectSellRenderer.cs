/*
 * Draws one stack of consumables in the sell list, with a box whose ticks are reported to the
 * list. The box is set from the record at each drawing, so the record and not the toggle holds the
 * state.
 */
namespace Sixfold;

/// <summary>Consumables that may be sold, at the price of one.</summary>
[ForScripts]
[OnTemplate("Bag/BagDirectSellRenderer")]
public sealed class UIBagDirectSellRenderer : Cell<DirectCheckValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Number/Label")] Label mNumber;
    [Child("Description/Label")] Label mDescription;
    [Child("SilverCoin/Label")] Label mSilver;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(DirectCheckValue entry)
    {
        if (entry.direct is not { } item || XmlModel.Get<XmlItemDirect>(item.item_id) is not { } row)
            return;
        mItem.Data = item;
        mName.WriteName(row.name, row.quality);
        mNumber.Text = "数量: " + StringHelper.FormatNumber(item.num);
        mDescription.Text = row.info;
        // This is the price of one piece. A stack of 5 at 20 shows 20 here, but adds 100 to the
        // popup's sum when it is ticked.
        mSilver.Text = $"{row.sell_num}";
        mCheckBox.SetSilently(entry.isSelected);
    }
}
