namespace Sixfold;

/// <summary>A row of a sell list, as it tells of its tick.</summary>
[ForScripts]
public sealed class SellItemValue
{
    public bool value;
    public int itid;
    public long num;
    public long sellPrice;
    public int sellType;
}
