namespace Sixfold;

/// <summary>A team of somebody in the guild.</summary>
[ForScripts]
public sealed class FamilyBigTeamValue
{
    /// <summary>The leader's name.</summary>
    public string teamname = "";
    public int cur_num;
    public int max_num;
    public int level;
    public int hero_id;
    public string team_id = "";

    /// <summary>The guild.</summary>
    public int fid;
}
