/*
 * Asks the model for the state of one activity and draws price, limits and button from the answer.
 * A click sends an offering. Its success starts Roll, which writes the new digits, turns the reels
 * and only then shows the gain, while a refusal goes straight to UpdateData. The digits lie in
 * value objects that the cells share with the model, so they outlast this view. Hear has to come
 * first, since it fetches the model that the other methods use.
 */
namespace Sixfold;

/// <summary>The god of wealth takes gold and gives more back, which his machine rolls out.</summary>
[ForScripts]
[OnTemplate("Wishing/WishingModule")]
public sealed class WishingController : EventController
{
    const int afterRecharge = 6201;
    const float noticeSeconds = 1.5f;

    /// <summary>So many reels stand still before the next one turns. From then on each begins halfway through the one before.</summary>
    const int slowReels = 2;

    [Child("Figure")] Picture mFigure;
    [Child("EffectPanel/Effect")] UIAnimation mEffect;
    [Children("Machine/Cells")] UIWishingGoldCellItemRenderer[] mCells = [];
    [Child("ActivityTime")] Label mActivityTime;
    [Child("AwardDesc")] Label mAwardDesc;
    [Child("Condition")] UIAddSpriteAtLabel mCondition;
    [Child("Price")] PriceTag mPrice;
    [Child("Over")] Label mOver;
    [Child("ButtonWish")] Button mButtonWish;
    [Child("Guard")] SceneObject mGuard;
    [Child("Broadcast")] ScrollView mBroadcast;
    [Child("Broadcast/Label")] Label mNotices;

    WishingModel mModel;

    /// <summary>Lines of others that are still to be told; none have been counted before the first answer.</summary>
    int? mTextIndex;

    /// <summary>
    /// False as long as no answer has come; with three offerings allowed, true from the third on.
    /// </summary>
    bool IsOver => mModel.wishingValue is { } state && state.curNum >= state.maxNum;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<WishingModel>();
        mPage.About = "天灵灵地灵灵，财神大爷来显灵！\n在财神显灵期间，只要你供奉指定数额的元宝，\n财神每次都会返还你更多的元宝，稳赚不赔！";
        mFigure.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(mActivityID == afterRecharge ? "body_tongdi" : "body_caishenye"));
        mEffect.onFinished = () => mEffect.Object.Active = false;
        // Type is set before Data, because drawing repeats the digit Type + 1 times: a 7 becomes
        // the picture 77 in the activity after a recharge.
        foreach (var (cell, value) in mCells.Zip(mModel.Reels))
            (cell.Type, cell.Data) = (mActivityID == afterRecharge ? 1 : 0, value);
        this.Observe(mModel, WishingEventType.GET_WISHING_DATA_SUCCESS, _ => OnData(mModel.wishingValue!));
        this.Observe(mModel, WishingEventType.GET_WISHING_AWARD_SUCCESS, _ => StartRoutine(Roll(mModel.wishingValue!)));
        this.Observe(mModel, WishingEventType.GET_WISHING_AWARD_FAILURE, _ => UpdateData());
    }

    protected override void Ask() => mModel.DoGetWishingData(Event);

    /// <summary>
    /// The button stays off and the hold stays on until the answer is played out. Roll ends the
    /// hold and its popup's callback runs UpdateData; a refusal runs UpdateData at once.
    /// </summary>
    public void OnClickWish()
    {
        mButtonWish.Usable = false;
        SubUserInfoController.Hold(true);
        mModel.DoGetWishingAward(Event);
    }

    protected override void OnDestroyed()
    {
        // Closing the view between a click and the end of the roll must not leave the hold on.
        SubUserInfoController.Hold(false);
        base.OnDestroyed();
    }

    ASObject Event => new() { ["activity_id"] = mActivityID };

    void OnData(WishingValue state)
    {
        mActivityTime.Text = $"活动时间：{state.time_str}";
        mPage.Begin(state.remainingTime, Ask, state.remainingTime > 0 ? "活动剩余时间：\n[00ff00]{words}[-]" : "活动已结束!");
        // On six reels 1234 shows as 001234. Without a gain they show three dashes and three
        // zeros.
        SetMachineOldGold(state.actionResult.gold > 0 ? $"{state.actionResult.gold}" : "---000");
        UpdateData();
        // Only the first answer fills the queue of notices; later ones refresh the rest of the
        // view and leave the countdown alone.
        if (mTextIndex is not null)
            return;
        mTextIndex = state.notice.Length;
        TellNext(state.notice);
    }

    /// <summary>Also after an offering whose answer was lost: there is nothing to hold back then.</summary>
    void UpdateData()
    {
        SubUserInfoController.Hold(false);
        if (mModel.wishingValue is not { } state)
            return;
        mAwardDesc.Text = IsOver ? "" : $"本轮最高可获得[ffd502]{state.goldRestore}[-]元宝";
        mOver.Text = IsOver ? "您本次活动机会已全部用完" : "";
        mPrice.Object.Active = !IsOver;
        mPrice.Show(ResourceValue.Gold(state.goldConsume));
        // The recharge is checked in either kind of activity, but the condition is written out
        // only in the one after a recharge.
        var isShort = state.paygold < state.need_gold;
        mCondition.Write(mActivityID == afterRecharge ? $"充值达到 {IconCode.OfResource(MajorType.Gold)}{CostText.Colour(!isShort)}{state.paygold}/{state.need_gold}[-]即可供奉" : "");
        mButtonWish.Usable = !IsOver && !isShort;
    }

    /// <summary>From the last digit to the first.</summary>
    IEnumerator<Wait?> Roll(WishingValue state)
    {
        mGuard.Active = true;
        // A value that is not old puts a dash in the window and its digit at the end of the strip,
        // so this must precede the turning.
        SetMachineNewGold($"{state.actionResult.gold}");
        // Six reels begin at 0, 1, 2, 2.5, 3 and 3.5 seconds.
        for (var place = mCells.Length - 1; place >= 0; place--)
        {
            mCells[place].Roll();
            yield return Wait.Seconds(UIWishingGoldCellItemRenderer.RollTime / (place < mCells.Length - slowReels ? 2 : 1));
        }

        // The loop's last wait covers just half of the first reel's roll. This is the other half,
        // so six reels are done after 4.5 seconds.
        yield return Wait.Seconds(UIWishingGoldCellItemRenderer.RollTime / 2);
        // The model keeps these values, so the next cells to show them must have the digit in the
        // window without a roll.
        foreach (var value in mModel.Reels)
            value.isOld = true;
        mGuard.Active = false;
        SubUserInfoController.Hold(false);
        mEffect.ShowAnew();
        Tell(state.actionResult.msg);
        // The gain is that of this offering, while UpdateData reads the model's present state and
        // frees the button if another offering is possible.
        RewardPopup.Show([ResourceValue.Gold(state.actionResult.gold)], _ => UpdateData());
    }

    void SetMachineOldGold(string gold) => Write(gold.PadLeft(mCells.Length, '0'), true);

    /// <summary>Reels before its first digit keep what they show.</summary>
    void SetMachineNewGold(string gold) => Write(gold, false);

    /// <summary>
    /// Both sequences run from the right, so the units meet the last reel, and Zip stops at the
    /// shorter: 1234 fills the last four of six. The value is changed in place, so it is assigned
    /// to Data again to have it drawn.
    /// </summary>
    void Write(string gold, bool isOld)
    {
        foreach (var (cell, digit) in mCells.Reverse().Zip(gold.Reverse()))
            if (cell.Data is WishingItemRendererValue value)
            {
                (value.gold, value.isOld) = ($"{digit}", isOld);
                cell.Data = value;
            }
    }

    /// <summary>One after the other, the last line first.</summary>
    void TellNext(string[] notices)
    {
        // The index is lowered before use, so three notices are told as 2, 1, 0, each after its
        // own delay, and the chain ends at 0.
        if (mTextIndex > 0)
            UIDelayCall.Begin(mBroadcast.Object, noticeSeconds, () =>
            {
                Tell(notices[(int)--mTextIndex]);
                TellNext(notices);
            });
    }

    void Tell(string notice)
    {
        mNotices.Text += mNotices.Text.Length > 0 ? $"\n{notice}" : notice;
        mBroadcast.ShowEnd();
    }
}
