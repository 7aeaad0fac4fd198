namespace Sixfold;

/// <summary>The days of a feast on which something waits.</summary>
[ForScripts]
public sealed class SevenDayRedVO
{
    public ActionResult actionResult;
    public List<SevenDayRedValue> info = [];
    public int day;
}
