/*
 * Adapts the shared boss attack panel to the guild's gods. Taps are sent as requests through
 * DragonBossBattleModel, and its events lead back to the inherited handlers for inspiring,
 * reviving and automatic attack. The price of a revival is worked out here as well.
 */
namespace Sixfold;

/// <summary>The same against one of the guild's gods.</summary>
[ForScripts]
public sealed class DragonBossBattleAttack : BossBattleAttack
{
    const int priceStep = 10;
    const int highestPrice = 50;

    static DragonBossBattleModel Gods => ModelManager.GetModel<DragonBossBattleModel>();

    protected override void ObserveBoss()
    {
        this.Observe(Gods, DragonBossBattleModel.INSPIRED, result =>
        {
            // A song without effect is still an answer, so the player is told and OnInspired runs
            // all the same.
            if (result is ASObject song && song.Int("suc_flag") != 1)
                LabelAlert.Show("主人不给力啊，鼓舞未起效果");
            OnInspired(result);
        });
        this.Observe(Gods, DragonBossBattleModel.REVIVED, OnRevived);
        this.Observe(Gods, DragonBossBattleModel.AUTOMATIC, _ => SetAutomatic(1));
        this.Observe(Gods, DragonBossBattleModel.NOT_AUTOMATIC, _ => SetAutomatic(0));
    }

    /// <summary>
    /// Each revival adds 10 up to a limit of 50. With a reset_proc of 20 the prices are 20, 30, 40,
    /// 50, and then 50 again.
    /// </summary>
    protected override ResourceValue RevivalPrice(BossBattleVO boss, int revivals) => ResourceValue.Gold(Math.Min(boss.reset_proc + (priceStep * revivals), highestPrice));

    public override void OnClickAuto()
    {
        // The state changes only when the answer arrives as an event, not on the tap.
        if (IsAutomatic)
            Gods.DoStopDragonAutoAttackRequest();
        else
            Gods.DoFamilyDragonAutoAttackRequest();
    }

    public override void OnClickAttack()
    {
        if (IsDead)
            LabelAlert.Show("主人您已阵亡，请等候复活时间");
        else
            Gods.DoBeginFamilyDragonFightRequest();
    }

    public override void OnClickRevive() => Gods.DoFamilyDragonDecColdRequest();

    public override void OnClickBuffG() => Gods.DoFamilyInspirProcRequest(Song(2));
}
