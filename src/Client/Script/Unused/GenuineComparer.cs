/*
 * Adapts GenuineValueComparer to the untyped IComparer; an object of another type is passed on as
 * null.
 */
using System.Collections;

namespace Sixfold;

/// <summary><see cref="GenuineValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class GenuineComparer : IComparer
{
    public static GenuineComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => GenuineValueComparer.Instance.Compare(left as GenuineValue, right as GenuineValue);
}
