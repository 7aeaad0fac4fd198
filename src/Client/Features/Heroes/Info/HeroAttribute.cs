/*
 * Writes one hero's name, stars, levels and sums into labels. CommitData reads Data, Attribute and
 * IsOther together, so whoever uses this view sets the other two before Data, as HeroPopup does.
 * Without a hero or his template the labels keep what they had.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A hero in words and numbers: name, stars, levels, gifts and strength.</summary>
[ForScripts]
public sealed class HeroAttribute : UIScriptBehaviour
{
    [Child("Name")] Label mName;
    [Child("HeroStarts/Grid")] HeroStars mStars;
    [Child("Country")] Sprite mCountry;
    [Child("Qualification")] Label mQualification;
    [Child("Relive")] Label mRelive;
    [Child("Level")] Label mLevel;
    [Child("AwakeLevel")] Label mAwakeLevel;
    [Child("AwakeLevel/Title")] Label mAwakeTitle;
    [Child("Aptitude")] Label mAptitude;
    [Child("Attribute")] Label mAttribute;

    /// <summary>To be set before the hero; without one it is computed.</summary>
    public AttributeValue? Attribute { get; set; }

    /// <summary>Another player's hero has nothing to do with this player's level.</summary>
    public bool IsOther { get; set; }

    protected override void OnStart()
    {
        mAwakeTitle.Text = "觉醒";
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not HeroValue hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        // A name of the hero's own goes through LiteralLine first; the template's name is used as
        // it is.
        mName.WriteName(string.IsNullOrEmpty(hero.hero_name) ? row.name : Label.LiteralLine(hero.hero_name), row.quality);
        mStars.Show(hero);
        mCountry.Picture = $"country{row.country}";
        mQualification.Text = $"{row.qualifications}";
        mRelive.Object.Active = hero.relive_level > 0;
        mRelive.Text = $"+{hero.relive_level}";
        // Level 0 is written as 1; an own hero of level 30 under a player of level 45 reads 30/45.
        mLevel.Text = $"等级: {Math.Max(1, hero.hero_level)}" + (IsOther ? "" : $"/{GlobalModel.GetUser().level}");
        mAwakeLevel.Text = $" +{hero.awaken_lv}";
        mAptitude.Text = Lines(("体力: ", row.physical + hero.physical_add), ("力量: ", row.strength + hero.strength_add), ("法力: ", row.magic + hero.magic_add));
        // The computed sum stays in Attribute and serves later commits too, so it has to be set
        // again for another hero.
        var sum = Attribute ??= HeroHelper.CalculateAttribute(hero);
        mAttribute.Text = Lines(("攻击: ", sum.damage), ("生命: ", sum.hp), ("物防: ", sum.phyDefend), ("法防: ", sum.magDefend));
    }

    /// <summary>
    /// Puts line breaks between the pairs only, and rounds each value to a whole number: 120.4
    /// becomes 120.
    /// </summary>
    static string Lines(params ReadOnlySpan<(string Name, float Value)> attributes)
    {
        var text = "";
        foreach (var (name, value) in attributes)
            text += (text.Length > 0 ? "\n" : "") + ColorConfig.GetAttribute(name, value.ToString("0", CultureInfo.InvariantCulture));
        return text;
    }
}
