namespace Sixfold;

/// <summary>Bonds: heroes, and things that one of them wears, who are stronger together.</summary>
public sealed partial class HeroAttributes
{
    const int LivesForBonds = 7;

    HashSet<int>? present;

    /// <summary>Whom bonds find, by the number that they call them: the line-up and the partners.</summary>
    HashSet<int> Present => present ??= [.. holdings.Heroes.Where(hero => hero.is_on is 1 or 2 or 4)
        .Select(hero => tables.Find<XmlHero>(hero.hero_id)?.union_realid ?? 0)];

    /// <summary>The hero's bonds, the plain ones first.</summary>
    /// <param name="checkUnion">Whether to find out which are active; else they are only named.</param>
    public List<UnionValue> BondsOf(HeroValue hero, bool checkUnion) => tables.Find<XmlHero>(hero.hero_id) is { } template
        ? HeroBonds.Of(template).List(checkUnion ? id => IsBondActive(id, hero.hpos) : null, LockedBy)
        : [];

    string? LockedBy(int kind) => kind switch
    {
        1 => holdings.Heroes.Find(hero => hero.is_on == 1)?.relive_level >= LivesForBonds ? "" : "进阶+7解锁",
        2 => HeroBonds.LockedByFate([.. tables.All<XmlFate>()], "80", holdings.User.fate_lv),
        3 => HeroBonds.LockedByFate([.. tables.All<XmlFate>()], "81", holdings.User.fate_lv),
        _ => null,
    };

    /// <summary>Whether all that the bond asks for is there: heroes in the line-up or among the partners, things on this slot.</summary>
    /// <param name="comes">By the number that bonds call him: would be there, too.</param>
    /// <param name="leaves">Would be gone.</param>
    public bool IsBondActive(int id, int hpos, int comes = 0, int leaves = 0) => hpos != 0 && tables.Find<XmlUnion>(id) is { } row && BondMembers.Of(row).IsComplete((kind, member) => kind switch
    {
        BondMembers.Hero => member == comes || (member != leaves && Present.Contains(member)),
        BondMembers.Treasure => holdings.Treasures.Exists(item => item.hpos == hpos && item.item_id == member),
        BondMembers.Equip => holdings.Equips.Exists(item => item.hpos == hpos && item.item_id == member),
        _ => false,
    });

    public void CalculateUnionAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        if (IsOnBench(hero))
            return;
        foreach (var bond in BondsOf(hero, true))
            if (bond.isActive)
                tables.AddTo(map, tables.Find<XmlUnion>(bond.id)?.attribute_type);
    }
}
