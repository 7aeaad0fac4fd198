/*
 * Adapts HeroDebrisValueComparer to the untyped IComparer; an object of another type is passed on
 * as null.
 */
using System.Collections;

namespace Sixfold;

/// <summary><see cref="HeroDebrisValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class HeroDebrisComparer : IComparer
{
    public static HeroDebrisComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => HeroDebrisValueComparer.Instance.Compare(left as HeroDebrisValue, right as HeroDebrisValue);
}
