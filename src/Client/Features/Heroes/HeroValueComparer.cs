namespace Sixfold;

/// <summary>The lord first, then who fights, then the best.</summary>
public sealed class HeroValueComparer : IComparer<HeroValue>
{
    public static HeroValueComparer Instance { get; } = new();

    public int Compare(HeroValue? left, HeroValue? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    static (bool, bool, int, int, int, int, int) Rank(HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        return (hero.is_on != 1, hero.hpos is < 1 or > 6, -(template?.quality ?? 0), -hero.relive_level, -hero.hero_level, -(template?.qualifications ?? 0), hero.hero_id);
    }
}
