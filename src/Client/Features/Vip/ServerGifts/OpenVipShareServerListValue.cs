namespace Sixfold;

[ForScripts]
public sealed class OpenVipShareServerListValue
{
    public List<VipShareServerListValue> listInfo = [];

    /// <summary>Seconds until the event ends.</summary>
    public int remainingTime;
}
