/*
 * Event names of the limited offers: GET_LIMIT_SHOP_SUCCEED carries the offer itself,
 * BUY_SHOP_GOODS_SUCCEED only the type that was bought.
 */
namespace Sixfold;

[ForScripts]
public static class LimitShopEventType
{
    public const string GET_LIMIT_SHOP_SUCCEED = "GetLimitShopSucceed";
    public const string BUY_SHOP_GOODS_SUCCEED = "BuyShopGoodsSucceed";
    public const string CLICK_LIMIT_SHOP_GOODS_ITEM = "ClickLimitShopGoodsItem";
}
