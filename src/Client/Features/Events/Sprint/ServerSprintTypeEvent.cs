namespace Sixfold;

[ForScripts]
public static class ServerSprintTypeEvent
{
    public const string OPEN_SERVER_SPRINT_INFO_SUCCEED = "OpenServerSprintInfoSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string GET_SERVER_SPRINT_REWARD_SUCCEED = "GetServerSprintRewardSucceed";
}
