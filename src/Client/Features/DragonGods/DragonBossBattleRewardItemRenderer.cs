/*
 * Shows a kind of god by its hero's head and its name, written according to quality.
 */
namespace Sixfold;

/// <summary>The head and name of a kind of god.</summary>
[ForScripts]
[OnTemplate("DragonBossBattle/DragonBossBattleRewardItemRenderer")]
public sealed class DragonBossBattleRewardItemRenderer : Cell<XmlBoss>
{
    [Child("Head")] HeroHead mIcon;
    [Child("Label")] Label mLblName;

    protected override void Show(XmlBoss kind)
    {
        // Without a hero, head and name stay unchanged.
        if (XmlModel.Get<XmlHero>(kind.dragon_id) is not { } hero)
            return;
        mIcon.Show(hero);
        mLblName.WriteName(hero.name, hero.quality);
    }
}
