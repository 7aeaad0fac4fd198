namespace Sixfold;

/// <summary>A pack as its cell shows it.</summary>
[ForScripts]
public sealed class ShopPacksValue
{
    public XmlItemShop item;

    /// <summary>1 when there is nothing left to buy.</summary>
    public int isBuy;

    /// <summary>Of the day's goods: how many may still be bought, and how many were.</summary>
    public int bproc;
    public int proc_count;
}
