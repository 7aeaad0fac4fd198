/*
 * Takes the server's answers for the road and times the next fight. The list's answer sets Gid and
 * the waiting time, then asks for a fight or starts the clock, which asks when the time is up. The
 * fight's answer sets the next wait, adds the gains and hands the record to Prepare, which makes
 * it ready and announces it to the screen.
 */
namespace Sixfold;

/// <summary>The clock of the road: each fight's answer says when the next one is due.</summary>
public sealed partial class HandUpModel
{
    /// <summary>After a refused fight.</summary>
    const float untilNextQuestion = 60;

    /// <summary>The server's time begins when the fight does.</summary>
    const int secondsOfShow = 3;

    const string music = "fight_bg1";

    /// <summary>When the next fight is due, in the server's time.</summary>
    int mNextFight;

    void HandUpBattleListCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null || !ActionResult.Check(reply, alert: true))
            return;
        HandUpBattleListValue = ObjectHelper.Get<HandUpBattleListValue>(reply);
        Gid = HandUpBattleListValue.gid;
        // An old timer must go before the choice below, or it would ask for a fight as well. At
        // FirstStage neither branch applies, and the clock stays off.
        StopClock();
        if (Gid > FirstStage && HandUpBattleListValue.ctime < 1)
            DoHandUpBattleAuto();
        else if (Gid > FirstStage)
            StartClock();
        NotifyAnObserver(HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE, HandUpBattleListValue);
    }

    void StartClock()
    {
        // Keeps the moment and not a counter, so late ticks do not add up: 30 seconds from 1000 is
        // due at 1030, and a tick at 1012 finds 18 left.
        mNextFight = TimeHelper.ServerTime + HandUpBattleListValue!.ctime;
        UpdateManager.GetInstance().AddTimerHandler(UpdateBattleTimer, 1, -1);
    }

    void UpdateBattleTimer()
    {
        HandUpBattleListValue!.ctime = mNextFight - TimeHelper.ServerTime;
        // At 0 it still waits; the fight is asked for on the first tick below that.
        if (HandUpBattleListValue.ctime >= 0)
            return;
        StopClock();
        DoHandUpBattleAuto();
    }

    void HandUpBattleAutoCallback(ASObject? reply, ASObject? request)
    {
        IsBattle = false;
        var record = reply?.GetValueOrDefault("data") as BattleFightValue;
        // Goes on with any result but FAIL; one that is neither FAIL nor OK still sets the clock
        // and is sorted out in Prepare.
        if (HandUpBattleListValue is not { } list || record?.actionResult is not { result: not ActionResult.FAIL } status)
        {
            // After a long sleep two are begun at once; the other one runs the clock.
            if (HandUpBattleListValue is not { ctime: > 0 })
                UpdateManager.GetInstance().DelayCall(DoHandUpBattleList, untilNextQuestion);
            return;
        }

        StopClock();
        // The show's seconds are added to the server's pause: 57 gives 60, and -10 gives 0.
        list.ctime = Math.Max(status.cold_time + secondsOfShow, 0);
        if (list.ctime > 0)
            StartClock();
        // Added whether or not the fight is shown, and before it is, because the screen's Handler
        // never counts beyond these totals.
        Gains.Add(record.rewardInfo ?? []);
        NotifyAnObserver(HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE);
        // The one that is shown keeps its record to the end.
        if (!IsInBattle)
            Prepare(record, status);
    }

    /// <summary>Has a fight ready to be shown, and says so.</summary>
    [NotForScripts]
    public void Prepare(BattleFightValue record, ActionResult status)
    {
        BattleFightValue = record;
        // A fight that cannot be shown is ended here, so BattleFightValue is set but no scene or
        // armies are built.
        if (status.result != ActionResult.OK || record.battleInfo is null)
        {
            if (status is { status: 0, msg.Length: > 0 })
                LabelAlert.Show(status.msg);
            FinishBattle();
            ErrorBattle();
            return;
        }

        SceneValue = new BattleSceneValue { name = XmlModel.Get<XmlGuaji>(Gid)?.fire_scene ?? "", music = music, action = BattleSceneValue.Action.MOVE_ONE };
        // Left by one that nobody watched.
        (RewardValue, WaveIndex) = (null, 0);
        ParseBattleData(record);
        mEnemyArmys = [BuildEnemyArmy()];
        mOwnerArmys = BuildOnwerArmy();
        // Comes last, since ShowBattle answers it by starting the fight from what was set above.
        mGlobalModel.NotifyAnObserver(GlobalEventType.ON_SHOW_HAND_UP_BATTLE);
    }

    void StopClock()
    {
        UpdateManager.GetInstance().RemoveTimerHandler(UpdateBattleTimer);
        // Also takes back the question that waits after a refused fight, which would otherwise
        // come on top of the new clock.
        UpdateManager.GetInstance().RemoveDelayCall(DoHandUpBattleList);
    }

    void HandUpQucikBattleCallback(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply, alert: true))
            NotifyAnObserver(HandUpEventType.HAND_UP_QUICK_BATTLE_COMPLETE, ObjectHelper.Get<HandUpQuickBattleValue>(reply));
    }

    void HandUpGetRewardCallback(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply, alert: true))
            NotifyAnObserver(HandUpEventType.HAND_UP_GET_REWARD_COMPLETE, ObjectHelper.Get<HandUpGetRewardValue>(reply));
    }

    void HandUpTimeJumpCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        var jump = ObjectHelper.Get<HandUpTimeJumpValue>(reply);
        jump.rewardVO = ResourceValue.Merge(ResourceValue.ParseAll(jump.rewardinfo));
        // Counted here without waiting for a new list, and before the event, so the fast popup
        // knows at once how many are left.
        HandUpBattleListValue?.qjump += 1;
        NotifyAnObserver(HandUpEventType.HAND_UP_TIME_JUMP_COMPLETE, jump);
    }
}
