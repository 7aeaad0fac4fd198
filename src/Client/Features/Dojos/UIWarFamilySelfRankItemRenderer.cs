/*
 * Draws a person's place, figure, name with guild, level, points, server and heroes. The rank
 * isn't sent, so whoever fills the cell must set it first.
 */
namespace Sixfold;

/// <summary>Somebody by what he has won in the dojos.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilySelfRankItemRender")]
public sealed class UIWarFamilySelfRankItemRenderer : Cell<RankUserAllValue>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mLblName;
    [Child("Level")] Label mLblLevel;
    [Child("Reward")] Label mLblReward;
    [Child("Server")] Label mLblServer;
    [Child("Heroes")] HeroHeads mHeroes;

    protected override void Show(RankUserAllValue person)
    {
        mPlace.Show(person.rank);
        // The large picture comes from hero_id, not from the list of heroes; without a row for it
        // the picture stays as it is.
        if (XmlModel.Get<XmlHero>(person.hero_id) is { } hero)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mLblName.Text = Label.LiteralLine(person.nickname) + UserText.Guild(person.familyName, "[FFCC33]", " ");
        mLblLevel.Text = $"Lv.{person.level}";
        mLblReward.Text = $"积分: {ColorConfig.YellowString}{person.score}";
        mLblServer.Text = Label.LiteralLine($"[s{person.serverid}服]");
        // The heroes come as one text with commas, which Read takes apart.
        mHeroes.Show(HeroHeads.Read(person.herolist));
    }
}
