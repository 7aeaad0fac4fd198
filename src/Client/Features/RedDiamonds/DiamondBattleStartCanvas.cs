/*
 * Shows the time and the digs left, and passes the player's wishes on through onTrigger with one
 * of the names below. The info in mData decides whether OnStartDig refuses or begins WalkIn, which
 * hides the surroundings, zooms into the background and only then raises Start. OnSetActive brings
 * the surroundings back after a dig.
 */
namespace Sixfold;

/// <summary>Before the mine: how long it is open, how often the player may dig today, and the way in.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "Background")]
public sealed class DiamondBattleStartCanvas : UIScriptBehaviour
{
    internal const string Start = "ClickStart";
    internal const string Rank = "ClickRank";
    internal const string Gains = "ClickReward";
    internal const string Shop = "ClickShop";

    /// <summary>Scripts say so.</summary>
    internal const string Explain = "ClickExplain";

    /// <summary>The mine has just opened or closed.</summary>
    internal const string TimeClean = "TimeClean";

    const float bob = 50;
    const float bobTime = 0.2f;
    const float walkTime = 0.8f;
    const float fadeTime = 0.5f;

    const string rules = "[000000]1.红钻争夺战会在每天的[2AB300]21:30-22:30[-]开放。\n\n2.红钻争夺战将以跨服形式开启。\n\n3.活动开始后，玩家可进入活动界面挖掘红钻。\n\n"
        + "4.挖掘的30秒过程中可能会遭遇其他玩家的争夺而展开战斗。战斗胜利方除了能立即获得正在挖掘的全额红钻以外，还能掠夺负方正在挖掘的红钻的[2AB300]50%[-]归自己所有。若顺利完成挖掘，也能立即收获全额红钻。\n\n"
        + "5.每日登录红钻活动，均可收获一笔由上一场红钻活动排名前[2AB300]3[-]的玩家冠名送出的特殊参与奖励。\n\n"
        + "6.红钻可用于在红钻商城中兑换稀有商品，活动中战斗胜利数越高，可获得额外奖励越丰富。";

    [Child("RankCanvas")] SceneObject mRankCanvas;
    [Child("BtnCanvas")] SceneObject mBtnCanvas;
    [Child("BtnCanvas/LabelTime")] Countdown mLblTime;
    [Child("DescCanvas")] SceneObject mDescCanvas;
    [Child("DescCanvas/BtnStart")] Button mBtnStart;
    [Child("DescCanvas/BtnStart/LabelTimes")] Label mLblTimes;
    [Child("BackgroundStart")] SceneObject mBg;

    DiamondBattleInfoValue? Info => mData as DiamondBattleInfoValue;

    public void OnExplain() => ExplainPopup.Show(rules);

    public void OnRank() => Tell(Rank);

    public void OnReward() => Tell(Gains);

    public void OnShop() => Tell(Shop);

    public void OnStartDig()
    {
        if (Info is not { } info)
            return;
        // A closed mine is named first, even if no digs are left either.
        if (info.stat == 0)
            LabelAlert.Show("红钻争夺战未到开放时间");
        else if (info.times <= 0)
            LabelAlert.Show("本日的挖矿次数已用完");
        else
            WalkIn();
    }

    /// <summary>What surrounds the way in is there, or hidden while the player digs.</summary>
    public void OnSetActive(bool active)
    {
        mRankCanvas.Active = mBtnCanvas.Active = mDescCanvas.Active = active;
        // Hidden in both cases; WalkIn needs it and switches it on again after this call.
        mBg.Active = false;
    }

    protected override void CommitData()
    {
        if (Info is not { } info)
            return;
        // At the end of the countdown TimeClean makes the controller ask for new info, which
        // arrives here as data and starts the next countdown.
        mLblTime.Begin(info.downtime, info.stat == 1 ? "[00ff00]本日活动剩余时间：{0}" : "下次活动开启时间：{0}", () => onTrigger?.Invoke(TimeClean, null));
        // The same two conditions under which OnStartDig refuses.
        mBtnStart.IsDim = info.stat == 0 || info.times <= 0;
        mLblTimes.Text = $"本日剩余挖矿次数：{info.times}";
    }

    void Tell(string wish) => onTrigger?.Invoke(wish, mData);

    void WalkIn()
    {
        OnSetActive(false);
        mBg.Active = true;
        // The fade of an earlier walk has left it at 0, and without this the next walk would be
        // invisible.
        mBg.Get<Picture>()!.Alpha = 1;
        var step = Move.Begin(mBg, bobTime, mBg.Position + new Vector2(0, bob));
        (step.Ease, step.Repeat) = (Easing.InOut, Repeat.PingPong);
        Grow.Begin(mBg, walkTime, new Vector2(2), from: Vector2.One).Ended.AddOnce(_ =>
        {
            step.Stop();
            // The bobbing may be stopped anywhere on its way; without going back to where it
            // began, the picture would start each walk from a shifted place.
            mBg.Position = step.From;
            Fade.Begin(mBg, fadeTime, 0).Ended.AddOnce(_ => mBg.Active = false);
            // Raised as the fade begins, so the mines are opened and asked for while the picture
            // still vanishes over them for half a second.
            onTrigger?.Invoke(Start, mData);
        });
    }
}
