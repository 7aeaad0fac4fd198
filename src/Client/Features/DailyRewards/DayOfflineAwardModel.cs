/*
 * Asks the server for the away rewards and passes the numbers in "listvo" to observers. Question
 * and callback share the pair 23, 5, so the two must change together.
 */
namespace Sixfold;

/// <summary>What the player's other selves earned while he was away.</summary>
[ForScripts]
public sealed class DayOfflineAwardModel : Model
{
    public const string OPEN_DAY_OFFLINE_AWARD_SUCCEED = "OpenDayOfflineAwardSucceed";

    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public DayOfflineAwardModel() => mSocketManager.RegisterCallback(23, 5, OnOpenDayOfflineAwardCallback, true);

    public void DoOpenDayOfflineAward() => mSocketManager.Ask(23, 5);

    void OnOpenDayOfflineAwardCallback(ASObject? reply, ASObject? request)
    {
        // A missing reply or a failed check raises no event, so observers hear only of success.
        if (reply is not null && ActionResult.Check(reply["actionResult"], alert: true))
            NotifyAnObserver(OPEN_DAY_OFFLINE_AWARD_SUCCEED, ObjectHelper.Get<List<int>>(reply["listvo"]));
    }
}
