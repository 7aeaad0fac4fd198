namespace Sixfold;

/// <summary>Single payments of some sizes, and what each brings.</summary>
[ForScripts]
public sealed class AccDayPerpayVO
{
    public ActionResult? actionResult;

    public List<AccDayPerpayRewardVO> listInfo = [];

    public string time_str = "";

    /// <summary>Seconds until the event ends.</summary>
    public int remainingTime;
}
