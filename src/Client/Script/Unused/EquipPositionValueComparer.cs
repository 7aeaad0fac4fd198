/*
 * Sorts equipment by the minor_type of its XmlItemArm row, lowest first; a null item or one
 * without a row counts as 0.
 */
namespace Sixfold;

/// <summary>Weapon, armour, helmet, belt.</summary>
[ForScripts]
public sealed class EquipPositionValueComparer : IComparer<EquipValue>
{
    public static EquipPositionValueComparer Instance { get; } = new();

    public int Compare(EquipValue? left, EquipValue? right) => Place(left).CompareTo(Place(right));

    static int Place(EquipValue? item) => item is null ? 0 : XmlModel.Get<XmlItemArm>(item.item_id)?.minor_type ?? 0;
}
