namespace Sixfold;

/// <summary>The day of somebody who has joined: both sides, the time to the next duel, and what wins bring.</summary>
[ForScripts]
public sealed class FightingAfterController : Component
{
    /// <summary>How far the two stand from each other at the longest wait, and when they meet.</summary>
    const int farthest = 250;
    const int nearest = 44;

    /// <summary>Seconds from midnight to noon, on to the evening, and on to the last duel.</summary>
    static readonly int[] stateTime = [43200, 21600, 14400];

    [Child("Left")] FightingSide left;
    [Child("Right")] FightingSide right;
    [Child("Progress/LeftMan")] HeroHead leftMan;
    [Child("Progress/RightMan")] HeroHead rightMan;
    [Child("NextTimeLabel")] Countdown nextTime;
    [Child("TodayWinLabel")] Label todayWinLabel;
    [Child("GetFightAdd")] Button getFightAddBtn;
    [Child("Price")] PriceTag price;
    [Child("TodayFight/CheckBox")] Sprite check;
    [Child("FightingReward")] SceneObject rewards;

    FightingModel mModel;

    FightingInfoVO? Info => mModel.mFightingInfoVO?.info;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<FightingModel>();
        this.Observe(mModel, FightingEventType.FIGHTING_INIT_RESULT, _ => Draw());
        this.Observe(mModel, FightingEventType.FIGHTING_ADD_RESULT, _ => DrawBonus());
        this.Observe(mModel, FightingEventType.FIGHTING_AUTO_RESULT, _ => DrawAuto());
        rewards.ShowEach<FightingBoxItemRenderer>(XmlModel.GetAll<XmlFightDayAward>());
        Draw();
    }

    public void OnBonus()
    {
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
        mModel.DoInitializeFighting(0);
    }

    /// <summary>The two walk towards each other, and meet when it is time.</summary>
    void Approach(FightingInfoVO info)
    {
        var whole = stateTime.ElementAtOrDefault(info.tact - 1);
        var distance = whole > 0 && info.ttime > 0 ? nearest + (farthest - nearest) * Math.Min(1f, (float)info.ttime / whole) : farthest;
        Walk(leftMan.Object, -distance, -nearest, info.ttime);
        Walk(rightMan.Object, distance, nearest, info.ttime);
    }

    static void Walk(SceneObject man, float from, float to, int seconds)
    {
        man.X = from;
        if (seconds > 0)
            Move.Begin(man, seconds, new Vector2(to, 0)).Rate = 1;
        else
            man.Get<Move>()?.Stop();
    }

    void DrawBonus()
    {
        if (Info?.akinfo is not { } own)
            return;
        left.ShowBonus(own.attribute);
        getFightAddBtn.Text = own.costnum > 0 ? "刷新加成" : "获取加成";
        if (XmlFightdayAttribute.PriceOf(own.costnum + 1, XmlModel.GetAll<XmlFightdayAttribute>()) is { } cost)
            price.Show(cost);
    }

    void DrawAuto() => check.Picture = Info?.auto == 1 ? "switch_on" : "switch_off";
}
