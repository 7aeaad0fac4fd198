using System.Text.Json.Serialization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// How often players do things, for tasks, achievements and events. lists/deeds.xml says which requests count for what;
/// where a request alone doesn't tell, features call <see cref="Count"/>.
/// </summary>
static class Deeds
{
    const int DaysKept = 14;

    static readonly Action<Player>[] afterwards = [.. Handlers.Find<AfterDeedAttribute>().Select(static method => method.CreateDelegate<Action<Player>>())];

    public sealed class State
    {
        public SortedDictionary<string, Tally> Tallies = [];

        /// <summary>Something was counted since the last request.</summary>
        [JsonIgnore]
        public bool IsNew;
    }

    public sealed class Tally
    {
        public long Ever;
        public SortedDictionary<DateOnly, long> Days = [];
    }

    public static void Count(Player player, string deed, long times = 1)
    {
        if (times < 1)
            return;
        player.Part<State>().IsNew = true;
        var tallies = player.Part<State>().Tallies;
        if (!tallies.TryGetValue(deed, out var tally))
            tallies[deed] = tally = new Tally();
        tally.Ever += times;
        tally.Days[player.World.Today] = tally.Days.GetValueOrDefault(player.World.Today) + times;
        while (tally.Days.Count > DaysKept)
            tally.Days.Remove(tally.Days.Keys.First());
    }

    public static long Ever(Player player, string deed) => player.Part<State>().Tallies.GetValueOrDefault(deed)?.Ever ?? 0;

    /// <param name="deeds">Several as words: what was done of any of them.</param>
    public static long Today(Player player, string deeds) => On(player, deeds, player.World.Today);

    public static long On(Player player, string deeds, DateOnly day) => deeds.Split(' ').Sum(deed => Since(player, deed, day, day));

    /// <summary>At most a fortnight back.</summary>
    public static long Since(Player player, string deed, DateOnly first, DateOnly? last = null) =>
        player.Part<State>().Tallies.GetValueOrDefault(deed)?.Days.Where(day => day.Key >= first && day.Key <= (last ?? DateOnly.MaxValue)).Sum(static day => day.Value) ?? 0;

    /// <summary>Counts a request that was answered.</summary>
    internal static void Record(Player player, Frame request, object? answer)
    {
        var pair = $"{request.Module}/{request.Command}";
        foreach (var deed in player.World.Tables.List("deeds"))
            if (deed.Words("pairs").Contains(pair) && (deed.Attribute("won") is null || IsWon(answer)))
                Count(player, deed.Text("id"), Times(deed, request.Content));
        if (!player.Part<State>().IsNew)
            return;
        player.Part<State>().IsNew = false;
        foreach (var hear in afterwards)
            hear(player);
    }

    static bool IsWon(object? answer) => answer is BattleFightValue { battleInfo.btResult: BattleInfoValue.Attacker };

    static int Times(XElement deed, ASObject request) => deed.Text("times") is { Length: > 0 } field && request.ContainsKey(field) ? Math.Max(request.Int(field), 1) : 1;
}
