using System.Collections;

namespace Sixfold;

/// <summary>The order of <see cref="DirectValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class DirectComparer : IComparer
{
    public static DirectComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => DirectValueComparer.Instance.Compare(left as DirectValue, right as DirectValue);
}
