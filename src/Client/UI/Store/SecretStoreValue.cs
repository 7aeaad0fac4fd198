namespace Sixfold;

/// <summary>What the merchant has today, and what a look at other goods costs.</summary>
[ForScripts]
public sealed class SecretStoreValue
{
    public ActionResult? actionResult;
    public List<SecretStoreItemValue> shopList = [];

    /// <summary>The player's soul jade.</summary>
    public int seyen;

    /// <summary>Refresh tokens in the bag.</summary>
    public int fnum;

    /// <summary>Seconds until the next free refresh.</summary>
    public int ctime;

    /// <summary>Free refreshes left.</summary>
    public int fcount;

    /// <summary>Price of a refresh in gold.</summary>
    public int ngold;
    public int max;
}
