namespace Sixfold;

/// <summary>A bond between a hero and what he wears.</summary>
/// <param name="Name">His own; the lord has the player's.</param>
public sealed record TreasureBond(XmlHero Hero, string Name, XmlUnion Union)
{
    /// <summary>Bonds of the player's own hero, in whatever form he is.</summary>
    static readonly int[] lords = [803, 804, 808, 809];

    /// <summary>The bonds that a treasure names, each hero once: the lord first, then the best.</summary>
    /// <param name="ids">Joined by ",".</param>
    public static List<TreasureBond> Of(string? ids)
    {
        var named = TableText.Rows(ids) is [var numbers, ..] ? Array.ConvertAll(numbers, static id => (int)id) : [];
        List<TreasureBond> bonds = [.. LordsBond(named.Intersect(lords)) is { } own ? [own] : Array.Empty<TreasureBond>()];
        var others = named.Except(lords).ToHashSet();
        if (others.Count > 0)
            bonds.AddRange(XmlModel.GetAll<XmlHero>().Where(static hero => hero.union_realid == hero.id).OrderByDescending(static hero => hero.quality).ThenBy(static hero => hero.id)
                .Select(hero => HeroBonds.Of(hero).Plain.FirstOrDefault(others.Contains) is > 0 and var id && XmlModel.Get<XmlUnion>(id) is { } union ? new TreasureBond(hero, hero.name, union) : null)
                .OfType<TreasureBond>());
        return bonds;
    }

    /// <summary>Of several the last one that is open to him: later ones are better.</summary>
    static TreasureBond? LordsBond(IEnumerable<int> ids)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        if (player.GetMainHero() is not { } lord || XmlModel.Get<XmlHero>(player.User.hero_id) is not { } row)
            return null;
        var open = HeroHelper.GetHeroUnions(lord, true).Where(static bond => string.IsNullOrEmpty(bond.msg)).Select(static bond => bond.id).ToHashSet();
        var candidates = ids.Order().ToList();
        var id = candidates.LastOrDefault(open.Contains, candidates.FirstOrDefault());
        return XmlModel.Get<XmlUnion>(id) is { } union ? new TreasureBond(row, Label.LiteralLine(player.User.nickname), union) : null;
    }
}
