namespace Sixfold.LocalServer.Features;

/// <summary>Stones are taken apart into paper and silver, and most of what washing them has cost.</summary>
[Needs("Stone")]
static class RuneBreaking
{
    /// <param name="etid">One stone, or 0 for those that <paramref name="istr"/> names.</param>
    [Answers(31, 19)]
    static object Break(Player player, int etid, string istr = "")
    {
        var tables = player.World.Tables;
        var back = new List<ResourceValue>();
        foreach (var stone in Runes.AllFree(player, etid > 0 ? $"{etid}" : istr))
        {
            var worth = StoneRules.Step(tables, stone) ?? throw new Refusal("该符石不能分解");
            player.Use(stone);
            back.AddRange([.. player.Add(worth.refine_coin), .. player.Add(RuneWashing.Returned(player, stone))]);
        }

        return new { rewardinfo = ResourceValue.Merge(back) };
    }
}
