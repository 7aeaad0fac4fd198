namespace Sixfold;

/// <summary>The god of wealth takes gold and gives more back, which his machine rolls out.</summary>
[ForScripts]
[OnTemplate("Wishing/WishingModule")]
public sealed class WishingController : EventController
{
    const int afterRecharge = 6201;

    /// <summary>The reels start one after the other, from the last digit on.</summary>
    const float spacing = 0.4f;
    const float pause = 0.5f;
    const float noticeSeconds = 1.5f;
    const int noticeLines = 3;

    [Child("Figure")] Picture mFigure;
    [Child("Machine/Effect")] SceneObject mEffect;
    [Children("Machine/Cells")] UIWishingGoldCellItemRenderer[] mCells = [];
    [Child("AwardDesc")] Label mAwardDesc;
    [Child("Condition")] Label mCondition;
    [Child("Price")] PriceTag mPrice;
    [Child("Over")] Label mOver;
    [Child("ButtonWish")] Button mButtonWish;
    [Child("Broadcast/Label")] Label mBroadcast;

    readonly List<string> mNotices = [];
    WishingModel mModel;

    bool IsOver => mModel.wishingValue is { } state && state.curNum >= state.maxNum;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<WishingModel>();
        mPage.About = "天灵灵地灵灵，财神大爷来显灵！显灵期间，只要你供奉指定数额的元宝，\n财神每次都会返还你更多的元宝，稳赚不赔！";
        mFigure.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(mActivityID == afterRecharge ? "body_tongdi" : "body_caishenye"));
        foreach (var cell in mCells)
            cell.Type = mActivityID == afterRecharge ? 1 : 0;
        ShowGold(0);
        this.Observe(mModel, WishingEventType.GET_WISHING_DATA_SUCCESS, _ => OnData(mModel.wishingValue!));
        this.Observe(mModel, WishingEventType.GET_WISHING_AWARD_SUCCESS, _ => OnAward(mModel.wishingValue!));
        this.Observe(mModel, WishingEventType.GET_WISHING_AWARD_FAILURE, _ => UpdateData());
    }

    protected override void Ask() => mModel.DoGetWishingData(Event);

    public void OnClickWish()
    {
        mButtonWish.Usable = false;
        mModel.DoGetWishingAward(Event);
    }

    ASObject Event => new() { ["activity_id"] = mActivityID };

    void OnData(WishingValue state)
    {
        mPage.Begin(state.remainingTime, Ask);
        ShowGold(state.actionResult.gold);
        UpdateData();
        if (mNotices.Count == 0)
            Tell(state.notice, 0);
    }

    void UpdateData()
    {
        if (mModel.wishingValue is not { } state)
            return;
        mAwardDesc.Text = IsOver ? "" : $"本轮最高可获得[ffd502]{state.goldRestore}[-]元宝";
        mOver.Text = IsOver ? "您本次活动机会已全部用完" : "";
        mPrice.Object.Active = !IsOver;
        mPrice.Show(new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, num = state.goldConsume });
        var isShort = state.paygold < state.need_gold;
        mCondition.Text = mActivityID == afterRecharge ? $"充值达到 {CostText.Colour(!isShort)}{state.paygold}/{state.need_gold}[-]元宝即可供奉" : "";
        mButtonWish.Usable = !IsOver && !isShort;
    }

    void OnAward(WishingValue state)
    {
        var digits = Digits(state.actionResult.gold);
        foreach (var (place, cell) in mCells.Index())
            cell.Roll(digits[place], spacing * (mCells.Length - 1 - place));
        UIDelayCall.Begin(Object, spacing * (mCells.Length - 1) + UIWishingGoldCellItemRenderer.RollTime + pause, () =>
        {
            mEffect.Active = true;
            Tell(state.actionResult.msg);
            RewardPopup.Show([new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, num = state.actionResult.gold }], _ =>
            {
                mEffect.Active = false;
                UpdateData();
            }, "", rewardDepth, 0, "确 定");
        });
    }

    void ShowGold(long gold)
    {
        foreach (var (cell, digit) in mCells.Zip(gold == 0 ? "---000" : Digits(gold)))
            cell.Show(digit);
    }

    string Digits(long gold) => $"{gold}".PadLeft(mCells.Length, '0');

    /// <summary>One after the other.</summary>
    void Tell(string[] notices, int next)
    {
        if (next >= notices.Length)
            return;
        Tell(notices[next]);
        UIDelayCall.Begin(mBroadcast.Object, noticeSeconds, () => Tell(notices, next + 1));
    }

    void Tell(string notice)
    {
        mNotices.Add(notice);
        mBroadcast.Text = string.Join('\n', mNotices.TakeLast(noticeLines));
    }
}
