namespace Sixfold;

[ForScripts]
public static class SpecialMonthCardType
{
    public const string ON_OPEN_SPECIAL_MONTH_CARD_SUCCEED = "OnOpenSpecialMonthCardSucceed";

    /// <summary>With the request.</summary>
    public const string ON_GET_SPECIAL_MONTH_CARD_SUCCEED = "OnGetSpecialMonthCardSucceed";

    public const string ON_BUY_SPECIAL_MONTH_CARD_SUCCEED = "OnBuySpecialMonthCardSucceed";

    /// <summary>For scripts, once: nothing is left to claim.</summary>
    public const string ON_SET_SPECIAL_MONTH_CARD_REDDOT = "SpecialMonthCardRedDot";
}
