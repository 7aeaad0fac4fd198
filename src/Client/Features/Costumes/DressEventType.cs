/*
 * Holds the names by which costume events are told apart. The Succeed ones are observed on
 * DressModel, while SetupDress, ShowDress and the Click ones go from cells to the screens that
 * hold them.
 */
namespace Sixfold;

[ForScripts]
public sealed class DressEventType
{
    public const string SETUP_SUCCEED = "SetupSucceed";
    public const string SETDOWN_SUCCEED = "SetdownSucceed";
    public const string STRENGTHEN_SUCCEED = "StrengthenSucceed";
    public const string SETUP_DRESS = "SetupDress";
    public const string SHOW_DRESS = "ShowDress";
    public const string STRENGTHEN_DRESS = "StrengthenDress";
    public const string CLOSE_STRENGTHEN = "CloseStrengthen";
    public const string CLICK_OUTPUT = "ClickOutput";
    public const string CLICK_TRY = "ClickTry";
    public const string CLICK_UPGRADE = "ClickUpgrade";
}
