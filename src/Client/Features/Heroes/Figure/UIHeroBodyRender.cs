/*
 * Draws a hero's card from two sources: the hero's own value gives the awakening and, with the
 * table row, the figure, while the row alone gives frame, country and stars. Without a hero or its
 * row, the card keeps what it showed before.
 */
namespace Sixfold;

/// <summary>A hero as a card: figure, frame, country, stars and awakening.</summary>
[ForScripts]
[OnTemplate("Controls/HeroBodyRender")]
public sealed class UIHeroBodyRender : DataView<HeroValue>
{
    [Child("Frame")] Picture mFrame;
    [Child("Body")] Picture mBody;
    [Child("Race")] Sprite mRace;
    [Child("God")] Sprite mGod;
    [Children("Stars")] Sprite[] mStars = [];
    [Child("LabelAwakeLv")] Label mAwakeLevel;
    [Child("AwakeSkill/AwakeSkillEffect")] UIAnimation mLight;

    public int BonarSortOrder { get; set; } = 3;

    protected override void CommitData()
    {
        if (mData is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        mBody.Image = HeroFigure.Of(hero, row);
        mFrame.Image = AssetManager.Instace.LoadTexture(AssetURI.GetCardFramePath($"hero_{row.quality}"));
        mRace.Picture = $"race_{row.country}";
        mGod.Object.Active = row.if_god > 0;
        // Stars count the row's quality, not the hero's growth: quality 4 lights the first four
        // and hides the rest.
        for (var i = 0; i < mStars.Length; i++)
            mStars[i].Object.Active = i < row.quality;
        Object.Find<Grid>("Stars")?.Place();
        mAwakeLevel.Object.Active = hero.awaken_lv > 0;
        mAwakeLevel.Text = $"{CostText.Red}觉醒[-] {ColorConfig.GreenString}+{hero.awaken_lv}";
        AwakenLight.Show(mLight, row, hero.awaken_lv);
    }
}
