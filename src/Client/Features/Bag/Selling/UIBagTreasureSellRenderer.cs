/*
 * Draws one treasure in a list to tick, through the same TreasureTexts as the bag. A tap on the
 * item opens its details, while the box reports ticks to the list.
 */
namespace Sixfold;

/// <summary>A treasure that may be sold.</summary>
[ForScripts]
[OnTemplate("Bag/BagTreasureSellRenderer")]
public sealed class UIBagTreasureSellRenderer : Cell<TreasureCheckValue>
{
    const int radioGroup = 99;

    [Child("SilverCoin/Label")] Label mSilver;
    [Child("CheckBox")] Toggle mCheckBox;

    TreasureTexts mTexts;

    protected override void OnStart()
    {
        mTexts = new TreasureTexts(Object);
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(TreasureCheckValue entry)
    {
        if (entry.treasure is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } template)
            return;
        mTexts.Show(treasure, template, (_, _) => TreasurePopup.Show(treasure, TreasurePopup.Confirm, null));
        mSilver.Text = $"{template.sell_num}";
        // The group is written at each drawing, also back to 0, so a cell that is drawn again for
        // another record does not keep the former one's group.
        mCheckBox.Group = entry.isRadio ? radioGroup : 0;
        mCheckBox.SetSilently(entry.isSelected);
    }
}
