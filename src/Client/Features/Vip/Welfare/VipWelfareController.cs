namespace Sixfold;

[ForScripts]
[OnTemplate("VipWelfare/VipWelfareModule")]
public sealed class VipWelfareController : EventController
{
    /// <summary>Packs are shown up to so many levels above the player's.</summary>
    const int ahead = 3;

    [Child("Daily")] Toggle mDaily;
    [Child("Weekly")] Toggle mWeekly;
    [Child("DayView")] Grid mDayView;
    [Child("DayView/VipWelfare")] VipWelfareInfoController mGift;
    [Child("DayView/VipWelfareNext")] VipWelfareInfoController mNextGift;
    [Child("ScrollView")] SceneObject mWeekView;

    readonly VipWelfareModel mModel = ModelManager.GetModel<VipWelfareModel>();
    ListCollection mPacks = new();

    static int Rank => GlobalModel.GetUser().vip_lv;

    public void OnTab()
    {
        mWeekView.Active = !mDaily.IsOn;
        mDayView.Object.Active &= mDaily.IsOn;
        mPage.About = !mDaily.IsOn ? $"超级划算的礼包折扣出售！\n每周一零点刷新！\n当前VIP等级：[00ff00]{UserText.Vip(Rank).TrimStart('V', 'I', 'P')}[-]"
            : Rank > 0 ? "每日零点刷新！\nVIP等级越高，福利越丰厚！" : "成为VIP玩家可每日领取福利哦！";
        if (mDaily.IsOn)
            mModel.DoGetVipWelfareData();
        else
            mModel.DoGetVipWeekShop();
    }

    public void OnPrivileges() => RechargePopup.Show(2);

    protected override void Hear()
    {
        this.Observe(mModel, VipWelfareEventType.GET_VIP_WELFARE_DATA_SUCCESS, _ => ShowGifts());
        this.Observe(mModel, VipWelfareEventType.GET_VIP_WELFARE_REWARD_SUCCESS, _ => ShowGifts());
        this.Observe(mModel, VipWelfareEventType.GET_VIP_WEEK_SHOP_SUCCEED, shop => ShowPacks((VipWelfareWeekShopValue)shop!));
        this.Observe(mModel, VipWelfareEventType.BUY_VIP_WEEK_REWARD_SUCCEED, request => OnBought((ASObject)request!));
        (mDaily.IsOn, mWeekly.IsOn) = (mModel.OpenType == 1, mModel.OpenType != 1);
        mModel.OpenType = 1;
    }

    protected override void Ask() => OnTab();

    void ShowGifts()
    {
        mDayView.Object.Active = mDaily.IsOn;
        mGift.Object.Active = Rank > 0;
        mNextGift.Object.Active = XmlModel.Get<XmlVip>(Rank + 1) is not null;
        mGift.Data = new VipWelfartInfoValue { vip_lv = Rank, rewardStatue = mModel.IsClaimed ? 2 : 1 };
        mNextGift.Data = new VipWelfartInfoValue { vip_lv = Rank + 1 };
        mDayView.Place();
    }

    void ShowPacks(VipWelfareWeekShopValue shop)
    {
        if (mDaily.IsOn)
            return;
        mPacks = new ListCollection(shop.listInfo.FindAll(static pack => pack.id <= Rank + ahead));
        mPage.Fill(mPacks);
    }

    protected override void OnRow(string type, object? row)
    {
        if (row is VipWeekShopValue pack)
            mModel.DoBuyVipWeekReward(pack.id, 1);
    }

    void OnBought(ASObject request)
    {
        if (mPacks.OfType<VipWeekShopValue>().FirstOrDefault(pack => pack.id == request.Int("id")) is not { } pack)
            return;
        pack.hnum -= request.Int("num");
        mPacks.UpdateItem(pack);
        RewardPopup.Show(pack.list);
    }
}
