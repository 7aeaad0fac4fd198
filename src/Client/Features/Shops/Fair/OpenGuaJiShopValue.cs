namespace Sixfold;

/// <summary>What the fair offers now.</summary>
[ForScripts]
public sealed class OpenGuaJiShopValue
{
    public ActionResult? actionResult;
    public GuaJiShopValue shopList = new();

    /// <summary>Seconds until the next thing.</summary>
    public int ctime;

    /// <summary>Offers that are left.</summary>
    public int fnum;
    public int max;
}
