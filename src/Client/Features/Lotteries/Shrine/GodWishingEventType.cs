namespace Sixfold;

/// <summary>Those after a claim or a card carry the fields of the request.</summary>
[ForScripts]
public static class GodWishingEventType
{
    public const string GET_GOD_LIST_SUCCEED = "GET_GOD_LIST_SUCCEED";
    public const string BUY_DISCOUNT_WISH_SUCCEED = "BUY_DISCOUNT_WISH_SUCCEED";
    public const string PROC_WISH_SUCCEED = "PROC_WISH_SUCCEED";
    public const string DAY_WISH_PROC_SUCCEED = "DAY_WISH_PROC_SUCCEED";
    public const string REPLACE_WISH_SHOP_SUCCEED = "REPLACE_WISH_SHOP_SUCCEED";
    public const string DAY_WISH_PAY_SUCCEED = "DAY_WISH_PAY_SUCCEED";
    public const string DAY_WISH_CONSUME_SUCCEED = "DAY_WISH_CONSUME_SUCCEED";
}
