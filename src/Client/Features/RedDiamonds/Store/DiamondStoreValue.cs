namespace Sixfold;

/// <summary>The offer of the store for red diamonds.</summary>
[ForScripts]
public sealed class DiamondStoreValue
{
    public ActionResult? actionResult;
    public List<SecretStoreItemValue> shopList = [];

    /// <summary>Seconds to the next free refresh; below 1 none is coming.</summary>
    public int ctime;

    /// <summary>Free refreshes that are left.</summary>
    public int fcount;
    public int max;
}
