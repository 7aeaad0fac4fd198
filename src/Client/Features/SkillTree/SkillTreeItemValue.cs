namespace Sixfold;

/// <summary>One talent, with a row for each of its levels; of branch 4, one row that counts for every level.</summary>
[ForScripts]
public sealed class SkillTreeItemValue
{
    public int nowLevel;
    public int skill_type;
    public int belong;
    public bool isSelected;
    public bool isActive;
    public bool isPre;
    public List<XmlTree> skills = [];
    public bool isLevelUp;
}
