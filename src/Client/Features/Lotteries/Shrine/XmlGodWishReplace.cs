namespace Sixfold;

/// <summary>What idols and lamps are exchanged for.</summary>
[ForScripts]
public sealed class XmlGodWishReplace : IXmlRecord
{
    public int id;

    /// <summary>Something else that it costs.</summary>
    public string need_num;
    public int need_sx;
    public int need_xyl;
    public string reward;

    /// <summary>How often.</summary>
    public int limit_time;

    [NotForScripts]
    public IEnumerable<ResourceValue> Costs => ResourceValue.ParseAll(need_num)
        .Append(new ResourceValue { bid = ResourceType.DirectBid, id = GodWishingItems.Idol, num = need_sx })
        .Append(new ResourceValue { bid = ResourceType.DirectBid, id = GodWishingItems.Lamp, num = need_xyl })
        .Where(static cost => cost.num > 0);
}
