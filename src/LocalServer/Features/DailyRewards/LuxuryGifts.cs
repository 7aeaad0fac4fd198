namespace Sixfold.LocalServer.Features;

/// <summary>A gift for each of the first days on which a player recharges enough.</summary>
static class LuxuryGifts
{
    const int RechargeFirst = 3;
    const int NotYet = 4;

    public sealed class State
    {
        /// <summary>Days with enough of it, up to the last of them.</summary>
        public int Days;
        public DateOnly Last;
        public SortedSet<int> Taken = [];
    }

    [Answers(24, 27)]
    static object List(Player player) => new { dayAwardList = Gifts(player) };

    [Answers(24, 28)]
    static void Take(Player player, int day)
    {
        Gift.Take(player, Gifts(player), day);
        player.Part<State>().Taken.Add(day);
    }

    static Gift[] Gifts(Player player)
    {
        var state = player.Part<State>();
        CountToday(player, state);
        return [.. player.World.Tables.All<XmlNewServer2>().Select(row =>
        {
            var gift = Gift.Make(row.all_buy_days, row.buy_rewards, state.Taken.Contains(row.all_buy_days), row.all_buy_days <= state.Days);
            if (gift.flag == Gift.NotYet)
                gift.flag = row.all_buy_days == state.Days + 1 && state.Last != player.World.Today ? RechargeFirst : NotYet;
            return gift;
        })];
    }

    static void CountToday(Player player, State state)
    {
        var today = player.World.Today;
        if (state.Last != today && player.World.Tables.Find<XmlNewServer2>(1) is { } row && Ledger.On(player, today).Recharged >= row.need_to_buy)
            (state.Days, state.Last) = (state.Days + 1, today);
    }
}
