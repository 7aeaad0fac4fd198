namespace Sixfold;

/// <summary>What can be chosen after a team battle and in its report.</summary>
[ForScripts]
public static class BattleTeamEventType
{
    public const string BATTLE_START = "BattleStart";
    public const string BATTLE_FINISH = "BattleFinish";
    public const string BATTLE_ERROR = "BattleError";
    public const string CHECK_REPORT = "CheckReport";
    public const string FINISH_REPORT = "FinishReport";
    public const string FINISH_CONFIRM = "FinishConfirm";
    public const string FINISH_NAVIGATION = "FinishNavigation";
}
