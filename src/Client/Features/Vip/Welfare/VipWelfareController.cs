namespace Sixfold;

[ForScripts]
[OnTemplate("VipWelfare/VipWelfareModule")]
public sealed class VipWelfareController : EventController
{
    /// <summary>Packs are shown up to so many levels above the player's.</summary>
    const int ahead = 3;

    [Child("Daily")] Toggle mDaily;
    [Child("Weekly")] Toggle mWeekly;

    public Template gift;
    public Template pack;

    readonly VipWelfareModel mModel = ModelManager.GetModel<VipWelfareModel>();
    ListCollection mPacks = new();

    static int Rank => GlobalModel.GetUser().vip_lv;

    public void OnTab()
    {
        mPage.About = mDaily.IsOn ? "成为VIP玩家可每日领取福利哦！" : $"超级划算的礼包折扣出售！\n每周一零点刷新！\n当前VIP等级：[00ff00]{UserText.Vip(Rank).TrimStart('V', 'I', 'P')}[-]";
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
        if (!mDaily.IsOn)
            return;
        var rows = new ListCollection();
        if (Rank > 0)
            rows.Add(new VipWelfartInfoValue { vip_lv = Rank, rewardStatue = mModel.IsClaimed ? 2 : 1 });
        if (XmlModel.Get<XmlVip>(Rank + 1) is not null)
            rows.Add(new VipWelfartInfoValue { vip_lv = Rank + 1 });
        mPage.Fill(rows, gift);
    }

    void ShowPacks(VipWelfareWeekShopValue shop)
    {
        if (mDaily.IsOn)
            return;
        mPacks = new ListCollection(shop.listInfo.FindAll(static pack => pack.id <= Rank + ahead));
        mPage.Fill(mPacks, pack);
    }

    protected override void OnRow(string type, object? row)
    {
        switch (row)
        {
            case VipWeekShopValue pack:
                mModel.DoBuyVipWeekReward(pack.id, 1);
                break;
            case VipWelfartInfoValue { rewardStatue: 0 }:
                RechargePopup.Show(1);
                break;
            case VipWelfartInfoValue:
                mModel.DoGetVipWelfareReward();
                break;
        }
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
