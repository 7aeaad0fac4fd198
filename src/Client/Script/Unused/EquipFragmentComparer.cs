using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="EquipFragmentValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class EquipFragmentComparer : IComparer
{
    public static EquipFragmentComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => EquipFragmentValueComparer.Instance.Compare(left as EquipFragmentValue, right as EquipFragmentValue);
}
