namespace Sixfold;

/// <summary>A place among yesterday's first at the passes.</summary>
[ForScripts]
public sealed class HellBattleRankVO
{
    /// <summary>0 for a place that nobody holds.</summary>
    public int user_id;
    public int order_num;
    public int level;
    public int hero_id;
    public string nickname = "";
    public string fname = "";

    /// <summary>Stars.</summary>
    public int floor;

    /// <summary>How many days he has been among them.</summary>
    public int total_day;
}
