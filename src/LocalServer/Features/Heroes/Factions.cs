namespace Sixfold.LocalServer.Features;

/// <summary>Heroes join one of two sides, rise in it and may leave it again.</summary>
[Needs("Association")]
static class Factions
{
    public const int None = 0;
    public const int First = 1;
    public const int Second = 2;

    const int ResetPrice = 10000;
    const int LastLevel = 50;
    const double Thousand = 1000;

    /// <summary>The part by which damage to heroes of the other side grows, and to those of the own side shrinks.</summary>
    public static double Effect(Tables tables, int side, int level)
    {
        if (side == None || level == 0)
            return 0;
        var row = tables.Get<XmlAssociation>(level);
        return (side == First ? row.yingxiong_effect : row.guairen_effect) / Thousand;
    }

    /// <summary>Of somebody who is nobody's own: each of the four countries has taken a side.</summary>
    public static int Of(XmlHero? row) => row?.race_new switch
    {
        "1" or "3" => First,
        "2" or "4" => Second,
        _ => None,
    };

    [Answers(2, 21)]
    static object Rise(Player player, int htid, int ctype)
    {
        var hero = player.Own<HeroValue>(htid);
        if (ctype is not (First or Second) || (hero.race_type != None && hero.race_type != ctype))
            throw new Refusal("请先重置势力");
        if (hero.race_level >= LastLevel)
            throw new Refusal("势力已满级");
        var row = player.World.Tables.Get<XmlAssociation>(hero.race_level);
        player.Pay(ctype == First ? row.yingxiong_cost : row.guairen_cost);
        hero.race_type = ctype;
        hero.race_level++;
        return new { heroinfo = hero };
    }

    /// <summary>All souls come back; it is the change of mind that costs.</summary>
    [Answers(2, 22)]
    static object Leave(Player player, int htid)
    {
        var hero = player.Own<HeroValue>(htid);
        if (hero.race_type == None)
            throw new Refusal("该武将还没有势力");
        var row = player.World.Tables.Get<XmlAssociation>(hero.race_level);
        player.Pay(MajorType.Gold, ResetPrice);
        player.Add(hero.race_type == First ? row.yingxiong_reset : row.guairen_reset);
        (hero.race_type, hero.race_level) = (None, 0);
        return new { heroinfo = hero };
    }
}
