/*
 * Pairs a god's head with the nested canvas about its boss row; both are found by draid.
 */
namespace Sixfold;

/// <summary>A god, and what its fall brings.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleRewardItemRenderer")]
public sealed class NewDragonBossRewardItremRenderer : Cell<NewDragonBossData>
{
    [Child("Head")] HeroHead mIcon;
    [Child("BossMax")] DragonBossBattleMaxCanvas mDragonBossBattleMaxCanvas;

    protected override void Show(NewDragonBossData god)
    {
        mIcon.Show(god.draid);
        // Of gives null when no row has this hero, and that null is passed on.
        mDragonBossBattleMaxCanvas.Data = XmlBoss.Of(god.draid);
    }
}
