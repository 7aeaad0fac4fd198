namespace Sixfold;

/// <summary>The two bosses whom the whole town attacks: the guardian, and the fallen one.</summary>
[ForScripts]
public sealed partial class BossBattleModel : Model
{
    const int guardian = 17;
    const int fallen = 18;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly BattleModel mBattleModel = ModelManager.GetModel<BattleModel>();

    /// <summary>1 when the next answer is about an attack.</summary>
    int battleFlag;
    int mSilver;
    int mPrestige;

    public BossBattleModel() => Listen();

    /// <summary>What the last attack has brought that struck by itself.</summary>
    public int Silver => mSilver;

    public int Prestige => mPrestige;

    /// <summary>1 until a screen has told of it.</summary>
    public int AutoFlag { get; set; }

    public void DoGetBossBattleRequest() => mSocketManager.Ask(guardian, 1);

    public void DoInspirProcRequest(ASObject arguments) => mSocketManager.PushMessage(guardian, 2, arguments);

    public void DoInspirProcColdRequest() => mSocketManager.PushMessage(guardian, 3);

    public void DoAttackBossRequest() => Attack(mBattleModel.StartBossBattle, DoGetBossBattleRequest);

    public void DoDecColdRequest() => mSocketManager.PushMessage(guardian, 5);

    public void DoAutoAttackRequest() => mSocketManager.PushMessage(guardian, 6);

    public void DoStopAutoAttackRequest() => mSocketManager.PushMessage(guardian, 7);

    public void DoGetTopTenRequest() => mSocketManager.Ask(guardian, 8);

    public void DoGetDiaodaRequest() => mSocketManager.Ask(fallen, 1);

    public void DoDiaodaInspirProcRequest(ASObject arguments) => mSocketManager.PushMessage(fallen, 2, arguments);

    public void DoDiaodaInspirProcColdRequest() => mSocketManager.PushMessage(fallen, 3);

    public void DoDiaodaAttackBossRequest() => Attack(mBattleModel.StartDiaodaBattle, DoGetDiaodaRequest);

    public void DoDiaodaDecColdRequest() => mSocketManager.PushMessage(fallen, 5);

    public void DoDiaodaAutoAttackRequest() => mSocketManager.PushMessage(fallen, 6);

    public void DoDiaodaStopAutoAttackRequest() => mSocketManager.PushMessage(fallen, 7);

    public void DoDiaodaGetTopTenRequest() => mSocketManager.Ask(fallen, 8);

    public void DoWishProcRequest(ASObject arguments) => mSocketManager.PushMessage(fallen, 9, arguments);

    /// <summary>Once the fight is on, the screen below it hears how the boss stands now.</summary>
    void Attack(Action start, Action askAgain)
    {
        void Stop()
        {
            mBattleModel.RemoveObserver(BattleEventType.BATTLE_START, OnStart);
            mBattleModel.RemoveObserver(BattleEventType.BATTLE_ERROR, OnError);
        }

        void OnStart(object? data)
        {
            Stop();
            battleFlag = 1;
            askAgain();
        }

        void OnError(object? data) => Stop();

        mBattleModel.AddObserver(BattleEventType.BATTLE_START, OnStart);
        mBattleModel.AddObserver(BattleEventType.BATTLE_ERROR, OnError);
        start();
    }
}
