using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="EquipValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class EquipComparer : IComparer
{
    public static EquipComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => EquipValueComparer.Instance.Compare(left as EquipValue, right as EquipValue);
}
