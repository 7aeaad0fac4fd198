/*
 * Carries the opponent of an arena fight as two plain numbers, 0 until set.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattleArenaValue
{
    /// <summary>The opponent's rank.</summary>
    public int order_num;
    public int opponentid;
}
