/*
 * Runs the dragon hunt on a local copy of its state, mData. OnHunt takes the state from the
 * server, after a question or a purchase; OnHit works out hit points and attempts by itself, so
 * the view follows a tap without asking again, except after a kill. Both lead to CommitData, which
 * draws the view from mData. Between answers a countdown gives attempts back one by one.
 */
namespace Sixfold;

/// <summary>The dragon of the deep: tap it.</summary>
[ForScripts]
[OnTemplate("DragonQuest/DragonQuestModule")]
public sealed class DragonQuestController : UIAutoCommitBehaviour
{
    /// <summary>
    /// 15 minutes; used when the client restarts the countdown itself, while OnHunt takes the time
    /// left from the server's netime.
    /// </summary>
    const int secondsEach = 900;
    const float pause = 0.5f;
    const string rules = "1.点击BOSS可对其造成1点固定伤害，有概率造成2倍或4倍暴击伤害，伤害与主角等级战力无关。\n"
        + "2.每次挑战需要消耗1次挑战次数，次数每15分钟恢复1次，上限为40次，次数达到上限将不会继续恢复，通过元宝可购买额外次数。\n"
        + "3.每次对BOSS造成伤害均可获得奖励，将BOSS击杀后可获得更丰厚的奖励。\n"
        + "4.挑战进度和每日可购买次数将于0点重置。";

    [Child("Boss")] SceneObject mBoss;
    [Child("Boss/Body")] Picture mBody;
    [Child("Boss/Name")] Label mName;
    [Child("Boss/HPProgress")] Bar mHP;
    [Child("Boss/HPProgress/Label")] Label mLblHP;
    [Child("Bottom/BtnCount/Label")] Label mCount;
    [Child("Bottom/BtnCount/Gold")] Label mGold;
    [Child("Bottom/RecTime")] Countdown mRecTime;
    [Child("Bottom/Bg/ScrollView")] ScrollView mScroll;
    [Child("Bottom/Bg/ScrollView/Grid")] Grid mGifts;

    readonly DragonQuestModel mModel = ModelManager.GetModel<DragonQuestModel>();
    UserDragonListVO? mData;

    /// <summary>From a tap until the next one counts; from a kill until the next dragon is there.</summary>
    bool mIsResting;

    static XmlVip? Vip => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv);

    /// <summary>Of one more attempt; 0 when none can be bought.</summary>
    int Price => mData is not null && Vip is { } vip ? new ExtraAttempts(vip.dragon_time, vip.dragon_cost).Price(mData.buy_proc) : 0;

    protected override void OnStart()
    {
        this.Observe(mModel, DragonQuestEventType.GET_USER_DRAGON_SUCCESS, OnHunt);
        this.Observe(mModel, DragonQuestEventType.CHALLENGE_USER_DRAGON_SUCCESS, OnHit);
        this.KeepAsking(mModel.DoGetUserDragon);
        base.OnStart();
    }

    void OnHunt(object? data)
    {
        mData = (UserDragonListVO)data!;
        mIsResting = false;
        Recover(mData.netime);
        InvalidNow();
    }

    protected override void CommitData()
    {
        if (mData is not { drainfo: var dragon } || XmlModel.Get<XmlDragon>(dragon.id) is not { } row)
            return;
        mName.Text = row.name;
        mLblHP.Text = $"{dragon.hp}/{row.hp}";
        // Without the cast the division would be whole-number and give 0 for any dragon below full
        // strength.
        mHP.Value = (float)dragon.hp / row.hp;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath($"body_longshen{dragon.id}"));
        mCount.Text = $"次数：{(mData.nctime < 1 ? $"[ff0000]{mData.nctime}[-]" : mData.nctime)}/{mData.matime}";
        mGold.Object.Active = mData.nctime < 1 && Price > 0;
        mGold.Text = $"{Price}";
        RewardCells.Fill(mGifts, ResourceValue.ParseAll(row.gift).ConvertAll(static gift => gift.ToValueByBID()));
        mScroll.MeasureAgain();
        mScroll.Reset();
    }

    /// <summary>Attempts come back one by one until there are as many as can be.</summary>
    void Recover(int seconds)
    {
        // The least is 1 second, so a netime of 0 still starts a countdown that ends in
        // OnRecovered.
        if (mData!.nctime < mData.matime)
            mRecTime.Begin(Math.Max(seconds, 1), "恢复倒计时：{0}", OnRecovered);
        else
            mRecTime.Stop("次数已满");
    }

    void OnRecovered()
    {
        // The attempt is added here without a word from the server, and the city's mark goes
        // along: it appears when the fifth is back.
        DragonQuestModel.MarkAttempts(++mData!.nctime);
        Recover(secondsEach);
        CommitData();
    }

    public void OnClickBody()
    {
        if (mData is null || mIsResting)
            return;
        if (mData.nctime < 1)
        {
            OnClickBuy();
            return;
        }

        mIsResting = true;
        // Read when the pause ends, not now: if the hit has killed the dragon by then, hp is 0 and
        // the rest goes on until OnHunt.
        UIDelayCall.Begin(mBoss, pause, () => mIsResting = mData.drainfo.hp < 1);
        mModel.DoChallengeUserDragon(0);
    }

    public void OnClickOneAttack()
    {
        AudioManager.GetInstance().PlaySound("kaigao");
        if (mData is null || mIsResting)
            return;
        if (mData.nctime < 1)
        {
            LabelAlert.Show("当前次数已经用完了 ");
            return;
        }

        Alert.Ask("是否使用所有次数对龙神发起挑战？", () =>
        {
            // The level is checked only after the player has agreed; a dragon without a row asks
            // for none.
            var needed = XmlModel.Get<XmlDragon>(mData.drainfo.id)?.need_vip ?? 0;
            if (GlobalModel.GetUser().vip_lv >= needed)
                mModel.DoChallengeUserDragon(1);
            else
                LabelAlert.Show($"一键挑战需要Vip{needed}或以上");
        });
    }

    public void OnClickBuy()
    {
        if (mData is null)
            return;
        if (Price > 0)
            Alert.Ask($"是否花费{Price}元宝购买一次挑战次数？", mModel.DoBuyUserDragon);
        else
            LabelAlert.Show("今日购买次数已用完" + UserText.OfHigherVip("（您可以提升VIP获得更多的购买次数）"));
    }

    void OnHit(object? data)
    {
        if (mData is null || data is not UserDragonRewardVO hit)
            return;
        AudioManager.GetInstance().PlaySound("Battle", "230014", FightModel.UsualSpeed);
        LabelPopup.Show($"[ff0000]-{hit.hurthp}", mBoss, false, 24);
        mBody.Object.GetOrAdd<BattleSceneShaker>().Shake(0.2f, BattleSceneShaker.Type.Horizontal);
        // Held at 0: a hit of 4 on 3 points leaves 0, not -1.
        mData.drainfo.hp = Math.Max(mData.drainfo.hp - hit.hurthp, 0);
        // A batch has used up all attempts; a single tap takes one.
        mData.nctime = hit.batch != 0 ? 0 : Math.Max(mData.nctime - 1, 0);
        DragonQuestModel.MarkAttempts(mData.nctime);
        // A countdown at 0 isn't running, as when attempts were full: the tap from 40 to 39 starts
        // 900 seconds, while one already running is left alone.
        if (mRecTime.Left == 0)
            Recover(secondsEach);
        CommitData();
        if (hit.bosskill.Count == 0)
            LabelPopup.Show(GainLines.Of(hit.rewardinfo), mBoss, false, 24);
        else
            RewardPopup.Show(hit.bosskill);
        // It may be another one than the server's, which begins anew at midnight.
        if (mData.drainfo.hp > 0 && hit.bosskill.Count == 0)
            return;
        // Reached when the local count or the server's list tells of a kill; the new state is
        // asked for, and OnHunt ends the rest.
        mIsResting = true;
        mModel.DoGetUserDragon();
    }

    public void OnClickDesc() => ExplainPopup.Show(rules);

    public void OnClickClose() => ModuleManager.Back(Object, ModuleName.Activity);
}
