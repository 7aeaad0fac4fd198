/*
 * Lists what the arena's exchange offers and sells it for Prestige or Medal. List and Buy both ask
 * Left how often a row can still be bought, so the client is shown the limit that Buy enforces.
 * Buy counts into both dictionaries of State, of which BeginDay empties Today alone.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What reputation and badges buy, some of it only for good ranks.</summary>
[Needs("Arena")]
static class ArenaExchange
{
    const int Unlimited = 999;

    public sealed class State : DailyState
    {
        public Dictionary<int, int> Today = [];
        public Dictionary<int, int> Ever = [];

        protected override void BeginDay() => Today = [];
    }

    /// <summary>
    /// A daily limit hides a lasting one: with times_limit_every at 5 and 3 bought today, 2 are
    /// left whatever times_limit says. A limit of 0 doesn't count.
    /// </summary>
    static int Left(State state, XmlRankingExchange row) =>
        row.times_limit_every > 0 ? Math.Max(row.times_limit_every - state.Today.GetValueOrDefault(row.id), 0)
        : row.times_limit > 0 ? Math.Max(row.times_limit - state.Ever.GetValueOrDefault(row.id), 0)
        : Unlimited;

    [Answers(14, 4)]
    static object List(Player player)
    {
        var state = player.Part<State>();
        return new
        {
            athletics = Arena.Describe(player),
            exchangeList = player.World.Tables.All<XmlRankingExchange>().Select(row => new { exid = row.id, exname = row.name, row.moretimes, extime = Left(state, row) }),
        };
    }

    [Answers(14, 5)]
    static void Buy(Player player, int exid, int num)
    {
        var row = player.World.Tables.Get<XmlRankingExchange>(exid);
        var state = player.Part<State>();
        if (num < 1)
            throw new Refusal("数量不正确");
        if (num > Left(state, row))
            throw new Refusal("兑换次数已用完");
        // Rank 1 is the best, so a larger number is refused; a need_rank of 0 lets everybody buy.
        if (row.need_rank > 0 && Ladder.RankOf(player) > row.need_rank)
            throw new Refusal($"需要竞技场前{row.need_rank}名");
        if (row.exchange_cost > 0)
            player.Pay(MajorType.Prestige, (long)row.exchange_cost * num);
        else
            player.Pay(MajorType.Medal, (long)row.exchange_cost_hz * num);
        state.Today[exid] = state.Today.GetValueOrDefault(exid) + num;
        state.Ever[exid] = state.Ever.GetValueOrDefault(exid) + num;
        player.Add(row.exchage_things, num);
    }
}
