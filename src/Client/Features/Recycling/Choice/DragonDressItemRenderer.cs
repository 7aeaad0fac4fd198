namespace Sixfold;

/// <summary>An <see cref="EquipDressSaleValue"/> as the wardrobe shows it, with a box to tick.</summary>
[ForScripts]
[OnTemplate("Dragon/DragonDressItemRenderer")]
public sealed class DragonDressItemRenderer : Cell<EquipDressSaleValue>
{
    [Child("Row")] DressBackupItemRenderer mRow;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mRow.eventHandler = (_, _) => DressPopup.Show(Record!.dress!, DressPopup.Confirm, null);
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(EquipDressSaleValue entry)
    {
        mRow.Data = entry.dress;
        mCheckBox.SetSilently(entry.selectFalg);
    }
}
