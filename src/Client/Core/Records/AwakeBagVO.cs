namespace Sixfold;

/// <summary>The reply that lists all awakening items.</summary>
[ForScripts]
public sealed class AwakeBagVO
{
    public ActionResult? actionResult;
    public int max;
    public List<AwakeBagValue>? itemVO;
}
