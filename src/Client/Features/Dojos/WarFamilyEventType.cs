/*
 * Names the events that WarFamilyModel sends and the dojo screens observe. Sender and observer
 * meet only through these strings, so both must use the same constant, and two constants must not
 * share a value.
 */
namespace Sixfold;

[ForScripts]
public static class WarFamilyEventType
{
    public const string OPEN_WAR_FAMILY_INFO = "OpenWarFamilyInfo";
    /// <summary>
    /// Carries the request, not the reply; its "dojo" tells which one got the flag.
    /// </summary>
    public const string SET_WAR_FAMILY_FIRE = "SetWarFamilyFire";
    public const string OPEN_WAR_FAMILY_BATTLE_INFO = "OpenWarFamilyBattleInfo";
    public const string REFRESH_WAR_FAMILY_BATTLE_INFO = "RefreshWarFamilyBattleInfo";
    /// <summary>
    /// Sent without data.
    /// </summary>
    public const string GOLD_WAR_FAMILY_BATTLE_NUM = "GoldWarFamilyBattleNum";
    public const string BATTLE_WAR_FAMILY_ARMY = "BattleWarFamilyArmy";
    public const string BATTLE_WAR_FAMILY_AUTO = "BattleWarFamilyAuto";
    public const string OPEN_WARD_FAMILY_WIN_AWARD = "OpenWarFamilyWinAward";
    /// <summary>
    /// Carries the request, whose "awardId" tells which gift was claimed.
    /// </summary>
    public const string GIVE_WARD_FAMILY_WIN_AWARD = "GiveWarFamilyWinAward";
    public const string GET_WAR_FAMILY_BATTLE_RECORD = "GetWarFamilyBattleRecord";
    public const string GET_WAR_FAMILY_RANK_DOJO = "GetWarFamilyRankDojo";
    public const string GET_WAR_FAMILY_RANK_PEOPLE = "GetWarFamilyRankPeople";
    public const string GET_WAR_FAMILY_RANK_FAMILY = "GetWarFamilyRankFamily";
    public const string CHECK_WAR_FAMILY_WIN_AWARD_RED_DOT = "CheckWarFamilyWinAwardRedDot";
    public const string GET_WAR_FAMILY_BATTLE_USRE_SCORE = "GetWarFamilyBattleUserScore";
    public const string GET_WAR_FAMILY_USRE_RANK_SCORE = "GetWarFamilyUserRankScore";
}
