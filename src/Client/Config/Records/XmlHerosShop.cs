namespace Sixfold;

/// <summary>A way to recruit. What it costs the server tells.</summary>
[ForScripts]
public sealed class XmlHerosShop : IXmlRecord
{
    public int id;
    public string name;
    public int free_time_cd;
    public int gold_cost;
    public string cost_item;
    public int gold_cost_ten;
    public int new_special_times;
    public int special_times;

    /// <summary>Kind and id of what comes with each draw; none for nothing.</summary>
    public string gift;

    /// <summary>What so many draws bring besides heroes.</summary>
    [NotForScripts]
    public ResourceValue? Gift(int draws) => gift.Length > 0 ? ResourceValue.Parse($"{gift},{draws}") : null;
}
