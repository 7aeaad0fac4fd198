/*
 * Shows a piece of equipment as a row to choose from. The base class builds the cell named in
 * Inner and fills it, while bonds and level fall back to 0 when the data is no EquipValue.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Formation/FormationBackupEquipItemRenderer")]
public sealed class UIFormationBackupEquipRenderer : UIFormationBackupRenderer
{
    protected override (string Module, string Template, string[] Hidden) Inner => (ModuleName.Equip, "EquipItemRenderer", ["Growth"]);

    protected override object? InnerData
    {
        get
        {
            // The cell gets a copy, but both events of the row still pass on mData itself.
            var copy = new CopyEquipValue();
            copy.copy(mData);
            return copy;
        }
    }

    protected override int Unions => mData is EquipValue equip ? HeroHelper.GetEquipActiveUnionNum(equip) : 0;

    protected override int Level => (mData as EquipValue)?.level ?? 0;

    public void OnClickSetup() => Choose(FormationEventType.SETUP_EQUIP);

    protected override void OnClickHead() => Raise("Show_equip_item", mData);
}
