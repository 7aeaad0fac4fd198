namespace Sixfold;

/// <summary>A way to pay for a new guild.</summary>
[ForScripts]
public sealed class BuildSpendValue
{
    /// <summary>"gold" or "silver".</summary>
    public string type = "";
    public int num;
}
