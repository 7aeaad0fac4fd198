/*
 * Adapts StoneValueComparer to the untyped IComparer; an object of another type is passed on as
 * null.
 */
using System.Collections;

namespace Sixfold;

[ForScripts]
public sealed class StoneComparer : IComparer
{
    public static StoneComparer Instance { get; } = new();

    public int Compare(object? x, object? y) => StoneValueComparer.Instance.Compare(x as StoneValue, y as StoneValue);
}
