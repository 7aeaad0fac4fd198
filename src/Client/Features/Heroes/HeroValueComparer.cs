/*
 * Ranks heroes by a tuple in which each field only breaks ties left by those before it.
 */
namespace Sixfold;

/// <summary>The lord first, then who fights, then the best.</summary>
public sealed class HeroValueComparer : RankComparer<HeroValue, (bool, bool, int, int, int, int, int)>
{
    public static HeroValueComparer Instance { get; } = new();

    public override (bool, bool, int, int, int, int, int) Rank(HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        // False goes before true, and the minus puts high numbers first: quality 5 gives -5,
        // before -4.
        return (hero.is_on != 1, hero.hpos is < 1 or > 6, -(template?.quality ?? 0), -hero.relive_level, -hero.hero_level, -(template?.qualifications ?? 0), hero.hero_id);
    }
}
