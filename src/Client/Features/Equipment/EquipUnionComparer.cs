using System.Collections;

namespace Sixfold;

/// <summary>Equipment that the selected hero has a bond with goes before all other.</summary>
public sealed class EquipUnionComparer : IComparer
{
    public static EquipUnionComparer Instance { get; } = new();

    public int Compare(object? left, object? right)
    {
        var (first, second) = (left as EquipValue, right as EquipValue);
        var order = HasBond(second).CompareTo(HasBond(first));
        return order != 0 ? order : EquipValueComparer.Instance.Compare(first, second);
    }

    static bool HasBond(EquipValue? item) => item is not null && HeroHelper.GetEquipActiveUnionNum(item) > 0;
}
