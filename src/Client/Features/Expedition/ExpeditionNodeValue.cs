namespace Sixfold;

/// <summary>A guard on the road, who is another player, and his chest.</summary>
[ForScripts]
public sealed class ExpeditionNodeValue
{
    public int df_userid;

    /// <summary>1 to 12.</summary>
    public int floor_id;
    public long battle_num;
    public int level;
    public string nickname = "";

    /// <summary>His guild; may be empty.</summary>
    public string fname = "";
    public int is_beat;

    /// <summary>1 for the one who comes next.</summary>
    public int open;

    /// <summary>0 closed, 1 to be opened, 2 empty.</summary>
    public int box;
    public ExpeditionHeroValue[] maginfo = [];

    /// <summary>He stands in the way now.</summary>
    internal bool IsNext => open == 1 && is_beat == 0;
}
