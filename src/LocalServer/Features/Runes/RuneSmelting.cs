namespace Sixfold.LocalServer.Features;

/// <summary>Three stones of a quality become one of the next.</summary>
[Needs("Stone")]
static class RuneSmelting
{
    const int Needed = 3;
    const int MostAtOnce = 30;
    const int FewestLines = 2;

    [Answers(31, 8)]
    static object Smelt(Player player, int etid1, int etid2, int etid3)
    {
        var stones = Runes.AllFree(player, $"{etid1},{etid2},{etid3}");
        var quality = stones[0].quality;
        return stones.TrueForAll(stone => stone.quality == quality) ? Runes.Changed(Smelt(player, stones)) : throw new Refusal("需要三个同品质的符石");
    }

    /// <summary>As many as there are, but for what has been worked on.</summary>
    [Answers(31, 9)]
    static object SmeltAll(Player player, int quality)
    {
        var stones = player.Things.Stones.Where(stone => stone.quality == quality && StoneRules.IsPlain(stone)).Take(MostAtOnce).ToList();
        return stones.Count >= Needed
            ? Runes.Changed(stones.Take(stones.Count / Needed * Needed).Chunk(Needed).Select(three => Smelt(player, three)).ToList())
            : throw new Refusal("没有足够的符石");
    }

    static StoneValue Smelt(Player player, IReadOnlyCollection<StoneValue> stones)
    {
        var quality = stones.First().quality;
        foreach (var stone in stones)
            Runes.GiveUp(player, stone);
        var made = Runes.Give(player, Runes.Draw(player.World, Math.Min(quality + 1, StoneRules.TopQuality)));
        if (quality == StoneRules.TopQuality)
            Endow(player, made, stones);
        return made;
    }

    /// <summary>What can't become better has some lines at once, and perhaps as many as what was melted for it.</summary>
    static void Endow(Player player, StoneValue made, IReadOnlyCollection<StoneValue> stones)
    {
        var random = player.World.Random;
        var lines = FewestLines;
        while (lines < StoneRules.Lines && random.Next(Needed) < stones.Count(stone => stone.stone_add_data?.Count(static line => line is not null) > lines))
            lines++;
        RuneWashing.Begin(player, made, lines);
        player.Tell(made);
    }
}
