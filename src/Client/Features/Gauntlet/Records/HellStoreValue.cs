namespace Sixfold;

/// <summary>What the merchant behind the passes offers.</summary>
[ForScripts]
public sealed class HellStoreValue
{
    public ActionResult actionResult;
    public List<HellStoreItemValue> shopList = [];

    /// <summary>Seconds to the next free refresh; below 1 none is coming.</summary>
    public int ctime;

    /// <summary>Free refreshes that are left.</summary>
    public int fcount;
    public int max;
}
