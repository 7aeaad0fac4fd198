namespace Sixfold;

/// <summary>The road on which the line-up fights by itself.</summary>
[ForScripts]
public sealed class HandUpModel : FightModel
{
    /// <summary>No boss has been beaten yet.</summary>
    public const int FirstStage = 661000;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public HandUpModel()
    {
        TimeStep = 1;
        TimeScale = 1.3f;
    }

    /// <summary>The stage whose boss is fought.</summary>
    public int Gid { get; set; } = FirstStage;

    /// <summary>Boss after boss until one is lost.</summary>
    public bool IsAutoChallenge { get; set; }

    /// <summary>A fight of the road is being shown.</summary>
    public bool IsInBattle { get; set; }

    public HandUpBattleListValue? HandUpBattleListValue { get; private set; }

    public void DoHandUpBattleList() => mSocketManager.Ask(42, 1);

    public void DoHandUpBossBattle()
    {
        ModelManager.GetModel<BattleModel>().IsBattle = true;
        mSocketManager.PushMessage(42, 2);
    }

    public override void DoBattle() => NotifyAnObserver(BattleEventType.BATTLE_START);
}
