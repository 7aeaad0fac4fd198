/*
 * Gives daily rewards that depend on how many people have recharged that day and on how much the
 * player has. List, Take and Unclaimed get the day and its claims through Today. StateOf decides
 * for all of them from the row's two conditions, done_limit for the town and get_limit for the
 * player.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>The more people recharge on a day, the more everybody gets until midnight: XmlAllCharge.</summary>
static class TownSprint
{
    const int Event = 5901;

    /// <summary>Of those who ever pay, on a day.</summary>
    const double Paying = 0.5;

    public sealed class State : EarnedDays;

    [Answers(24, 66)]
    static object List(Player player, int activity_id)
    {
        var state = Today(player, Calendar.Get(player, activity_id, ModuleName.ServerSprint));
        var (world, count) = (player.World, Count(player.World, state.Day));
        return new
        {
            listInfo = world.Tables.All<XmlAllCharge>().Select(row => new { sid = row.id, hget = StateOf(player, row, count, state.Day, state.Taken), cur_num = count, tp = 0 }),
            time_str = "",
            remainingTime = world.UntilEndOf(world.Today),
        };
    }

    [Answers(24, 67)]
    static void Take(Player player, int activity_id, int sid)
    {
        var state = Today(player, Calendar.Get(player, activity_id, ModuleName.ServerSprint));
        var row = player.World.Tables.Get<XmlAllCharge>(sid);
        // Count and StateOf both use the day of the state, so the town and the player are measured
        // on the same day as the claims in Taken.
        Claim.Check(StateOf(player, row, Count(player.World, state.Day), state.Day, state.Taken));
        state.Taken.Add(sid);
        player.Add(row.reward);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run)
    {
        var state = Today(player, run);
        return Left(player, state.Day, state.Taken);
    }

    /// <summary>
    /// Left gets the day and the claims as arguments instead of reading them from a state, so the
    /// callback can judge whichever day EarnedDays passes to it.
    /// </summary>
    static State Today(Player player, EventRun run) => EarnedDays.Of<State>(player, run, (day, taken) => Left(player, day, taken));

    static IEnumerable<string> Left(Player player, DateOnly day, SortedSet<int> taken)
    {
        // Counted once before the rows are filtered, as the number is the same for all of them and
        // takes a walk over crowd and players.
        var count = Count(player.World, day);
        return player.World.Tables.All<XmlAllCharge>().Where(row => StateOf(player, row, count, day, taken) == Claim.Ready).Select(static row => row.reward);
    }

    static int StateOf(Player player, XmlAllCharge row, int count, DateOnly day, SortedSet<int> taken) =>
        Claim.Of(taken.Contains(row.id), count >= row.done_limit && Ledger.On(player, day).Recharged >= Needed(row));

    /// <summary>
    /// Splits get_limit at "_": "1_0" needs nothing, "2_2" needs 1, so that the smallest recharge
    /// will do, and "2_500" needs 500. The first arm wins, so "1_2" needs nothing either.
    /// </summary>
    static int Needed(XmlAllCharge row) => row.get_limit.Split('_') switch
    {
        ["1", ..] => 0,
        [_, "2"] => 1,
        [_, var gold] => int.Parse(gold, CultureInfo.InvariantCulture),
        _ => 0,
    };

    static int Count(World world, DateOnly day)
    {
        // The part of the day that is over: with 21,600 seconds left it is 0.75. It governs how
        // many of the crowd have joined, while real players count by their payments in the ledger.
        var passed = 1 - world.UntilEndOf(day) / 86_400.0;
        return Crowd.Joined(world, day.DayNumber, passed, Paying).Count(static person => person.Vip > 0)
            + world.Players.Count(player => Ledger.On(player, day).Payments.Count > 0);
    }
}
