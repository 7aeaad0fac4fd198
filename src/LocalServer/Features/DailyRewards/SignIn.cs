/*
 * Works out a seven-day run of daily gifts from two stored values, the number of days taken and
 * the date of the last one. Listing, the hub's hint and signing go through Days, which rebuilds
 * the gift flags from these values on demand.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>One gift a day; after a missed day the count begins anew.</summary>
static class SignIn
{
    static readonly string[] rewards =
        ["9,99901,5000", "9,99902,20", "9,99904,20", "9,99901,10000", "9,99902,40", "9,99903,200", "9,99902,100|9,99901,20000"];

    public sealed class State
    {
        public int Days;
        public DateOnly Last;
    }

    /// <summary>The event of the hub that shows it.</summary>
    const int Event = 30;

    [Answers(24, 3)]
    static object List(Player player)
    {
        // With three gifts taken but none today, four remain and the run ends three days from now;
        // once today's is taken, the rest begin tomorrow.
        var days = Days(player);
        // Up to the last day that an unbroken run would have.
        var toCome = days.Count(static gift => gift.flag != Gift.Taken) - (player.Part<State>().Last == player.World.Today ? 0 : 1);
        return new { dayAwardList = days, ctime = player.World.UntilEndOf(player.World.Today.AddDays(toCome)) };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Ready(Player player, EventRun run) => Days(player).Where(static gift => gift.flag == Gift.Ready).Select(static gift => rewards[gift.day - 1]);

    [Answers(24, 4)]
    static void Sign(Player player, int day)
    {
        // Days has to be read before the state is written, since afterwards this day would count
        // as taken.
        Gift.Take(player, Days(player), day);
        var state = player.Part<State>();
        (state.Days, state.Last) = (day, player.World.Today);
    }

    static Gift[] Days(Player player)
    {
        var state = player.Part<State>();
        var today = player.World.Today;
        // After the seventh gift the run stays whole for that day, and on the next one done falls
        // to 0, so day 1 is ready again.
        var isUnbroken = state.Last == today || (state.Last == today.AddDays(-1) && state.Days < rewards.Length);
        var done = isUnbroken ? state.Days : 0;
        return [.. rewards.Select((reward, index) => Gift.Make(index + 1, reward, index < done, index == done && state.Last != today))];
    }
}
