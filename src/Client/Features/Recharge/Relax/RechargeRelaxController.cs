namespace Sixfold;

[ForScripts]
[OnTemplate("RechargeRelax/RechargeRelaxModule")]
public sealed class RechargeRelaxController : Component
{
    const int chest = 999;

    [Child] EventPage mPage;
    [Child("Gifts")] Toggle mGifts;
    [Child("Chest")] Button mChest;

    public Template gift;
    public Template offer;

    readonly RechargeRelaxModel mModel = ModelManager.GetModel<RechargeRelaxModel>();
    readonly int mEvent = ModelManager.GetModel<MoreActivityModel>().selectID;
    RechargeRelaxValue mData = new();

    public void OnTab() => Draw();

    public void OnCharge() => RechargePopup.Show(1);

    public void OnChest()
    {
        if (mData.listvo.Find(static day => day.day == chest) is { } all)
            RewardPreviewPopup.Show(all.reward, "豪华宝箱预览", $"充值放送活动期间，充值达到[ffff00]{all.ngold}[-]元宝\n活动结束后，即可获得[00ff00]豪华礼包[-]",
                $"已累计充值:{(all.cgold < all.ngold ? CostText.Red : "[00ff00]")}{all.cgold}[-]/{all.ngold}", btnColor: 2);
    }

    protected override void OnStart()
    {
        mPage.Title = ModelManager.GetModel<MoreActivityModel>().GetActivityData(ModuleName.RechargeRelax, mEvent)?.activityName ?? "充值放送";
        mPage.Handler = OnRow;
        mChest.Object.Active = false;
        this.Observe(mModel, RechargeRelaxEventType.OPEN_RECHARGE_RELAX_SUCC, data =>
        {
            mData = (RechargeRelaxValue)data!;
            mPage.Begin(mData.remainingTime);
            Draw();
        });
        this.Observe(mModel, RechargeRelaxEventType.RECEIVE_SUCCESS, request => OnGot((ASObject)request!, static day => day.reward));
        this.Observe(mModel, RechargeRelaxEventType.BUY_SPECIAL_REWARD, request => OnGot((ASObject)request!, static day => day.change.changelist));
        this.KeepAsking(Open);
    }

    ASObject Args(int day) => new() { ["day"] = day, ["activity_id"] = mEvent };

    void Open() => mModel.DoOpenRechargeRelax(new ASObject { ["activity_id"] = mEvent });

    /// <summary>Offers stand for today alone; what has been claimed or missed comes last.</summary>
    void Draw()
    {
        mPage.About = mGifts.IsOn ? "每日送出好礼，满足当日充值金额,\n即可领取[ffff00]超值礼包[-]" : "当日充值达标，可2折兑换超值奖励。\n只卖今天，过了就换。";
        mChest.Object.Active = mData.listvo.Exists(static day => day.day == chest);
        var days = mData.listvo.FindAll(static day => day.day != chest);
        if (mGifts.IsOn)
            mPage.Fill(new ListCollection(days.OrderBy(static day => day.has == 2 || day is { has: 0, IsOver: true }).ToArray()), gift);
        else
            mPage.Fill(new ListCollection(days.FindAll(day => day.day == mData.curDay && day.change.changelist.Count > 0)), offer);
    }

    void OnRow(string type, object? row)
    {
        var day = (RechargeRelaxAccListValue)row!;
        if (type == "OnClickBuy")
            mModel.DoBuySpecialReward(Args(day.day));
        else
            mModel.DoGetPayGoldGiveReward(Args(day.day));
    }

    void OnGot(ASObject request, Func<RechargeRelaxAccListValue, List<ResourceValue>> got)
    {
        if (mData.listvo.Find(day => day.day == request.Int("day")) is { } day)
            RewardPopup.Show(got(day));
        Questions.AskAgain(Open);
    }
}
