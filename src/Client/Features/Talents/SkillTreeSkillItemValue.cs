namespace Sixfold;

/// <summary>A skill that the lord uses, or could use.</summary>
[ForScripts]
public sealed class SkillTreeSkillItemValue
{
    /// <summary>1 is the plain blow, 2 what rage brings.</summary>
    public int type;

    /// <summary>The talent that teaches it; none for the lord's own skill.</summary>
    public SkillTreeItemValue? skills;
    public XmlBaseSkill? baseSkills;

    /// <summary>It can be used.</summary>
    public bool isActive;

    /// <summary>It isn't used now.</summary>
    public bool isBackup;
}
