namespace Sixfold.LocalServer.Features;

/// <summary>One side of a fight: who leads it, and who fights for him. A new one is needed for each fight.</summary>
sealed class Side
{
    public const int FullCharge = 200;

    readonly Fighter[] fighters;

    /// <summary>The leader's own hero comes first among the cards: that one bears his name.</summary>
    public Side(BattleUserValue leader, IEnumerable<Fighter> fighters)
    {
        Leader = leader;
        this.fighters = [.. fighters];
        foreach (var fighter in this.fighters)
            fighter.Side = this;
    }

    public BattleUserValue Leader { get; }

    public IReadOnlyList<Fighter> Fighters => fighters;

    public IEnumerable<Fighter> Living => fighters.Where(fighter => fighter.IsAlive).OrderBy(fighter => fighter.Card.pos);

    public bool IsBeaten => !Array.Exists(fighters, fighter => fighter.IsAlive);

    public Fighter? At(int place) => Array.Find(fighters, fighter => fighter.Card.pos == place);

    /// <summary>Known once the fight begins.</summary>
    public Side Foes { get; internal set; } = null!;

    /// <summary>How heavy everything is: see <see cref="Fight"/>.</summary>
    public double Pace { get; internal set; } = 1;

    /// <summary>What the whole side does together when it is charged.</summary>
    public IReadOnlyList<Linkage> Linkages { get; init; } = [];

    /// <summary>Somebody's skill has filled the picture.</summary>
    public bool HasSeenShow { get; set; }

    /// <summary>Those whose skills have crossed it.</summary>
    public HashSet<Fighter> Announced { get; } = [];

    /// <summary>Of the linkage, up to <see cref="FullCharge"/>.</summary>
    public int Charge { get; internal set; }
}
