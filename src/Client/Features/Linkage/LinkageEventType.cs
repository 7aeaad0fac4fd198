/*
 * Names the events between the skill screen, its cells and its model: the first three are the
 * model's answers, the others are handled by OnTrigger.
 */
namespace Sixfold;

[ForScripts]
public static class LinkageEventType
{
    public const string INIT_SUCCEED = "InitSucced";
    public const string SETUP_SUCCEED = "SetupSucceed";
    public const string STRENGTHEN_SUCCEED = "StrengthenSucceed";
    public const string CLICK_REPLACE = "ClickReplace";
    public const string CLICK_STRENGTHEN = "ClickStrengthen";
    public const string DO_SETUP = "DoSetup";
    public const string DO_STRENGTHEN = "DoStrengthen";
}
