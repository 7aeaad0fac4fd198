/*
 * Draws a hero's card from the HeroValue in Data and its XmlHero row: picture, titles and daoheng
 * level.
 */
namespace Sixfold;

/// <summary>The card of a hero who is fed.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengBodyItemRenderer")]
public sealed class DaoHengBodyItemRendererController : UIItemRenderer
{
    [Child] HeroPicture mPicture;
    [Child("LevelIcon/LabelLevel")] Label mLevel;
    [Child("HeroName")] Label mName;
    [Child("ReliveLevel")] Label mReliveLevel;
    [Child("AwakeLevel")] Label mAwakeLevel;

    protected override void CommitData()
    {
        // Both the hero and the row are needed; without either one the card is left as it stands.
        if (Data is not HeroValue hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mPicture.Show(hero);
        HeroTitle.Write(mName, mReliveLevel, mAwakeLevel, hero, row);
        mLevel.Text = $"Lv.{hero.daoheng_lv}";
    }
}
