/*
 * Asks for the next step, remembers its reward and announces it. A claim that succeeds shows the
 * remembered reward, then either asks for the following step or announces the end.
 */
namespace Sixfold;

/// <summary>A chain of rewards for staying in the game.</summary>
[ForScripts]
public sealed class OnlineRewardModel : RemoteModel
{
    public const string LIST_RESULT = "GetOnlineAwardListResult";

    /// <summary>The last one was taken.</summary>
    public const string GIVE_RESULT = "GetOnlineAwardGiveResult";

    const int Next = 1;
    const int Claim = 2;

    List<ResourceValue> mReward = [];

    public OnlineRewardModel() : base(23, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(Next, reply =>
        {
            var step = ObjectHelper.Get<OnlineRewardVO>(reply["awardList"]);
            // Kept because a claim is handled with the id of its request alone, while the popup
            // needs the reward.
            mReward = step.online_award;
            NotifyAnObserver(LIST_RESULT, step);
        });
        Answer<ASObject>(Claim, (_, request) => OnClaimed(request.Int("id")));
    }

    public void DoGetOnlineAwardListRequest() => Ask(Next);

    public void DoGetOnlineAwardGiveRequest(ASObject args) => Send(Claim, args);

    void OnClaimed(int id)
    {
        RewardPopup.Show(mReward);
        // Takes the ids to run from 1 to the row count: of 5 rows, claiming 4 asks for the next
        // step, claiming 5 ends the chain.
        if (id < XmlModel.GetAll<XmlOnlineReward>().Count)
            DoGetOnlineAwardListRequest();
        else
            NotifyAnObserver(GIVE_RESULT);
        NavigationHelper.RemoveFlag(ModuleName.OnlineReward);
    }
}
