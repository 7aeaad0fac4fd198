namespace Sixfold;

/// <summary>The same against the fallen one.</summary>
[ForScripts]
public sealed class DiaodaAttack : BossBattleAttack
{
    public override void OnClickAuto()
    {
        if (IsAutomatic)
            Model.DoDiaodaStopAutoAttackRequest();
        else
            Model.DoDiaodaAutoAttackRequest();
    }

    public override void OnClickAttack()
    {
        if (!IsDead)
            Model.DoDiaodaAttackBossRequest();
    }

    public override void OnClickRevive() => Model.DoDiaodaDecColdRequest();

    public override void OnClickBuffS() => Model.DoDiaodaInspirProcRequest(Song(1));

    public override void OnClickBuffG() => Model.DoDiaodaInspirProcRequest(Song(2));
}
