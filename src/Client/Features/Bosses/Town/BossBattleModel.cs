namespace Sixfold;

/// <summary>The two bosses whom the whole town attacks: the guardian, and the fallen one.</summary>
[ForScripts]
public sealed partial class BossBattleModel : RemoteModel
{
    const int guardian = 17;
    const int fallen = 18;

    readonly BattleModel mBattleModel = ModelManager.GetModel<BattleModel>();

    /// <summary>1 when the next answer is about an attack.</summary>
    int battleFlag;
    int mSilver;
    int mPrestige;

    public BossBattleModel() : base(guardian, ActionResult.Type.ALERT) => Listen();

    /// <summary>What the last attack has brought that struck by itself.</summary>
    public int Silver => mSilver;

    public int Prestige => mPrestige;

    /// <summary>1 until a screen has told of it.</summary>
    public int AutoFlag { get; set; }

    public void DoGetBossBattleRequest() => Ask(1);

    public void DoInspirProcRequest(ASObject arguments) => Send(2, arguments);

    public void DoInspirProcColdRequest() => Send(3);

    public void DoAttackBossRequest() => Attack(mBattleModel.StartBossBattle, DoGetBossBattleRequest);

    public void DoDecColdRequest() => Send(5);

    public void DoAutoAttackRequest() => Send(6);

    public void DoStopAutoAttackRequest() => Send(7);

    public void DoGetTopTenRequest() => Ask(8);

    public void DoGetDiaodaRequest() => Ask(1, of: fallen);

    public void DoDiaodaInspirProcRequest(ASObject arguments) => Send(2, arguments, of: fallen);

    public void DoDiaodaInspirProcColdRequest() => Send(3, of: fallen);

    public void DoDiaodaAttackBossRequest() => Attack(mBattleModel.StartDiaodaBattle, DoGetDiaodaRequest);

    public void DoDiaodaDecColdRequest() => Send(5, of: fallen);

    public void DoDiaodaAutoAttackRequest() => Send(6, of: fallen);

    public void DoDiaodaStopAutoAttackRequest() => Send(7, of: fallen);

    public void DoDiaodaGetTopTenRequest() => Ask(8, of: fallen);

    public void DoWishProcRequest(ASObject arguments) => Send(9, arguments, of: fallen);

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
