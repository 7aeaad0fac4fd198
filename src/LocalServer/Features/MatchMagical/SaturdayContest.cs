namespace Sixfold.LocalServer.Features;

/// <summary>
/// The weekly contest. In the night to Saturday 64 people meet in 16 groups, and on Saturday the best of each fight until one is left. Everybody fights as at one level:
/// it counts what somebody has made of his. Whatever nobody has seen is lived through as soon as somebody asks.
/// </summary>
static class SaturdayContest
{
    public const string Begin = "Sat 1:00";

    public const string Final = "Sat 20:00";

    /// <summary>Of the 16 who have won their groups.</summary>
    public const string Rounds = "Sat " + hours;

    const string hours = "10:00 12:00 14:00 20:00";
    const string Shelf = "saturday";
    const int Contestants = 64;
    const int MostRecords = 60;
    const int UsualLevel = 50;

    /// <summary>People have good days and bad ones: they are up to so much stronger or weaker than usual.</summary>
    const double Form = 0.2;

    /// <summary>In the groups two are fought at once, then one at a time.</summary>
    static readonly string[] times = [Begin, Begin, "Sat 10:00", "Sat 12:00", "Sat 14:00", Final];

    public sealed class State
    {
        /// <summary>When the contest began that is kept here; 0 before the first one.</summary>
        public int Begun;

        /// <summary>At which everybody fights.</summary>
        public int Level;
        public Knockout Bracket = new();

        /// <summary>Of the last contest that is over.</summary>
        public int Champion;

        /// <summary>Players who want to take part in the next one.</summary>
        public List<int> SignedUp = [];
    }

    /// <summary>As far as it has come by now.</summary>
    public static State Of(World world)
    {
        var state = world.Part<State>();
        if (state.Begun != world.Last(Begin))
            BeginAnew(world, state);
        var due = times.Count(time => world.Last(time) >= state.Begun);
        while (state.Bracket.Rounds.Count < due)
        {
            state.Bracket.PlayRound(world, 1, player => (long)StrengthOf(world, Citizen.Of(player), state.Level), Shelf, MostRecords);
            Cheers.Settle(world, state.Bracket);
            if (state.Bracket.IsOver)
                state.Champion = state.Bracket.Champion;
        }

        return state;
    }

    /// <summary>There is none only until the first final.</summary>
    public static bool HasChampion(World world) => world.Part<State>().Champion != 0 || world.Last(Final) > world.Last(Begin);

    [At(Begin + " " + hours)]
    static void Fight(World world) => Of(world);

    static void BeginAnew(World world, State state)
    {
        Replays.Clear(world, Shelf);
        var players = state.SignedUp.Select(world.Find).OfType<Player>().Take(Contestants).ToList();
        var level = world.Players.Select(static player => player.User.level).DefaultIfEmpty(UsualLevel).Max();
        var lowest = world.Tables.Get<XmlOpenConditions>(ModuleName.MatchMagical).open_point;
        var people = world.People.Where(person => person.Level >= lowest).Concat(Strangers.OfGuilds(world)).Take(Contestants - players.Count)
            .Select(person => new Contestant { Id = person.Id, Power = (long)(StrengthOf(world, Citizen.Of(person, world), level) * (1 + (world.Random.NextDouble() * 2 - 1) * Form)) });
        (state.Begun, state.Level) = (world.Last(Begin), level);
        state.Bracket = Knockout.Of([.. players.Select(static player => new Contestant { Id = player.Id }).Concat(people).OrderBy(_ => world.Random.Next())]);
        state.SignedUp.Clear();
    }

    /// <summary>Half of what somebody is above or below the usual counts, or the same one would win every week.</summary>
    static double StrengthOf(World world, Citizen citizen, int level) =>
        world.Tables.Curve("power", level) * Math.Sqrt(citizen.Power / world.Tables.Curve("power", citizen.Level));
}
