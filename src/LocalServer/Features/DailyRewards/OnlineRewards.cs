/*
 * Hands out a chain of rewards, of which only the next one counts down. State holds the last step
 * taken and when the present one began, by a clock that leaves out the player's absence. Both
 * requests start that clock through Begun, find the step after the last one taken, and ask Left
 * how long it still has to run. Taking a reward moves on to the next step and starts its time
 * anew.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A chain of rewards for staying: each begins to count when the one before was taken.</summary>
static class OnlineRewards
{
    const int Counting = 0;
    const int Ready = 1;
    const int Over = 2;

    public sealed class State
    {
        public int Taken;

        /// <summary>By a clock that stands still while the player is away.</summary>
        public int Since;
    }

    [Answers(23, 1)]
    static object Current(Player player)
    {
        var state = Begun(player);
        // No step after the last one taken means that the chain is finished, which is an answer of
        // its own and not a refusal.
        if (Step(player, state) is not { } step)
            return new { awardList = new { action = Over, id = state.Taken, reward_cd = 0, online_award = Array.Empty<ResourceValue>() } };
        var left = Left(player, state, step);
        return new
        {
            awardList = new
            {
                action = left > 0 ? Counting : Ready,
                step.id,
                reward_cd = left,
                online_award = Goods.Read(step.online_rewards),
            },
        };
    }

    [Answers(23, 2)]
    static void Take(Player player, int id)
    {
        var state = Begun(player);
        // The id must be that of the present step. A repeated request for a reward just taken is
        // refused, because the chain has already moved on.
        if (Step(player, state) is not { } step || id != step.id || Left(player, state, step) > 0)
            throw new Refusal("尚未达到领取条件");
        player.Add(step.online_rewards);
        (state.Taken, state.Since) = (id, Now(player));
    }

    static State Begun(Player player)
    {
        var state = player.Part<State>();
        // Zero stands for a chain that hasn't begun; its first step counts from the first request.
        if (state.Since == 0)
            state.Since = Now(player);
        return state;
    }

    /// <summary>None when all have been taken.</summary>
    static XmlOnlineReward? Step(Player player, State state) => player.World.Tables.Find<XmlOnlineReward>(state.Taken + 1);

    /// <summary>
    /// At world time 10000 with 4000 seconds of absence so far, this clock shows 6000.
    /// </summary>
    static int Now(Player player) => player.World.Now - Absence.TotalOf(player);

    /// <summary>
    /// Adding the absence turns the player's clock back into world time. A step of 300 seconds
    /// begun at 6000, with the absence grown from 4000 to 5000, is due at 11300 instead of 10300:
    /// time away only pushes it back.
    /// </summary>
    static int Left(Player player, State state, XmlOnlineReward step) => player.World.Until(state.Since + step.reward_cd + Absence.TotalOf(player), step.reward_cd);
}
