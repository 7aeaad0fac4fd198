namespace Sixfold;

[ForScripts]
public sealed class ItemChangeModel : RemoteModel
{
    public const string OPEN_SUCCEED = "OnOpenItemChangeListSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string GET_SUCCEED = "OnGetItemChangeListSucceed";

    const int Offers = 60;
    const int Exchange = 61;

    public OpenItemChangeListValue? OpenItemChangeListValue { get; private set; }

    public ItemChangeModel() : base(24)
    {
        Answer<OpenItemChangeListValue>(Offers, offers => NotifyAnObserver(OPEN_SUCCEED, OpenItemChangeListValue = offers));
        Answer<ASObject>(Exchange, (_, request) => NotifyAnObserver(GET_SUCCEED, request));
    }

    public void DoOpenItemChangeList(int activity_id) => Ask(Offers, new ASObject { ["activity_id"] = activity_id });

    public void DoGetItemChangeList(int activity_id, int id, int num) => Send(Exchange, new ASObject { ["activity_id"] = activity_id, ["id"] = id, ["num"] = num });
}
