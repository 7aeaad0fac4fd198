/*
 * Turns one HeroValue into a partner's picture, name and attribute cells. The XmlLittleFriendAdd
 * row for the hero's qualifications holds three ladders, and PartnerLadder.Read takes from each
 * the step reached now and the next one. The steps go into the cells as pairs, in the order level,
 * lives, awakenings.
 */
namespace Sixfold;

/// <summary>A partner and what he lends the others, for his level, his lives and his awakenings.</summary>
[ForScripts]
[OnTemplate("Formation/PartnerAttributeRenderer")]
public sealed class UIPartnerAttributeRenderer : Cell<HeroValue>
{
    [Child("HeroHead/Name")] Label mName;
    [Child("HeroHead/Qualifications")] Label mQualifications;
    [Child("HeroHead/Body")] Picture mBody;
    [Children("Attribute")] UIAttributeCellRenderer[] mCells;

    protected override void Show(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(template.body_img));
        mName.WriteName(HeroHead.NameOf(hero, template), hero.qua);
        mQualifications.Text = $"{template.qualifications}资质";
        // Of several rows with the same qualifications the last one wins; without any, Read gets
        // null instead of a ladder.
        var row = XmlModel.GetAll<XmlLittleFriendAdd>().FindLast(row => row.qualifications == template.qualifications);
        var strength = PartnerLadder.Read(row?.strengthen, hero.hero_level);
        var lives = PartnerLadder.Read(row?.advanced, hero.relive_level, hero.relive_level >= Config.Relive);
        var awakenings = PartnerLadder.Read(row?.awaken_lv, hero.awaken_lv);
        var steps = new[] { strength.Now, strength.Next, lives.Now, lives.Next, awakenings.Now, awakenings.Next };
        for (var i = 0; i < steps.Length && i < mCells.Length; i++)
        {
            // Index 2, lives.Now, gets id 3, and index 3, lives.Next, gets 4.
            steps[i].id = i + 1;
            mCells[i].Data = steps[i];
        }
    }

    public void OnClickBody() => eventHandler?.Invoke(FormationEventType.SHOW_HERO_FROM_PARTNER, Record);
}
