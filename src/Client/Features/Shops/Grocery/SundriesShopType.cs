/*
 * Event names of the grocery: its model announces a loaded shop with INIT_SUCCEED.
 */
namespace Sixfold;

[ForScripts]
public static class SundriesShopType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string BUY_SHOP_GOODS = "BuyShopGoods";
}
