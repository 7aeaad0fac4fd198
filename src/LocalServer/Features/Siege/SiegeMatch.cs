namespace Sixfold.LocalServer.Features;

/// <summary>
/// Guilds that fight for something, or for points only. All duels are decided before the first one is shown; then they follow each other by a
/// timetable, so that everybody who looks sees the same.
/// </summary>
sealed class SiegeMatch
{
    /// <summary>Between three at a time there is time to look at a whole fight; where one follows the other nobody wants to wait long.</summary>
    int SecondsOfTurn => City == 0 ? 20 : 12;

    /// <summary>Until everybody has seen who wins.</summary>
    public const int SecondsOfDuel = 5;
    public const int Final = 3;

    /// <summary>Who learns from the map that somebody fights has so long to come.</summary>
    const int SecondsToGather = 45;

    /// <summary>Who asks later than that has seen the turn's duels, and waits for the next.</summary>
    const int SecondsToCome = 2;

    /// <summary>What they fight for, a row of <see cref="XmlGvGCity"/>; 0 for points.</summary>
    public int City;

    /// <summary>1 and 2 the semi-finals, <see cref="Final"/>, or 0 where all fight against all.</summary>
    public int Place;
    public int Begins;
    public List<int> Guilds = [];
    public List<SiegeDuel> Duels = [];

    /// <summary>The guild; 0 for none.</summary>
    public int Winner;

    public bool IsSemiFinal => Place is 1 or 2;

    public int Turns => Duels.Count == 0 ? 0 : Duels[^1].Turn + 1;

    /// <summary>When the first duel is shown.</summary>
    int Opens => Begins + (City == 0 || Turns == 0 ? 0 : SecondsToGather);

    public int Ends => Turns == 0 ? Opens : Opens + ((Turns - 1) * SecondsOfTurn) + SecondsOfDuel;

    public bool IsOver(int now) => now >= Ends;

    /// <summary>Whether somebody who comes now still sees a duel: the last one can't be joined once it has begun.</summary>
    public bool CanBeWatched(int now) => now >= Begins && At(now) is not { Duels.Count: 0, Wait: 0 };

    /// <summary>Those that everybody has seen.</summary>
    public IEnumerable<SiegeDuel> Past(int now) => Duels.TakeWhile(duel => now >= Opens + (duel.Turn * SecondsOfTurn) + SecondsOfDuel);

    /// <summary>Those that begin now, or the seconds until the next ones do; neither when nothing more comes.</summary>
    public (List<SiegeDuel> Duels, int Wait) At(int now)
    {
        if (now < Opens)
            return ([], Opens - now);
        var (turn, passed) = Math.DivRem(now - Opens, SecondsOfTurn);
        return passed < SecondsToCome ? (Duels.FindAll(duel => duel.Turn == turn), 0)
            : ([], turn + 1 < Turns ? SecondsOfTurn - passed : 0);
    }
}
