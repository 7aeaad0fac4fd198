namespace Sixfold;

/// <summary>Events of <see cref="ExploreModel"/>, and what its views tell the screen around them.</summary>
[ForScripts]
public static class ExploreEventType
{
    public const string OPEN_SHOP_SUCCEED = "OpenShopSucceed";
    public const string EXCHANGE_SUCCEED = "ExchangeSucceed";
    public const string EXCHANGE_FAILED = "EXCHANGE_FAILED";
    public const string CLICK_EXCHANGE = "ClickExchange";
}
