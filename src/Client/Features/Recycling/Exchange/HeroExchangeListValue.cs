namespace Sixfold;

/// <summary>The answer to both requests.</summary>
[ForScripts]
public sealed class HeroExchangeListValue
{
    public ActionResult? actionResult;
    public HeroExchangeValue? listvo;
}
