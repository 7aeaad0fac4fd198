using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="EquipDressValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class EquipDressComparer : IComparer
{
    public static EquipDressComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => EquipDressValueComparer.Instance.Compare(left as EquipDressValue, right as EquipDressValue);
}
