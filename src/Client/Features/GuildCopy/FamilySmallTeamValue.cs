namespace Sixfold;

/// <summary>One of the player's own team.</summary>
[ForScripts]
public sealed class FamilySmallTeamValue
{
    public string nickname = "";

    /// <summary>1 for the leader.</summary>
    public int pri;
    public int id;
    public int userid;
    public int hero_id;
    public int level;
    public long battle_num;
    public int cur_num;
    public int max_num;

    /// <summary>The guild.</summary>
    public int fid;
}
