namespace Sixfold;

// Bonds: heroes, and things that one of them wears, who are stronger together.
public static partial class HeroHelper
{
    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    /// <summary>The hero's bonds, the plain ones first; checked against the player's line-up, or only named.</summary>
    public static List<UnionValue> GetHeroUnions(HeroValue hero, bool checkUnion) => Attributes.BondsOf(hero, checkUnion);

    public static string GetHeroUnions(int htid, bool checkUnion) => Json.Write(Store.GetHeroByTID(htid) is { } hero ? GetHeroUnions(hero, checkUnion) : []);

    /// <summary>Whether all that the bond asks for is there: heroes in the line-up or among the partners, things on this slot.</summary>
    public static bool CheckUnion(int id, int hpos) => Attributes.IsBondActive(id, hpos);

    /// <summary>How often the bonds of those who fight ask for this hero while nobody fills the place. The selected slot would be his.</summary>
    public static int GetHeroActiveUnionNum(HeroValue hero) => GetMissingHeroes().GetValueOrDefault(BondId(hero));

    public static int GetHeroActiveUnionNum(int htid) => Store.GetHeroByTID(htid) is { } hero ? GetHeroActiveUnionNum(hero) : 0;

    public static void SetHeroActiveUnionNum(List<HeroValue> heroes)
    {
        var missing = GetMissingHeroes();
        foreach (var hero in heroes)
            hero.unionactivenum = missing.GetValueOrDefault(BondId(hero));
    }

    /// <summary>Whether this hero is all that a bond of those who fight still waits for. The selected slot would be his.</summary>
    internal static bool CompletesBond(HeroValue hero)
    {
        var (attributes, slot) = (Attributes, FormationController.selectedHPos);
        var leaves = Store.Heroes.Find(other => other.hpos == slot && slot > 0) is { } former ? BondId(former) : 0;
        return Store.GetLineupHeroes().Exists(ally => ally.hpos != slot && attributes.BondsOf(ally, true).Exists(bond =>
            !bond.isActive && bond.msg == "" && attributes.IsBondActive(bond.id, ally.hpos, BondId(hero), leaves)));
    }

    /// <summary>From the heroes that bonds ask for and the line-up lacks to how often they are asked for.</summary>
    static Dictionary<int, int> GetMissingHeroes()
    {
        var lineup = Store.GetLineupHeroes();
        var present = lineup.Select(BondId).ToHashSet();
        var missing = new Dictionary<int, int>();
        foreach (var hero in lineup.Where(hero => hero.hpos is >= 1 and <= 6 && hero.hpos != FormationController.selectedHPos))
            foreach (var members in GetBondMembers(hero))
                foreach (var (kind, id) in members.Needed)
                    if (kind == BondMembers.Hero && !present.Contains(id))
                        missing[id] = missing.GetValueOrDefault(id) + 1;
        return missing;
    }

    /// <summary>
    /// Heroes outside the line-up whom it needs: one of each who would complete one of its bonds, alone or together with others whom the player has,
    /// and copies of those who have further lives to come.
    /// </summary>
    internal static List<HeroValue> GetNeededHeroes()
    {
        var (owned, lineup) = (Store.Heroes.ToLookup(BondId), Store.GetLineupHeroes());
        var bonds = lineup.SelectMany(GetBondMembers).Select(static members => members.Needed.Where(static need => need.Kind == BondMembers.Hero).ToList());
        var friends = bonds.Where(bond => bond.TrueForAll(need => owned.Contains(need.Id))).SelectMany(bond => bond.Select(need => owned[need.Id].MaxBy(static hero => hero.hpos)!));
        var copies = lineup.Where(static hero => XmlModel.Get<XmlHero>(hero.hero_id) is { } row && ReliveStep.Of(row, hero.relive_level + 1) is not null).SelectMany(hero => owned[BondId(hero)]);
        return [.. friends.Concat(copies).Except(lineup)];
    }

    /// <summary>In how many places the bonds of the selected hero name this piece.</summary>
    public static int GetEquipActiveUnionNum(EquipValue equip) => CountInSelected(BondMembers.Equip, equip.item_id);

    public static int GetEquipActiveUnionNum(int tid) => Store.GetEquipByTID(tid) is { } equip ? GetEquipActiveUnionNum(equip) : 0;

    /// <summary>In how many places the bonds of the selected hero name this treasure.</summary>
    public static int GetTreasureActiveUnionNum(TreasureValue treasure) => CountInSelected(BondMembers.Treasure, treasure.item_id);

    public static int GetTreasureActiveUnionNum(int tid) => Store.GetTreasureByTID(tid) is { } treasure ? GetTreasureActiveUnionNum(treasure) : 0;

    static int CountInSelected(int kind, int id) => Store.SelectedHero is { } selected ? GetBondMembers(selected).Sum(members => members.Count(kind, id)) : 0;

    /// <summary>The active bonds of the line-up that name this hero.</summary>
    public static Dictionary<int, bool> GetActiveUnion(HeroValue hero)
    {
        var active = new Dictionary<int, bool>();
        foreach (var ally in Store.GetLineupHeroes())
            foreach (var bond in GetHeroUnions(ally, true))
                if (bond.isActive && XmlModel.Get<XmlUnion>(bond.id) is { } row && BondMembers.Of(row).Needed.Contains((BondMembers.Hero, hero.hero_id)))
                    active[bond.id] = true;
        return active;
    }

    public static Dictionary<int, bool> GetActiveUnion(int htid) => Store.GetHeroByTID(htid) is { } hero ? GetActiveUnion(hero) : [];

    /// <summary>Drops what is kept of the line-up heroes that have a bond with this one.</summary>
    public static void CheckUnionHero(HeroValue hero)
    {
        var bondId = BondId(hero);
        foreach (var ally in Store.GetLineupHeroes())
            if (GetBondMembers(ally).Any(members => members.Needed.Any(need => need.Kind == BondMembers.Hero && (need.Id == hero.hero_id || need.Id == bondId))))
                InvalidateAttributeCache(ally.htid);
    }

    public static void CheckUnionHero(int htid)
    {
        if (Store.GetHeroByTID(htid) is { } hero)
            CheckUnionHero(hero);
    }

    /// <summary>Of every bond, locked ones too.</summary>
    static IEnumerable<BondMembers> GetBondMembers(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            yield break;
        var bonds = HeroBonds.Of(template);
        foreach (var id in bonds.Plain.Concat(bonds.Locked.Select(static bond => bond.Id)))
            if (XmlModel.Get<XmlUnion>(id) is { } row)
                yield return BondMembers.Of(row);
    }

    /// <summary>By this number bonds name the hero, in whatever form he is.</summary>
    static int BondId(HeroValue hero) => XmlModel.Get<XmlHero>(hero.hero_id)?.union_realid ?? 0;
}
