namespace Sixfold;

/// <summary>What two hours at once have brought.</summary>
[ForScripts]
public sealed class HandUpTimeJumpValue
{
    public ActionResult? actionResult;

    /// <summary>Of entries "kind,id,count".</summary>
    public string rewardinfo = "";

    /// <summary>The same, each thing once.</summary>
    public List<ResourceValue> rewardVO = [];
}
