/*
 * Carries a costume's fields into a list row and back out as a new EquipDressValue; copy leaves
 * the row unchanged when given null or another type.
 */
namespace Sixfold;

/// <summary>A costume as lists show it.</summary>
[ForScripts]
public sealed class CopyEquipDressValue : EquipItemValue
{
    public int major_type;
    public int level;
    public int hpos;

    public void copy(object? value)
    {
        if (value is EquipDressValue dress)
            (etid, item_id, major_type, level, hpos) = (dress.etid, dress.item_id, dress.major_type, dress.level, dress.hpos);
    }

    public EquipDressValue GetEquipDressValue() => new() { etid = etid, item_id = item_id, major_type = major_type, level = level, hpos = hpos };
}
