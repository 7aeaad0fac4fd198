/*
 * Fetches the offers of an exchange event and sends exchanges. OpenItemChangeListValue is null
 * until the first answer, then holds the latest list, set before its event goes out.
 */
namespace Sixfold;

[ForScripts]
public sealed class ItemChangeModel : RemoteModel
{
    const int Offers = 60;
    const int Exchange = 61;

    public OpenItemChangeListValue? OpenItemChangeListValue { get; private set; }

    public ItemChangeModel() : base(24)
    {
        Answer<OpenItemChangeListValue>(Offers, offers => NotifyAnObserver(ItemChangeType.ON_OPEN_ITEM_CHANGE_LIST_SUCCEED, OpenItemChangeListValue = offers));
        // The request is handed on, since its "id" tells ItemChangeController which offer was
        // taken.
        Answer<ASObject>(Exchange, (_, request) => NotifyAnObserver(ItemChangeType.ON_GET_ITEM_CHANGE_LIST_SUCCEED, request));
    }

    public void DoOpenItemChangeList(int activity_id) => Ask(Offers, new ASObject { ["activity_id"] = activity_id });

    public void DoGetItemChangeList(int activity_id, int id, int num) => Send(Exchange, new ASObject { ["activity_id"] = activity_id, ["id"] = id, ["num"] = num });
}
