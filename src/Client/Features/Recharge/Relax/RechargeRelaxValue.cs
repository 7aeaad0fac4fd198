namespace Sixfold;

[ForScripts]
public sealed class RechargeRelaxValue
{
    /// <summary>Which day it is, from 1 on.</summary>
    public int curDay;

    /// <summary>Seconds until the event ends.</summary>
    public int remainingTime;
    public List<RechargeRelaxAccListValue> listvo = [];
}
