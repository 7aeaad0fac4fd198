namespace Sixfold;

/// <summary>What the store for god jade offers at the moment.</summary>
[ForScripts]
public sealed class GroupWarStoreValue
{
    public ActionResult? actionResult;
    public List<SecretStoreItemValue> shopList = [];

    /// <summary>Seconds to the next free refresh.</summary>
    public int ctime;
    public int fcount;
    public int max;
}
