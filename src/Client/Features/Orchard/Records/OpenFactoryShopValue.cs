namespace Sixfold;

/// <summary>The offer of the orchard's shop.</summary>
[ForScripts]
public sealed class OpenFactoryShopValue
{
    public ActionResult actionResult;
    public List<FactoryShopValue> shopList = [];

    /// <summary>Seconds that everything is still cheaper; below 1 it isn't.</summary>
    public int distime;

    /// <summary>Seconds to the next free refresh.</summary>
    public int ctime;

    /// <summary>Free refreshes that are left.</summary>
    public int fcount;

    /// <summary>Price of a refresh in gold.</summary>
    public int ngold;
    public int max;

    /// <summary>What the player has of the orchard's money.</summary>
    public int vgold;
}
