/*
 * Sends the requests for the away reward and turns each reply into an event. The state reply
 * passes on its list of numbers; the claim reply carries nothing, so a listener must ask for the
 * state again.
 */
namespace Sixfold;

/// <summary>What the player's other selves earned while he was away.</summary>
[ForScripts]
public sealed class DayOfflineAwardModel : RemoteModel
{
    const int Show = 5;
    const int Claim = 6;

    public DayOfflineAwardModel() : base(23, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(Show, reply => NotifyAnObserver(DayOfflineAwardTypeEvent.OPEN_DAY_OFFLINE_AWARD_SUCCEED, ObjectHelper.Get<List<int>>(reply["listvo"])));
        Answer<ASObject>(Claim, _ => NotifyAnObserver(DayOfflineAwardTypeEvent.GET_DAY_OFFLINE_AWARD_SUCCEED));
    }

    public void DoOpenDayOfflineAward() => Ask(Show);

    public void DoGetDayOfflineAward() => Send(Claim);
}
