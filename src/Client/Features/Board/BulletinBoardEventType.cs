/*
 * Names the event under which BulletinBoardModel hands out the announcements.
 */
namespace Sixfold;

[ForScripts]
public static class BulletinBoardEventType
{
    public const string GET_BOARDS_LIST_SUCC = "Get_boards_list_succ";
}
