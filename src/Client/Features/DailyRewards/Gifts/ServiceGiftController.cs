/*
 * Shows two lists of daily gifts, one per tab, in the rows inherited from LevelGiftController.
 * Both are asked for together and kept in mAllLst by type, so changing tabs redraws without a new
 * question. A click claims from the open tab, or leads to the recharge popup when a payment has to
 * come first. Award events update the stored list, then the visible rows, the red dots and, when
 * nothing is ready, the city's button.
 */
namespace Sixfold;

/// <summary>Gifts for the first days in a new town, on a tab for logins and one for payments.</summary>
[ForScripts]
[OnTemplate("ServiceGift/ServiceGiftModule")]
public sealed class ServiceGiftController : LevelGiftController
{
    /// <summary>A day of payments that has not come yet.</summary>
    const int RechargeFirst = 3;

    [Child("Label")] Label mLblDesc;
    [Child("BtnNormal")] Toggle mBtnNormal;
    [Child("BtnSpecial")] Toggle mBtnSpecial;

    /// <summary>Both lists by their type.</summary>
    readonly Dictionary<int, List<ServiceGiftVO>> mAllLst = [];

    ServiceGiftModel mServiceGiftModel;

    int Type => mBtnSpecial.IsOn ? ServiceGiftModel.ForPayment : ServiceGiftModel.ForLogin;

    protected override void OnStart()
    {
        // InitList is not called here, because the cell depends on the tab and is chosen in OnTab.
        mListContent.eventHandler = OnClickReward;
        mServiceGiftModel = ModelManager.GetModel<ServiceGiftModel>();
        this.Observe(mServiceGiftModel, ServiceGiftModel.NEW_SERVER_INFO_RESULT, gifts => OnInfo(ServiceGiftModel.ForLogin, gifts));
        this.Observe(mServiceGiftModel, ServiceGiftModel.LUXURY_INFO_RESULT, gifts => OnInfo(ServiceGiftModel.ForPayment, gifts));
        this.Observe(mServiceGiftModel, ServiceGiftModel.NEW_SERVER_AWARD_RESULT, day => OnAward(ServiceGiftModel.ForLogin, (int)day!));
        this.Observe(mServiceGiftModel, GiftModel.SEEN, day => Announce((int)day!));
        this.Observe(mServiceGiftModel, ServiceGiftModel.LUXURY_AWARD_RESULT, day => OnAward(ServiceGiftModel.ForPayment, (int)day!));
        this.KeepAsking(AskForBoth);
    }

    void AskForBoth()
    {
        mServiceGiftModel.DoNewServerInfoRequest();
        mServiceGiftModel.DoLuxuryInfoRequest();
    }

    public void OnTab(Toggle tab)
    {
        // A toggle that is off is ignored, so only the tab being opened draws its list.
        if (!tab.IsOn)
            return;
        mLblDesc.Text = Type == ServiceGiftModel.ForLogin
            ? "每天登录即可领取相应登录天数的奖励"
            : $"每天充值[00ff00]{XmlModel.Get<XmlNewServer2>(1)?.need_to_buy}元宝或以上[-]，即可领取豪华奖励";
        // Chosen before the rows are filled: only the payment cell turns flag 3 into a button for
        // recharging.
        mListContent.ItemRenderer = Load(Type == ServiceGiftModel.ForLogin ? "ServiceGiftItemRenderer" : "NewServiceGiftItemRenderer");
        ShowList();
    }

    public override void OnClickReward(string type, object? data)
    {
        var row = (ASObject)data!;
        var day = new ASObject { ["day"] = row.Int("val") };
        if (Type == ServiceGiftModel.ForLogin)
            mServiceGiftModel.DoNewServerAwardRequest(day);
        else if (row.Int("flag") != RechargeFirst)
            mServiceGiftModel.DoLuxuryAwardRequest(day);
        else
        {
            // Flag 3 on the payment tab can't be claimed yet, so no request is sent and this
            // screen gives way to the popup.
            RechargePopup.Show(1);
            OnClickClose();
        }
    }

    void OnInfo(int type, object? gifts)
    {
        // The list of the hidden tab is only stored and shown as a dot; ShowList draws it when its
        // tab is opened.
        mAllLst[type] = (List<ServiceGiftVO>)gifts!;
        ShowDots();
        if (type == Type)
            ShowList();
    }

    void ShowList()
    {
        // A tab may be opened before its list has come. Nothing is drawn then, and OnInfo does it
        // later.
        if (!mAllLst.TryGetValue(Type, out var gifts))
            return;
        // Both tabs share Rewards, so it has to be replaced with each list that is shown, or the
        // popup would show the other tab's items.
        mServiceGiftModel.Rewards = gifts.ConvertAll(static gift => gift.award);
        Fill(gifts.Select(static gift => Row(gift.day, $"{(gift.type == ServiceGiftModel.ForLogin ? "登录" : "充值")}第{gift.day}天", gift.flag, gift.award)));
    }

    /// <summary>On the first day the server names a picture of what the next one will bring, but not after a second login.</summary>
    void Announce(int day)
    {
        // SEEN comes for both kinds of gift, hence the check of the tab. A login day from 2 on
        // with flag 1 or 2 proves a second login: day 2 with flag 3 still allows the picture, with
        // flag 2 it doesn't. A mark of 0 or one without a record shows nothing.
        if (day == 1 && Type == ServiceGiftModel.ForLogin && !mAllLst[ServiceGiftModel.ForLogin].Exists(static gift => gift is { day: >= 2, flag: Taken or Ready })
            && GlobalModel.GetUser().GetMark(Marks.LoginPicture) is > 0 and var picture && XmlModel.Get<XmlLoginPrompt>(picture) is { } prompt)
            ImagePopup.Show(prompt.image);
    }

    void OnAward(int type, int day)
    {
        // The stored gift is changed as well as the row, or the next change of tab would offer it
        // again.
        foreach (var gift in mAllLst[type].Where(gift => gift.day == day))
            gift.flag = Taken;
        // Both lists may have the same day numbers, so Take must not run for the hidden one: it
        // would mark the wrong row.
        if (type == Type)
            Take(day);
        ShowDots();
        // One city button serves both lists, so a ready gift in either keeps its mark.
        if (IsReady(ServiceGiftModel.ForLogin) || IsReady(ServiceGiftModel.ForPayment))
            return;
        var city = ModelManager.GetModel<CityModel>();
        city.UpdateFlag(ModuleName.ServiceGift, false, 0);
        if (mAllLst.Values.All(static gifts => gifts.TrueForAll(static gift => gift.flag == Taken)))
            city.UpdateVisible(ModuleName.ServiceGift, false);
    }

    void ShowDots()
    {
        RedDot.Show(mBtnNormal.Object, IsReady(ServiceGiftModel.ForLogin));
        RedDot.Show(mBtnSpecial.Object, IsReady(ServiceGiftModel.ForPayment));
    }

    /// <summary>
    /// A list that has not come yet counts as not ready.
    /// </summary>
    bool IsReady(int type) => mAllLst.TryGetValue(type, out var gifts) && gifts.Exists(static gift => gift.flag == Ready);
}
