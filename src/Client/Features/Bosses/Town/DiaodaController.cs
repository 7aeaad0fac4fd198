namespace Sixfold;

/// <summary>The fallen one, whom scripts open. Who has hit him may make wishes.</summary>
[ForScripts]
[OnTemplate("Diaoda/DiaodaModule")]
public sealed class DiaodaController : BossBattleController
{
    protected override int Kind => 1;

    protected override void ObserveBoss()
    {
        this.Observe(mBossBattleModel, BossBattleEventType.GET_DIAODA_HP, OnPushedHealth);
        this.Observe(mBossBattleModel, BossBattleEventType.GET_DIAODA_BOSS_REWARD, OnReward);
    }

    protected override void AskAgain() => mBossBattleModel.DoGetDiaodaRequest();

    public override void OnClickDanger() => ShowDanger(mBossBattleModel.DoDiaodaGetTopTenRequest);
}
