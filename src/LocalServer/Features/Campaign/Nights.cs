/*
 * Runs the elite stages: who may fight them, how often a day, and what a win brings. A client gets
 * the stages from List, sets out with SetOut, which stores a fresh Run, and then sends one Meet
 * per wave; without a fitting Run, Run.Go refuses the wave. Only the won last wave takes the cost,
 * counts towards the day and enters the stage in Beaten. Beaten in turn feeds IsOpen, so a win can
 * open the stage that names it as its predecessor.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The elite stages: each chapter once more, by night, five times a day.</summary>
static class Nights
{
    const int EachDay = 5;
    const int Cost = 5;
    const int Worth = 10;

    /// <summary>From this level on the client shows the stages.</summary>
    const int Opening = 15;

    public sealed class State : DailyState
    {
        /// <summary>
        /// Counts stages won today, not attempts; the new day resets it, while Beaten stays.
        /// </summary>
        public int Fights;
        public SortedSet<int> Beaten = [];
        public Run? Run;
        public bool IsBegun;

        protected override void BeginDay() => Fights = 0;
    }

    /// <summary>Who doesn't begin at level 1 has a road behind him.</summary>
    [AtEntry]
    static void Begin(Player player)
    {
        var state = player.Part<State>();
        // Seeds Beaten once only. An id ending in 03 gives 3 * 5 + 5 = 20, so that stage counts as
        // beaten for players from level 21 on.
        if (!state.IsBegun)
            state.Beaten.UnionWith(player.World.Tables.All<XmlEliteDungeon>().Where(stage => stage.id % 100 * 5 + 5 < player.User.level).Select(stage => stage.id));
        state.IsBegun = true;
    }

    static bool IsOpen(Player player, XmlEliteDungeon stage) =>
        Chapters.IsPassed(player, stage.open_mission_id - 1) && (stage.before_eliteid == 0 || player.Part<State>().Beaten.Contains(stage.before_eliteid));

    public static bool HasBeaten(Player player, int stage) => player.Part<State>().Beaten.Contains(stage);

    public static bool IsWaiting(Player player) =>
        player.User.level >= Opening && EachDay > player.Part<State>().Fights && player.World.Tables.All<XmlEliteDungeon>().Any(stage => IsOpen(player, stage));

    [Answers(4, 4)]
    static object List(Player player)
    {
        var stages = player.World.Tables.All<XmlEliteDungeon>().ToList();
        // Counting stops at the first closed stage, and one more is listed: with three open in a
        // row the client gets four, the fourth with is_open 0.
        var open = stages.TakeWhile(stage => IsOpen(player, stage)).Count();
        return new { proc = new[] { player.Part<State>().Fights, EachDay }, listvo = stages.Take(open + 1).Select(stage => new { elite_id = stage.id, is_open = IsOpen(player, stage) ? 1 : 0 }) };
    }

    [Answers(4, 8)]
    static object SetOut(Player player, int elite_id)
    {
        var state = player.Part<State>();
        if (!IsOpen(player, player.World.Tables.Get<XmlEliteDungeon>(elite_id)))
            throw new Refusal("该副本未达到开放条件！");
        if (state.Fights >= EachDay)
            throw new Refusal("今日挑战精英副本次数已用完！");
        player.Require(MajorType.Order, Cost);
        state.Run = new Run { Stage = elite_id };
        return Run.Line(player);
    }

    [Answers(4, 5)]
    static BattleFightValue Meet(Player player, ASObject request, int elite_id, int wave)
    {
        var state = player.Part<State>();
        var row = player.World.Tables.Get<XmlEliteDungeon>(elite_id);
        // The sum binds tighter than ??, so a limit of 20 gives 24, and a missing dungeon row
        // gives the player's own level.
        var level = player.World.Tables.Find<XmlDungeon>(row.open_mission_id - 1)?.level_limit1 + 4 ?? player.User.level;
        var (fight, isDone) = Run.Go(player, state.Run, elite_id, 0, wave, request, row.army_ids_simple, row.recommend_elite, level);
        // A lost wave or an earlier one ends here, costing neither orders nor one of the day's
        // fights.
        if (!isDone)
            return fight.Record;
        player.Pay(MajorType.Order, Cost);
        state.Fights++;
        state.Beaten.Add(elite_id);
        Winnings.Give(player, level, Worth, "elite", row.general_soul).Write(fight.Record);
        return fight.Record;
    }
}
