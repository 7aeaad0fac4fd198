/*
 * Draws one kind of god in the list of kinds: its name in the colour of its quality, its body, and
 * the pearls it needs beside those the guild has. NewDragonBossInfoCanvas gives it its record.
 */
namespace Sixfold;

/// <summary>A god that has not been called yet.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleItemRenderer")]
public sealed class NewDragonBossInfoItemRenderer : Cell<NewDragonBossData>
{
    [Child("Name")] Label mLblName;
    [Child("Body")] Picture mBoss;
    [Child("Icon")] Sprite mIcon;
    [Child("Icon/Need")] Label mLblNeed;
    [Child("Icon/Have")] Label mLblHave;
    [Child("BossMax")] DragonBossBattleMaxCanvas mDragonBossBattleMaxCanvas;

    protected override void Show(NewDragonBossData god)
    {
        // The same draid finds both the boss row and the hero; if either is missing, the cell
        // keeps what it showed before.
        if (XmlBoss.Of(god.draid) is not { } row || XmlModel.Get<XmlHero>(god.draid) is not { } hero)
            return;
        mLblName.Text = ColorConfig.GetColorStr(hero.quality) + hero.name;
        mBoss.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mIcon.Picture = GrabPearlModel.PictureOf(row.Pearls.id);
        mLblNeed.Text = $"X{row.Pearls.num}";
        mLblHave.Text = $"现有（{god.num})";
        // The nested canvas draws from the table row, not from the god's current state.
        mDragonBossBattleMaxCanvas.Data = row;
    }
}
