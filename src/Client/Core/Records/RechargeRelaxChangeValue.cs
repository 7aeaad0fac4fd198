namespace Sixfold;

/// <summary>What whoever has recharged enough that day can buy cheaply.</summary>
[ForScripts]
public sealed class RechargeRelaxChangeValue
{
    /// <summary>In gold.</summary>
    public int changegold;

    /// <summary>0 is not reached yet, 1 can be bought, 2 has been.</summary>
    public int cs;
    public List<ResourceValue> changelist = [];
}
