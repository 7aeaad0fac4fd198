namespace Sixfold;

/// <summary>Which heroes the bonds of a line-up ask for, and who of them is there.</summary>
static class PartnerBonds
{
    /// <summary>One record for everyone but the lord.</summary>
    /// <param name="present">The numbers by which bonds name the heroes who fight or help.</param>
    public static ListCollection List(List<HeroValue> heroes, HashSet<int> present, Func<HeroValue, List<UnionValue>> bondsOf)
    {
        var records = new ListCollection(heroes.Where(static hero => hero.hpos != 1).Select(hero => Read(hero, bondsOf(hero), present)).ToArray());
        if (records.Count > 0)
            ((FormationPartnerItemValue)records[0]!).isSelected = true;
        return records;
    }

    public static HashSet<int> BondIds(IEnumerable<HeroValue> heroes) =>
        heroes.Select(static hero => XmlModel.Get<XmlHero>(hero.hero_id)?.union_realid ?? 0).Where(static id => id > 0).ToHashSet();

    static FormationPartnerItemValue Read(HeroValue hero, List<UnionValue> bonds, HashSet<int> present)
    {
        var record = new FormationPartnerItemValue { hero = hero, maxUnion = bonds.Count };
        var named = new List<int>();
        foreach (var bond in bonds)
        {
            if (XmlModel.Get<XmlUnion>(bond.id) is not { } row || BondMembers.Of(row).Needed is not { Length: > 0 } members)
                continue;
            if (bond.isActive)
                record.nowAcitveUnions++;
            var group = members.Where(static member => member.Kind == BondMembers.Hero)
                .Select(member => new ParnerHeadItemValue { hero = XmlModel.Get<XmlHero>(member.Id), isOnLine = present.Contains(member.Id) }).ToList();
            if (group.Count == 0)
                continue;
            record.parnerHeadItemData.Add(group);
            named.Add(bond.id);
        }

        record.unions = string.Join('|', named);
        return record;
    }
}
