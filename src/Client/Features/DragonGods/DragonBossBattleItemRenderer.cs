/*
 * Shows a callable god in the list by the picture and coloured name of its hero.
 * DragonBossBattleController reads the centred cell's data to learn which kind is chosen.
 */
namespace Sixfold;

/// <summary>A kind of god, to be called.</summary>
[ForScripts]
[OnTemplate("DragonBossBattle/DragonBossItemRenderer")]
public sealed class DragonBossBattleItemRenderer : Cell<XmlBoss>
{
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mName;

    protected override void Show(XmlBoss kind)
    {
        // Without a hero the cell keeps what it showed before.
        if (XmlModel.Get<XmlHero>(kind.dragon_id) is not { } hero)
            return;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mName.Text = ColorConfig.GetColorStr(hero.quality) + hero.name;
    }
}
