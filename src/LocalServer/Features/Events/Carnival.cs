/*
 * Runs a seven-day feast for each player on dates of his own and keeps his mark in step with what
 * he can claim. Of starts the count the first time it finds the level reached and wraps the saved
 * State and Claims in a new Feast, so the other methods go through it. Info and Take serve the
 * page through day 10; at entry or midnight after that, Begin hands what is left to the reward
 * center. Waiting decides what counts as claimable for Mark, Tell and Red.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Each player's own first week, from the level on at which it opens: lists/carnival.xml.</summary>
static class Carnival
{
    /// <summary>Days on which only what was won can be claimed.</summary>
    const int ForClaims = 3;

    const int Welfare = 1;
    const int Sale = 4;

    public sealed class State
    {
        /// <summary>None before the level is reached.</summary>
        public DateOnly? Begun;
        /// <summary>
        /// Set once the leftovers have been handed over, so that later entries and midnights don't
        /// give them again.
        /// </summary>
        public bool IsPaid;
    }

    public sealed class Claims : FeastClaims;

    [Answers(32, 7)]
    static object Info(Player player, int type, int day)
    {
        var feast = Of(player);
        if (type is < 0 or > byte.MaxValue || day is < 0 or > byte.MaxValue)
            throw new Refusal("没有这一页");
        if (feast.Day > Feast.Days + ForClaims)
            throw new Refusal("活动已结束");
        var begun = player.Part<State>().Begun ?? player.World.Today;
        // Types 2 and 3 are task lists 1 and 2, hence type - 1. Begun on the 1st, endTime shows
        // the 7th while remainTime runs to the end of the 10th, the last day for claims.
        return new
        {
            info = type switch { Welfare => feast.Gifts(day), Sale => feast.Sales(day), > 0 => feast.Tasks(day, type - 1), _ => [] },
            startTime = $"{begun:M月d日}",
            endTime = $"{begun.AddDays(Feast.Days - 1):M月d日}24:00",
            remainTime = player.World.UntilEndOf(begun.AddDays(Feast.Days + ForClaims - 1)),
            days = feast.Day,
        };
    }

    [Answers(32, 8), Needs(ModuleName.SevenDay)]
    static void Take(Player player, int id, int type)
    {
        var feast = Of(player);
        if (feast.Day > Feast.Days + ForClaims)
            throw new Refusal("活动已结束");
        if (type == Welfare)
            feast.TakeGift(id);
        else if (type == Sale)
            feast.Buy(id);
        else
            feast.TakeTask(id);
        Mark(player);
    }

    [Answers(32, 9)]
    static object Red(Player player) => new { info = Waiting(player).Select(static day => new { day = day.Key, red = day.ToArray() }) };

    /// <summary>When it is over, what was forgotten waits in the reward center.</summary>
    [AtEntry]
    static void Begin(Player player)
    {
        var (feast, state) = (Of(player), player.Part<State>());
        if (feast.Day > Feast.Days + ForClaims && !state.IsPaid)
        {
            state.IsPaid = true;
            if (string.Join('|', feast.Unclaimed()) is { Length: > 0 } rewards)
                RewardCenter.Give(player, "七日盛典", "“七日盛典”已经结束，您还没有领的奖励都替您收着。", rewards);
        }

        Mark(player);
    }

    /// <summary>Who stays away finds it with the day on which it ended.</summary>
    [At("0:00")]
    static void BeginDay(World world)
    {
        foreach (var player in world.Players.Where(static player => player.Part<State>().Begun is not null))
            Begin(player);
    }

    [AfterDeed, AtNewLevel]
    static void Tell(Player player)
    {
        // A raised mark means there is nothing new to tell; he is notified again only after Mark
        // has lowered it.
        if (player.User.GetMark(Marks.SevenDays) > 0 || !Waiting(player).Any())
            return;
        Mark(player);
        player.Notify("task_seven_day");
    }

    static void Mark(Player player) => player.Mark(Marks.SevenDays, Waiting(player).Any() ? 1 : 0, ModuleName.SevenDay);

    /// <summary>By day the lists with something to claim.</summary>
    static IEnumerable<IGrouping<int, int>> Waiting(Player player)
    {
        // Of must come first: it may be the call that sets Begun, which the next line reads.
        var feast = Of(player);
        if (player.Part<State>().Begun is null || feast.Day > Feast.Days + ForClaims)
            return [];
        // It lies ahead when this machine's clock has gone back.
        return from day in Enumerable.Range(1, Math.Clamp(feast.Day, 0, Feast.Days))
               from type in Enumerable.Range(Welfare, 3)
               where type == Welfare ? feast.HasGift(day) : feast.HasTask(day, type - 1)
               group type by day;
    }

    static Feast Of(Player player)
    {
        var (state, tables) = (player.Part<State>(), player.World.Tables);
        if (player.HasReached(ModuleName.SevenDay))
            state.Begun ??= player.World.Today;
        // Below the level Begun stays null and today stands in for it, which makes Day 1.
        return new Feast(player, player.Part<Claims>(), state.Begun ?? player.World.Today, "carnival", tables.All<XmlLoginGift>(), tables.All<XmlTarget>(), tables.All<XmlSell>());
    }
}
