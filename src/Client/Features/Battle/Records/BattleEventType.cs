/*
 * Holds event names as constants, each text being the constant's name in Pascal case, so
 * BATTLE_START is "BattleStart". Sender and listener must use the same text, or the event goes
 * unheard. The compiler copies constants into the assemblies that use them, so these must be
 * rebuilt when a text changes.
 */
namespace Sixfold;

/// <summary>What <see cref="BattleModel"/> tells, and what can be chosen at the end of a fight.</summary>
[ForScripts]
public static class BattleEventType
{
    public const string BATTLE_START = "BattleStart";
    public const string BATTLE_FINISH = "BattleFinish";
    public const string BATTLE_ERROR = "BattleError";
    public const string INITIALIZED = "Initialized";
    public const string MOVE_START = "MoveStart";
    public const string MOVE_FINISH = "MoveFinish";
    public const string COURSE_FINISH = "CourseFinish";
    public const string SHOW_REWARD = "ShowReward";
    public const string FINISH_CONFIRM = "FinishConfirm";
    public const string FINISH_SHARE = "FinishShare";
    public const string FINISH_REPLAY = "FinishReplay";
    public const string FINISH_CHECK_FORMATION = "FinishCheckFormation";
    public const string FINISH_SEND_REPORT = "FinishSendReport";
    public const string FINISH_DRAW = "FinishDraw";
    public const string FINISH_NAVIGATION = "FinishNavigation";
    public const string FINISH_SNATCH_AGAIN = "FinishSnatchAgain";
    public const string FINISH_GUIDE_STORY = "FinishGuideStory";
}
