/*
 * Works out what was put into a hero, a piece of equipment, a treasure, a stone or a dress, and
 * writes it as "kind,id,count" parts with "|" between them. Parts picks the rule by the type of
 * the thing; Back turns experience into items that give it, and Join puts the parts together. The
 * amounts are read from the thing's present levels and counters, so Workshop asks before it resets
 * them. An empty string means that nothing comes back.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What the player has spent on a thing, as tables write rewards. Experience comes back as whatever gives it.</summary>
static class Spent
{
    /// <summary>Silver for each point that a treasure has learned.</summary>
    const int SilverForExperience = 15;
    /// <summary>
    /// Added to a treasure's minor type to find its food: type 1 is fed with treasures of type 4.
    /// </summary>
    const int FeedOfSlot = 3;

    public static string On(Player player, object thing) => Join(Parts(player, thing));

    /// <summary>
    /// Drops empty parts, so the rules may give "" for nothing without leaving a stray "|".
    /// </summary>
    static string Join(IEnumerable<string> parts) => string.Join('|', parts.Where(static part => part.Length > 0));

    /// <summary>
    /// A dress gets back the steps from 0 up to the one below its level: at level 3 those from 0, 1
    /// and 2. A thing of another type gives no parts.
    /// </summary>
    static IEnumerable<string> Parts(Player player, object thing) => thing switch
    {
        HeroValue hero => [.. OnHero(player, hero), .. Awakening.Spent(player, hero).Select(Some)],
        EquipValue piece => [OnPiece(player.World.Tables, piece), .. Forging.Spent(player, piece).Select(Some)],
        TreasureValue treasure => [.. OnTreasure(player.World.Tables, treasure), .. Polishing.Spent(player, treasure).Concat(Sublimating.Spent(player, treasure)).Select(Some)],
        StoneValue stone => [Paper(player.World.Tables, stone), .. RuneWashing.Returned(player, stone).Select(Some)],
        EquipDressValue dress => Enumerable.Range(0, dress.level).Select(level => DressRules.NextLevel(player.World.Tables, new EquipDressValue { item_id = dress.item_id, level = level }) ?? ""),
        _ => [],
    };

    /// <summary>For strengthening and refining it.</summary>
    public static string OnPiece(Tables tables, EquipValue piece) => Join(
    [
        Silver(piece.sellPrice),
        Back(ResourceType.DirectBid, Refining.Spent(piece, tables.Get<XmlItemArm>(piece.item_id)), tables.All<XmlArmRefineStone>().Select(static stone => (stone.id, stone.exp))),
    ]);

    static IEnumerable<string> OnHero(Player player, HeroValue hero)
    {
        var (world, tables) = (player.World, player.World.Tables);
        var row = tables.Get<XmlHero>(hero.hero_id);
        yield return Silver(Growth.Learned(world, hero));
        // Step 1 leads to the first rebirth, so the hero's present relive_level is included.
        for (var life = 1; life <= hero.relive_level; life++)
            if (ReliveStep.Of(row, life, int.MaxValue, tables) is { } step)
            {
                yield return Silver(step.Silver);
                foreach (var (_, kind, id, count) in step.Things)
                    yield return Some(kind, id, count);
                yield return Some(ResourceType.HeroBid, Growth.CopyOf(tables, hero), step.Copies);
            }

        // Luck is taken off the experience before it is turned into food, so that part does not
        // come back.
        if (AffectionTable.Of(hero.hero_id, tables) is { } affection)
            yield return Back(ResourceType.DirectBid, affection.Between(0, 0, hero.daoheng_lv, hero.now_exp) - Affection.LuckOf(player, hero), tables.All<XmlItemDirect>().Where(static food => food.award_gifts > 0).Select(static food => (food.id, food.award_exp)));
        // Row 0 holds the cost of the first level, so the loop ends below race_level. "is var
        // step" matches anything and just names the row; the race alone picks the column.
        for (var level = 0; level < hero.race_level; level++)
            yield return tables.Get<XmlAssociation>(level) is var step && hero.race_type == Factions.First ? step.yingxiong_cost : step.guairen_cost;
    }

    static IEnumerable<string> OnTreasure(Tables tables, TreasureValue treasure)
    {
        var (calculator, row) = (new TreasureCalculator(tables), tables.Get<XmlItemTreasure>(treasure.item_id));
        // A new treasure of the same kind already has a value of its own, which is taken off so
        // that just the learned part counts.
        var learned = calculator.CalculateExperience(treasure) - calculator.CalculateExperience(new TreasureValue { item_id = treasure.item_id });
        // Widened before multiplying: 200,000,000 points make 3,000,000,000 silver, more than an
        // int holds.
        yield return Silver((long)learned * SilverForExperience);
        // A food is worth what a new one of its kind counts for.
        yield return Back(ResourceType.TreasureBid, learned, tables.All<XmlItemTreasure>().Where(food => food.minor_type == row.minor_type + FeedOfSlot)
            .Select(food => (food.id, calculator.CalculateExperience(new TreasureValue { item_id = food.id }))));
    }

    /// <summary>What it would leave beyond a stone of the first level.</summary>
    static string Paper(Tables tables, StoneValue stone)
    {
        var quality = tables.Get<XmlFushi>(stone.item_id).quality;
        // The count that the table names for a level, or 0 where it has no such step.
        long Of(int level) => StoneRules.Step(tables, level, quality) is { } step ? Goods.Read(step.refine_coin).First().num : 0;
        // If level 4 stands at 50 and level 1 at 10, 40 come back; a stone of level 1 gives 0 and
        // so "". Step 1 must exist for the stone's quality.
        return Goods.Read(StoneRules.Step(tables, 1, quality)!.refine_coin).First() is var paper ? Some(paper.bid, paper.id, Of(stone.level) - Of(1)) : "";
    }

    static string Silver(long count) => Some(ResourceType.ResourceBid, MajorType.Silver, count);

    static string Some(ResourceValue thing) => Some(thing.bid, thing.id, thing.num);

    /// <summary>
    /// A count of 0 or less gives "", which Join leaves out.
    /// </summary>
    static string Some(int kind, int id, long count) => count > 0 ? string.Create(CultureInfo.InvariantCulture, $"{kind},{id},{count}") : "";

    /// <summary>The largest first. What is less than the smallest is lost.</summary>
    static string Back(int kind, long experience, IEnumerable<(int Id, int Experience)> giving)
    {
        var parts = new List<string>();
        // 1250 points with foods of 500 and 100 give two of each, and 50 are lost. Foods worth
        // nothing are left out first, as they would divide by zero.
        foreach (var (id, each) in giving.Where(static one => one.Experience > 0).OrderByDescending(static one => one.Experience))
        {
            var count = experience / each;
            experience -= count * each;
            parts.Add(Some(kind, id, count));
        }

        return Join(parts);
    }
}
