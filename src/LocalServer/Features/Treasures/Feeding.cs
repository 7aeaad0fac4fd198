namespace Sixfold.LocalServer.Features;

/// <summary>Treasures learn from others, which are given up for them.</summary>
[Needs("TreasureStrengthen")]
static class Feeding
{
    const int MostAtOnce = 10;
    const int SilverForExperience = 15;
    const int Purple = 4;

    /// <summary>Food has the number of its slot and so many more.</summary>
    const int FoodOfSlot = 3;

    /// <param name="istr">Numbers of the food.</param>
    [Answers(3, 15)]
    static object Feed(Player player, int etid, string istr)
    {
        var treasure = player.Own<TreasureValue>(etid);
        var tables = player.World.Tables;
        var row = tables.Get<XmlItemTreasure>(treasure.item_id);
        if (treasure.level >= row.level_max)
            throw new Refusal("当前宝物已达到顶级");
        var food = player.OwnAll<TreasureValue>(istr);
        if (food.Count is < 1 or > MostAtOnce || food.Exists(eaten => eaten == treasure || !IsFood(eaten, tables.Get<XmlItemTreasure>(eaten.item_id), row)))
            throw new Refusal("请选择作为强化材料的宝物");

        var calculator = new TreasureCalculator(tables);
        var experience = food.Sum(eaten => (long)calculator.CalculateExperience(eaten));
        player.Pay(MajorType.Silver, experience * SilverForExperience);
        food.ForEach(eaten => player.Use(eaten, eaten.num));
        calculator.Learn(treasure, experience);
        return new { datavo = treasure };
    }

    static bool IsFood(TreasureValue item, XmlItemTreasure food, XmlItemTreasure eater) => item is { hpos: 0, refine: 0, evolve_exp: 0, evolve_lv: 0 }
        && (food.minor_type == eater.minor_type + FoodOfSlot || (food.minor_type == eater.minor_type && food.quality <= Purple));
}
