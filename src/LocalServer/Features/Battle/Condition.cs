namespace Sixfold.LocalServer.Features;

/// <summary>What a fight leaves on a hero for a while. The numbers are rows of <see cref="XmlBuf"/>.</summary>
enum Condition
{
    /// <summary>Loses a turn.</summary>
    Stunned = 1,

    /// <summary>Hurts as a round begins.</summary>
    Poisoned,
    Burning,

    /// <summary>Strikes harder, or less hard.</summary>
    Raised,
    Lowered,

    /// <summary>Suffers less.</summary>
    Guarded,

    /// <summary>Gives half of the next blow back.</summary>
    Mirroring,

    /// <summary>Heals as a round begins.</summary>
    Mending,

    /// <summary>The next blow meets nothing.</summary>
    Covered,

    /// <summary>Never misses, and often hits where it hurts.</summary>
    Sure,

    /// <summary>Nothing bad clings.</summary>
    Warded,

    /// <summary>Misses often.</summary>
    Blinded,
}
