/*
 * Runs a timed draw with several tiers: it asks the model for the state, shows the chosen tier
 * with its prices, chances and points, and sends single or tenfold draws. The server picks the
 * prizes; the running light only leads to a result that is already known. A win goes from OnWon
 * through Run, which calls itself again after each pause, to End, which shows the gains and asks
 * for fresh state. mDraws and mType are shared by all of this, and ShowTier redraws from them.
 */
namespace Sixfold;

/// <summary>Eight things in a ring, round which a light runs until it stops on the one that is won.</summary>
[ForScripts]
[OnTemplate("LuxuryDraw/LuxuryDrawModule")]
public sealed class LuxuryDrawController : EventController
{
    const int rounds = 3;
    const float pause = 0.6f;

    /// <summary>The places in the order of the light: two lines of four.</summary>
    static readonly int[] ring = [0, 1, 2, 3, 7, 6, 5, 4];

    [Children("Tab")] Toggle[] mTabs = [];
    [Children("Grid")] LuxuryDrawItemRenderer[] mGame = [];
    [Child("One")] SceneObject mOne;
    [Child("One/BtnDraw")] Button mBtnDraw;
    [Child("One/Price")] PriceTag mPrice;
    [Child("One/Points")] Label mLblPoint;
    [Child("Ten")] SceneObject mTen;
    [Child("Ten/BtnDraw10")] Button mBtnDraw10;
    [Child("Ten/Price")] PriceTag mPrice10;
    [Child("Ten/Points")] Label mLblPoint10;
    [Child("Bottom/Label")] Label mLblPlay;
    [Child("Bottom/ProgressBg")] Bar mProgress;
    [Child("Bottom/ProgressBg/Label")] Label mLblProgressNum;
    [Child("Bottom/BtnReward")] SceneObject mBtnReward;
    [Child("Box")] SceneObject mBox;
    [Child("LuxuryDrawReward")] LuxuryDrawRewardController mLuxuryDrawReward;

    LuxuryDrawModel mModel;
    LuxuryDrawVO? mDraws;

    /// <summary>The tier that is shown, from 1 on.</summary>
    int mType = 1;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<LuxuryDrawModel>();
        mPage.About = "灯走三圈，停在哪里，哪里就是您的。\n抽得越多，积分越多，最终大礼在等您。";
        this.Observe(mModel, LuxuryDrawModel.OPEN_RESULT, draws =>
        {
            mDraws = (LuxuryDrawVO)draws!;
            // The number is put on the answer because the gift window has only this object to take
            // it from when it makes its request.
            mDraws.activity_id = mActivityID;
            mPage.Begin(mDraws.remainingTime, Ask);
            ShowTier();
            // The gift may stand open over midnight.
            mLuxuryDrawReward.Data = mDraws;
        });
        this.Observe(mModel, LuxuryDrawModel.AWARD_RESULT, won => OnWon((List<ResourceValue>)won!));
    }

    protected override void Ask() => mModel.DoLuxuryDrawOpenRequest(new ASObject { ["activity_id"] = mActivityID });

    public void OnTab(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        // Tabs count from 0 and tiers from 1, so the first tab gives tier 1.
        mType = mTabs.IndexOf(tab) + 1;
        ShowTier();
    }

    public void OnDraw() => Draw(0);

    public void OnDrawTen() => Draw(1);

    public void OnGift() => mLuxuryDrawReward.Object.Active = true;

    /// <summary>
    /// The server gets ten as a flag, 0 for one draw and 1 for ten, not as a count.
    /// </summary>
    void Draw(int ten) => mModel.DoLuxuryDrawAwardRequest(new ASObject { ["ltype"] = mType, ["activity_id"] = mActivityID, ["ten"] = ten });

    void ShowTier()
    {
        // Nothing is drawn before the first answer, or when the answer has no such tier.
        if (mDraws?.item.Find(tier => tier.type == mType) is not { } tier)
            return;
        foreach (var (cell, prize) in mGame.Zip(tier.list))
            cell.Data = prize;
        Light(null);
        // The first tier knows no ten at once.
        mTen.Active = mType > 1;
        // With both offers the single one mirrors the tenfold one about the middle; alone it
        // stands in the middle.
        mOne.X = mTen.Active ? -mTen.X : 0;
        mBtnDraw.ShowAsMain(!mTen.Active);
        Offer(tier, 1, mPrice, mLblPoint);
        Offer(tier, 10, mPrice10, mLblPoint10);
        var left = mDraws.LeftOn(mType);
        (mBtnDraw.Usable, mBtnDraw10.Usable) = (left >= 1, left >= 10);
        mLblPlay.Text = $"今日次数：{left}";
        // The lower limit of 1 keeps a scoreMax of 0 from dividing by zero, and the bar stops at
        // full: 150 of 100 points gives 1, not 1.5.
        mProgress.Value = Math.Min(1, (float)mDraws.scoreCur / Math.Max(1, mDraws.scoreMax));
        mLblProgressNum.Text = $"当前积分{mDraws.scoreCur}/{mDraws.scoreMax}";
        RedDot.Show(mBtnReward, mDraws.levelSpec == 0 && mDraws.scoreCur >= mDraws.scoreMax);
    }

    static void Offer(LuxuryDrawItemVO tier, int count, PriceTag price, Label points)
    {
        price.Show(ResourceValue.Of(tier.consume.id, tier.consume.num * count));
        points.Text = $"[00ff00]获得{tier.point * count}积分";
    }

    void OnWon(List<ResourceValue> won)
    {
        // After ten draws the light stops on the last thing won. It is found by id alone; if no
        // cell has it, the light doesn't run and the gains are shown at once.
        var place = Array.FindLastIndex(mGame, cell => (cell.Data as ResourceValue)?.id == won.LastOrDefault()?.id);
        if (place < 0)
        {
            End(won);
            return;
        }

        mBox.Active = true;
        // Two full rounds of 8 steps, then on to the prize in the third. Cell 7 is fourth in the
        // ring counted from 0, so last is 16 + 4 = 20.
        Run(won, 0, (rounds - 1) * ring.Length + Array.IndexOf(ring, place));
    }

    /// <summary>From one thing to the next, slower in each round.</summary>
    void Run(List<ResourceValue> won, int step, int last)
    {
        Light(ring[step % ring.Length]);
        AudioManager.GetInstance().PlaySound("tick");
        if (step < last)
            UIDelayCall.Begin(Object, PauseBefore(step + 1), () => Run(won, step + 1, last));
        else
            UIDelayCall.Begin(Object, pause, () => End(won));
    }

    /// <summary>
    /// Steps 1 to 7 wait 0.04, 8 to 15 wait 0.06, step 16 waits 0.2 and later ones 0.25.
    /// </summary>
    static float PauseBefore(int step) => (step / ring.Length) switch
    {
        0 => 0.04f,
        1 => 0.06f,
        _ => step % ring.Length == 0 ? 0.2f : 0.25f,
    };

    void End(List<ResourceValue> won)
    {
        mBox.Active = false;
        if (won.Count > 0)
            ShowGains(won);
        // Asked even after an empty win, since the draws left and the points come from the server;
        // its answer also puts out the light through ShowTier.
        Ask();
    }

    /// <summary>All lie in the dark but one; without one, none does.</summary>
    void Light(int? place)
    {
        foreach (var (index, cell) in mGame.Index())
        {
            if (cell.Data is not ResourceValue prize)
                continue;
            // Here tid serves as the mark for darkness, 1 for dark and 0 for lit. The cell reads
            // it when it shows its prize, so Data is set again after the change.
            prize.tid = place is null || index == place ? 0 : 1;
            cell.SetHightLightVisiable(index == place);
            cell.Data = prize;
        }
    }
}
