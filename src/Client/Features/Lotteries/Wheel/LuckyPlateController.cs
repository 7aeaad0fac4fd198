/*
 * Places the prizes in a circle once and fills them anew whenever a tier is chosen or an answer
 * comes. A press plays a short movement of the plate and then sends the request. The answer names
 * the place that was won; the pointer turns there, and when it stops the gain is shown and the
 * tiers are asked for again. The chosen tier's index ties together the toggles, the names, the
 * plate pictures and the model's list, so their orders must agree.
 */
namespace Sixfold;

/// <summary>A wheel with ten prizes and three tiers.</summary>
[ForScripts]
[OnTemplate("LuckyPlate/LuckyPlateModule")]
public sealed class LuckyPlateController : EventController
{
    const int places = 10;
    const float radius = 200;
    const float prizeSize = 0.76f;

    /// <summary>Names hang below the prizes.</summary>
    static readonly Vector2 middle = new(0, 8);

    const float turnTime = 5;
    const int wholeTurns = 2;

    /// <summary>How the plate in the middle answers a touch, before the pointer turns.</summary>
    const float swelling = 0.1f;
    const float shrinking = 0.05f;
    static readonly Vector2 swollen = new(1.2f);

    static readonly string[] tierNames = ["[7ad08a]青铜[-]", "[ffd700]黄金[-]", "[5cacee]元宝[-]"];
    static readonly string[] plates = ["Green_Plate", "Gold_Plate", "Diamond_Plate"];

    [Children("Level")] Toggle[] mTiers = [];
    [Child("Description")] Label mDesc;
    [Child("LuckPlate/Background")] SceneObject mBackground;
    [Child("LuckPlate/Pointer")] SceneObject mPointer;
    [Child("LuckPlate/RollPlate")] Button mRollPlate;
    [Child("LuckPlate/RollPlate/Begin")] Grow mPulse;
    [Child("Times")] Label mTimes;
    [Child("BoxColloder")] SceneObject mBlocker;

    UIGoodsItemRenderer[] mGoods = [];
    LuckyPlateModel mModel;

    /// <summary>The tier that is shown.</summary>
    int mNowType;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<LuckyPlateModel>();
        mPage.About = "转盘一转，好运来拿。\n每天充值达到数额，那一档的转盘就能转一次。";
        mGoods = [.. Enumerable.Range(0, places).Select(MakePrize)];
        this.Observe(mModel, LuckyPlateType.INIT_SUCCEED, _ =>
        {
            mPage.Begin(mModel.Data!.remainingTime, Ask);
            ShowTier();
        });
        this.Observe(mModel, LuckyPlateType.ROLL_LUCKY_PLATE_SUCCEED, won => OnRolled((LuckyPlateRewardValue)won!));
    }

    protected override void Ask() => mModel.DoInitialize(new ASObject { ["activity_id"] = mActivityID });

    public void OnTier(Toggle tier)
    {
        // The toggle that goes off is passed over; only the one that is on names the new tier.
        if (!tier.IsOn)
            return;
        mNowType = mTiers.IndexOf(tier);
        // The place won on one tier means nothing on the next, so the pointer goes back to the
        // top.
        mPointer.Turn = 0;
        ShowTier();
    }

    public void OnRoll() => StartRoutine(Press(mRollPlate.Object));

    public void OnRecharge() => RechargePopup.Show(1, _ => Ask());

    UIGoodsItemRenderer MakePrize(int place)
    {
        var goods = UIGoodsItemRenderer.Make(mBackground);
        // Sine gives x and cosine y, so place 0 lies at the top, at (0, 208) with the offset, and
        // place 5 opposite at (0, -192).
        var (sin, cos) = MathF.SinCos(place * MathF.Tau / places);
        (goods.Object.Position, goods.Object.Scale) = (new Vector2(sin, cos) * radius + middle, new Vector2(prizeSize));
        goods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        return goods;
    }

    void ShowTier()
    {
        // A tier may be chosen before the first answer, or be absent from the list; the view then
        // stays as it is.
        if (mModel?.Data?.listInfo.ElementAtOrDefault(mNowType) is not { } tier)
            return;
        foreach (var (cell, prize) in mGoods.Zip(tier.list))
            cell.Data = RewardCells.ByKind(prize);
        (mRollPlate.Normal, mRollPlate.Usable) = (plates[mNowType], tier.pnum > 0);
        Pulse(tier.pnum > 0);
        mTimes.Text = $"次数:{tier.pnum}";
        // With 30 of 100 recharged the text tells what is missing; from 100 on it tells that the
        // turn was earned, even if it has been used.
        mDesc.Text = tier.score < tier.pmoney
            ? $"当日累积充值[fff600]{tier.pmoney}[-]元宝\n即可开启{tierNames[mNowType]}档幸运转盘\n累积: {CostText.Red}{tier.score}[-]/{tier.pmoney}"
            : $"本日已成功获得\n[00ff00]1次[-]{tierNames[mNowType]}档转盘次数\n每日仅限一次";
        foreach (var (button, state) in mTiers.Zip(mModel.Data.listInfo))
            RedDot.Show(button.Object, state.pnum > 0);
    }

    void Pulse(bool isWanted)
    {
        // ShowTier runs often, and a pulse that already is as wanted must not start over.
        if (isWanted == mPulse.IsRunning)
            return;
        mPulse.Rewind();
        if (isWanted)
            mPulse.Restart();
    }

    IEnumerator<Wait?> Press(SceneObject plate)
    {
        mBlocker.Active = true;
        Grow.Begin(plate, swelling, swollen).Ease = Easing.Out;
        // Twice the time of the swelling, so the plate rests at full size for 0.1 seconds before
        // it shrinks.
        yield return Wait.Seconds(swelling * 2);
        Grow.Begin(plate, shrinking, Vector2.One).Ease = Easing.In;
        yield return Wait.Seconds(shrinking);
        mBlocker.Active = false;
        // Sent 0.25 seconds after the press. The request counts tiers from 1, the index here from
        // 0.
        mModel.DoRollLuckyPlate(new ASObject { ["ltype"] = mNowType + 1, ["activity_id"] = mActivityID });
    }

    void OnRolled(LuckyPlateRewardValue won)
    {
        // For place 3 the pointer goes to -828 degrees: 108 for the place and 720 for the whole
        // turns. The start is reduced to its remainder, here -108 the next time, so that earlier
        // turns do not add up and even the shortest way, from place 9 to place 0, is 396 degrees.
        mBlocker.Active = true;
        // It still points at what was won before.
        var turn = Turn.Begin(mPointer, turnTime, -(won.inkey * 360f / places + wholeTurns * 360), mPointer.Turn % 360);
        turn.Ease = Easing.Out;
        // The gain waits for the pointer, so as not to give the result away. Asking again then
        // brings the turns that are left.
        turn.Ended.AddOnce(_ =>
        {
            mBlocker.Active = false;
            ShowGains([won.rewardinfo]);
            Ask();
        });
    }
}
