/*
 * Ties a round's number to its matches; the list starts empty, not null.
 */
namespace Sixfold;

/// <summary>One round.</summary>
[ForScripts]
public sealed class TopFightWedndayRetVO
{
    public int round;
    public List<TopFightWedndayBattleVO> battle_info = [];
}
