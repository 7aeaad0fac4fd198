namespace Sixfold;

/// <summary>Things that are traded for better ones.</summary>
[ForScripts]
public sealed class OpenItemChangeListValue
{
    public ActionResult actionResult;
    public List<ItemChangeListValue> listInfo = [];
    public string time_str;
    public int remainingTime;
}
