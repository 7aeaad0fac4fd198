/*
 * Draws one skill with its icon, name, description and change button. Show prefers the talent's
 * skill for the user's sex and falls back to the lord's own, Draw writes it, and a press sends the
 * record out through eventHandler.
 */
namespace Sixfold;

/// <summary>A skill of the lord, in one of his two places or in the list of those that could take it.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreeSkillItemRenderer")]
public sealed class UISkillTreeSkillItemRenderer : Cell<SkillTreeSkillItemValue>
{
    const int plainKind = 1;
    /// <summary>
    /// The own skill has no talent to take a quality from, so it is drawn with this one.
    /// </summary>
    const int ownQuality = 5;

    [Child("Skill")] FramedIcon mIcon;
    [Child("Skill/Name")] Label mName;
    [Child("Title")] SceneObject mPlace;
    [Child("Title/Label")] Label mPlaceName;
    [Child("Info/Title")] Label mWhen;
    [Child("Info/Label")] Label mInfo;
    [Child("Change")] Button mChange;

    protected override void Show(SkillTreeSkillItemValue entry)
    {
        var isPlain = entry.type == plainKind;
        mWhen.Text = isPlain ? "普通攻击时施放" : "怒气值满5点时施放";
        mPlaceName.Text = isPlain ? "普攻" : "怒技";
        // Name and text come from the skill for the user's sex, but icon and quality from the
        // talent's first skill.
        if (entry.skills is { } talent && talent.SkillOf(GlobalModel.GetUser().sex) is { } learnt)
            Draw(learnt, talent.skills[0].icon, talent.skills[0].skill_quality);
        else if (entry.baseSkills is { } own)
            Draw(own, isPlain ? "leadskill_17" : "leadskill_18", ownQuality);
        else
            return;
        // In a place the button works for whatever is drawn, since it opens the list. In the list
        // it needs an entry that is active and not in use; otherwise the text tells which of the
        // two is lacking.
        mChange.Usable = mPlace.Active || entry is { isActive: true, isBackup: true };
        mChange.Text = mChange.Usable ? "替换" : entry.isBackup ? "暂未激活" : "已装备";
    }

    public void OnChange() => eventHandler?.Invoke("OnClickChange", Record);

    void Draw(XmlBaseSkill skill, string icon, int quality)
    {
        mName.WriteName(skill.name, quality);
        mIcon.Show(icon, quality);
        mInfo.Text = HeroSkillText.Describe(skill, ModelManager.GetModel<GlobalModel>().GetMainHero(), "");
    }
}
