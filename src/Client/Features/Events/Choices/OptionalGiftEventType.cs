namespace Sixfold;

[ForScripts]
public static class OptionalGiftEventType
{
    public const string ON_OPEN_OPTIONAL_GIFT_SUCCEED = "OnOpenOptionalGiftSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string ON_GET_OPTIONAL_GIFT_SUCCEED = "OnGetOptionalGiftSucceed";
}
