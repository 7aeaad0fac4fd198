namespace Sixfold;

/// <summary>The cup game: what lies under the cups, and the day's pick.</summary>
[ForScripts]
public sealed class CupPlayModel : RemoteModel, ICupPlayModel
{
    const int Rewards = 40;
    const int Pick = 41;

    public CupPlayModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<CupPlayInfoVO>(Rewards, CupPlayEventType.OPEN_CUP_INFO_RESULT);
        Answer<ASObject>(Pick, reply => NotifyAnObserver(CupPlayEventType.GET_CUP_REWARD_RESULT, ObjectHelper.Get<ResourceValue>(reply["reward"])));
    }

    public void DoOpenCupInfoRequest() => Ask(Rewards);

    public void DoGetCupRewardRequest() => Send(Pick);
}
