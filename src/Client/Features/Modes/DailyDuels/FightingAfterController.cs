/*
 * Draws the day from the FightingInfoVO that FightingModel holds, so each model event leads to a
 * redraw from that shared state. The initial result redraws everything, while the bonus and
 * automatic-duel results redraw only their own parts. When the countdown ends, OnTime asks the
 * server again, and the reply starts the next round of drawing and movement.
 */
namespace Sixfold;

/// <summary>The day of somebody who has joined: both sides, the time to the next duel, and what wins bring.</summary>
[ForScripts]
public sealed class FightingAfterController : Component
{
    /// <summary>How far from the middle the track's ends and the two people are at the longest wait, and where these stop.</summary>
    const int farthest = 250;
    /// <summary>
    /// The people stop here on either side, while the track's ends run on to the middle.
    /// </summary>
    const int nearest = 100;

    /// <summary>Seconds from midnight to noon, on to the evening, and on to the last duel.</summary>
    static readonly int[] stateTime = [43200, 21600, 14400];

    [Child("Left")] FightingSide left;
    [Child("Right")] FightingSide right;
    [Child("Progress/Foreground")] Sprite progress;
    [Child("Progress/LeftPoint")] SceneObject leftPoint;
    [Child("Progress/RightPoint")] SceneObject rightPoint;
    [Child("Progress/LeftMan")] HeroHead leftMan;
    [Child("Progress/RightMan")] HeroHead rightMan;
    [Child("NextTimeLabel")] Countdown nextTime;
    [Child("TodayWinLabel")] Label todayWinLabel;
    [Child("GetFightAdd")] Button getFightAddBtn;
    [Child("Price")] PriceTag price;
    [Child("TodayFight/CheckBox")] Sprite check;
    [Child("FightingReward")] SceneObject rewards;

    FightingModel mModel;

    /// <summary>
    /// Null until the model has an answer, so every reader must allow for that.
    /// </summary>
    FightingInfoVO? Info => mModel.mFightingInfoVO?.info;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<FightingModel>();
        this.Observe(mModel, FightingEventType.FIGHTING_INIT_RESULT, _ => Draw());
        this.Observe(mModel, FightingEventType.FIGHTING_ADD_RESULT, _ => DrawBonus());
        this.Observe(mModel, FightingEventType.FIGHTING_AUTO_RESULT, _ => DrawAuto());
        rewards.ShowEach<FightingBoxItemRenderer>(XmlModel.GetAll<XmlFightDayAward>());
        // Draws what the model may already hold; without an answer yet, Draw returns and the
        // observer does it later.
        Draw();
    }

    public void OnBonus()
    {
        // Below 0 the day's duels are over. A missing Info compares as false, so the request is
        // still sent.
        if (Info?.ttime < 0)
            LabelAlert.Show("今天的战斗已结束，无法获得属性加成！");
        else
            mModel.DoInitializeFightingAdd();
    }

    public void OnAuto() => mModel.DoAutoFightRequest();

    public void OnBattles()
    {
        if (mModel.mFightingBattleListContent.Count == 0)
            LabelAlert.Show("您今天还没有战斗过哟！");
        else
            FightingTodayInfoWin.Show();
    }

    public void OnNotes() => FightingTodayDescWin.Show();

    void Draw()
    {
        if (Info is not { } info)
            return;
        left.Show(info.akinfo);
        right.Show(info.dfinfo);
        leftMan.Show(info.akinfo.info.heroid);
        rightMan.Show(info.dfinfo.info.heroid);
        todayWinLabel.Text = $"[ffff00]今日胜场：[00ff00]{info.win}[ffff00]场";
        // Three cases: above 0 are the seconds to wait, 0 means a duel is going on, below 0 the
        // day is over.
        if (info.ttime > 0)
            nextTime.Begin(info.ttime, "距离下一场战斗：\n{0}", OnTime);
        else
            nextTime.Stop(info.ttime < 0 ? "当天战斗已结束" : "正在战斗中...");
        Approach(info);
        DrawBonus();
        DrawAuto();
    }

    void OnTime()
    {
        nextTime.Stop("正在战斗中...");
        // Asks with 0, as a plain look does; FightingController sends 1 only when the player
        // presses to fight.
        mModel.DoInitializeFighting(0);
    }

    /// <summary>The track shrinks with the wait that is left, and the two come closer to each other.</summary>
    void Approach(FightingInfoVO info)
    {
        // tact counts from 1; a value outside the three waits gives 0, which puts everything at
        // its final place.
        var whole = stateTime.ElementAtOrDefault(info.tact - 1);
        // The share of the wait still left, at most 1. With tact 2 and 10800 of 21600 seconds left
        // it is 0.5, so the ends stand 125 from the middle and the people 100 + 0.5 * 150 = 175.
        var left = whole > 0 && info.ttime > 0 ? Math.Min(1f, (float)info.ttime / whole) : 0;
        var (end, place) = (left * farthest, nearest + left * (farthest - nearest));
        progress.Width = 2 * end;
        // The width must be set first, as the shrinking starts from there and lasts as long as the
        // wait. Negative time counts as 0.
        Resize.Begin(progress.Object, Math.Max(info.ttime, 0), progress.Size with { X = 0 }).Rate = 1;
        Walk(leftPoint, -end, 0, info.ttime);
        Walk(rightPoint, end, 0, info.ttime);
        Walk(leftMan.Object, -place, -nearest, info.ttime);
        Walk(rightMan.Object, place, nearest, info.ttime);
    }

    static void Walk(SceneObject mark, float from, float to, int seconds)
    {
        // Puts the mark at its start before the move begins, so a redraw corrects whatever place
        // an earlier move had reached.
        mark.X = from;
        Move.Begin(mark, Math.Max(seconds, 0), mark.Position with { X = to }).Rate = 1;
    }

    void DrawBonus()
    {
        if (Info?.akinfo is not { } own)
            return;
        left.ShowBonus(own.attribute);
        getFightAddBtn.Text = own.costnum > 0 ? "刷新加成" : "获取加成";
        // The price is that of the next draw: with costnum 0, the first. If no price is found, the
        // tag keeps what it showed.
        if (XmlFightdayAttribute.PriceOf(own.costnum + 1, XmlModel.GetAll<XmlFightdayAttribute>()) is { } cost)
            price.Show(cost);
    }

    void DrawAuto() => check.Picture = Info?.auto == 1 ? "switch_on" : "switch_off";
}
