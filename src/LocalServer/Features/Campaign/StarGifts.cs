namespace Sixfold.LocalServer.Features;

/// <summary>Gifts for stages that the idle line-up has beaten. Gold buys the better one.</summary>
static class StarGifts
{
    public sealed class State
    {
        /// <summary>The last step that was taken.</summary>
        public int Taken;
        public bool IsBegun;
    }

    /// <summary>Who doesn't begin at level 1 has taken all but the last.</summary>
    [AtEntry]
    static void Begin(Player player)
    {
        var state = player.Part<State>();
        // It may be their turn only later.
        Road.Begin(player);
        if (!state.IsBegun)
            (state.IsBegun, state.Taken) = (true, Math.Max(Road.StagesOf(player) / 10 - 1, 0));
    }

    static XmlCollectStar? Next(Player player) => player.World.Tables.Find<XmlCollectStar>(player.Part<State>().Taken + 1);

    /// <summary>How many others were there before.</summary>
    static int Others(World world, int step) => Town.All(world).Count(citizen => Road.StagesOf(citizen) >= step * 10);

    [Answers(4, 18)]
    static object Show(Player player) => new { has = Next(player)?.id ?? 0, pnum = Others(player.World, player.Part<State>().Taken + 1), star_id = 0 };

    [Answers(4, 19)]
    static object Take(Player player, int star, int is_gold = 0)
    {
        var step = Next(player) ?? throw new Refusal("所有奖励都已领取");
        if (step.star_need != star || Road.StagesOf(player) < star)
            throw new Refusal("星星未足够，请继续努力收集！");
        if (is_gold > 0)
            player.Pay(MajorType.Gold, step.upgrad_price);
        player.Add(is_gold > 0 ? step.reward2 : step.reward1);
        player.Part<State>().Taken = step.id;
        return Show(player);
    }
}
