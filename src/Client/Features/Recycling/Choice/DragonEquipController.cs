namespace Sixfold;

/// <summary>An <see cref="EquipSaleValue"/> as the equipment bag shows it, with a box to tick.</summary>
[ForScripts]
[OnTemplate("Dragon/DragonEquipSellItemRenderer")]
public sealed class DragonEquipController : Cell<EquipSaleValue>
{
    [Child("Row")] UIEquipItemRenderer mRow;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mRow.eventHandler = (_, _) => EquipPopup.Show(Record!.equip!.GetEquipValue(), EquipPopup.None, null, EquipPopup.Type.Owner);
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(EquipSaleValue entry)
    {
        mRow.Data = entry.equip;
        mCheckBox.SetSilently(entry.selectFalg);
    }
}
