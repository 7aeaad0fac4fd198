namespace Sixfold;

/// <summary>The pack of a VIP level.</summary>
[ForScripts]
public sealed class VipWeekShopValue
{
    /// <summary>The level.</summary>
    public int id;
    public int gold;
    public int oldgold;

    /// <summary>How many are left this week, of how many.</summary>
    public int hnum;
    public int pnum;
    public List<ResourceValue> list = [];
}
