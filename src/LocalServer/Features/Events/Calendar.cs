using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Which events run today: lists/events.xml, a fortnight that comes again and again.</summary>
static class Calendar
{
    const int Fortnight = 14;

    const int HasReward = 1;
    const int Runs = 2;

    static readonly Dictionary<int, Func<Player, EventRun, IEnumerable<string>>> unclaimed = Handlers.Find<UnclaimedAttribute, int>(static attribute => attribute.Event)
        .ToDictionary(static found => found.Key, static found => found.Value.CreateDelegate<Func<Player, EventRun, IEnumerable<string>>>());

    public sealed class State
    {
        /// <summary>Those with an end that ran when somebody last looked.</summary>
        public List<EventRun> Running = [];

        /// <summary>What was begun by hand, with the day.</summary>
        public SortedDictionary<int, DateOnly> Called = [];

        /// <summary>The first day of the run that was paid last, by event.</summary>
        public SortedDictionary<int, DateOnly> Paid = [];
    }

    /// <summary>None while the event doesn't run.</summary>
    public static EventRun? Find(World world, int id) => Running(world).Find(run => run.Id == id);

    public static bool IsRunning(World world, int id) => Find(world, id) is not null;

    /// <summary>How often something is given that the event doubles.</summary>
    public static int Times(World world, int id) => IsRunning(world, id) ? 2 : 1;

    /// <summary>None as well while the player hasn't reached its level.</summary>
    public static EventRun? Find(Player player, int id) => RunningFor(player).FirstOrDefault(run => run.Id == id);

    /// <summary>The event as it runs for this player, or a refusal.</summary>
    public static EventRun Get(Player player, int id) => Find(player, id) ?? throw new Refusal("活动已结束");

    /// <summary>For requests that name the event: another page's would count its days, and its claims, from another beginning.</summary>
    public static EventRun Get(Player player, int id, string page) =>
        Row(player.World, id)?.Text("module") == page ? Get(player, id) : throw new Refusal("活动已结束");

    [Command("event ID", "an event of lists/events.xml begins today; again: it ends, and pays what was not claimed")]
    static string Call(Server server, string[] words)
    {
        var id = int.Parse(words[0]);
        var said = $"lists/events.xml has no event {id}";
        server.World.Do(() => said = Call(server.World, id));
        return said;
    }

    /// <summary>For trying an event: begins today, or ends at once when it was begun so.</summary>
    public static string Call(World world, int id)
    {
        var (called, paid) = (world.Part<State>().Called, world.Part<State>().Paid);
        if (Row(world, id) is null)
            throw new Refusal($"lists/events.xml has no event {id}");
        paid.Remove(id);
        if (Find(world, id)?.First == called.GetValueOrDefault(id))
            called.Remove(id);
        else
            called[id] = world.Today;
        return Find(world, id) is { } run ? $"{id} runs until {run.Last:yyyy-MM-dd}" : $"{id} is over";
    }

    [Answers(24, 12)]
    static object List(Player player)
    {
        var shown = RunningFor(player).Where(run => IsInHub(player, run)).Select(run => new MoreActivityActiveValue
        {
            id = run.Id, active = HasUnclaimed(player, run) ? HasReward : Runs, ctype = (int?)Row(player.World, run.Id)!.Attribute("icon") ?? 0, seri = run.Series,
        }).ToList();
        // Who has claimed everything is called again to what comes next.
        if (!shown.Exists(static one => one.active == HasReward))
            player.Mark(Marks.Offers, 0);
        return new { active = shown };
    }

    /// <summary>Asks every event, as that sends what was left of earlier days to the reward center.</summary>
    [AtEntry, AtNewLevel]
    static void Mark(Player player)
    {
        var ready = RunningFor(player).Where(run => HasUnclaimed(player, run)).ToList();
        player.Mark(Marks.Offers, ready.Exists(run => IsInHub(player, run)) ? 1 : 0, "MoreActivity");
    }

    /// <summary>Who has claimed everything is called again to what a payment, his deeds or the hours have brought since.</summary>
    [AfterDeed]
    public static void Tell(Player player)
    {
        if (player.User.GetMark(Marks.Offers) < 1)
            Mark(player);
    }

    /// <summary>The others have buttons and marks of their own.</summary>
    static bool IsInHub(Player player, EventRun run) => Row(player.World, run.Id)!.Attribute("own") is null;

    /// <summary>Also what begins and ends while no server runs, as if somebody had looked on.</summary>
    [EverySecond, At("0:00")]
    static void Watch(World world) => Running(world);

    static bool HasUnclaimed(Player player, EventRun run) => Unclaimed(player, run).Count > 0;

    /// <summary>What the list says of an event; none for one that it doesn't know any more.</summary>
    public static XElement? Row(World world, int id) => world.Tables.List("events").FirstOrDefault(row => row.Number("id") == id);

    /// <summary>Some are for those who have never paid.</summary>
    static IEnumerable<EventRun> RunningFor(Player player) => Running(player.World).Where(run =>
        Row(player.World, run.Id) is { } row && IsOpen(player, row) && (row.Attribute("unpaid") is null || player.User.haspay == 0));

    /// <summary>Nobody hears of an event before he has reached its page, what it is about, and the hub in which the page lies.</summary>
    static bool IsOpen(Player player, XElement row) =>
        player.HasReached(row.Text("module")) && player.HasReached(row.Text("feature")) && (row.Attribute("own") is not null || player.HasReached("MoreActivity"));

    /// <summary>In the order of the list. What has ended since somebody last asked is paid first, and once: when this machine's clock goes back over midnight it stays over.</summary>
    static List<EventRun> Running(World world)
    {
        var state = world.Part<State>();
        var running = world.Tables.List("events").Select(row => Now(world, state, row)).OfType<EventRun>().ToList();
        // What has days left was ended by a clock that was ahead, and goes on until they are over.
        foreach (var run in running.Where(run => run.Last > world.Today && IsPaid(state, run)))
            state.Paid.Remove(run.Id);
        running.RemoveAll(run => IsPaid(state, run));
        var (before, after) = (state.Running, running.FindAll(static run => !run.IsEndless));
        var ended = before.FindAll(run => !after.Exists(other => IsSame(run, other)));
        if (ended.Count == 0 && before.Count == after.Count)
            return running;
        state.Running = after;
        // One that hasn't begun any more goes on on its days.
        foreach (var run in ended.Where(run => run.First <= world.Today))
        {
            state.Paid[run.Id] = run.First;
            foreach (var player in world.Players)
                PayOut(player, run);
        }

        foreach (var player in world.Online)
            player.Notify("awesome_activity");
        return running;
    }

    static bool IsPaid(State state, EventRun run) => state.Paid.TryGetValue(run.Id, out var first) && first == run.First;

    static bool IsSame(EventRun one, EventRun other) => one.Id == other.Id && one.First == other.First;

    /// <summary>A row as it runs today; none when it doesn't.</summary>
    static EventRun? Now(World world, State state, XElement row)
    {
        var (id, from, until) = (row.Number("id"), (int?)row.Attribute("from"), (int?)row.Attribute("until") ?? 0);
        if (from is null)
            return new EventRun { Id = id, Last = DateOnly.MaxValue, Series = 1 };
        var day = world.Today.DayNumber % Fortnight;
        // It may have begun in the fortnight before.
        if (day < from)
            day += Fortnight;
        // Once that is over, its own days count again.
        var isCalled = state.Called.TryGetValue(id, out var called) && world.Today <= called.AddDays(until - from.Value);
        var first = isCalled ? called : world.Today.AddDays(from.Value - day);
        var series = first.DayNumber / Fortnight % ((int?)row.Attribute("series") ?? 1) + 1;
        var last = first.AddDays(until - from.Value);
        return world.Today >= first && world.Today <= last ? new EventRun { Id = id, First = first, Last = last, Series = series } : null;
    }

    static void PayOut(Player player, EventRun run)
    {
        var row = Row(player.World, run.Id);
        if (row is not null && !IsOpen(player, row) || string.Join('|', Unclaimed(player, run).Where(static reward => reward.Length > 0)) is not { Length: > 0 } rewards)
            return;
        var name = row?.Text("name") ?? "活动";
        RewardCenter.Give(player, name, row?.Text("won") is { Length: > 0 } won ? won : $"“{name}”已经结束，您还没有领的奖励都替您收着。", rewards);
    }

    /// <summary>An event that fails keeps nobody's other rewards back.</summary>
    static List<string> Unclaimed(Player player, EventRun run)
    {
        try
        {
            return unclaimed.TryGetValue(run.Id, out var list) ? [.. list(player, run)] : [];
        }
        catch (Exception exception)
        {
            Log.Error($"Event {run.Id} cannot say what {player} may claim", exception);
            return [];
        }
    }
}
