/*
 * Writes a skill's name and description, with the description's figures set by the hero's
 * awakening. Of packs the pair that CommitData unpacks from Data, and Describe chooses the level.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>One skill, as strong as the hero's awakening has made it.</summary>
[ForScripts]
public sealed class HeroSkillText : UIScriptBehaviour
{
    const string ink = "[823c14]";
    const float width = 490;

    [Child("Title")] Label mTitle;
    [Child("Description")] Label mDescription;

    public static ASObject Of(int skill, HeroValue hero) => new() { ["skillid"] = skill, ["heroData"] = hero };

    protected override void CommitData()
    {
        var skill = Data is ASObject shown ? XmlModel.Get<XmlBaseSkill>(shown.Int("skillid")) : null;
        mTitle.Text = skill?.name ?? "";
        mDescription.Text = skill is null ? "" : Describe(skill, ((ASObject)Data!).GetValueOrDefault("heroData") as HeroValue, ink);
        TitledText.Place(mTitle, mDescription, width, 5);
    }

    internal static string Describe(XmlBaseSkill skill, HeroValue? hero, string colour)
    {
        var line = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id) is { } row ? XmlModel.Get<XmlHeroAwaken>(row.awaken_line) : null;
        // Read from the end, so in an ascending list the highest level reached wins: "1,3,5" at
        // awaken_lv 4 gives 3. An empty list parses to nothing and falls through to the zero text.
        foreach (var grown in (line?.add_baseskill ?? "").Split(',').Reverse())
            if (int.TryParse(grown, CultureInfo.InvariantCulture, out var level) && hero!.awaken_lv >= level)
                return AwakeHelper.GetDesc(skill, level, colour, "");
        // No level is reached, so each placeholder letter reads +0%.
        return colour + skill.info.Replace("X", "+0%").Replace("Y", "+0%").Replace("Z", "+0%");
    }
}
