/*
 * Gives a freshly made record its starting level and what the tables say of it. Player.AddThing
 * calls Complete after Kind.Make has set the id that the lookups need, and before the thing joins
 * the player's list. Kinds without a case stay as Kind.Make left them, and counts are left to the
 * caller.
 */
namespace Sixfold.LocalServer;

/// <summary>What a thing is like when a player gets it.</summary>
static class NewThings
{
    /// <summary>
    /// Must differ from 1, by which Player.Learn finds the lord.
    /// </summary>
    const int OnBench = 8;

    /// <summary>The main attribute of a stone grows with its level, up to 30.</summary>
    const int StoneLevels = 30;

    public static void Complete(object thing, Tables tables)
    {
        switch (thing)
        {
            case HeroValue hero:
                Complete(hero, tables.Find<XmlHero>(hero.hero_id));
                break;
            case EquipValue equip:
                equip.level = 1;
                break;
            case GenuineValue orb:
                orb.level = 1;
                break;
            case StoneValue stone when tables.Find<XmlFushi>(stone.item_id) is { } row:
                Complete(stone, row, tables);
                break;
        }
    }

    static void Complete(HeroValue hero, XmlHero? row)
    {
        hero.hero_name = row?.name ?? "";
        hero.qua = row?.quality ?? 1;
        hero.normalskill_id = row?.normalskill_id ?? 0;
        hero.rageskill_id = row?.rageskill_id ?? 0;
        hero.hero_level = 1;
        hero.is_on = OnBench;
    }

    static void Complete(StoneValue stone, XmlFushi row, Tables tables)
    {
        stone.level = 1;
        stone.quality = stone.color = row.quality;
        var main = (string?)tables.List("runes").FirstOrDefault(family => (int?)family.Attribute("number") == row.suit / 10)?.Attribute("main");
        // Each item reads type,value. With main 4, the text 3,600|4,900 yields 4 and 900, and
        // level 1 gets 900 / 30 = 30, remainders dropped. Without a match property_add stays
        // untouched.
        var most = row.stat_max.Split('|').Select(static item => item.Split(',')).FirstOrDefault(item => item[0] == main);
        if (most is [var type, var value])
            stone.property_add = new() { type = int.Parse(type), value = $"{int.Parse(value) / StoneLevels}" };
    }
}
