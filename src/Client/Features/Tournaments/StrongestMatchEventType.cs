/*
 * Names the events by which StrongestMatchModel tells views that an answer has come; views
 * subscribe with Observe and often read the result from the model.
 */
namespace Sixfold;

[ForScripts]
public static class StrongestMatchEventType
{
    public const string GET_TOP_FIGHT_PANEL_SUCCESS = "GetTopfightPanelSuccess";
    public const string GET_TOP_FIGHT_PANEL_NO_OPEN = "GetTopfightPanelNoOpen";
    public const string TOP_FIGHT_SIGNUP_SUCCESS = "TopFightSginupSuccess";
    public const string TOP_FIGHT_TUSEDAY_SUCCESS = "TopFightTusedaySuccess";
    public const string TOP_FIGHT_TUSEDAY_BATTLE_SUCCESS = "TopFightTusedayBattleSuccess";
    /// <summary>
    /// Carries the gid of the request, not the bracket.
    /// </summary>
    public const string TOP_FIGHT_WEDEDAY_SUCCESS = "TopFightWededaySuccess";
    public const string TOP_FIGHT_LAST_SUCCESS = "TopFightLastSuccess";
    /// <summary>
    /// Carries the list itself, as the model keeps no copy.
    /// </summary>
    public const string CHEER_WHAT_WIN_SUCCESS = "CheerWhatWinSuccess";
    public const string CHEER_WHO_WIN_SUCCESS = "CheerWhoWinSuccess";
    public const string GET_TOP_PLAYER_ONE_SUCCESS = "GetTopPlayerOneSuccess";
    public const string GET_TOP_FIGHT_SIXTEEN_SUCCESS = "GetTopFightSixteenSuccess";
    public const string GET_PRIMARY_RANK_SUCCESS = "GetPrimaryRankSuccess";
    public const string AUTO_BATTLE_SIGN_SUCCESS = "AutoBattleSignSuccess";
}
