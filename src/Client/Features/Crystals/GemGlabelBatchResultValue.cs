namespace Sixfold;

/// <summary>What the wheel has given for many crystals: how often each prize came.</summary>
[ForScripts]
public sealed class GemGlabelBatchResultValue
{
    /// <summary>With the shards that the player has now.</summary>
    public ActionResult actionResult;
    public List<int> listvo = [];
    public int num;
}
