namespace Sixfold;

/// <summary>A piece among the heads of those that can grow.</summary>
[ForScripts]
public sealed class EquipPromoteItemValue
{
    /// <summary>A piece of equipment, a treasure or a rune stone.</summary>
    public object equip;

    /// <summary>It is the one on show.</summary>
    public bool isSelected;
}
