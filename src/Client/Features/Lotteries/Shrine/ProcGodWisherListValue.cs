namespace Sixfold;

/// <summary>What a wish has brought, and the shrine after it.</summary>
[ForScripts]
public sealed class ProcGodWisherListValue
{
    public ActionResult actionResult;
    public OpenGodWisherValue listvo;
    public List<ResourceValue> rewardinfo = [];
}
