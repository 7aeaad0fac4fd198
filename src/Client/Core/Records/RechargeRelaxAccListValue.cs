namespace Sixfold;

/// <summary>One day of the daily recharge gift.</summary>
[ForScripts]
public sealed class RechargeRelaxAccListValue
{
    /// <summary>999 is the chest for the whole time.</summary>
    public int day;

    /// <summary>0 is not reached yet, 1 can be claimed, 2 has been.</summary>
    public int has;

    /// <summary>Gold recharged that day, and needed.</summary>
    public int cgold;
    public int ngold;
    public List<ResourceValue> reward = [];
    public RechargeRelaxChangeValue change = new();

    /// <summary>It lies before today.</summary>
    internal bool IsOver;
}
