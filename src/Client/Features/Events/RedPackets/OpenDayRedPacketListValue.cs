namespace Sixfold;

/// <summary>Seven days, a packet for each.</summary>
[ForScripts]
public sealed class OpenDayRedPacketListValue
{
    public ActionResult actionResult;
    public List<GoldReturnListValue> listInfo = [];
    public string time_str;
    public int remainingTime;
}
