namespace Sixfold;

/// <summary>One day of the daily recharge gift.</summary>
[ForScripts]
public sealed class RechargeRelaxAccListValue
{
    public int day;
}
