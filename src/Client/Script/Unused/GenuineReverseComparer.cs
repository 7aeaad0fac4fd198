/*
 * Adapts GenuineValueReverseComparer to the untyped IComparer; an object of another type is passed
 * on as null.
 */
using System.Collections;

namespace Sixfold;

/// <summary><see cref="GenuineValueReverseComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class GenuineReverseComparer : IComparer
{
    public static GenuineReverseComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => GenuineValueReverseComparer.Instance.Compare(left as GenuineValue, right as GenuineValue);
}
