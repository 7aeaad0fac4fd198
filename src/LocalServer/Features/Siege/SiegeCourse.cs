namespace Sixfold.LocalServer.Features;

/// <summary>What is fought on which evening.</summary>
static class SiegeCourse
{
    /// <summary>Duels that are shown side by side.</summary>
    const int WidthOfPreliminaries = 3;

    public static void Decide(World world, Siege.State state, SiegeEvening evening, int moment)
    {
        evening.Begins = moment;
        switch (evening.Day)
        {
            case Siege.TownsDay or Siege.PalaceDay:
                foreach (var (city, guilds) in evening.Brackets)
                    Knockout(world, evening, city, guilds);
                break;
            case Siege.StrongholdsDay:
                for (var city = Siege.FirstStronghold; city < Siege.FirstStronghold + Siege.Towns; city++)
                    Melee(world, evening, city, [.. state.Strongholds.Where(chosen => chosen.Value == city).Select(static chosen => chosen.Key)], 1);
                break;
            default:
                Melee(world, evening, 0, state.Signed, WidthOfPreliminaries);
                break;
        }
    }

    static void Melee(World world, SiegeEvening evening, int city, IReadOnlyCollection<int> guilds, int width)
    {
        var match = Open(evening, city, 0, evening.Begins, guilds);
        SiegeBattle.Melee(world, match, evening.Warriors.Where(warrior => match.Guilds.Contains(warrior.Guild)), width);
        if (match.Winner == 0)
            match.Winner = match.Guilds.FirstOrDefault();
    }

    /// <summary>The first meets the third and the second the fourth, then both winners each other.</summary>
    static void Knockout(World world, SiegeEvening evening, int city, int[] guilds)
    {
        int At(int place) => guilds.ElementAtOrDefault(place);
        var first = Clash(world, evening, city, 1, At(0), At(2));
        var second = Clash(world, evening, city, 2, At(1), At(3));
        Clash(world, evening, city, SiegeMatch.Final, first, second);
    }

    static int Clash(World world, SiegeEvening evening, int city, int place, int left, int right)
    {
        var match = Open(evening, city, place, place == SiegeMatch.Final ? BeginOfFinal(evening, city) : evening.Begins, [.. new[] { left, right }.Where(static guild => guild != 0)]);
        SiegeBattle.Clash(world, match, evening.Warriors.Where(warrior => match.Guilds.Contains(warrior.Guild)));
        return match.Winner;
    }

    /// <summary>Everybody counts down to that of the palace. Those of the towns follow at once, since nobody would know when to come back.</summary>
    static int BeginOfFinal(SiegeEvening evening, int city) => city == Siege.Palace ? evening.Begins + Siege.UntilFinal : evening.Matches.Where(match => match.City == city).Max(static match => match.Ends);

    static SiegeMatch Open(SiegeEvening evening, int city, int place, int begins, IEnumerable<int> guilds)
    {
        var match = new SiegeMatch { City = city, Place = place, Begins = begins, Guilds = [.. guilds] };
        evening.Matches.Add(match);
        return match;
    }

    /// <summary>Who will meet whom is known as soon as it is settled who fights.</summary>
    public static void Draw(World world, SiegeEvening evening, int moment)
    {
        if (evening.Day == Siege.PalaceDay)
            evening.Brackets[Siege.Palace] = LordsOf(world, moment);
        else if (evening.Day == Siege.TownsDay)
            DrawTowns(world, evening, moment);
    }

    /// <summary>The first town meets the second, the third the fourth.</summary>
    public static int[] LordsOf(World world, int now) => [.. new[] { 0, 2, 1, 3 }.Select(town => Siege.HolderOf(world, Siege.FirstTown + town, now)).Where(static guild => guild != 0)];

    /// <summary>Each town gets one of the best four guilds, one of the next, and so on. The best two of a town can only meet in its final.</summary>
    static void DrawTowns(World world, SiegeEvening evening, int moment)
    {
        var pots = SiegeScores.Of(world, moment).Guilds.Take(Siege.Towns * Siege.Towns).Select(static guild => guild.Id).Chunk(Siege.Towns).ToList();
        pots.ForEach(world.Random.Shuffle);
        for (var town = 0; town < Siege.Towns; town++)
            evening.Brackets[Siege.FirstTown + town] = [.. new[] { 0, 1, 3, 2 }.Select(pot => pots.ElementAtOrDefault(pot)?.ElementAtOrDefault(town) ?? 0).Where(static guild => guild != 0)];
    }
}
