/*
 * Sends the festival's requests for info, awards and red marks, and raises an event for each
 * answer. InfoVo and SevenDayRed keep the latest answers and are null until the first.
 * FestivalSeason and FestivalActivityController read InfoVo for the pictures and the currency, so
 * it has to be current before observers run.
 */
namespace Sixfold;

/// <summary>The town's festival.</summary>
[ForScripts]
public sealed class FestivalActivityModel : RemoteModel, IFestivalActivityModel
{
    const int Info = 42;
    const int Take = 43;
    const int Red = 44;

    public SevenDayRedVO? SevenDayRed { get; set; }

    public FestivalActivityInfoVO? InfoVo { get; set; }

    public FestivalActivityModel() : base(24)
    {
        // Type and day are taken from the request, and trueDay gets the same number as Day; the
        // controller picks the rows by this type.
        Answer<FestivalActivityInfoVO>(Info, (info, request) =>
        {
            (info.type, info.Day, info.trueDay) = (request.Int("type"), request.Int("day"), request.Int("day"));
            // The assignment is evaluated before the call, so InfoVo is already the new one when
            // observers run.
            NotifyAnObserver(FestivalActivityEventType.GET_SEVEN_DAY_INFO_RESULT, InfoVo = info);
        }, ActionResult.Type.NONE, _ => NotifyAnObserver(SevenDayEventType.ENDED));
        Answer<ASObject>(Take, _ => NotifyAnObserver(FestivalActivityEventType.GET_SEVEN_FESTIVAL_AWARD_RESULT));
        Answer<SevenDayRedVO>(Red, red => NotifyAnObserver(FestivalActivityEventType.GET_SEVEN_FESTIVAL_RED_RESULT, SevenDayRed = red), ActionResult.Type.NONE);
    }

    public void DoGetSevenDayInfoRequest(ASObject obj) => Ask(Info, obj);

    public void DoGetSevenFestivalAwardRequest(ASObject obj) => Send(Take, obj);

    public void DoGetSevenFestivalRedRequest() => Ask(Red);
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface IFestivalActivityModel : IModel
{
    void DoGetSevenDayInfoRequest(ASObject obj);

    void DoGetSevenFestivalAwardRequest(ASObject obj);

    void DoGetSevenFestivalRedRequest();

    SevenDayRedVO? SevenDayRed { get; set; }
}
