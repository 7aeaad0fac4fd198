/*
 * Hands out rewards that depend on how many people have reached a level, counted over the players
 * and a simulated crowd together. List, Take and Left judge a row by StateOf, which compares Count
 * with the row's reach_guys and looks for its id in Taken. The count is the same for the whole
 * world, while claims are kept for each player.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What the whole town reaches together rewards everybody in it: XmlShare.</summary>
static class SharedBliss
{
    const int Event = 25;

    public sealed class State : EventClaims;

    [Answers(24, 25)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        return new { listInfo = Rows(player).Select(row => new { sid = row.id, hget = StateOf(player, run, row), cur_num = Count(player.World, run, row) }) };
    }

    [Answers(24, 26)]
    static object Take(Player player, int sid)
    {
        var run = Calendar.Get(player, Event);
        var row = player.World.Tables.Get<XmlShare>(sid);
        Claim.Check(StateOf(player, run, row));
        run.Of<State>(player).Taken.Add(sid);
        return new { rewardinfo = player.Add(row.reach_rewards) };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Left(Player player, EventRun run) => Rows(player).Where(row => StateOf(player, run, row) == Claim.Ready).Select(static row => row.reach_rewards);

    static IEnumerable<XmlShare> Rows(Player player) => player.World.Tables.All<XmlShare>();

    static int StateOf(Player player, EventRun run, XmlShare row) =>
        Claim.Of(run.Of<State>(player).Taken.Contains(row.id), Count(player.World, run, row) >= row.reach_guys);

    /// <summary>The players, and the people who have come to the feast so far.</summary>
    static int Count(World world, EventRun run, XmlShare row)
    {
        // Both ends count, so a run from the 1st to the 7th gives 7. The 1.0 also makes it a
        // double, which keeps the divisions below from being cut to whole numbers.
        var length = run.Last.DayNumber - run.First.DayNumber + 1.0;
        // The part of the run that is over, at most 1. With one of 7 days left it is 1 - 86,400 /
        // 604,800 = 6/7, which the factor 7/6 in the next statement turns into 1.
        var passed = Math.Min(1, 1 - run.Left(world) / (length * 86_400));
        // All of them are there a day before it ends.
        return Crowd.Joined(world, run.First.DayNumber, passed * length / (length - 1)).Count(person => person.Level >= row.reach_target)
            + world.Players.Count(player => player.User.level >= row.reach_target);
    }
}
