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
        mCheckBox.Changed.Add(_ => OnTick());
        base.OnStart();
    }

    protected override void Show(XmlFushi row)
    {
        mPrice.Text = $"{row.sell_num}";
        // Drawing a row changes nothing.
        var isTicked = ((StoneCheckValue)mData!).isSelected;
        mCheckBox.SetSilently(isTicked);
        mCheckBox.Object.Get<Toggled>()?.Apply(isTicked);
    }

    void OnTick()
    {
        if (mData is not StoneCheckValue entry || entry.isSelected == mCheckBox.IsOn)
            return;
        entry.isSelected = mCheckBox.IsOn;
        eventHandler?.Invoke("Change", entry);
    }
}
