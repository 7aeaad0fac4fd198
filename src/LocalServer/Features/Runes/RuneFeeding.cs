/*
 * Feed checks the stone and its food before changing either, then eats the food in order, turning
 * experience into levels, and answers with the changed stone.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A stone grows by eating others.</summary>
[Needs("Stone")]
static class RuneFeeding
{
    /// <param name="istr">Numbers of the food, joined by commas. What is no longer needed stays.</param>
    [Answers(31, 18)]
    static object Feed(Player player, int etid, string istr)
    {
        var tables = player.World.Tables;
        var stone = player.Own<StoneValue>(etid);
        var quality = tables.Get<XmlFushi>(stone.item_id).quality;
        if (stone.level >= StoneRules.TopLevel)
            throw new Refusal("该符石已满级，无法进行强化");
        var food = Runes.AllFree(player, istr);
        if (food.Contains(stone) || food.Exists(StoneRules.IsWashed))
            throw new Refusal("有副属性的符石不能作为材料");
        // The level is tested anew before each stone, so food left over once the top is reached is
        // not given up.
        foreach (var eaten in food.TakeWhile(_ => stone.level < StoneRules.TopLevel))
        {
            stone.exp += StoneRules.Step(tables, eaten)?.cost_exp ?? 0;
            Runes.GiveUp(player, eaten);
            // One meal can pay for several levels: with steps of 10 and 20, 35 experience gives
            // two and leaves 5.
            while (stone.level < StoneRules.TopLevel && StoneRules.Step(tables, stone.level, quality) is { } step && stone.exp >= step.need_exp)
            {
                stone.exp -= step.need_exp;
                stone.level++;
            }
        }

        if (stone.level == StoneRules.TopLevel)
            stone.exp = 0;
        return Runes.Changed(stone);
    }
}
