namespace Sixfold;

/// <summary>What lies under the cups.</summary>
[ForScripts]
public sealed class CupPlayInfoVO
{
    public ActionResult actionResult;
    public List<CupPlayValue> reward = [];
}
