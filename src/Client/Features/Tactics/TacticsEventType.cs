/*
 * Holds the names under which tactics events are sent and observed; a sender and its observers
 * meet only when they use the same one.
 */
namespace Sixfold;

[ForScripts]
public static class TacticsEventType
{
    public const string MOVE_TO_BODY = "MoveToBody";
    public const string ADD_ABSORPTION = "AddAbsorption";
    public const string CLOSE_POPUP = "ClosePopup";
    public const string COMPOSE_SUCCEED = "ComposeSucceed";
    public const string ACTIVE_SUCCEED = "ActiveSucceed";
    public const string STRENGTHEN_SUCCEED = "StrengthenSucceed";
    public const string ABSORB_SUCCEED = "AbsorbSucceed";
}
