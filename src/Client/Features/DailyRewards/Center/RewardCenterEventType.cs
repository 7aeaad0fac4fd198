/*
 * Names the events that RewardCenterModel raises and RewardCenterController observes, GET_SUCCEED
 * alone with data.
 */
namespace Sixfold;

[ForScripts]
public static class RewardCenterEventType
{
    public const string INIT_SUCCEED = "InitSucceed";

    /// <summary>With the rewards.</summary>
    public const string GET_SUCCEED = "GetSucceed";
    public const string GET_ALL_SUCCEED = "GetAllSucceed";
}
