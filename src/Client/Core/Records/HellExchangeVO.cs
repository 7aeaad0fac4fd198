namespace Sixfold;

/// <summary>What the server says of one row of the exchange.</summary>
[ForScripts]
public sealed class HellExchangeVO
{
    public int exid;
    public int times;
}
