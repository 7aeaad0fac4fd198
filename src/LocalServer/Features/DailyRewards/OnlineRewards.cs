namespace Sixfold.LocalServer.Features;

/// <summary>A chain of rewards for staying: each begins to count when the one before was taken.</summary>
static class OnlineRewards
{
    static readonly (int Seconds, string Rewards)[] steps =
        [(60, "9,99901,2000"), (300, "9,99902,10"), (600, "9,99904,10"), (1200, "9,99901,10000"), (1800, "9,99902,50")];

    const int Counting = 0;
    const int Ready = 1;
    const int Over = 2;

    public sealed class State
    {
        public int Taken;
        public int Since;
    }

    [Answers(23, 1)]
    static object Current(Player player)
    {
        var state = Begun(player);
        if (state.Taken == steps.Length)
            return new { awardList = new { action = Over, id = steps.Length, reward_cd = 0, online_award = Array.Empty<ResourceValue>() } };
        var left = Left(player, state);
        return new
        {
            awardList = new
            {
                action = left > 0 ? Counting : Ready,
                id = state.Taken + 1,
                reward_cd = left,
                online_award = Goods.Read(steps[state.Taken].Rewards),
            },
        };
    }

    [Answers(23, 2)]
    static void Take(Player player, int id)
    {
        var state = Begun(player);
        if (id != state.Taken + 1 || id > steps.Length || Left(player, state) > 0)
            throw new Refusal("尚未达到领取条件");
        player.Add(steps[state.Taken].Rewards);
        (state.Taken, state.Since) = (id, player.World.Now);
    }

    static State Begun(Player player)
    {
        var state = player.Part<State>();
        if (state.Since == 0)
            state.Since = player.World.Now;
        return state;
    }

    static int Left(Player player, State state) => player.World.Until(state.Since + steps[state.Taken].Seconds, steps[state.Taken].Seconds);
}
