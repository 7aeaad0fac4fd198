namespace Sixfold;

/// <summary>The road on which the line-up fights by itself, whatever the player looks at.</summary>
[ForScripts]
public sealed partial class HandUpModel : FightModel
{
    /// <summary>No boss has been beaten yet.</summary>
    public const int FirstStage = 661000;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    HandUpLeaveValue? mReport;

    public HandUpModel()
    {
        TimeStep = 1;
        TimeScale = 1.3f;
        mSocketManager.RegisterProtocol(42, 6, typeof(BattleFightValue));
        mSocketManager.RegisterCallback(42, 1, HandUpBattleListCallback, true);
        mSocketManager.RegisterCallback(42, 3, HandUpQucikBattleCallback, true);
        mSocketManager.RegisterCallback(42, 4, HandUpTimeJumpCallback, true);
        mSocketManager.RegisterCallback(42, 5, HandUpGetRewardCallback, true);
        mSocketManager.RegisterCallback(42, 6, HandUpBattleAutoCallback);
        mSocketManager.RegisterCallback(25, 23, VipConsGuideLimitCallback, true);
    }

    /// <summary>The highest stage whose boss was beaten.</summary>
    public int Gid { get; set; } = FirstStage;

    /// <summary>Boss after boss until one is lost.</summary>
    public bool IsAutoChallenge { get; set; }

    /// <summary>A fight of the road is being shown. Whoever shows it says so.</summary>
    public bool IsInBattle { get; set; }

    /// <summary>None before the first answer.</summary>
    public HandUpBattleListValue? HandUpBattleListValue { get; private set; }

    /// <summary>The record of the fight that is shown, or that waits to be.</summary>
    public BattleFightValue? BattleFightValue { get; private set; }

    public ItemValue[]? mExtraReward { get; set; }

    /// <summary>Since the player came in, with what was earned before.</summary>
    [NotForScripts]
    public HandUpGains Gains { get; } = new();

    public int GetCurStarCount() => Gid - FirstStage;

    public void DoHandUpBattleList() => mSocketManager.Ask(42, 1);

    public void DoHandUpBossBattle()
    {
        ModelManager.GetModel<BattleModel>().IsBattle = true;
        mSocketManager.PushMessage(42, 2);
    }

    public void DoHandUpQuickBattle(int num) => mSocketManager.PushMessage(42, 3, new ASObject { ["num"] = num });

    public void DoHandUpTimeJump() => mSocketManager.PushMessage(42, 4);

    public void DoHandUpGetReward(int gid) => mSocketManager.PushMessage(42, 5, new ASObject { ["gid"] = gid });

    public void DoHandUpBattleAuto()
    {
        NotifyAnObserver(HandUpEventType.HAND_UP_BATTLE_AUTO);
        IsBattle = true;
        mSocketManager.PushMessage(42, 6);
    }

    public void DoOpenDayOfflineAward() => ModelManager.GetModel<DayOfflineAwardModel>().DoOpenDayOfflineAward();

    /// <summary>What was earned while the player was away. Each report is handed out once.</summary>
    [NotForScripts]
    public HandUpLeaveValue? TakeReport()
    {
        if (GlobalModel.GetUser().gj is not { } report || report == mReport)
            return null;
        mReport = report;
        Gains.Add(report);
        return report;
    }
}
