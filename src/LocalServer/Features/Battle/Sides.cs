using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Who can fight: players, people in town, and armies that are as strong as a number says.</summary>
static class Sides
{
    const string OwnServer = "1";
    const string Nowhere = "0";
    const int GodOfFortune = 12013;
    const double HealthOfBosses = 1.5;
    const double PowerWithBoss = 0.9;
    const double AttackOfTheLonely = 0.6;

    const int HighestLevel = 168;

    /// <summary>From here on leaders have linked skills.</summary>
    const int LinkageLevel = 26;

    /// <param name="arrangement">Heroes by place, as the player wants them now. It can do no more than rearrange the line-up.</param>
    /// <param name="change">What each of his heroes is for this one fight, like <see cref="Prowess.Raised"/>.</param>
    public static Side Of(Player player, int[]? arrangement = null, Func<Prowess, Prowess>? change = null) =>
        WithLinkages(Of(player.World.Tables, new Estate(player.User, player.Things), player.User.battle_num, arrangement, change), LinkedSkills.ChainOf(player));

    /// <param name="power">As strong as that, whatever his things make of him. People in town then have the linked skills that are usual there.</param>
    /// <param name="change">What each of his heroes is for this one fight, like <see cref="Prowess.Raised"/>.</param>
    public static Side Of(World world, Citizen citizen, long? power = null, Func<Prowess, Prowess>? change = null)
    {
        var side = Of(world.Tables, citizen.Estate, power ?? citizen.Power, null, change, power is not null);
        return citizen.Player is { } player ? WithLinkages(side, LinkedSkills.ChainOf(player))
            : WithLinkages(side, LinkedSkills.ChainOf(world.Tables, power is { } number ? UsualLevel(world.Tables, number) : citizen.Level));
    }

    /// <summary>
    /// Somebody in a fight between people, in which the town's highest seat counts. Not for fights that are shown again by their seed: by then somebody else may sit there.
    /// </summary>
    public static Side Rival(World world, Citizen citizen, long? power = null, Func<Prowess, Prowess>? change = null)
    {
        var bonus = DistrictLeader.BonusOf(world, citizen.Id);
        return Of(world, citizen, power, hero => bonus(change?.Invoke(hero) ?? hero));
    }

    public static Side Rival(Player player, Func<Prowess, Prowess>? change = null) => Rival(player.World, Citizen.Of(player), change: change);

    /// <summary>Where a usual line-up is as strong as that.</summary>
    static int UsualLevel(Tables tables, long power) => Enumerable.Range(1, HighestLevel).FirstOrDefault(level => tables.Curve("power", level) >= power, HighestLevel);

    static Side Of(Tables tables, Estate estate, long power, int[]? arrangement, Func<Prowess, Prowess>? change, bool isMeasured = false)
    {
        var (user, things, attributes) = (estate.User, estate.Things, estate.Attributes(tables));
        var heroes = things.Heroes.Where(hero => hero.is_on is 1 or 2 && hero.hpos > 0).OrderBy(hero => hero.is_on).ToList();
        if (arrangement is not null && !arrangement.Where(hero => hero > 0).Order().SequenceEqual(heroes.Select(hero => hero.hero_id).Order()))
            arrangement = null;
        var leader = Leader(OwnServer, user.id, user.nickname, power, user.level, user.hero_id);
        leader.campid = things.Tactics.Find(tactic => tactic.is_on == 1)?.fid ?? 0;
        return new Side(leader, heroes.Select(hero =>
        {
            var row = tables.Find<XmlHero>(hero.hero_id);
            var card = Card(hero.hero_id, row, arrangement is null ? hero.form_id : Array.IndexOf(arrangement, hero.hero_id) + 1, OwnerOf(leader, hero.hpos, hero.is_on == 1));
            (card.level, card.hero_relive, card.awakenLv, card.race_type, card.race_level) = (hero.hero_level, hero.relive_level, hero.awaken_lv, hero.race_type, hero.race_level);
            if (hero.is_on == 1 && Wardrobe.FigureOf(tables, things) is { } dressed)
                card.body_img = dressed.body_img;
            var (plain, rage) = hero.is_on == 1 ? SkillsOf(user, hero) : (hero.normalskill_id, hero.rageskill_id);
            // Rates that he has grown would count beside the number.
            var prowess = isMeasured ? Prowess.Of((double)power * Power.Of(attributes.Sum(hero)) / estate.Power, row) : Prowess.Of(attributes, hero, row);
            return Make(tables, card, row, change?.Invoke(prowess) ?? prowess, plain, rage);
        }));
    }

    /// <summary>Talents may have taught the lord others than his own.</summary>
    static (int Plain, int Rage) SkillsOf(UserValue user, HeroValue lord) =>
        (user.normalskill_id > 0 ? user.normalskill_id : lord.normalskill_id, user.rageskill_id > 0 ? user.rageskill_id : lord.rageskill_id);

    /// <summary>An army of the tables, all of it together as strong as that much battle power.</summary>
    /// <param name="against">How many it meets: one alone, as strong as several, would strike too hard.</param>
    public static Side Of(World world, XmlArmy army, long power, int against)
    {
        var foes = army.monster_id.Split(',').Index().Where(foe => foe.Item is not ("" or "0")).ToList();
        var isAlone = foes.Count == 1 && against > 1;
        var each = power * (army.boss_id.Length > 0 ? PowerWithBoss : 1) / foes.Count;
        return new Side(new BattleUserValue { serverid = Nowhere, userid = Nowhere, nickName = army.name, power = power }, foes.Select(foe =>
            Make(world.Tables, int.Parse(foe.Item, CultureInfo.InvariantCulture), foe.Index + 1, $"{Nowhere}-{foe.Index + 1}", row =>
            {
                var prowess = Prowess.Of(each, row);
                return isAlone ? prowess with { Attack = prowess.Attack * AttackOfTheLonely }
                    : army.boss_id.Contains(foe.Item) ? prowess with { Hp = (long)(prowess.Hp * HealthOfBosses) }
                    : prowess;
            })));
    }

    /// <summary>A troop that bears the name of one of its own, all of it together as strong as that much battle power.</summary>
    public static Side OfTroop(World world, int[] heroes, int leader, long power) => Of(world, heroes.OrderBy(hero => hero != leader).Select(static (hero, index) => (index + 1, hero)), power,
        new BattleUserValue { serverid = Nowhere, userid = Nowhere, nickName = world.Tables.Find<XmlHero>(leader)?.name ?? "", power = power });

    /// <summary>Whom a story puts there, all of them together as strong as that much battle power.</summary>
    /// <param name="name">Borne by the first of them.</param>
    public static Side Of(World world, IEnumerable<(int Place, int Hero)> cards, long power, string name = "") =>
        Of(world, cards, power, new BattleUserValue { serverid = Nowhere, userid = Nowhere, nickName = name, power = power });

    public static Side Of(Player player, IEnumerable<(int Place, int Hero)> cards, long power) =>
        Of(player.World, cards, power, Leader(OwnServer, player.User.id, player.User.nickname, power, player.User.level, player.User.hero_id));

    static Side Of(World world, IEnumerable<(int Place, int Hero)> cards, long power, BattleUserValue leader)
    {
        var all = cards.ToList();
        return new Side(leader, all.Select((card, index) =>
            Make(world.Tables, card.Hero, card.Place, OwnerOf(leader, card.Place, index == 0 && leader.nickName.Length > 0), row => Prowess.Of((double)power / all.Count, row))));
    }

    /// <summary>Clients write the leader's name over the first card still standing, unless its owner says that it has a name of its own.</summary>
    static string OwnerOf(BattleUserValue leader, int place, bool isLeader) => isLeader ? leader.userid : $"{leader.userid}-{place}";

    /// <summary>The same army under a tactic, and, when its leader is an old hand, with skills of the whole side.</summary>
    public static Side Led(World world, Side side, int level)
    {
        var tactics = world.Tables.All<XmlFormation>().ToList();
        side.Leader.campid = world.Pick(tactics).id;
        return level >= LinkageLevel ? WithLinkages(side, [.. Enumerable.Range(1, Linkage.Places).Select(place => Linkage.Find(world.Tables, 1 + (side.Leader.campid + place * 3) % 8, 1)).OfType<Linkage>()]) : side;
    }

    public static Side WithLinkages(Side side, IReadOnlyList<Linkage> linkages)
    {
        (side.Leader.link_age_show, side.Leader.skill_str) = (linkages.Count > 0 ? 1 : 0, Linkage.Write(linkages));
        return new Side(side.Leader, side.Fighters) { Linkages = linkages };
    }

    /// <summary>The god of fortune: nobody has ever seen him fall.</summary>
    public static Side OfFortune(World world, XmlActivityDungeon stage) => OfIdol(world, GodOfFortune, "财神", stage.power_num, stage.power_num * 1000L);

    /// <summary>Somebody who only stands there and is hit. His strength decides how hard his skin is.</summary>
    public static Side OfIdol(World world, int hero, string name, long power, long health) =>
        new(new BattleUserValue { serverid = Nowhere, userid = Nowhere, nickName = name, power = power },
            [Make(world.Tables, hero, 2, $"{Nowhere}-2", row => Prowess.Of(power / 6.0, row) with { Hp = health })]);

    static BattleUserValue Leader(string server, int id, string name, long power, int level, int image) => new()
    {
        serverid = server,
        userid = $"{id}",
        nickName = name,
        power = power,
        level = level,
        image = image,
    };

    /// <summary>Somebody who is nobody's own: as the tables describe him.</summary>
    static Fighter Make(Tables tables, int hero, int place, string owner, Func<XmlHero?, Prowess> prowess)
    {
        var row = tables.Find<XmlHero>(hero);
        return Make(tables, Card(hero, row, place, owner), row, prowess(row), row?.normalskill_id ?? 0, row?.rageskill_id ?? 0);
    }

    public static Fighter Make(Tables tables, BattleCardValue card, XmlHero? row, Prowess prowess, int plain, int rage) => new()
    {
        Card = card,
        Prowess = prowess,
        Plain = Skill.Plain(tables, plain),
        Rage = Skill.Rage(tables, rage, card.awakenLv),
        StrikesWithTheMind = row?.attack_type == 2,
        Anger = (row?.base_rage ?? 0) / Fighter.AngerParts,
        Zeal = Factions.Effect(tables, card.race_type, card.race_level),
    };

    static BattleCardValue Card(int hero, XmlHero? row, int place, string owner) => new()
    {
        hero_id = hero,
        pos = place,
        userid = owner,
        name = row?.name ?? "",
        body_img = row?.body_img ?? "",
        quality = row?.quality ?? 1,
        if_god = row?.if_god ?? 0,
        race_type = Factions.Of(row),
    };
}
