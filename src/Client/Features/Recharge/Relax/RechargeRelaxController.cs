/*
 * Runs the event page with a gift for each day, today's cheap offer and a preview of the chests.
 * OnStart registers the observers first and then has Open asked again and again; each answer comes
 * back through the model to Draw, which keeps it in mData and fills both lists and the offer.
 * Centring another day goes through Choose to ShowDay, which sets mDay, and OnReceive claims for
 * that day. Answers to a claim or a purchase end in OnGot, which shows what was won and asks for
 * the state anew.
 */
namespace Sixfold;

/// <summary>Days to be turned over, each with its gift, and below them a chest for each of them to look into.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RechargeRelaxModule")]
public sealed class RechargeRelaxController : Component
{
    /// <summary>
    /// The entry with this day number is no day but the chest for the whole event, so Draw keeps it
    /// out of both lists and OnLuxuryBox looks it up.
    /// </summary>
    const int chest = 999;

    [Child] EventPage mPage;
    [Child("Gifts")] Toggle mGifts;
    [Child("DayRwardCanvas")] SceneObject mGiftPart;
    [Child("DayRwardCanvas/Label")] Label mWhat;
    [Child("DayRwardCanvas/ScrollView/ListContent")] UIListContent mDays;
    [Child("DayRwardCanvas/ScrollView/ListContent")] CentreOnChild mCentre;
    [Child("DayRwardCanvas/DayRechargeLabel")] Label mPaid;
    [Child("DayRwardCanvas/ReceiveBtn")] Button mClaim;
    [Child("DayDiscountCanvas")] DayDiscountCanvas mOffer;
    [Child("PreviewCanvas/ActTimeLabel")] Label mPeriod;
    [Child("PreviewCanvas/ScrollView/ListContent")] UIListContent mBoxes;
    [Child("PreviewCanvas/LuxuryBox")] SceneObject mChest;

    readonly RechargeRelaxModel mModel = ModelManager.GetModel<RechargeRelaxModel>();
    /// <summary>
    /// Read once, when the page is made; each request that goes out from here carries this id.
    /// </summary>
    readonly int mEvent = ModelManager.GetModel<MoreActivityModel>().selectID;
    RechargeRelaxValue mData = new();

    /// <summary>The day in the middle.</summary>
    RechargeRelaxAccListValue? mDay;

    public void OnTab() => (mGiftPart.Active, mOffer.Object.Active) = (mGifts.IsOn, !mGifts.IsOn);

    public void OnCharge() => RechargePopup.Show(1);

    public void OnReceive()
    {
        if (mDay is { } day)
            mModel.DoGetPayGoldGiveReward(Args(day.day));
    }

    public void OnLuxuryBox()
    {
        // With 300 of 500 gold the sum is red, from 500 on it is green. Without a chest entry the
        // touch does nothing.
        if (mData.listvo.Find(static day => day.day == chest) is { } all)
            RewardPreviewPopup.Show(all.reward, "豪华宝箱预览", $"充值放送活动期间，充值达到[ffff00]{all.ngold}[-]元宝\n活动结束后，即可获得[00ff00]豪华礼包[-]",
                $"已累计充值:{(all.cgold < all.ngold ? CostText.Red : "[00ff00]")}{all.cgold}[-]/{all.ngold}", btnColor: 2);
    }

    protected override void OnStart()
    {
        mPage.Title = mEvent is >= 74 and <= 78 ? "天天豪礼" : "充值放送";
        mPage.About = "每日送出好礼，\n满足当日充值金额,\n即可领取[ffff00]超值礼包[-]";
        // A cell without this renderer gives null, which hides the claim button in ShowDay.
        mCentre.Picked.Add(cell => Choose(cell.Get<UIRechargeRelaxRewardItemRenderer>()?.Data as RechargeRelaxAccListValue));
        // Buys for today, whichever day is in the middle, since mOffer holds today's entry. mData
        // is read at the click, so a later answer counts.
        mOffer.eventHandler = (_, _) => mModel.DoBuySpecialReward(Args(mData.curDay));
        mBoxes.eventHandler = static (_, row) => Preview((RechargeRelaxAccListValue)row!);
        mChest.Active = false;
        this.Observe(mModel, RechargeRelaxEventType.OPEN_RECHARGE_RELAX_SUCC, data => Draw((RechargeRelaxValue)data!));
        this.Observe(mModel, RechargeRelaxEventType.RECEIVE_SUCCESS, request => OnGot((ASObject)request!, static day => day.reward));
        this.Observe(mModel, RechargeRelaxEventType.BUY_SPECIAL_REWARD, request => OnGot((ASObject)request!, static day => day.change.changelist));
        this.KeepAsking(Open);
    }

    static void Preview(RechargeRelaxAccListValue day) => RewardPreviewPopup.Show(day.reward, $"第{day.day}天宝箱");

    ASObject Args(int day) => new() { ["day"] = day, ["activity_id"] = mEvent };

    void Open() => mModel.DoOpenRechargeRelax(new ASObject { ["activity_id"] = mEvent });

    /// <summary>It opens at today, stays at the day that the player looks at, and goes on with a new one.</summary>
    void Draw(RechargeRelaxValue data)
    {
        // Must be compared before mData is replaced. The first mData has curDay 0, so the first
        // answer for any day from 1 on counts as a new day.
        var isNewDay = data.curDay != mData.curDay;
        mData = data;
        mPage.Begin(data.remainingTime, text: "活动剩余时间:\n[00ff00]{days}[-]");
        mPeriod.Text = $"活动时间:{data.time_str}";
        mChest.Active = data.listvo.Exists(static day => day.day == chest);
        var days = data.listvo.FindAll(static day => day.day != chest);
        (mDays.DataProvider, mBoxes.DataProvider) = (new ListCollection(days), new ListCollection(days));
        var today = days.Find(day => day.day == data.curDay);
        mOffer.Data = today;
        // The day is sought by its number in the new list, so that its fresh state is shown
        // without moving the lists away from what the player looks at.
        if (!isNewDay && SocketManager.IsUnasked && days.Find(day => day.day == mDay?.day) is { } same)
        {
            ShowDay(same, "天");
            return;
        }

        // Sets mDay before the lists move; if centring then reports today's entry, Choose finds
        // nothing to change.
        ShowDay(today, "天");
        mDays.Follow(days.IndexOf(today!));
        mBoxes.Follow(days.IndexOf(today!));
    }

    void Choose(RechargeRelaxAccListValue? day)
    {
        if (day != mDay)
            ShowDay(day, "日");
    }

    void ShowDay(RechargeRelaxAccListValue? day, string unit)
    {
        // Null is stored too, so OnReceive sends nothing while no day is shown.
        mDay = day;
        mClaim.Object.Active = day is not null;
        if (day is null)
            return;
        mWhat.Text = $"每日充值[ffff00]{day.ngold}[-]元宝可领取：[00ffff]第{day.day}{unit}礼包[-]";
        mPaid.Text = $"当日充值:[00ff00]{day.cgold}/{day.ngold}[-]";
        mClaim.ShowClaim(day.has);
        // Comes after ShowClaim to override it. RechargeRelaxModel marks days before curDay as
        // over: with curDay 3, days 1 and 2 are refused if has is still 0.
        if (day is { has: 0, IsOver: true })
            mClaim.Refuse(ButtonState.Over);
    }

    void OnGot(ASObject request, Func<RechargeRelaxAccListValue, List<ResourceValue>> got)
    {
        // The event brings back the request, not the reward, so the gift is read from the data
        // already held.
        if (mData.listvo.Find(day => day.day == request.Int("day")) is { } day)
            RewardPopup.Show(got(day));
        Questions.AskAgain(Open);
    }
}
