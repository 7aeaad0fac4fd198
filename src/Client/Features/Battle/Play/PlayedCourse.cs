namespace Sixfold;

/// <summary>A step of the record while it is played.</summary>
sealed class PlayedCourse(BattleCourseValue value)
{
    public BattleCourseValue Value { get; } = value;

    /// <summary>Changes that have reached their cards or are about to.</summary>
    public HashSet<BattleActionValue> Settled { get; } = new(ReferenceEqualityComparer.Instance);

    public bool IsOver { get; set; }

    /// <summary>It could not be played to its end; what still runs of it stops.</summary>
    public bool IsBroken { get; set; }
}
