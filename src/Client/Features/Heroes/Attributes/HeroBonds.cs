namespace Sixfold;

/// <summary>
/// The bonds of somebody's heroes: who stands in the line-up or among the partners, and what the hero wears, open them.
/// Make a new one after a change: it keeps who is there.
/// </summary>
public sealed class HeroBonds(IHoldings holdings, ITables tables)
{
    const int Hero = 1, Treasure = 2, Equip = 3;

    HashSet<int>? present;

    /// <summary>Whom bonds find: line-up and partners, by the id that bonds call them.</summary>
    HashSet<int> Present => present ??= [.. holdings.Heroes.Where(hero => hero.is_on is 1 or 2 or 4)
        .Select(hero => tables.Find<XmlHero>(hero.hero_id)?.union_realid ?? 0)];

    /// <summary>All bonds of a hero, first the plain ones, then those that something has to open.</summary>
    /// <param name="checkUnion">Whether to find out which are active.</param>
    public List<UnionValue> Of(HeroValue hero, bool checkUnion)
    {
        var found = new List<UnionValue>();
        if (tables.Find<XmlHero>(hero.hero_id) is not { } template)
            return found;
        void Add(double id, string? locked) => found.Add(new UnionValue
        {
            id = (int)id,
            msg = checkUnion ? locked ?? "" : "",
            isActive = checkUnion && locked is null && IsActive((int)id, hero.hpos),
        });
        foreach (var ids in TableText.Rows(template.union_id_group))
            foreach (var id in ids)
                Add(id, null);
        // "1,5001,5002|2,5003": what opens them, then their ids.
        foreach (var group in TableText.Rows(template.new_union))
            if (group is [1 or 2 or 3, ..])
            {
                var locked = LockOf((int)group[0]);
                foreach (var id in group.Skip(1))
                    Add(id, locked);
            }

        return found;
    }

    /// <summary>What opens this kind of bonds; none when it is reached.</summary>
    string? LockOf(int kind)
    {
        if (kind == 1)
            return holdings.Heroes.Find(hero => hero.is_on == 1)?.relive_level >= 7 ? null : "进阶+7解锁";
        var mark = kind == 2 ? "80" : "81";
        var (place, needed, number) = (0, 0, 0);
        foreach (var fate in tables.All<XmlFate>())
        {
            number++;
            if (fate.fate_supply_c == mark)
                (place, needed) = (number, fate.fate_level + 1);
        }

        return holdings.User.fate_lv >= needed ? null : $"{place}层天命解锁";
    }

    /// <summary>Whether everyone and everything that the bond asks for is there, for the hero on this slot.</summary>
    public bool IsActive(int id, int hpos)
    {
        if (hpos <= 0 || tables.Find<XmlUnion>(id) is not { } bond)
            return false;
        var needed = TableText.Rows(bond.group_heros_id);
        return needed.Length > 0 && Array.TrueForAll(needed, one => one is [var kind, var item, ..] && IsThere((int)kind, (int)item, bond, hpos));
    }

    bool IsThere(int kind, int item, XmlUnion bond, int hpos) => kind switch
    {
        Hero => Present.Contains(item),
        Treasure => holdings.Treasures.Exists(treasure => treasure.hpos == hpos && IsOneOf(treasure.item_id, item, bond)),
        Equip => holdings.Equips.Exists(equip => equip.hpos == hpos && IsOneOf(equip.item_id, item, bond)),
        _ => false,
    };

    static bool IsOneOf(int id, int item, XmlUnion bond) =>
        id == item || Array.Exists(TableText.Rows(bond.group_heros_id2), other => other is [_, var alternative, ..] && (int)alternative == id);
}
