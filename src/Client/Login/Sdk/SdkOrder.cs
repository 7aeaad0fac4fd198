namespace Sixfold;

/// <summary>What a player wants to pay for.</summary>
sealed class SdkOrder
{
    public string goodsId = "";
    public string goodsName = "";
    public string goodsDesc = "";
    public string quantifier = "";
    public int count;
    public double amount;
    public double price;
    public string extrasParams = "";

    /// <summary>The game's own number of the order.</summary>
    public string cpOrderId = "";
    public string callbackUrl = "";
}
