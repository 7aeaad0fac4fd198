namespace Sixfold;

/// <summary>A crystal that can be ticked.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneMaterialItemRenderer")]
public sealed class UITreasureStoneMaterialItemRenderer : CrystalRow
{
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mCheckBox.Changed.Add(OnCheck);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not TreasureStoneCheckValue { stone: { } crystal } entry)
            return;
        Show(crystal);
        mCheckBox.SetSilently(entry.isSelected);
        mCheckBox.Object.Get<Toggled>()?.Apply(entry.isSelected);
    }

    void OnCheck(Toggle toggle)
    {
        if (Data is not TreasureStoneCheckValue entry || entry.isSelected == toggle.IsOn)
            return;
        entry.isSelected = toggle.IsOn;
        eventHandler?.Invoke("Change", entry);
    }
}
