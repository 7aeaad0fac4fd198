namespace Sixfold;

/// <summary>The offer of the store of parts.</summary>
[ForScripts]
public sealed class TreasureEvoluationStoreValue
{
    public ActionResult actionResult;
    public List<TreasureEvoluationStoreItemValue> shopList = [];

    /// <summary>Seconds to the next free refresh; below 1 none is coming.</summary>
    public int ctime;

    /// <summary>Free refreshes that are left.</summary>
    public int fcount;
    public int max;

    /// <summary>Price of a refresh in gold.</summary>
    public int ngold;
}
