namespace Sixfold;

/// <summary>What a sweep has brought.</summary>
[ForScripts]
public sealed class HandUpQuickBattleValue
{
    public ActionResult? actionResult;
    public List<ResourceValue> rewardinfo = [];
}
