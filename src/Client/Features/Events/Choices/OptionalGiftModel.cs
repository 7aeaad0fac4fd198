/*
 * Fetches the gifts to choose from and sends the choice. The value starts empty rather than null,
 * and each list answer replaces the whole object; in between, OptionalGiftController changes its
 * counts in place.
 */
namespace Sixfold;

[ForScripts]
public sealed class OptionalGiftModel : RemoteModel
{
    const int Gifts = 56;
    const int Choose = 57;

    public OpenOptionalGiftValue OpenOptionalGiftValue { get; set; } = new();

    public OptionalGiftModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<OpenOptionalGiftValue>(Gifts, gifts => NotifyAnObserver(OptionalGiftEventType.ON_OPEN_OPTIONAL_GIFT_SUCCEED, OpenOptionalGiftValue = gifts));
        // The request is handed on instead of the answer, because the controller needs its "sid"
        // and "num".
        Answer<ASObject>(Choose, (_, request) => NotifyAnObserver(OptionalGiftEventType.ON_GET_OPTIONAL_GIFT_SUCCEED, request));
    }

    public void DoOpenOptionalGift(int activity_id) => Ask(Gifts, new ASObject { ["activity_id"] = activity_id });

    public void DoGetOptionalGift(int activity_id, int sid, int num) => Send(Choose, new ASObject { ["activity_id"] = activity_id, ["sid"] = sid, ["num"] = num });
}
