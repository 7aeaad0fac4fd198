namespace Sixfold;

[ForScripts]
public static class VipServerGiftTypeEvent
{
    /// <summary>With an <see cref="OpenVipShareServerListValue"/>.</summary>
    public const string OPEN_VIP_SERVER_GIFT_SUCCEED = "OpenVipServerGiftSucceed";

    /// <summary>With the request.</summary>
    public const string GET_VIP_SERVER_GIFT_REWARD_SUCCEED = "GetVipServerGiftRewardSucceed";
}
