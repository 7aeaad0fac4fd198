namespace Sixfold;

/// <summary>One offer that ends.</summary>
[ForScripts]
public sealed class VipLimitChangerShopVO
{
    public int id;

    /// <summary>Seconds until it does.</summary>
    public int cimte;

    /// <summary>Its place in the list, from 1.</summary>
    public int order;
}
