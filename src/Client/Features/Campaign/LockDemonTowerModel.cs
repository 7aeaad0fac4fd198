/*
 * Answers for every floor that it is no first fight.
 */
namespace Sixfold;

/// <summary>The tower.</summary>
[ForScripts]
public sealed class LockDemonTowerModel : Model
{
    public bool IsFirstFightTheFloor(int floor) => false;
}
