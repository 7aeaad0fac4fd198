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

    /// <summary>A payment may have brought the gift of today.</summary>
    public static void Tell(Player player)
    {
        if (Gifts(player).Any(static gift => gift.flag == Gift.Ready))
            player.Notify("luxury_sign");
    }

    static Gift[] Gifts(Player player)
    {
        var state = player.Part<State>();
        CountDays(player, state);
        return [.. player.World.Tables.All<XmlNewServer2>().Select(row =>
        {
            var gift = Gift.Make(row.all_buy_days, row.buy_rewards, state.Taken.Contains(row.all_buy_days), row.all_buy_days <= state.Days);
            if (gift.flag == Gift.NotYet)
                gift.flag = row.all_buy_days == state.Days + 1 && state.Last != player.World.Today ? RechargeFirst : NotYet;
            return gift;
        })];
    }

    /// <summary>Those on which nobody looked at the gifts, too.</summary>
    static void CountDays(Player player, State state)
    {
        if (player.World.Tables.Find<XmlNewServer2>(1) is not { } row)
            return;
        foreach (var day in Ledger.DaysWith(player, row.need_to_buy).Where(day => day > state.Last))
            (state.Days, state.Last) = (state.Days + 1, day);
    }
}
