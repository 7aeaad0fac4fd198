namespace Sixfold.LocalServer.Features;

/// <summary>The ladder of fate. Its levels are paid with stars of the campaign and with silver.</summary>
static class Fate
{
    const int FirstLevel = 6101;

    /// <summary>Levels that give the lord another star.</summary>
    static readonly string[] lordsStars = ["79", "82"];

    [AtEntry, AtNewLevel]
    static void ShowMark(Player player)
    {
        player.User.fate_lv = Math.Max(player.User.fate_lv, FirstLevel);
        player.Mark(Marks.Fate, Next(player) is { } next && Stars(player) >= next.star_cost ? 1 : 0, "Fate");
    }

    [Answers(5, 1)]
    static object Look(Player player) => new { fate_level = player.User.fate_lv, star = Stars(player) };

    [Answers(5, 2), Needs("Fate")]
    static object Light(Player player)
    {
        var level = Next(player) ?? throw new Refusal("已点亮全部天命");
        if (Stars(player) < level.star_cost)
            throw new Refusal("副本星数不足");
        player.Pay(MajorType.Silver, level.coins_cost);
        player.Pay(MajorType.Star, level.star_cost);
        player.User.fate_lv++;
        if (lordsStars.Contains(level.fate_supply_c))
            Raise(player);
        return Look(player);
    }

    static XmlFate? Next(Player player) => player.World.Tables.Find<XmlFate>(player.User.fate_lv);

    static long Stars(Player player) => player.Resource(MajorType.Star);

    /// <summary>The lord takes on the figure of the next quality, which is two further on: men and women take turns.</summary>
    static void Raise(Player player)
    {
        if (player.Things.Heroes.Find(static hero => hero.is_on == 1) is not { } lord || player.World.Tables.Find<XmlHero>(lord.hero_id + 2) is not { } risen)
            return;
        lord.hero_id = player.User.hero_id = risen.id;
        (lord.normalskill_id, lord.rageskill_id) = (risen.normalskill_id, risen.rageskill_id);
        player.Tell(lord);
        // The client raises the quality itself, once it has shown how it comes to that.
        lord.qua = risen.quality;
    }
}
