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
}
