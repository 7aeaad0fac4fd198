/*
 * Draws a hero's picture, title and affection level; after a feeding, the screens hand it a copy
 * with the raised level.
 */
namespace Sixfold;

/// <summary>The card of a hero who is fed.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengBodyItemRenderer")]
public sealed class DaoHengBodyItemRendererController : Cell<HeroValue>
{
    [Child] HeroPicture mPicture;
    [Child("LevelIcon/LabelLevel")] Label mLevel;
    [Child("HeroName")] Label mName;
    [Child("ReliveLevel")] Label mReliveLevel;
    [Child("AwakeLevel")] Label mAwakeLevel;

    protected override void Show(HeroValue hero)
    {
        // A hero without an XmlHero row leaves the card as it was.
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mPicture.Show(hero);
        HeroTitle.Write(mName, mReliveLevel, mAwakeLevel, hero, row);
        mLevel.Text = $"Lv.{hero.daoheng_lv}";
    }
}
