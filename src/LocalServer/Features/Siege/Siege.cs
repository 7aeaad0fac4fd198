namespace Sixfold.LocalServer.Features;

/// <summary>
/// A week of war between the guilds of this town and its neighbours. It takes its course whether somebody looks or not: evenings that nobody saw are
/// fought when somebody asks, or one a second while somebody is there whom it concerns.
/// </summary>
static class Siege
{
    /// <summary>Who fights has this level. Younger ones sign up, watch, feast, and have their part of what the guild wins.</summary>
    public const int LowestLevel = 60;

    public const int Preliminaries = 3;
    public const int TownsDay = 4;
    public const int StrongholdsDay = 5;
    public const int PalaceDay = 6;
    public const int FirstTown = 100001;
    public const int FirstStronghold = 100005;
    public const int Palace = 100009;
    public const int Towns = 4;

    const string Moments = "0:00 18:00 20:00 22:00";
    const int Hour = 60 * 60;
    const int Day = 24 * Hour;
    const int Week = 7 * Day;

    /// <summary>The palace's final is fought an hour later than what leads to it.</summary>
    public const int UntilFinal = Hour;

    public sealed class State
    {
        /// <summary>Up to when everything has happened; 0 in a new world.</summary>
        public int Lived;

        /// <summary>When the first player came whom it concerns. What was before is told of others only.</summary>
        public int Since;

        /// <summary>Monday at 0:00.</summary>
        public int Begins;

        /// <summary>Somebody has been there while an evening passed.</summary>
        public bool IsAwake;

        /// <summary>Guilds that take part, in the order in which they signed up.</summary>
        public List<int> Signed = [];

        /// <summary>By guild, the stronghold that it fights for.</summary>
        public SortedDictionary<int, int> Strongholds = [];

        /// <summary>Last week's guilds, the best one first.</summary>
        public List<int> LastOrder = [];

        /// <summary>By guild, what it has conquered.</summary>
        public SortedDictionary<int, string> Badges = [];
    }

    /// <summary>This week's, by their day.</summary>
    public sealed class Evenings
    {
        public List<SiegeEvening> All = [];
    }

    /// <summary>As it stands now.</summary>
    public static State Now(World world)
    {
        var state = world.Part<State>();
        while (LiveOn(world, state))
        {
        }

        SiegeSigning.Update(world, state);
        return state;
    }

    /// <summary>An evening of this week; none before it has come.</summary>
    public static SiegeEvening? Evening(World world, int day) => world.Part<Evenings>().All.Find(evening => evening.Day == day);

    public static IEnumerable<SiegeMatch> MatchesOf(World world, int day) => Evening(world, day)?.Matches ?? [];

    /// <summary>1 to 6, Monday to Saturday, and 7.</summary>
    public static int Today(World world) => DayOf(world.Clock.GetLocalNow());

    static int DayOf(DateTimeOffset time) => time.DayOfWeek == DayOfWeek.Sunday ? 7 : (int)time.DayOfWeek;

    /// <summary>Seconds since midnight.</summary>
    public static int TimeOfDay(World world) => (int)world.Clock.GetLocalNow().TimeOfDay.TotalSeconds;

    /// <summary>Whether it is that day, and not too late to decide who fights in the evening.</summary>
    public static bool IsBeforeFixing(World world, int day) => Today(world) == day && TimeOfDay(world) < 18 * Hour;

    /// <summary>Who holds a town, a stronghold or the palace; 0 for nobody yet.</summary>
    public static int HolderOf(World world, int city, int now) =>
        world.Part<Evenings>().All.SelectMany(static evening => evening.Matches).FirstOrDefault(match => match.City == city && !match.IsSemiFinal && match.IsOver(now))?.Winner ?? 0;

    [At("18:00 20:00 22:00")]
    static void Wake(World world)
    {
        if (world.Players.Any(static player => player.HasReached(ModuleName.GroupWar)))
            world.Part<State>().IsAwake = true;
    }

    [EverySecond]
    static void Live(World world)
    {
        if (world.Part<State>() is { IsAwake: true } state)
            LiveOn(world, state);
    }

    /// <summary>The next thing that has come, if one has.</summary>
    static bool LiveOn(World world, State state)
    {
        var week = world.Last("Mon 0:00");
        if (state.Lived == 0)
            Begin(world, state, state.Since is not 0 and var since && since < week ? week - Week : week);
        else if (state.Lived - Day > world.Now)
            Begin(world, state, week);
        else if (state.Lived < week - Week && state.Signed.Count == 0)
        {
            // What guilds have signed up for is fought to its end. Of what came after it nobody remembers more than a week.
            state.LastOrder.Clear();
            Begin(world, state, week - Week);
        }

        var moment = WeekTimes.Read(Moments).Next(state.Lived, world.Clock.LocalTimeZone);
        if (moment > world.Now)
            return false;
        state.Lived = moment;
        var time = world.LocalTime(moment);
        Live(world, state, moment, DayOf(time), time.Hour);
        return true;
    }

    static void Live(World world, State state, int moment, int day, int hour)
    {
        // Where clocks are set ahead at midnight, that day begins at one.
        if (hour < 18)
        {
            SiegeRewards.PayHolders(world, state, moment);
            if (day == 1)
            {
                state.LastOrder = SiegeScores.Of(world, moment).Guilds.ConvertAll(static guild => guild.Id);
                Begin(world, state, moment);
            }
        }
        else if (day > PalaceDay)
            return;
        else if (hour == 18)
        {
            SiegeSigning.Close(world, state, day);
            world.Part<Evenings>().All.Add(SiegeMuster.Gather(world, state, day, moment));
        }
        else if (hour == 20)
            SiegeCourse.Decide(world, state, Evening(world, day)!, moment);
        else
            SiegeRewards.PayEvening(world, state, Evening(world, day)!, moment);
    }

    static void Begin(World world, State state, int week)
    {
        (state.Lived, state.Begins) = (week, week);
        state.Signed.Clear();
        state.Strongholds.Clear();
        world.Part<Evenings>().All.Clear();
    }
}
