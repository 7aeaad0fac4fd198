namespace Sixfold;

[ForScripts]
public static class ItemChangeType
{
    public const string ON_OPEN_ITEM_CHANGE_LIST_SUCCEED = "OnOpenItemChangeListSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string ON_GET_ITEM_CHANGE_LIST_SUCCEED = "OnGetItemChangeListSucceed";
}
