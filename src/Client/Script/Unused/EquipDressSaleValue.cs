namespace Sixfold;

/// <summary>A costume that can be chosen from a list.</summary>
[ForScripts]
public sealed class EquipDressSaleValue
{
    public EquipDressValue? dress;
    public bool selectFalg;
}
