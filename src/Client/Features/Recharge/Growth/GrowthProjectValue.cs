namespace Sixfold;

/// <summary>Gold that comes back with the levels.</summary>
[ForScripts]
public sealed class GrowthProjectValue
{
    /// <summary>1 when it has been bought.</summary>
    public int get;

    /// <summary>The price in gold.</summary>
    public int buy;

    /// <summary>VIP level that the purchase asks for.</summary>
    public int vip;

    /// <summary>Level, gold and state: "20|300|1,30|500|0".</summary>
    public string list = "";
}
