/*
 * Names the event that carries a new PresentsValue from BoxPresentsModel to BoxPresentsController.
 */
namespace Sixfold;

[ForScripts]
public static class BoxPresentsType
{
    public const string GET_BOX_PRESNETS_VALUE_SUCCEED = "get_boxs_presents_value_succeed";
}
