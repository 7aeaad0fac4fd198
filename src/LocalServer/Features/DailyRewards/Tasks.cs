/*
 * Turns the player's counted deeds into task rewards and points, and points into chests. The state
 * here holds just the claimed ids; progress, points and readiness are worked out from Deeds and
 * the tables when asked for. Finish and OpenChest check, record the id, pay and then refresh the
 * mark, while Tell runs after deeds and new levels to raise it.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What a day is for: tasks that bring points, and chests that open with these.</summary>
static class Tasks
{
    /// <summary>What was claimed on the day.</summary>
    public sealed class State : ClaimedDay
    {
        public SortedSet<int> Claimed = [];
        public SortedSet<int> Chests = [];

        protected override void BeginDay() => (Claimed, Chests) = ([], []);
    }

    /// <summary>
    /// ClaimedDay.Of is handed Left as the way to find what a day leaves unclaimed; a player who
    /// has not reached BecomeStrong has nothing left over.
    /// </summary>
    static State Of(Player player) => ClaimedDay.Of<State>(player, "每日任务", state => player.HasReached("BecomeStrong") ? Left(player, state) : []);

    /// <summary>With the chests that the points of unclaimed tasks would have opened.</summary>
    static IEnumerable<string> Left(Player player, State state)
    {
        // Deeds are judged by the day of the state and not by today, because the claims in it
        // belong to that day.
        var unclaimed = Rows(player).Where(task => !state.Claimed.Contains(task.id) && IsDone(player, task, state.Day)).ToList();
        // With 40 points claimed and 30 more in finished but unclaimed tasks, unopened chests with
        // a limit of up to 70 are included.
        var points = Points(player, state.Claimed) + unclaimed.Sum(static task => task.main_reward);
        return unclaimed.Select(static task => task.minor_reward)
            .Concat(player.World.Tables.All<XmlEverydayGift>().Where(chest => points >= chest.vitality_limit && !state.Chests.Contains(chest.id)).Select(static chest => chest.vitality_reward));
    }

    [Answers(32, 1)]
    static object List(Player player) => new
    {
        list_task = Rows(player).Select(task => new { task.id, num = Math.Min(Deeds.Today(player, task.logic_info), task.mission_limit), finish = StateOf(player, task) }),
        list_score = player.World.Tables.All<XmlEverydayGift>().Select(chest => new { chest.id, finish = StateOf(player, chest) }),
        score = Points(player, Of(player).Claimed),
    };

    [Answers(32, 2)]
    static void Finish(Player player, int task_id)
    {
        var task = player.World.Tables.Get<XmlEveryday>(task_id);
        Claim.Check(StateOf(player, task));
        // Points sums over Claimed, so adding the id is what grants the points, and it may make a
        // chest ready; hence the mark is worked out again below.
        Of(player).Claimed.Add(task_id);
        player.Add(task.minor_reward);
        Mark(player);
    }

    [Answers(32, 3)]
    static void OpenChest(Player player, int score_id)
    {
        var chest = player.World.Tables.Get<XmlEverydayGift>(score_id);
        Claim.Check(StateOf(player, chest));
        Of(player).Chests.Add(score_id);
        player.Add(chest.vitality_reward);
        Mark(player);
    }

    /// <summary>Nobody here knows better than the player what would make him stronger.</summary>
    [Answers(32, 4)]
    static object Suggestions() => new { list = Array.Empty<int>() };

    [AtEntry]
    static void Mark(Player player) => player.Mark(Marks.Missions, IsWaiting(player) ? 1 : 0, "BecomeStrong");

    [AfterDeed, AtNewLevel]
    static void Tell(Player player)
    {
        // A mark that is already set means the player has been told, so further deeds stay silent
        // until Mark finds nothing waiting and sets it to 0.
        if (player.User.GetMark(Marks.Missions) > 0 || !IsWaiting(player))
            return;
        Mark(player);
        player.Notify("task_everyday");
    }

    static bool IsWaiting(Player player) => Rows(player).Any(task => StateOf(player, task) == Claim.Ready) || player.World.Tables.All<XmlEverydayGift>().Any(chest => StateOf(player, chest) == Claim.Ready);

    static IEnumerable<XmlEveryday> Rows(Player player) => player.World.Tables.All<XmlEveryday>();

    /// <summary>
    /// The level is the present one even when the day is past; the deeds are those of the given
    /// day.
    /// </summary>
    static bool IsDone(Player player, XmlEveryday task, DateOnly day) => player.User.level >= task.level_limit && Deeds.On(player, task.logic_info, day) >= task.mission_limit;

    static int StateOf(Player player, XmlEveryday task) => Claim.Of(Of(player).Claimed.Contains(task.id), IsDone(player, task, player.World.Today));

    static int StateOf(Player player, XmlEverydayGift chest) => Claim.Of(Of(player).Chests.Contains(chest.id), Points(player, Of(player).Claimed) >= chest.vitality_limit);

    /// <summary>
    /// A claimed id whose row is missing from the table counts 0 points instead of failing.
    /// </summary>
    static int Points(Player player, IEnumerable<int> claimed) => claimed.Sum(task => player.World.Tables.Find<XmlEveryday>(task)?.main_reward ?? 0);
}
