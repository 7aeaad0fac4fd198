using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="TreasureValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class TreasureComparer : IComparer
{
    public static TreasureComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => TreasureValueComparer.Instance.Compare(left as TreasureValue, right as TreasureValue);
}
