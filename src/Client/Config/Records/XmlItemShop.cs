using System.Globalization;

namespace Sixfold;

[ForScripts]
public sealed class XmlItemShop : IXmlRecord
{
    public int id;
    public int purchase_type;
    public string name;
    public string desc;
    public int gold_cost_ex;
    public int gold_cost;
    public int times_limit_every;
    public int times_limit;
    public string goods_show;
    public string vip_show;
    public string need_cost_change;
    public int open_lv;
    public int limit_vip;

    /// <summary>Of one more, after that many were bought on the same day: some goods grow dearer with each, up to a cap.</summary>
    [NotForScripts]
    public int PriceAfter(int bought) => need_cost_change.Split(',') is ["1", var step, var cap]
        ? Math.Min(gold_cost + bought * int.Parse(step, CultureInfo.InvariantCulture), int.Parse(cap, CultureInfo.InvariantCulture))
        : gold_cost;

    /// <summary>Of several more at once.</summary>
    [NotForScripts]
    public long PriceOf(int bought, int count) => Enumerable.Range(bought, count).Sum(before => (long)PriceAfter(before));
}
