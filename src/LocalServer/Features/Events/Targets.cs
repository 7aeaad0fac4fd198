/*
 * Measures a player's deeds against the targets of running events and pays each target once it is
 * reached, without a claim. Pay runs after deeds, goes through the events named in the targets
 * table and sends rewards by way of RewardCenter, noting the paid places. List and Next only read
 * the same counts to show progress. A place is a target's position in what Of yields, so the
 * stored places stay right only as long as the table keeps that order.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Events that count what a player does and reward it by themselves: lists/targets.xml.</summary>
static class Targets
{
    const int Recruits = 15;
    const int Boxes = 16;

    public sealed class State
    {
        /// <summary>
        /// Places start at 0 in each event, so the paid ones have to be kept apart by event.
        /// </summary>
        public SortedDictionary<int, Paid> Events = [];
    }

    public sealed class Paid : EventClaims;

    [Answers(24, 29)]
    static object List(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id);
        var (row, paid) = (Calendar.Row(player.World, activity_id)!, run.Of(player.Part<State>().Events).Taken);
        return new
        {
            aname = row.Text("name"),
            time_str = "",
            desc = row.Text("text"),
            list = Of(player.World, activity_id).Select((target, place) => new
            {
                cpro = Math.Min(Done(player, run, target), NumberOf(target)),
                neednum = NumberOf(target),
                list = Goods.Read(target.Text("reward")),
                chtype = target.Number("row"),
                rget = paid.Contains(place) ? 1 : 0,
            }),
            remainingTime = run.Left(player.World),
        };
    }

    /// <summary>Only the next target of an event.</summary>
    [Answers(24, 18), Answers(24, 19)]
    static object Next(Player player, (int Module, int Command) pair)
    {
        // Command 18 asks for event 16 and command 19 for event 15.
        var run = Calendar.Get(player, pair.Command == 18 ? Boxes : Recruits);
        var row = Calendar.Row(player.World, run.Id)!;
        var targets = Of(player.World, run.Id).ToList();
        // The first target that is not reached yet. With numbers 5, 10 and 20 and 12 done it is
        // the one of 20, and from 20 on that last one stays on show. An event needs at least one
        // target here, or the index from the end throws.
        var next = targets.Find(target => Done(player, run, target) < NumberOf(target)) ?? targets[^1];
        return new
        {
            aname = row.Text("name"),
            time_str = $"{run.First:M月d日}-{run.Last:M月d日}",
            desc = row.Text("text"),
            count = Done(player, run, next),
            next_count = NumberOf(next),
            can_get_reward = Goods.Read(next.Text("reward")),
        };
    }

    [AfterDeed]
    static void Pay(Player player)
    {
        // An event has a row for each of its targets, so Distinct keeps it from being gone through
        // several times. Events without a run are passed over.
        foreach (var id in player.World.Tables.List("targets").Select(static target => target.Number("event")).Distinct())
            if (Calendar.Find(player, id) is { } run)
                Pay(player, run);
    }

    static void Pay(Player player, EventRun run)
    {
        var paid = run.Of(player.Part<State>().Events).Taken;
        foreach (var (place, target) in Of(player.World, run.Id).Index())
        {
            // The order matters: a place is added only when the number is reached, and Add returns
            // false if it was there already. So a target is paid once, although this runs again
            // after later deeds.
            if (Done(player, run, target) < NumberOf(target) || !paid.Add(place))
                continue;
            var name = Calendar.Row(player.World, run.Id)!.Text("name");
            RewardCenter.Give(player, name, $"您在“{name}”中达成了一个目标，这是您的奖励。", target.Text("reward"));
        }
    }

    static IEnumerable<XElement> Of(World world, int id) => world.Tables.List("targets").Where(target => target.Number("event") == id);

    static int NumberOf(XElement target) => target.Number("number");

    static long Done(Player player, EventRun run, XElement target) => Deeds.Since(player, target.Text("deed"), run.First, run.Last);
}
