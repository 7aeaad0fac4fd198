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

    /// <summary>Sent with the hardest one first.</summary>
    internal static List<BossBattleTopListVO> Read(ASObject reply)
    {
        var rows = ObjectHelper.Get<List<BossBattleTopListVO>>(reply["listvo"]);
        foreach (var (index, row) in rows.Index())
            row.rank = index + 1;
        return rows;
    }
}
