namespace Sixfold;

/// <summary>Who is ticked first, then who has grown most, then the best.</summary>
[ForScripts]
public sealed class DragonHeroValueComparer : RankComparer<HeroCheckValue, (bool, int, int, int, int)>
{
    public static DragonHeroValueComparer Instance { get; } = new();

    public override (bool, int, int, int, int) Rank(HeroCheckValue entry)
    {
        var template = XmlModel.Get<XmlHero>(entry.hero.hero_id);
        return (!entry.isSelected, -entry.hero.hero_level, -entry.hero.qua, -template?.qualifications ?? 0, entry.hero.hero_id);
    }
}
