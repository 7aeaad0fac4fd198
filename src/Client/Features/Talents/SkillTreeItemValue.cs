namespace Sixfold;

/// <summary>One talent, with a row for each of its levels; of branch 4, one row that counts for every level.</summary>
[ForScripts]
public sealed class SkillTreeItemValue
{
    const int endless = 4;

    public int nowLevel;
    public int skill_type;
    public int belong;
    public bool isSelected;

    /// <summary>What it needs is there.</summary>
    public bool isActive;

    /// <summary>The talent below it needs it.</summary>
    public bool isPre;
    public List<XmlTree> skills = [];
    public bool isLevelUp;

    internal bool IsEndless => belong == endless;

    internal int MostLevel => IsEndless ? skills[0].talent_lv : skills.Count;

    internal bool IsFull => nowLevel >= MostLevel;

    /// <summary>That of its level; of one that isn't learnt, the first.</summary>
    internal XmlTree Row => skills[IsEndless ? 0 : Math.Clamp(nowLevel - 1, 0, skills.Count - 1)];

    /// <summary>What is to be learnt next; none at the end.</summary>
    internal XmlTree? NextRow => IsFull ? null : skills[IsEndless ? 0 : nowLevel];

    /// <summary>What it teaches the lord at its level, as a man or a woman.</summary>
    internal XmlBaseSkill? SkillOf(int sex) => Row.skill_num.Split('|').ElementAtOrDefault(sex - 1) is { Length: > 0 } id ? XmlModel.Get<XmlBaseSkill>(id) : null;
}
