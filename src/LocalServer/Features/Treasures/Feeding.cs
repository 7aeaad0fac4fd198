/*
 * Raises a treasure's experience by using up others and paying silver for what they are worth.
 * Feed checks the eater, counts the pieces asked for, tests each kind of food with IsFood, and
 * then pays, removes the food and lets TreasureCalculator apply the experience.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Treasures learn from others, which are given up for them.</summary>
[Needs("TreasureStrengthen")]
static class Feeding
{
    const int MostAtOnce = 10;
    const int SilverForExperience = 15;

    /// <summary>Food has the number of its slot and so many more.</summary>
    const int FoodOfSlot = 3;

    /// <param name="istr">Numbers of the food; of a stack one for each piece.</param>
    [Answers(3, 15)]
    static object Feed(Player player, int etid, string istr)
    {
        var treasure = player.Own<TreasureValue>(etid);
        var tables = player.World.Tables;
        var row = tables.Get<XmlItemTreasure>(treasure.item_id);
        if (treasure.level >= row.level_max)
            throw new Refusal("当前宝物已达到顶级");
        var pieces = istr.Split(',', StringSplitOptions.RemoveEmptyEntries);
        // A number repeated in the list means several pieces of one stack: "7,7,9" takes two of 7
        // and one of 9.
        var food = player.OwnAll<TreasureValue>(istr).ConvertAll(eaten => (Treasure: eaten, Count: pieces.Count(piece => piece == $"{eaten.etid}")));
        if (pieces.Length is < 1 or > MostAtOnce || food.Exists(eaten => eaten.Treasure == treasure || !IsFood(eaten.Treasure, tables.Get<XmlItemTreasure>(eaten.Treasure.item_id), row)))
            throw new Refusal("请选择作为强化材料的宝物");

        var calculator = new TreasureCalculator(tables);
        // Widened to long before multiplying, so that a large stack can't overflow an int.
        var experience = food.Sum(eaten => (long)calculator.CalculateExperience(eaten.Treasure) * eaten.Count);
        // Paid before anything is eaten, so a payment that throws leaves the food alone.
        player.Pay(MajorType.Silver, experience * SilverForExperience);
        food.ForEach(eaten => player.Use(eaten.Treasure, eaten.Count));
        calculator.Learn(treasure, experience);
        return new { datavo = treasure };
    }

    /// <summary>
    /// Worn, refined or sublimated treasures don't qualify. For an eater of minor_type 2, food is
    /// minor_type 5 of any quality, or minor_type 2 up to purple.
    /// </summary>
    static bool IsFood(TreasureValue item, XmlItemTreasure food, XmlItemTreasure eater) => item is { hpos: 0, refine: 0, evolve_exp: 0, evolve_lv: 0 }
        && (food.minor_type == eater.minor_type + FoodOfSlot || (food.minor_type == eater.minor_type && food.quality <= Quality.Purple));
}
