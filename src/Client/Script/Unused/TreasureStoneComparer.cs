using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="TreasureStoneValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class TreasureStoneComparer : IComparer
{
    public static TreasureStoneComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => TreasureStoneValueComparer.Instance.Compare(left as TreasureStoneValue, right as TreasureStoneValue);
}
