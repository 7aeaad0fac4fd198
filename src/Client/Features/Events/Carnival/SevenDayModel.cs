/*
 * Sends the carnival's requests for info, awards and red marks, and turns their answers into
 * events. SevenDayRed keeps the latest red answer and is null until the first; an info answer is
 * not kept, only handed on with its event.
 */
namespace Sixfold;

/// <summary>The carnival of the first week.</summary>
[ForScripts]
public sealed class SevenDayModel : RemoteModel, ISevenDayModel
{
    const int Info = 7;
    const int Take = 8;
    const int Red = 9;

    public SevenDayRedVO? SevenDayRed { get; set; }

    public SevenDayModel() : base(32, ActionResult.Type.ALERT)
    {
        // Type and day are taken from the request, so a request for type 2 of day 3 gives
        // info.type 2 and info.Day 3. RowsOf in SevenDayController chooses the rows by this type.
        Answer<SevenDayInfoVO>(Info, (info, request) =>
        {
            (info.type, info.Day) = (request.Int("type"), request.Int("day"));
            NotifyAnObserver(SevenDayEventType.GET_SEVENDAYINFO_RESULT, info);
        }, ActionResult.Type.NONE, _ => NotifyAnObserver(SevenDayEventType.ENDED));
        Answer<ASObject>(Take, _ => NotifyAnObserver(SevenDayEventType.GET_SEVENDAYAWARD_RESULT));
        // The assignment is evaluated before the call, so observers already find the new value in
        // SevenDayRed.
        Answer<SevenDayRedVO>(Red, red => NotifyAnObserver(SevenDayEventType.GET_SEVENDAYRED_RESULT, SevenDayRed = red), ActionResult.Type.NONE);
    }

    public void DoGetSevenDayInfoRequest(ASObject obj) => Ask(Info, obj);

    public void DoGetSevenDayAwardRequest(ASObject obj) => Send(Take, obj);

    public void DoGetSevenDayRedRequest() => Ask(Red);
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface ISevenDayModel : IModel
{
    void DoGetSevenDayInfoRequest(ASObject obj);

    void DoGetSevenDayAwardRequest(ASObject obj);

    void DoGetSevenDayRedRequest();

    SevenDayRedVO? SevenDayRed { get; set; }
}
