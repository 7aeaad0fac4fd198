namespace Sixfold;

/// <summary>Gold for money, and how far the player is on the way to the next VIP level.</summary>
[ForScripts]
[OnTemplate("Shop/RechargePopup")]
public sealed class RechargePopup : SinglePopup<RechargePopup>
{
    /// <summary>How editions that let the player choose name the ways to pay.</summary>
    internal const int firstWay = 1;
    internal const int secondWay = 2;

    /// <summary>Leads on to the page of privileges.</summary>
    const int privileges = 2;

    /// <summary>Upper edge of the offers: below the progress and its gift, below the progress alone, or below the title.</summary>
    const int underGift = 94;
    const int underProgress = 286;
    const int underTitle = 408;
    const int lowerEdge = -482;

    /// <summary>For scripts that add to the popup.</summary>
    public static Action<SceneObject>? onShow;

    public EventHandler? handler;
    public int type;

    [Child("RefreshBtn")] SceneObject mRefresh;
    [Child("Progress")] SceneObject mProgressPart;
    [Child("Progress/ProgressBar")] Bar mBar;
    [Child("Progress/ProgressBar/VipIcon")] Label mVip;
    [Child("Progress/ProgressBar/NumLabel")] Label mNumber;
    [Child("Progress/TopInfoLabel")] Label mTopInfo;
    [Child("Progress/BomInfoLabel")] Label mBottomInfo;
    [Child("FristCanvas")] SceneObject mGift;
    [Child("FristCanvas/Title")] Label mGiftTitle;
    [Child("FristCanvas/Grid")] Grid mGiftGoods;
    [Child("RechargeCanvas")] SceneObject mOffers;
    [Child("RechargeCanvas/ScrollView")] Panel mWindow;
    [Child("RechargeCanvas/ScrollView")] ScrollView mScroll;
    [Child("RechargeCanvas/ScrollView/ListContent")] UIListContent mList;

    readonly ShopModel mModel = ModelManager.GetModel<ShopModel>();
    VipInfoValue? mData;

    public VipInfoValue? Data
    {
        set => mData = value;
    }

    /// <param name="type">1 for the offers, 2 for what VIP levels may do.</param>
    /// <param name="handler">Called when the player closes the popup.</param>
    public static void Show(int type, EventHandler? handler = null)
    {
        if (!Config.IsCanPay)
        {
            LabelAlert.Show("本游戏暂不开放充值");
            return;
        }

        if (OpenOne() is not { } popup)
            return;
        (popup.type, popup.handler) = (type, handler);
        onShow?.Invoke(popup.Object);
    }

    public void StartModel(int type) => mModel.DoGetVipInfo();

    public void OnCheck()
    {
        if (mData is not null)
            VipPrivilegeController.Show(mData);
    }

    /// <summary>The channel looks for payments that have not arrived.</summary>
    public void OnRefresh() => PlatformManager.GetInstance().ExtraFunction("");

    public override void OnClose()
    {
        var closed = handler;
        Close();
        closed?.Invoke(null);
    }

    /// <summary>What this build sells. What was bought before has lost its first bonus.</summary>
    public void RefreshRecharge() =>
        mScroll.KeepPlace(() => mList.DataProvider = new ListCollection(XmlModel.GetAll<XmlCharge>().FindAll(static row => row.charge_type == Config.ChargeType)));

    protected override void OnStart()
    {
        this.Observe(mModel, ShopEventType.OPEN_RECHARGE_SHOW, info => OnVipInfo((VipInfoValue)info!));
        this.Observe(mModel, ShopEventType.REFRESH_RECHARGE, _ => RefreshRecharge());
        mList.eventHandler = OnRow;
        mProgressPart.Active = mGift.Active = false;
        mRefresh.Active = Edition.HasPayWays;
        Place(underTitle);
        RefreshRecharge();
        this.KeepAsking(mModel.DoGetVipInfo);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } info)
            return;
        mProgressPart.Active = Config.IsShowVip;
        WriteProgress(info);
        var hasGift = ShowGift(info.vip_lv);
        mGift.Active = hasGift && Config.IsShowVip;
        Place(!Config.IsShowVip ? underTitle : hasGift ? underGift : underProgress);
        RefreshRecharge();
    }

    void OnVipInfo(VipInfoValue info)
    {
        mData = info;
        InvalidNow();
        if (type != privileges)
            return;
        VipPrivilegeController.Show(info);
        Close();
    }

    void WriteProgress(VipInfoValue info)
    {
        var rows = XmlModel.GetAll<XmlVipLevel>();
        var isHighest = info.vip_lv >= (rows.Count > 0 ? rows[^1].id : 0);
        mVip.Text = UserText.Vip(info.vip_lv);
        mBar.Value = isHighest ? 1 : info.Progress;
        mNumber.Text = isHighest ? "max" : $"{info.need_gold_max - info.need_gold}/{info.need_gold_max}";
        mTopInfo.Text = isHighest ? "" : $"再充值{info.need_gold}元宝,你将成为 [FFD700]{UserText.Vip(info.vip_lv + 1, " ")}[-]";
    }

    /// <summary>What the next level brings; who never paid gets something else first.</summary>
    bool ShowGift(int level)
    {
        if (XmlModel.Get<XmlVipLevel>(level) is not { } row)
            return false;
        var isSecond = level == 0 && GlobalModel.GetUser().haspay == 1;
        mBottomInfo.Text = isSecond ? row.charge_desc_vip : row.charge_desc;
        mGiftTitle.Text = isSecond ? row.reward_name_vipdesc : row.reward_name_desc;
        var gifts = ResourceValue.ParseAll(isSecond ? row.rewards_vipdesc : row.rewards_desc);
        RewardCells.Fill(mGiftGoods, gifts.ConvertAll(static gift => gift.ToValueByBID()));
        return gifts.Count > 0;
    }

    void Place(int top)
    {
        mOffers.Y = top;
        var height = top - lowerEdge;
        mWindow.ClipHeight(height, -height / 2f);
    }

    static void OnRow(string type, object? data)
    {
        if (type != ShopEventType.GO_RECHARGE || data is not XmlCharge goods)
            return;
        if (!Edition.HasPayWays)
            Buy(goods);
        else if (Config.PayWay == 0)
            Pay(goods.price, $"{goods.id},{secondWay}");
        else if (Config.PayWay == 1)
            Pay(goods.price, $"{goods.id},{firstWay}");
        else if (Config.PayWay == 2)
            SelectRechargeWayPopup.Show(goods.price, goods.id);
    }

    /// <param name="offer">A limited offer that the payment is for.</param>
    internal static void Buy(XmlCharge goods, int offer = 0) => Pay(goods.price, offer > 0 ? $"{goods.id},{offer}" : $"{goods.id}");

    /// <summary>Whether it went through is said by the server.</summary>
    internal static void Pay(double price, string parameter)
    {
        var login = ModelManager.GetModel<LoginModel>().Parameter;
        PlatformManager.GetInstance().Pay(price, login?.server_id ?? 0, login?.user_id ?? 0, parameter);
    }
}
