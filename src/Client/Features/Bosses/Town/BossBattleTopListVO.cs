namespace Sixfold;

/// <summary>One of those who have hit a boss hardest.</summary>
[ForScripts]
public sealed class BossBattleTopListVO
{
    public int user_id;
    public string nickname = "";
    public int level;

    /// <summary>Empty without a guild.</summary>
    public string family_name = "";
    public long hurt_hp;

    /// <summary>Not sent.</summary>
    public int rank;
}
