/*
 * Adapts HeroValueComparer to the untyped IComparer; an object of another type is passed on as
 * null.
 */
using System.Collections;

namespace Sixfold;

/// <summary><see cref="HeroValueComparer"/> for lists of anything.</summary>
[ForScripts]
public sealed class HeroComparer : IComparer
{
    public static HeroComparer Instance { get; } = new();

    public int Compare(object? left, object? right) => HeroValueComparer.Instance.Compare(left as HeroValue, right as HeroValue);
}
