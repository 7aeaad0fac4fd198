namespace Sixfold;

/// <summary>One of the ways to recruit.</summary>
[ForScripts]
public sealed class ShopValue
{
    public int shopid;

    /// <summary>Seconds until it costs nothing once.</summary>
    public int downtime;
    public int cur_num;
    public int gold_cost;
    public int gold_cost_ten;
    public int dis;
    public int has;
    public int next_count;
}
