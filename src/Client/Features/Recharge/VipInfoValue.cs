namespace Sixfold;

/// <summary>How far the player is on the way to the next VIP level.</summary>
[ForScripts]
public sealed class VipInfoValue
{
    public string get_gift = "";

    /// <summary>Gold from one level to the next.</summary>
    public int need_gold_max;
    public int vip_lv;

    /// <summary>Gold that is still missing.</summary>
    public int need_gold;
    public int point;

    /// <summary>From 0 to 1.</summary>
    internal float Progress => need_gold_max > 0 ? (float)(need_gold_max - need_gold) / need_gold_max : 1;
}
