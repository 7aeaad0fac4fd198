namespace Sixfold;

/// <summary>One goods of the item shop.</summary>
[ForScripts]
public sealed class ShopGoodsValue
{
    /// <summary>Its row in the shop's table.</summary>
    public int shopid;

    /// <summary>How many more may be bought.</summary>
    public int bproc;

    /// <summary>How many were bought today.</summary>
    public int proc_count;

    internal XmlItemShop? Row => XmlModel.Get<XmlItemShop>(shopid);

    /// <summary>One of the day's parcels for VIP levels: red dots lead to it. Of those for higher levels none is left.</summary>
    internal bool IsReadyParcel => bproc > 0 && Row is { limit_vip: > 0 };
}
