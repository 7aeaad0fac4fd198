namespace Sixfold;

static class AwakeTexts
{
    /// <summary>"攻击 +60": what a hero keeps of an awakening item.</summary>
    public static IEnumerable<string> AttributesOf(int item)
    {
        foreach (var attribute in TableText.Rows(XmlModel.Get<XmlHeroAwakenDirect>(item)?.add_attribute))
            if (attribute is [var id, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } row)
                yield return $"{row.display} +{row.Say(value)}";
    }

    /// <summary>What an awakening skill does, in the colour of its quality.</summary>
    public static void Describe(this Label label, AwakenSkillVO? skill)
    {
        var row = skill is null ? null : XmlModel.Get<XmlHeroAwakenSkill>(skill.id);
        label.WriteName(row?.awaken_skill_info ?? "", row?.quality ?? 1);
    }
}
