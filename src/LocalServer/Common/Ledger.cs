namespace Sixfold.LocalServer.Features;

/// <summary>How much gold a player has recharged and spent on each of the last days. Most events go by it.</summary>
static class Ledger
{
    const int DaysKept = 14;

    public sealed class State
    {
        public SortedDictionary<DateOnly, Page> Days = [];
    }

    public sealed class Page
    {
        /// <summary>The gold of each payment.</summary>
        public List<long> Payments = [];
        public long Spent;

        public long Recharged => Payments.Sum();
    }

    /// <summary>Whoever sells gold for money enters each payment here.</summary>
    public static void Recharge(Player player, long gold) => Today(player).Payments.Add(gold);

    /// <summary><see cref="Player.Pay(int, int, long)"/> enters what it takes.</summary>
    internal static void Spend(Player player, long gold)
    {
        if (gold > 0)
            Today(player).Spent += gold;
    }

    public static Page On(Player player, DateOnly day) => player.Part<State>().Days.GetValueOrDefault(day) ?? new Page();

    public static long Recharged(Player player, DateOnly from, DateOnly to) => Between(player, from, to).Sum(static page => page.Recharged);

    public static long Spent(Player player, DateOnly from, DateOnly to) => Between(player, from, to).Sum(static page => page.Spent);

    /// <summary>The gold of each single payment.</summary>
    public static IEnumerable<long> Payments(Player player, DateOnly from, DateOnly to) => Between(player, from, to).SelectMany(static page => page.Payments);

    /// <summary>Those of the last days on which at least so much was recharged, the earliest first.</summary>
    public static IEnumerable<DateOnly> DaysWith(Player player, long recharged) =>
        player.Part<State>().Days.Where(day => day.Value.Recharged >= recharged).Select(static day => day.Key);

    static IEnumerable<Page> Between(Player player, DateOnly from, DateOnly to) =>
        player.Part<State>().Days.Where(day => day.Key >= from && day.Key <= to).Select(static day => day.Value);

    static Page Today(Player player)
    {
        var days = player.Part<State>().Days;
        if (!days.TryGetValue(player.World.Today, out var page))
            days[player.World.Today] = page = new Page();
        while (days.Count > DaysKept)
            days.Remove(days.Keys.First());
        return page;
    }
}
