using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>A duel of the siege. Who fought, with which wounds, and the seed are enough to see it again.</summary>
sealed class SiegeDuel
{
    /// <summary>When it is shown: see <see cref="SiegeMatch"/>.</summary>
    public int Turn;
    public Fighter Left = new();
    public Fighter Right = new();
    public int Seed;
    public bool IsWonByLeft;

    /// <summary>Victories of the winner in a row, with this one.</summary>
    public int Streak;

    public sealed class Fighter
    {
        public int Who;

        /// <summary>What he has left of his health, in thousandths.</summary>
        public int Health;

        /// <summary>How many of his guild stand, with him.</summary>
        public int Standing;
        public SortedDictionary<int, long> Wounds = [];
    }

    public Fighter Winner => IsWonByLeft ? Left : Right;

    public Fighter Loser => IsWonByLeft ? Right : Left;

    /// <summary>The same fight to the last blow.</summary>
    public BattleFightValue Show(World world, SiegeEvening evening)
    {
        Side Rise(Fighter fighter)
        {
            var warrior = evening.WarriorOf(fighter);
            return new Contender(new BattleTeamUserValue(), () => warrior.MakeSide(world), fighter.Wounds).Rise();
        }

        return Fight.Play(world, Rise(Left), Rise(Right), Seed).Record;
    }

    public static string KeyOf(int week, int day, int match, int duel) => string.Create(CultureInfo.InvariantCulture, $"S{week}-{day}-{match}-{duel}");
}
