namespace Sixfold;

/// <summary>Has the pictures of coming steps decoded beside the present one. A blow that had to wait for its picture would stutter.</summary>
sealed class EffectsAhead(FightController screen)
{
    /// <summary>So many steps, as some take no time at all.</summary>
    const int far = 4;

    const string inkSparks = "130155";
    const string linkedStrings = "140303";
    const string linkedName = "140301";

    /// <summary>A shield, a blow struck back, a fallen one's place, and the states, which share their pictures.</summary>
    static readonly string[] usual = ["130121", "130068", "130122", "130142"];

    readonly HashSet<string> known = [];

    public void Prepare()
    {
        Prepare(usual);
        foreach (var course in screen.Model.Coming(far))
            if (course is not null)
                Prepare(course);
    }

    void Prepare(BattleCourseValue course)
    {
        if (course.Cell != 0 && XmlModel.Get<XmlSkillCell>(course.Cell) is { } cell)
            Prepare(SkillText.Fields(cell.use_effect_id).Word(3), SkillText.Fields(cell.trajectory_effect_id).Word(1), SkillText.Fields(cell.hit_effect_id).Word(3));
        if (course.hero_skill_big != 0 && XmlModel.Get<XmlBaseSkill>(course.hero_skill_big) is { } skill)
            Prepare(SkillText.Fields(skill.skill_effect_id).Word(0), SkillText.Fields(skill.action_effect_id).Word(2), inkSparks);
        if (course.link_age_skill_big != 0 && XmlModel.Get<XmlLinkage>(course.link_age_skill_big) is { } linkage)
            Prepare(linkage.link_effect, linkedStrings, linkedName);
    }

    void Prepare(params ReadOnlySpan<string> effects)
    {
        foreach (var effect in effects)
            if (known.Add(effect))
                BattleEffects.Prepare(effect);
    }
}
