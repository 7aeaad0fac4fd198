namespace Sixfold.LocalServer.Features;

/// <summary>How strong the line-up is.</summary>
static class Power
{
    [Answers(2, 12)]
    static object Current(Player player)
    {
        var heroes = Measure(player);
        // The client shows the difference to what it knew.
        player.Knows(nameof(UserValue.battle_num));
        return new { power = player.User.battle_num.ToString(), listvo = heroes };
    }

    /// <summary>Brings the player's record up to date, and tells each hero's part.</summary>
    [AtEntry]
    static List<UserHeroPowerValue> Measure(Player player)
    {
        var heroes = player.Things.Heroes.Where(hero => hero.hpos > 0 && hero.is_on is 1 or 2)
            .Select(hero => new UserHeroPowerValue { pos = hero.hpos, power = Of(player, hero) }).ToList();
        player.User.battle_num = heroes.Sum(hero => hero.power);
        return heroes;
    }

    static long Of(Player player, HeroValue hero)
    {
        var row = player.World.Tables.Find<XmlHero>(hero.hero_id);
        if (row is null)
            return hero.hero_level;
        long Grown(long start, int growth) => start + (long)growth * hero.hero_level;
        var own = Grown(row.base_attack, row.grow_attack) * 2 + Grown(row.base_hp, row.grow_hp) / 5
            + Grown(row.base_physical_defend, row.grow_physical_defend) + Grown(row.base_magic_defend, row.grow_magic_defend);
        var worn = player.Things.Equips.Where(equip => equip.hpos == hero.hpos).Sum(equip => 50L * (equip.level + 1));
        return own + worn;
    }
}
