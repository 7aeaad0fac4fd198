namespace Sixfold.LocalServer.Features;

/// <summary>
/// What happens in a week of the top fight, and when. It begins with the first player who asks for it, finds three earlier weeks behind it, and then goes on by itself.
/// The field is as strong as the best player, so that he always has somebody to beat and somebody to fear.
/// </summary>
static class TopFightWeek
{
    public const string Qualified = "Tue 23:30";

    const int Size = 256;
    const int GroupSize = 16;
    const int EarlierWeeks = 3;
    const int GamesOfElites = 2;
    const int GamesOfLast = 3;
    const string Shelf = "topfight";
    const int MostReplays = 80;

    /// <summary>So many levels somebody may be better or worse than usual in one week: no champion lasts.</summary>
    const int Form = 60;

    /// <summary>People grow, too: earlier weeks were so much weaker.</summary>
    const double Growth = 0.92;

    static readonly string[] stages = ["Mon 0:00", "Tue 0:00", "Wed 0:00", "Thu 20:30", "Sat 0:00"];

    static readonly (string Time, Action<World> Happens)[] events =
    [
        (Qualified, Qualify),
        ("Wed 12:00", PlayElites), ("Wed 20:00", PlayElites), ("Thu 12:00", PlayElites), ("Thu 20:00", PlayElites),
        ("Sat 12:00", PlayLast), ("Sat 20:00", PlayLast), ("Sun 12:00", PlayLast), ("Sun 20:00", PlayLast),
    ];

    public sealed class State
    {
        /// <summary>0 until somebody has asked.</summary>
        public int Term;
        public DateOnly Monday;

        /// <summary>How much of this week has happened.</summary>
        public int Events;

        /// <summary>Without players, from the strongest on.</summary>
        public List<Entrant> Field = [];
        public Knockout Last = new();
    }

    public sealed class Brackets
    {
        public List<Knockout> Groups = [];
    }

    public sealed class Entrant
    {
        public int Id;
        public long Power;

        /// <summary>Of the fights in his group.</summary>
        public int Wins;
    }

    /// <summary>There is always one.</summary>
    public static int StageOf(World world) => Array.IndexOf(stages, stages.MaxBy(world.Last)) + 1;

    /// <summary>From the final on until the week ends.</summary>
    public static bool IsDecided(World world) => world.Last(events[^1].Time) > world.Last(stages[^1]);

    /// <summary>As it has to be by now.</summary>
    public static State Of(World world)
    {
        var state = world.Part<State>();
        if (state.Term == 0)
        {
            for (var ago = EarlierWeeks; ago > 0; ago--)
                Skip(world, Math.Pow(Growth, ago));
            // They all bear the date of the present one, which is still to come.
            state.Monday = default;
        }

        if (state.Monday != world.Monday)
            Begin(world, 1);
        for (; state.Events < events.Length && world.Last(events[state.Events].Time) >= world.Last(stages[0]); state.Events++)
            events[state.Events].Happens(world);
        return state;
    }

    /// <summary>0 for who isn't in it, and for players.</summary>
    public static long PowerOf(World world, int id) => world.Part<State>().Field.Find(one => one.Id == id)?.Power ?? 0;

    [At("0:00 12:00 20:00 23:30")]
    static void GoOn(World world)
    {
        if (world.Part<State>().Term > 0)
            Of(world);
    }

    static void Skip(World world, double strength)
    {
        Begin(world, strength);
        foreach (var (_, happens) in events)
            happens(world);
    }

    static void Begin(World world, double strength)
    {
        var state = world.Part<State>();
        var best = world.Players.Select(Power.AtItsBest).DefaultIfEmpty().Max() * strength;
        var people = Strangers.WithoutGuild(world).OrderByDescending(person => person.Level + Form * world.Random.NextDouble()).Take(Size).ToList();
        var shares = people.Select(_ => ShareOf(world.Random.NextDouble())).OrderDescending().ToList();
        state.Field = [.. people.Select((person, index) => new Entrant
        {
            Id = person.Id,
            Power = Math.Max((long)(best * shares[index]), 1),
            Wins = Math.Clamp((people.Count - index) * GroupSize / people.Count + world.Random.Next(-1, 2), 0, GroupSize - 1),
        })];
        (state.Term, state.Monday, state.Events, state.Last) = (state.Term + 1, world.Monday, 0, new Knockout());
        world.Part<Brackets>().Groups = [];
        Replays.Clear(world, Shelf);
    }

    /// <summary>From 0.55 to 1.35 of the best player; one of fourteen is better than he.</summary>
    static double ShareOf(double luck) => 0.55 + 0.4 * luck + 0.4 * Math.Pow(luck, 24);

    /// <summary>The best 256 by points are dealt out by their strength, into groups whose numbers say nothing about it.</summary>
    static void Qualify(World world)
    {
        var order = GroupFights.Order(world);
        TopFightRewards.PayGroups(world, order);
        var best = order.Take(Size).OrderByDescending(static one => one.Power).Select(static one => new Contestant { Id = one.Id, Power = one.Power }).ToList();
        var groups = Enumerable.Range(0, GroupSize).ToArray();
        world.Random.Shuffle(groups);
        world.Part<Brackets>().Groups = [.. groups.Select(group => Knockout.Of([.. best.Where((_, index) => index % GroupSize == group)]))];
    }

    static void PlayElites(World world)
    {
        var groups = world.Part<Brackets>().Groups;
        foreach (var group in groups)
            group.PlayRound(world, GamesOfElites, static player => player.User.battle_num, Shelf, MostReplays);
        if (!groups.TrueForAll(static group => group.IsOver))
            return;
        TopFightRewards.Pay(world, TopFightStage.Elites, id => groups.Max(group => group.WinsOf(id)));
        world.Part<State>().Last = Knockout.Of([.. groups.Select(static group => group.Find(group.Champion))]);
        TopFightGuesses.Open(world);
    }

    static void PlayLast(World world)
    {
        var last = world.Part<State>().Last;
        last.PlayRound(world, GamesOfLast, static player => player.User.battle_num, Shelf, MostReplays);
        if (!last.IsOver)
            return;
        TopFightRewards.Pay(world, TopFightStage.Last, last.WinsOf);
        TopFightGuesses.Settle(world);
        HallOfFame.Enter(world);
    }
}
