/*
 * Draws one god from its draid in two ways: as a head, and as the XmlBoss record looked up for the
 * canvas beside it.
 */
namespace Sixfold;

/// <summary>A god, and what its fall brings.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleRewardItemRenderer")]
public sealed class NewDragonBossRewardItremRenderer : UIItemRenderer
{
    [Child("Head")] HeroHead mIcon;
    [Child("BossMax")] DragonBossBattleMaxCanvas mDragonBossBattleMaxCanvas;

    protected override void CommitData()
    {
        if (mData is not NewDragonBossData god)
            return;
        mIcon.Show(god.draid);
        mDragonBossBattleMaxCanvas.Data = XmlBoss.Of(god.draid);
    }
}
