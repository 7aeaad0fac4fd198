/*
 * Lists and opens the packets of an event run, each worth a tenth of the gold the ledger shows as
 * spent on its day. List, Open and Left judge a packet by StateOf and price it from Spent, so what
 * is shown, paid and left over follows one rule. Only the opened days are stored; amounts are
 * worked out from the ledger again at each call.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>A share of the gold that is spent on a day lies in that day's packet, which opens on the next.</summary>
static class RedPackets
{
    const int Event = 5309;
    const int Packets = 7;
    const double Share = 0.1;

    public sealed class State : EventClaims;

    [Answers(24, 58)]
    static object List(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.DayRedPacket);
        return new
        {
            listInfo = Enumerable.Range(1, Packets).Select(day => new
            {
                day,
                retv = Share.ToString(CultureInfo.InvariantCulture),
                give = StateOf(player, run, day),
                gold = Spent(player, run, day),
                curday = run.Day(player.World) - 1,
            }),
            time_str = "",
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 59)]
    static void Open(Player player, int activity_id, int day)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.DayRedPacket);
        // Without this check a day of 0 would read the ledger for the day before the run began.
        if (day is < 1 or > Packets)
            throw new Refusal("没有这个红包");
        // Must come before the day is added to Taken, since StateOf would then report it as
        // claimed.
        Claim.Check(StateOf(player, run, day));
        run.Of<State>(player).Taken.Add(day);
        player.Add(MajorType.Gold, Worth(player, run, day));
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Left(Player player, EventRun run) =>
        Enumerable.Range(1, Packets).Where(day => StateOf(player, run, day) == Claim.Ready).Select(day => $"9,{MajorType.Gold},{Worth(player, run, day)}");

    /// <summary>
    /// The packet of day 3 is ready from run.Day 4 on, and only if its share comes to at least 1
    /// gold: 9 spent gives 0.9, which the cast in Worth cuts to 0.
    /// </summary>
    static int StateOf(Player player, EventRun run, int day) => Claim.Of(run.Of<State>(player).Taken.Contains(day), run.Day(player.World) > day && Worth(player, run, day) > 0);

    /// <summary>The last packet holds its own day's share, and another one of all days together.</summary>
    static long Spent(Player player, EventRun run, int day)
    {
        var date = run.First.AddDays(day - 1);
        // With 200 spent on day 7 and 1000 on days 1 to 7 together this is 1200, so the last
        // packet holds 120.
        return Ledger.Spent(player, date, date) + (day == Packets ? Ledger.Spent(player, run.First, date) : 0);
    }

    static long Worth(Player player, EventRun run, int day) => (long)(Spent(player, run, day) * Share);
}
