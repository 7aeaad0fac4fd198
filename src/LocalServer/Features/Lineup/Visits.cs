/*
 * Answers looks at another player or at somebody in town: the whole line-up, or only his tactics
 * or collections. Each request finds a Citizen through Town and reads the Estate behind him;
 * nothing is changed. LineUp takes everything from one estate, so heroes, gear and attributes fit
 * together, while the smaller requests read the citizen's estate as it is. Info and Collected turn
 * computed floats into the whole numbers of the answer.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What a player may see of another one's line-up. Players of other servers are people in town, asked for by their account.</summary>
static class Visits
{
    const int Active = 1;

    /// <summary>
    /// The attributes a collection is asked for. Gain starts each of them at 0, so one has to stand
    /// here to be sure of a place in the map.
    /// </summary>
    static readonly int[] shown =
    [
        AttributeId.Hp, AttributeId.Attack, AttributeId.Defence, AttributeId.PhysicalDefence, AttributeId.MagicDefence,
        AttributeId.HpRate, AttributeId.AttackRate, AttributeId.PhysicalDefenceRate, AttributeId.MagicDefenceRate,
        AttributeId.FinalDamage, AttributeId.FinalImmunity,
    ];

    [Answers(2, 11)]
    static object LineUp(World world, int check_user_id = 0, string accountid = "") =>
        LineUp(world, accountid.Length > 0 && int.TryParse(accountid, out var account) ? account : check_user_id);

    public static object LineUp(World world, int id)
    {
        // Refuses an unknown id. A citizen with a Person and a power above 0 in TopFightWeek is
        // shown with an estate grown from that power, everybody else with his own.
        var citizen = Find(world, id);
        // Strangers are seen in the top fight only, which says how strong they are.
        var estate = citizen.Person is { } person && TopFightWeek.PowerOf(world, id) is > 0 and var power ? Estate.Of(Estate.Grow(person, world.Tables, power), world.Tables) : citizen.Estate;
        var things = estate.Things;
        var (attributes, holdings) = (estate.Attributes(world.Tables), new ThingsHoldings(estate.User, things, world.Tables));
        // The lord has is_on 1 and other fighters 2, so both belong to the front row, sorted by
        // place; 4 marks the partners. The lists are made once because several fields below go
        // through them.
        var (fighters, partners) = (things.Heroes.Where(hero => hero.is_on is 1 or 2).OrderBy(hero => hero.hpos).ToList(), things.Heroes.Where(hero => hero.is_on == 4).ToList());
        return new
        {
            upform = fighters,
            parner = partners,
            item = things.Equips.Where(item => item.hpos > 0),
            treasure = things.Treasures.Where(item => item.hpos > 0),
            itemgem = things.TreasureStones.Where(crystal => crystal.hpos > 0),
            energy = things.Genuines.Where(orb => orb.hpos > 0),
            dress = things.Dresses.Find(dress => dress.hpos > 0),
            fate_level = estate.User.fate_lv,
            huid = estate.User.huid ?? "",
            heroinfo = fighters.Concat(partners).Select(hero => Info(hero, attributes)),
            fushi = fighters.SelectMany(hero => holdings.StonesOn(hero.hpos)),
            formList = TacticsOf(estate),
            collect = Collected(estate, world.Tables),
        };
    }

    static CheckFormationHeroValue Info(HeroValue hero, HeroAttributes attributes)
    {
        // Sum gives the hero's totals as floats, which Whole fits into the int fields. Of his
        // bonds only the ids of active ones are sent.
        var sum = attributes.Sum(hero);
        return new CheckFormationHeroValue
        {
            hero_id = hero.hero_id,
            pos = hero.hpos,
            hp = Whole(sum.hp),
            attack = Whole(sum.damage),
            physical_defend = Whole(sum.phyDefend),
            magic_defend = Whole(sum.magDefend),
            union_info = [.. attributes.BondsOf(hero, true).Where(bond => bond.isActive).Select(bond => bond.id)],
        };
    }

    /// <summary>
    /// Rounds, and stops at 2147483520, the largest float that still fits an int: int.MaxValue
    /// itself becomes 2147483648 as a float, one too many for the cast. A half goes to the even
    /// neighbour, so 2.5 gives 2.
    /// </summary>
    static int Whole(float amount) => (int)Math.Min(MathF.Round(amount), int.MaxValue - 128f);

    /// <summary>The client asks by itself at every look, so who has none is no reason to refuse.</summary>
    [Answers(31, 12)]
    static object Stones(World world, int cuserid) => new { stoneList = Town.Find(world, cuserid)?.Estate.Things.Stones.Where(stone => stone.suit > 0) ?? [] };

    [Answers(31, 11)]
    static object Tactics(World world, int cuserid) => new { formList = TacticsOf(Find(world, cuserid, ModuleName.Tactics)) };

    [Answers(36, 6)]
    static object Collections(World world, int userid) => new { data = Collected(Find(world, userid, ModuleName.CollectActivity), world.Tables) };

    /// <summary>What somebody owns who has reached the feature. Of others the client says itself that they haven't.</summary>
    static Estate Find(World world, int id, string feature)
    {
        var citizen = Find(world, id);
        // Without a row for the feature the comparison with null is false, so the estate is shown.
        // With open_point 30, level 29 is refused and level 30 is not.
        return world.Tables.Find<XmlOpenConditions>(feature)?.open_point > citizen.Level ? throw new Refusal("", 0, Refusal.Silent) : citizen.Estate;
    }

    static Citizen Find(World world, int id) => Town.Find(world, id) ?? throw new Refusal("找不到这位玩家");

    /// <summary>Composed ones, the active one first.</summary>
    static IEnumerable<TacticsValue> TacticsOf(Estate estate) => estate.Things.Tactics.Where(tactic => tactic.combine == 1).OrderBy(tactic => tactic.is_on != Active);

    static CheckFormationCollectionValue Collected(Estate estate, Tables tables)
    {
        var attributes = estate.Attributes(tables);
        // The collection attributes are worked out for the lord; an empty hero stands in where
        // there is none, so that the look still succeeds.
        var lord = estate.Things.Heroes.Find(hero => hero.is_on == 1) ?? new HeroValue();
        List<CollectionBaseAttributeValue> Gain(Action<HeroValue, Dictionary<int, float>> add)
        {
            // A new map for each call keeps the gains of heroes, equipment, treasures and dresses
            // apart. Attributes that stay at 0 are left out of the answer.
            var map = shown.ToDictionary(attribute => attribute, _ => 0f);
            add(lord, map);
            return [.. map.Where(entry => entry.Value != 0).Select(entry => new CollectionBaseAttributeValue { type = entry.Key, value = Whole(entry.Value) })];
        }

        // How many different entries were ever owned under this bid, not how many are owned now; 0
        // if there is no record.
        int Owned(int bid) => estate.Things.EverOwned.GetValueOrDefault(bid)?.Count ?? 0;
        return new CheckFormationCollectionValue
        {
            hero_max = tables.All<XmlHero>().Count(hero => hero.piece_id > 0),
            hero_cur = Catalogue.HeroesOf(estate.Things, tables),
            item_max = tables.All<XmlItemArm>().Count(),
            item_cur = Owned(ResourceType.EquipBid),
            treasure_max = tables.All<XmlItemTreasure>().Count(),
            treasure_cur = Owned(ResourceType.TreasureBid),
            dress_max = tables.All<XmlDress>().Count(),
            dress_cur = Owned(ResourceType.DressBid),
            herolist = Gain(attributes.CalculateHeroCollectAttribute),
            itemlist = Gain(attributes.CalculateEquipCollectAttribute),
            treasurelist = Gain(attributes.CalculateTreasureCollectAttribute),
            dresslist = Gain(attributes.CalculateDressCollectAttribute),
        };
    }
}
