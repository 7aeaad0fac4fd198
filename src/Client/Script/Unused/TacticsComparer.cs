using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="TacticsValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class TacticsComparer : IComparer
{
    public static readonly TacticsComparer Instance = new();

    public int Compare(object? a, object? b) => TacticsValueComparer.Instance.Compare(a as TacticsValue, b as TacticsValue);
}
