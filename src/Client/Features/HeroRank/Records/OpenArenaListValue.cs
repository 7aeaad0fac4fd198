namespace Sixfold;

/// <summary>What has changed after a claim or a purchase.</summary>
[ForScripts]
public sealed class OpenArenaListValue
{
    public ActionResult? actionResult;
    public List<OpenWinArenaValue> listvo = [];
    public int num;
}
