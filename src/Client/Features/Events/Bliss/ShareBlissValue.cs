namespace Sixfold;

/// <summary>What the whole town has reached.</summary>
[ForScripts]
public sealed class ShareBlissValue
{
    public ActionResult actionResult;
    public List<ShareBlissItemValue> listInfo = [];
}
