namespace Sixfold;

/// <summary>A gift a day by the VIP level, and a pack for each level that can be bought once a week.</summary>
[ForScripts]
public sealed class VipWelfareModel : RemoteModel
{
    const int claimed = 2;

    public VipWelfareModel() : base(25, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(15, reply =>
        {
            IsClaimed = reply.Int("cold_time") == claimed;
            NotifyAnObserver(VipWelfareEventType.GET_VIP_WELFARE_DATA_SUCCESS, null);
        });
        Answer<ASObject>(16, _ =>
        {
            IsClaimed = true;
            NotifyAnObserver(VipWelfareEventType.GET_VIP_WELFARE_REWARD_SUCCESS, null);
            RewardPopup.Show(GiftOf(GlobalModel.GetUser().vip_lv));
        });
        Answer<VipWelfareWeekShopValue>(20, VipWelfareEventType.GET_VIP_WEEK_SHOP_SUCCEED);
        Answer<ASObject>(21, (_, request) => NotifyAnObserver(VipWelfareEventType.BUY_VIP_WEEK_REWARD_SUCCEED, request));
    }

    /// <summary>Today's gift.</summary>
    public bool IsClaimed { get; private set; }

    /// <summary>The tab that is shown first: 1 for the gifts of the day, anything else for the packs of the week.</summary>
    public int OpenType { get; set; } = 1;

    public static List<ResourceValue> GiftOf(int vip) => ResourceValue.ParseAll(XmlModel.Get<XmlVip>(vip)?.VIP_gift);

    public void DoGetVipWelfareData() => Ask(15);

    public void DoGetVipWelfareReward() => Send(16);

    public void DoGetVipWeekShop() => Ask(20);

    public void DoBuyVipWeekReward(int id, int num) => Send(21, new ASObject { ["id"] = id, ["num"] = num });
}
