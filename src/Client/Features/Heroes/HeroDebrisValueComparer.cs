namespace Sixfold;

/// <summary>What makes a whole hero first, then the pieces of the best.</summary>
public sealed class HeroDebrisValueComparer : RankComparer<HeroDebrisValue, (bool, int, long, int)>
{
    public static HeroDebrisValueComparer Instance { get; } = new();

    public override (bool, int, long, int) Rank(HeroDebrisValue pieces)
    {
        var template = XmlModel.Get<XmlHerosDebris>(pieces.id);
        var quality = template is null ? 0 : XmlModel.Get<XmlHero>(template.compose_hero_id)?.quality ?? 0;
        return (!(pieces.num >= template?.compose_num), -quality, -pieces.num, pieces.id);
    }
}
