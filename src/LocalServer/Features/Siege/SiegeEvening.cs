namespace Sixfold.LocalServer.Features;

/// <summary>An evening of the siege: who came at 18:00, and all that they fight from 20:00 on.</summary>
sealed class SiegeEvening
{
    /// <summary>1 to 6, Monday to Saturday.</summary>
    public int Day;

    /// <summary>At 20:00.</summary>
    public int Begins;
    public List<SiegeWarrior> Warriors = [];

    /// <summary>For what guilds fight one against the other, who they are: the first meets the third, the second the fourth.</summary>
    public SortedDictionary<int, int[]> Brackets = [];

    /// <summary>None before 20:00.</summary>
    public List<SiegeMatch> Matches = [];

    /// <summary>What a victory counts, for the winner and for his guild.</summary>
    public int Points => Day switch { 4 => 5, 5 => 1, 6 => 8, _ => 3 };

    public SiegeWarrior? Find(int id) => Warriors.Find(warrior => warrior.Id == id);

    public SiegeWarrior WarriorOf(SiegeDuel.Fighter fighter) => Find(fighter.Who)!;
}
