namespace Sixfold.LocalServer.Features;

/// <summary>A week has two races: until Friday evening everybody gathers points, and at the weekend whoever beats somebody before him takes his rank.</summary>
static class RaceWeek
{
    public const int Points = 1;
    public const int Ranks = 2;
    public const string PointsEnd = "Fri 23:00";
    public const string RanksEnd = "Sun 23:00";

    const string Begin = "Mon 0:00";
    const int Hour = 3600;

    /// <summary>Of the first race, in hours.</summary>
    const int Length = 119;
    const int Running = 1;
    const int Preparing = 2;

    static readonly string[] turns = [Begin, PointsEnd, "Sat 6:00", RanksEnd];

    /// <summary>0 while there is none.</summary>
    public static int RaceOf(World world) => Array.IndexOf(turns, turns.MaxBy(world.Last)) switch { 0 => Points, 2 => Ranks, _ => 0 };

    /// <summary>How long this week's first race has lasted.</summary>
    public static int HoursOfPoints(World world) => Math.Min((world.Now - world.Last(Begin)) / Hour, Length);

    /// <summary>While ranks are fought for, the first race counts as being prepared: that is how the city knows which list to ask for.</summary>
    public static OpenArenaValue Describe(World world) => RaceOf(world) switch
    {
        Points => new OpenArenaValue { pstat = Running, pctime = world.Next(PointsEnd) - world.Now },
        Ranks => new OpenArenaValue { pstat = Preparing, ostat = Running, octime = world.Next(RanksEnd) - world.Now },
        _ => new OpenArenaValue { ostat = turns.MaxBy(world.Last) == PointsEnd ? Preparing : 0 },
    };
}
