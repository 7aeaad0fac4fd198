namespace Sixfold;

/// <summary>A piece that can be chosen from a list.</summary>
[ForScripts]
public sealed class EquipSaleValue
{
    public CopyEquipValue? equip;
    public bool selectFalg;
}
