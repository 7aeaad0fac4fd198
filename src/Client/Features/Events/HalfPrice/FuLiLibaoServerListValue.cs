namespace Sixfold;

/// <summary>One pack.</summary>
[ForScripts]
public sealed class FuLiLibaoServerListValue
{
    public int id;

    /// <summary>Per cent of the full price.</summary>
    public int discount;

    /// <summary>The full price.</summary>
    public int gold;

    /// <summary>1 as long as it can be bought.</summary>
    public int buys;
    public List<ResourceValue> list = [];
}
