/*
 * Carries the identity and power that FightingSide shows for one fighter.
 */
namespace Sixfold;

[ForScripts]
public sealed class FightingUserInfoVO
{
    public int userid;

    /// <summary>His lord.</summary>
    public int heroid;
    public long power;
    public string nickname = "";
}
