/*
 * Holds the names under which the talent controllers observe SkillTreeModel for successful
 * requests, so that sender and listener share one string.
 */
namespace Sixfold;

[ForScripts]
public static class SkillTreeTypeEvent
{
    public const string OPEN_NATURE_TREE_SUCCEED = "OpenNatureTreeSucceed";
    public const string UP_NATURE_TREE_SUCCEED = "UpNatureTreeSucceed";
    public const string RESET_NATURE_TREE_SUCCEED = "ResetNatureTreeSucceed";
    public const string CHANGE_GEM_POINT_SUCCEED = "ChangeGemPointSucceed";
    public const string REPLACE_NATURE_TREE_SUCCEED = "ReplaceNatureTreeSucceed";
}
