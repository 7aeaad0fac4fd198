/*
 * Shows a partner with his place and the sum of what he lends. The text comes from the table row
 * for his qualifications, read by PartnerLadder and summed and written by UIAttributeCellRenderer.
 */
namespace Sixfold;

/// <summary>A partner with the sum of what his lives and awakenings lend the others.</summary>
[ForScripts]
[OnTemplate("Formation/FormationPartnerAttirbuteItemRenderer")]
public sealed class UIFormationPartnerAttirbuteItemRenderer : Cell<HeroValue>
{
    /// <summary>
    /// Partners' places follow the fighters' in hpos, so hpos 7 is shown as place 1.
    /// </summary>
    const int beforeFirst = 6;

    [Child("Content/Head")] HeroHead mHead;
    [Child("Content/Name")] Label mName;
    [Child("Content/HPos")] Label mPlace;
    [Child("Content/Tips")] SceneObject mTips;
    [Child("Content/Attribute")] Label mAttribute;
    [Child("Content/Upgrade")] Button mUpgrade;

    protected override void Show(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        mHead.Show(template);
        mName.WriteName(HeroHead.NameOf(hero, template), template.quality);
        mPlace.Text = $"位置:{hero.hpos - beforeFirst}";
        // Another player's hero cannot be upgraded from here.
        mUpgrade.Object.Active = !hero.isCheckOthers;
        mAttribute.Text = GetAttributeAdd(hero, template);
        mTips.Active = mAttribute.Text.Length == 0;
    }

    public void OnUpgrade() => eventHandler?.Invoke("OnClickUpgrade", Record);

    /// <summary>Awakenings count from the first new life on.</summary>
    static string GetAttributeAdd(HeroValue hero, XmlHero template)
    {
        // No new life yet, or no row for his qualifications, gives an empty text, and that makes
        // the tips appear.
        if (hero.relive_level < 1 || XmlModel.GetAll<XmlLittleFriendAdd>().Find(row => row.qualifications == template.qualifications) is not { } row)
            return "";
        var lives = PartnerLadder.Read(row.advanced, hero.relive_level).Now.attributes;
        var awakenings = PartnerLadder.Read(row.awaken_lv, hero.awaken_lv).Now.attributes;
        // Both ladders use the same notation, so joined by "|" they add up by attribute. Their
        // zero fillers fall out in Sum.
        return UIAttributeCellRenderer.Sum(lives + "|" + awakenings) is { Count: > 0 } sums ? UIAttributeCellRenderer.Write(sums, sign: "") : "";
    }
}
