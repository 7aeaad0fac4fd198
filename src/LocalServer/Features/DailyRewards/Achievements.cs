/*
 * Shows achievements, gives the reward of their present stage, and tells the client when one is
 * waiting. Only the number of claimed stages is stored; progress is asked afresh each time, from
 * Progress or, for elite goals, from Nights. Find joins the two into the present stage and its
 * state, and listing, claiming and the mark all depend on it. Stages are claimed strictly in
 * order, one a call.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Goals that are reached stage by stage, each with its reward.</summary>
static class Achievements
{
    /// <summary>Its stages are places, one after the other.</summary>
    const string Elite = "elite";

    public sealed class State
    {
        /// <summary>By achievement how many stages were claimed.</summary>
        public SortedDictionary<int, int> Stages = [];
    }

    [Answers(32, 5)]
    static object List(Player player) => new
    {
        list_task = player.World.Tables.All<XmlAchievement>().Select(row =>
        {
            var (stage, state) = Find(player, row);
            // Elite goals have no amount to show, as their stage is a place, so the number of that
            // place is sent and the state tells whether it was beaten.
            return new { row.id, num = row.logic_info == Elite ? long.Parse(stage, CultureInfo.InvariantCulture) : Reached(player, row), finish = state, task = stage };
        }),
    };

    [Answers(32, 6)]
    static void Finish(Player player, int id)
    {
        var row = player.World.Tables.Get<XmlAchievement>(id);
        // Stands before the count is raised and the reward given, so a stage refused here changes
        // neither.
        Claim.Check(Find(player, row).State);
        var stages = player.Part<State>().Stages;
        var done = stages.GetValueOrDefault(id);
        stages[id] = done + 1;
        // The count from before the increment is the index of the reward: with one stage claimed,
        // the second part is given. The rewards must therefore have as many parts as the limits,
        // in the same order.
        player.Add(row.reward.Split('|')[done]);
        Mark(player);
    }

    [AtEntry]
    static void Mark(Player player) => player.Mark(Marks.OtherMissions, IsWaiting(player) ? 1 : 0, "BecomeStrong");

    /// <summary>
    /// Notifies only when the mark goes from unset to set. While it is set, the first condition
    /// ends the method without a walk through the table.
    /// </summary>
    [AfterDeed, AtNewLevel]
    static void Tell(Player player)
    {
        if (player.User.GetMark(Marks.OtherMissions) > 0 || !IsWaiting(player))
            return;
        Mark(player);
        player.Notify("task_achievement");
    }

    static bool IsWaiting(Player player) => player.World.Tables.All<XmlAchievement>().Any(row => Find(player, row).State == Claim.Ready);

    /// <summary>The present stage as the table writes it; the last one once all were claimed.</summary>
    static (string Stage, int State) Find(Player player, XmlAchievement row)
    {
        var stages = row.achievement_limit.Split('|');
        var done = player.Part<State>().Stages.GetValueOrDefault(row.id);
        // There is no stage at this index any more, so the last one is shown as taken.
        if (done >= stages.Length)
            return (stages[^1], Claim.Taken);
        // With limits "10|20|50" and one stage claimed, 20 is wanted now, even if 50 is already
        // reached; the next claim then finds 50 ready at once. The player's level has to suffice
        // as well.
        return (stages[done], player.User.level >= row.level_limit && IsReached(player, row, stages[done]) ? Claim.Ready : Claim.NotYet);
    }

    static bool IsReached(Player player, XmlAchievement row, string stage)
    {
        var wanted = long.Parse(stage, CultureInfo.InvariantCulture);
        return row.logic_info == Elite ? Nights.HasBeaten(player, (int)wanted) : Reached(player, row) >= wanted;
    }

    static long Reached(Player player, XmlAchievement row) => Progress.Of(player, row.logic_info);
}
