/*
 * Adds a price and a check box to the shared stone row, with a StoneCheckValue as its data.
 */
namespace Sixfold;

/// <summary>A stone that can be ticked to be sold.</summary>
[ForScripts]
[OnTemplate("Stone/StoneSellRender")]
public sealed class UIStoneSellRender : StoneRow
{
    [Child("Price")] Label mPrice;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override StoneValue? Stone => (mData as StoneCheckValue)?.stone;

    protected override void OnStart()
    {
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(XmlFushi row)
    {
        mPrice.Text = $"{row.sell_num}";
        // The cast holds because Stone is null for other data, and then the base class doesn't
        // call Show.
        mCheckBox.SetSilently(((StoneCheckValue)mData!).isSelected);
    }
}
