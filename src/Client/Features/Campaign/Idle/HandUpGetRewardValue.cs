namespace Sixfold;

/// <summary>What lay in a stage's box.</summary>
[ForScripts]
public sealed class HandUpGetRewardValue
{
    public ActionResult? actionResult;
    public List<ResourceValue> rewardinfo = [];
}
