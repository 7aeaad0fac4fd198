namespace Sixfold;

/// <summary>Rare goods of which a guild has a few a day.</summary>
[ForScripts]
public sealed class FamilyShopListValue : GuildGoods
{
    /// <summary>How often the whole guild can still buy it today.</summary>
    public int limit;
    public int seqid;
    public int has_buy;
}
