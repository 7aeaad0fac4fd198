using System.Collections;

namespace Sixfold;

/// <summary>Heroes that would fill a bond of the line-up go before all others.</summary>
public sealed class HeroUnionComparer : IComparer
{
    public static HeroUnionComparer Instance { get; } = new();

    public int Compare(object? left, object? right)
    {
        var (first, second) = (left as HeroValue, right as HeroValue);
        var order = (second?.unionactivenum > 0).CompareTo(first?.unionactivenum > 0);
        return order != 0 ? order : HeroValueComparer.Instance.Compare(first, second);
    }
}
