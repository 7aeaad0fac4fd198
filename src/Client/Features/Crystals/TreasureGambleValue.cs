namespace Sixfold;

/// <summary>What the wheel has given for one crystal.</summary>
[ForScripts]
public sealed class TreasureGambleValue
{
    /// <summary>With the shards that the player has now.</summary>
    public ActionResult actionResult;
    public List<ResourceValue> listvo = [];

    /// <summary>Of the prize.</summary>
    public int id;

    /// <summary>Shards that were won.</summary>
    public int culianzhi;
}
