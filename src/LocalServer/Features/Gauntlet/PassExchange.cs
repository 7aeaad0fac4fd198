/*
 * Sells the rows of an exchange table within limits per day or for ever. List shows what Left
 * allows, and Buy checks against the same number before it pays, counts and delivers.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What tallies always buy, some of it only for who has won enough stars in one run.</summary>
[Needs("HellStoreNew")]
static class PassExchange
{
    const int Unlimited = 999;

    public sealed class State : DailyState
    {
        public Dictionary<int, int> Today = [];
        public Dictionary<int, int> Ever = [];

        protected override void BeginDay() => Today = [];
    }

    /// <summary>
    /// A daily limit hides a lifetime one. Of 3 a day with 1 bought, 2 are left; a row with neither
    /// limit still allows no more than 999 at once.
    /// </summary>
    static int Left(State state, XmlHellExchange row) =>
        row.times_day > 0 ? Math.Max(row.times_day - state.Today.GetValueOrDefault(row.id), 0)
        : row.times > 0 ? Math.Max(row.times - state.Ever.GetValueOrDefault(row.id), 0)
        : Unlimited;

    [Answers(33, 15)]
    static object List(Player player)
    {
        var state = player.Part<State>();
        return new { exchangelist = player.World.Tables.All<XmlHellExchange>().Select(row => new HellExchangeVO { exid = row.id, times = Left(state, row) }) };
    }

    [Answers(33, 16)]
    static void Buy(Player player, int exid, int num)
    {
        var (state, row) = (player.Part<State>(), player.World.Tables.Get<XmlHellExchange>(exid));
        // Zero or a negative number would pass the limit below.
        if (num < 1)
            throw new Refusal("数量不正确");
        if (num > Left(state, row))
            throw new Refusal("兑换次数已用完");
        if (player.Part<Gauntlet.State>().MostStars < row.need_stat)
            throw new Refusal($"需要最高得星{row.need_stat}");
        player.Pay(row.exchange_cost, num);
        // Both counts grow whichever limit the row has.
        state.Today[exid] = state.Today.GetValueOrDefault(exid) + num;
        state.Ever[exid] = state.Ever.GetValueOrDefault(exid) + num;
        player.Add(row.exchage_things, num);
    }
}
