/*
 * Names two kinds of events: those the model sends to its observers, down to UPDATE_FLAG, and
 * those that rows and chests hand to the screen's OnListHandler. A request and its success have
 * separate names, as with ACTIVE_RECEIVE_AWARD and ACTIVE_RECEIVE_AWARD_SUCC.
 */
namespace Sixfold;

/// <summary>Events of <see cref="BecomeStrongModel"/> and of the rows of its screen.</summary>
[ForScripts]
public static class BecomeStrongEventType
{
    public const string GET_EVERYDAY_TASK_SUCC = "Get_everyday_task_succ";
    public const string ACTIVE_GENERAL_AWARD_SUCC = "Active_general_award_succ";
    public const string ACTIVE_RECEIVE_AWARD_SUCC = "Active_receive_award_succ";
    public const string GET_STRONG_SUCC = "Get_strong_succ";
    public const string GET_ACHIEVEMENT_SUCC = "Get_achievement_succ";
    public const string ACTIVE_ACHIEVEMENT_AWARD_SUCC = "Active_achievement_award_succ";
    /// <summary>
    /// Carries "achievement" or "everyday", without the "task_" of the notice.
    /// </summary>
    public const string UPDATE_FLAG = "Update_flag";
    public const string JUMP_MODULE = "Jump_module";
    public const string JUMP_DUNGEON_MODULE = "Jump_Dungeon_module";
    public const string RECEIVE_AWARDS = "Receive_awards";
    public const string ACTIVE_RECEIVE_AWARD = "Active_receive_award";
    public const string WOMAN_SAY = "Woman_say";
    public const string RECEIVE_ACHIEVEMENT_AWARDS = "Receive_achievement_awards";
}
