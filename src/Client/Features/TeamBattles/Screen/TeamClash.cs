/*
 * Reads a lane's course into the two fighters who meet, for the controller to tell duels from
 * exits and rank them. Only the first entry of each update list counts, and a course without both
 * fighters gets order 99.
 */
namespace Sixfold;

/// <summary>What happens in one lane during a step.</summary>
sealed class TeamClash(int lane, BattleCourseValue course, BattleTeamModel model)
{
    public int Lane { get; } = lane;

    public BattleCourseValue Course { get; } = course;

    /// <summary>
    /// Null when the list is null or empty, or its first entry is null.
    /// </summary>
    public BattleActionValue? Attacker { get; } = course.killer_update is [{ } killer, ..] ? killer : null;

    public BattleActionValue? Defender { get; } = course.be_killer_update is [{ } victim, ..] ? victim : null;

    public bool IsExit => Course.action == BattleAction.Exit;

    public bool IsDuel => Attacker is not null && Defender is not null;

    /// <summary>Earlier duels have the first right to a fighter.</summary>
    public int Order { get; } = course is { killer_update: [{ } one, ..], be_killer_update: [{ } other, ..] } ? model.GetBattleOrder(one.userid, other.userid) : 99;

    public bool Names(string key) => (Attacker is not null && KeyOf(Attacker) == key) || (Defender is not null && KeyOf(Defender) == key);

    /// <summary>
    /// A userid of 7 and a hero_id of 12 give "7-12".
    /// </summary>
    public static string KeyOf(BattleActionValue fighter) => $"{fighter.userid}-{fighter.hero_id}";
}
