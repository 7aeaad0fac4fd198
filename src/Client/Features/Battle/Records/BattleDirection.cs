/*
 * Tells the two sides apart; Owner is 0 and so the default.
 */
namespace Sixfold;

[ForScripts]
public enum BattleDirection
{
    /// <summary>Below.</summary>
    Owner,

    /// <summary>Above.</summary>
    Enemy,
}
