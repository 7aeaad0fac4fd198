namespace Sixfold;

/// <summary>What the player's other selves earned while he was away.</summary>
[ForScripts]
public sealed class DayOfflineAwardModel : RemoteModel
{
    /// <summary>With five numbers: the row of <see cref="XmlOfflineReward"/>, nothing, the seconds that it stays, 1 if it can be claimed, 1 if more of it can be bought.</summary>
    public const string OPEN_DAY_OFFLINE_AWARD_SUCCEED = "OpenDayOfflineAwardSucceed";
    public const string GET_DAY_OFFLINE_AWARD_SUCCEED = "GetDayOfflineAwardSucceed";

    const int Show = 5;
    const int Claim = 6;

    public DayOfflineAwardModel() : base(23, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(Show, reply => NotifyAnObserver(OPEN_DAY_OFFLINE_AWARD_SUCCEED, ObjectHelper.Get<List<int>>(reply["listvo"])));
        Answer<ASObject>(Claim, _ => NotifyAnObserver(GET_DAY_OFFLINE_AWARD_SUCCEED));
    }

    public void DoOpenDayOfflineAward() => Ask(Show);

    public void DoGetDayOfflineAward() => Send(Claim);
}
