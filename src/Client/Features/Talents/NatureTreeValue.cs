namespace Sixfold;

/// <summary>What the server tells of the lord's talents. The lists always have all their places.</summary>
[ForScripts]
public sealed class NatureTreeValue
{
    public List<NatureSkillValue> skill_tree = [];

    /// <summary>Points spent, and all there are.</summary>
    public List<int> pointdata = [];

    /// <summary>The best costume's level, the points it has brought, and the most it can bring.</summary>
    public List<int> dressdata = [];

    /// <summary>Crystals that can still become points, those that have, and the most that can.</summary>
    public List<int> gemdata = [];

    /// <summary>Last the row whose skill has taken the place of the lord's plain blow; 0 for his own.</summary>
    public List<int> normalskill_id = [];

    /// <summary>The same for what rage brings.</summary>
    public List<int> rageskill_id = [];
}
