/*
 * Sends the two requests of the half-price page, for the list and for a purchase, and passes their
 * answers on as notices.
 */
namespace Sixfold;

[ForScripts]
public sealed class WelfareGiftModel : RemoteModel
{
    public const string OPEN_SUCCEED = "OpenWelfareGiftSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string GET_SUCCEED = "GetWelfareGiftSucceed";

    const int Packs = 70;
    const int Buy = 71;

    public WelfareGiftModel() : base(24)
    {
        Answer<OpenFuLiLibaoServerListValue>(Packs, OPEN_SUCCEED);
        // The reply is dropped; observers get the request, since its id tells them which pack was
        // bought.
        Answer<ASObject>(Buy, (_, request) => NotifyAnObserver(GET_SUCCEED, request));
    }

    public void DoOpenWelfareGift(int activity_id) => Ask(Packs, new ASObject { ["activity_id"] = activity_id });

    public void DoGetWelfareGift(int activity_id, int id, int num) => Send(Buy, new ASObject { ["activity_id"] = activity_id, ["id"] = id, ["num"] = num });
}
