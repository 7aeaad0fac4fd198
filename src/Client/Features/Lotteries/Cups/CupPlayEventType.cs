/*
 * Names the two answers of the cup model and the touch of a cup.
 */
namespace Sixfold;

[ForScripts]
public static class CupPlayEventType
{
    public const string OPEN_CUP_INFO_RESULT = "OpenCupInfoResult";
    public const string GET_CUP_REWARD_RESULT = "GetCupRewardResult";
    public const string ON_CLICK_ITEM = "on_click_item";
}
