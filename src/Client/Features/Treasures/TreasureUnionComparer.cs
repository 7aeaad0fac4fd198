namespace Sixfold;

/// <summary>Treasures that the selected hero has a bond with go before all others.</summary>
public sealed class TreasureUnionComparer : RankComparer<TreasureValue, (bool, (bool, int, int, int, int))>
{
    public static TreasureUnionComparer Instance { get; } = new();

    public override (bool, (bool, int, int, int, int)) Rank(TreasureValue item) =>
        (HeroHelper.GetTreasureActiveUnionNum(item) == 0, TreasureValueComparer.Instance.Rank(item));
}
