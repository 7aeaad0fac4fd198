namespace Sixfold;

/// <summary>The answer to a refresh.</summary>
[ForScripts]
public sealed class SecretStoreRefreshValue
{
    public ActionResult? actionResult;
    public List<SecretStoreItemValue> shopList = [];
    public int dfrom;
}
