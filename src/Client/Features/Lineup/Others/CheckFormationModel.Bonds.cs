namespace Sixfold;

// The bonds of the line-up that is looked at, by the heroes who are in it.
public sealed partial class CheckFormationModel
{
    const int livesForBonds = 7;
    const int qualityForBonds = 6;

    /// <summary>How many bonds stand side by side; better ones take the places of the plain ones.</summary>
    const int bondsInRow = 6;

    /// <summary>The bonds that are shown for the selected hero.</summary>
    public List<UnionValue> GetHeroUnion()
    {
        if (selectHero?.hero is not { } hero)
            return [];
        var active = checkFormationValue.heroinfo.Where(info => info.hero_id == hero.hero_id).SelectMany(static info => info.union_info).ToHashSet();
        return hero.hpos == 1 ? GetLordUnion(hero, active) : GetPlainUnion(hero, active);
    }

    static List<UnionValue> GetPlainUnion(HeroValue hero, HashSet<int> active)
    {
        var bonds = new List<UnionValue>();
        if (XmlModel.Get<XmlHero>(hero.hero_id) is { } template)
            foreach (var id in HeroBonds.Of(template).Plain)
                if (XmlModel.Get<XmlUnion>(id) is { } row)
                    bonds.Add(new UnionValue { id = row.id, isActive = active.Contains(row.id), msg = row.name });
        return bonds;
    }

    List<UnionValue> GetLordUnion(HeroValue hero, HashSet<int> active)
    {
        var bonds = GetHeroUnions(hero, true);
        foreach (var bond in bonds)
            bond.isActive |= active.Contains(bond.id);
        return Overlay(bonds);
    }

    /// <summary>Of the bonds that share a place, the best one that is active, else the best one that is open.</summary>
    internal static List<UnionValue> Overlay(List<UnionValue> bonds)
    {
        if (bonds.Count <= bondsInRow)
            return bonds;
        static bool IsOpen(UnionValue bond) => string.IsNullOrEmpty(bond.msg);
        static bool IsActive(UnionValue bond) => IsOpen(bond) && bond.isActive;
        var shown = new List<UnionValue>();
        if (bonds.Count <= 2 * bondsInRow)
        {
            for (var i = 0; i + bondsInRow < bonds.Count; i++)
                shown.Add(IsActive(bonds[i + bondsInRow]) ? bonds[i + bondsInRow] : bonds[i]);
            return shown;
        }

        for (var i = 0; i + (2 * bondsInRow) < bonds.Count; i++)
        {
            var (plain, better, best) = (bonds[i], bonds[i + bondsInRow], bonds[i + (2 * bondsInRow)]);
            shown.Add(IsOpen(best)
                ? IsActive(best) ? best : IsActive(better) ? better : IsActive(plain) ? plain : best
                : !IsOpen(better) ? plain : better.isActive ? better : IsActive(plain) ? plain : better);
        }

        return shown;
    }

    /// <summary>All bonds of a hero in this line-up.</summary>
    public List<UnionValue> GetHeroUnions(HeroValue hero, bool checkUnion) => XmlModel.Get<XmlHero>(hero.hero_id) is { } template
        ? HeroBonds.Of(template).List(checkUnion ? id => CheckUnion(id, hero.hpos) : null, kind => LockedBy(hero, kind))
        : [];

    string LockedBy(HeroValue hero, int kind) => kind switch
    {
        1 => hero.relive_level >= livesForBonds ? "" : "进阶+7解锁",
        3 => hero.qua >= qualityForBonds ? "" : "红色品质解锁",
        _ => HeroBonds.LockedByFate(XmlModel.GetAll<XmlFate>(), "80", checkFormationValue.fate_level),
    };

    /// <summary>Whether all heroes of the bond are there. Only the server knows of the things that some ask for.</summary>
    public bool CheckUnion(int id, int second)
    {
        if (XmlModel.Get<XmlUnion>(id) is not { } row)
            return false;
        var present = PartnerBonds.BondIds(GetLineupHeroesByList().Concat(GetPartnerHeroes()));
        return BondMembers.Of(row).IsComplete((kind, member) => kind == BondMembers.Hero && present.Contains(member));
    }
}
