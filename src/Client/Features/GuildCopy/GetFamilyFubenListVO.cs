namespace Sixfold;

/// <summary>What a member has done to the guild's bosses.</summary>
[ForScripts]
public sealed class GetFamilyFubenListVO
{
    public int uid;
    public int level;
    public string nickname = "";
    public int hero_id;
    public string family_name = "";

    /// <summary>All his damage.</summary>
    public long hp;

    /// <summary>His place, from 1.</summary>
    public int rank;
}
