using System.Collections;

namespace Sixfold;

/// <summary>Treasures that the selected hero has a bond with go before all others.</summary>
public sealed class TreasureUnionComparer : IComparer
{
    public static TreasureUnionComparer Instance { get; } = new();

    public int Compare(object? left, object? right)
    {
        var (first, second) = (left as TreasureValue, right as TreasureValue);
        var order = HasBond(second).CompareTo(HasBond(first));
        return order != 0 ? order : TreasureValueComparer.Instance.Compare(first, second);
    }

    static bool HasBond(TreasureValue? item) => item is not null && HeroHelper.GetTreasureActiveUnionNum(item) > 0;
}
