namespace Sixfold;

[ForScripts]
public sealed class RechargeRelaxValue
{
    /// <summary>Which day it is, from 1 on.</summary>
    public int curDay;

    /// <summary>Seconds until the event ends.</summary>
    public int remainingTime;
    /// <summary>From when to when it runs.</summary>
    public string time_str = "";

    public List<RechargeRelaxAccListValue> listvo = [];
}
