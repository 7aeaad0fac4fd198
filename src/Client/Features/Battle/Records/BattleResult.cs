/*
 * Tells how a fight ended; an unset value reads as Error.
 */
namespace Sixfold;

[ForScripts]
public enum BattleResult
{
    Error,
    Victory,
    Defeat,
}
