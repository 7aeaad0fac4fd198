namespace Sixfold;

/// <summary>What came of an evolution.</summary>
[ForScripts]
public sealed class TreasureEvoluationListValue
{
    public ActionResult actionResult;

    /// <summary>What the player has received.</summary>
    public List<ResourceValue> listvo = [];

    /// <summary>1 when it has succeeded.</summary>
    public int suc;

    /// <summary>Of the pedestal, from now on.</summary>
    public int lv;
}
