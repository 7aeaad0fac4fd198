namespace Sixfold;

[ForScripts]
public static class ShareBlissEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string GET_REWARD_SUCCEED = "GetRewardSucceed";

    /// <summary>From a row whose reward the player wants, with its record.</summary>
    public const string GET_SHARE_REWARD = "GetShareReward";
}
