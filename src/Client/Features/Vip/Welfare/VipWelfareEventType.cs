/*
 * Names the notifications by which VipWelfareModel tells its observers that the answers 15, 16, 20
 * and 21 have come; the first two carry null.
 */
namespace Sixfold;

[ForScripts]
public static class VipWelfareEventType
{
    public const string GET_VIP_WELFARE_DATA_SUCCESS = "get_vip_welfare_data_success";
    public const string GET_VIP_WELFARE_REWARD_SUCCESS = "get_vip_welfare_reward_success";

    /// <summary>With the request.</summary>
    public const string BUY_VIP_WEEK_REWARD_SUCCEED = "GetBuyVipWeekRewardSucceed";

    /// <summary>With a <see cref="VipWelfareWeekShopValue"/>.</summary>
    public const string GET_VIP_WEEK_SHOP_SUCCEED = "GetVipWeekShopSucceed";
}
