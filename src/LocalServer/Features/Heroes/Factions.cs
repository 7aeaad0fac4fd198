namespace Sixfold.LocalServer.Features;

/// <summary>Heroes join one of two sides, rise in it and may leave it again.</summary>
[Needs("Association")]
static class Factions
{
    const int ResetPrice = 10000;
    const int LastLevel = 50;

    [Answers(2, 21)]
    static object Rise(Player player, int htid, int ctype)
    {
        var hero = player.Own<HeroValue>(htid);
        if (ctype is not (1 or 2) || (hero.race_type != 0 && hero.race_type != ctype))
            throw new Refusal("请先重置势力");
        if (hero.race_level >= LastLevel)
            throw new Refusal("势力已满级");
        var row = player.World.Tables.Get<XmlAssociation>(hero.race_level);
        player.Pay(ctype == 1 ? row.yingxiong_cost : row.guairen_cost);
        hero.race_type = ctype;
        hero.race_level++;
        return new { heroinfo = hero };
    }

    /// <summary>All souls come back; it is the change of mind that costs.</summary>
    [Answers(2, 22)]
    static object Leave(Player player, int htid)
    {
        var hero = player.Own<HeroValue>(htid);
        if (hero.race_type == 0)
            throw new Refusal("该武将还没有势力");
        var row = player.World.Tables.Get<XmlAssociation>(hero.race_level);
        player.Pay(MajorType.Gold, ResetPrice);
        player.Add(hero.race_type == 1 ? row.yingxiong_reset : row.guairen_reset);
        (hero.race_type, hero.race_level) = (0, 0);
        return new { heroinfo = hero };
    }
}
