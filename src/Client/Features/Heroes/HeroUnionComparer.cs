namespace Sixfold;

/// <summary>Heroes that would fill a bond of the line-up go before all others.</summary>
public sealed class HeroUnionComparer : RankComparer<HeroValue, (bool, (bool, bool, int, int, int, int, int))>
{
    public static HeroUnionComparer Instance { get; } = new();

    public override (bool, (bool, bool, int, int, int, int, int)) Rank(HeroValue hero) => (hero.unionactivenum < 1, HeroValueComparer.Instance.Rank(hero));
}
