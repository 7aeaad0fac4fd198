/*
 * Names the events that tie the model, windows and cells of the pearl raid together. Sender and
 * receiver must use the same constant, since receivers such as GrabPearlController.EventHandler
 * tell events apart by this text.
 */
namespace Sixfold;

[ForScripts]
public static class GrabPearlEventType
{
    public const string GET_GRAB_GRADON_INFO = "Get_grab_gradon_info";
    public const string CHANGE_GRAB_GRADON_INFO = "Change_grab_gradon_info";
    public const string OPEN_SNATCH_WIN = "Open_snatch_win";
    public const string OPEN_TEAM_WIN = "Open_team_win";
    public const string START_GRAB = "Start_grab";
    public const string SELECTED_TEAMMATE = "Selected_teammate";
    public const string GO_PLAY = "Go_play";
    public const string OPEN_FIGHT = "Open_fight";
    public const string OPEN_LOG = "Open_log";
    public const string GRABTEAM_BUY_RESULT = "GrabTeam_Buy_Result";
}
