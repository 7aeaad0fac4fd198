/*
 * Keeps the last list of unclaimed rewards and a flag that says it is out of date. A notice sets
 * the flag and shows the city's button; DoInitialize then asks the server, or announces the list
 * at once if it is still current. Answers to claims take entries off the local list, hide the
 * button when none remain and tell the screen, so no new list is needed after a claim.
 */
namespace Sixfold;

/// <summary>Rewards that the town keeps for the player.</summary>
[ForScripts]
public sealed class RewardCenterModel : RemoteModel, INoticed
{
    const int List = 1;
    const int Claim = 2;
    const int ClaimAll = 3;

    /// <summary>The list is out of date.</summary>
    public bool invalidate;

    ListCollection? mRewardCollection;

    public RewardCenterModel() : base(10, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(List, OnList, ActionResult.Type.NONE);
        Answer<ASObject>(Claim, OnClaimed);
        Answer<ASObject>(ClaimAll, OnAllClaimed);
    }

    void INoticed.OnNotice(string type)
    {
        if (type != "award_center")
            return;
        invalidate = true;
        ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.RewardCenter, true);
        // Asks at once only while a screen observes the list. Otherwise the flag stays set, and
        // the next DoInitialize asks.
        if (HasObserver(RewardCenterEventType.INIT_SUCCEED))
            Questions.AskAgain(DoInitialize);
    }

    /// <summary>Asks only for what isn't known yet.</summary>
    public void DoInitialize()
    {
        if (mRewardCollection is null || invalidate)
            Ask(List);
        else
            NotifyAnObserver(RewardCenterEventType.INIT_SUCCEED);
    }

    public void DoGetReward(int tid) => Send(Claim, new ASObject { ["tid"] = tid });

    public void DoGetAllReward() => Send(ClaimAll);

    public ListCollection? GetAllRewards() => mRewardCollection;

    /// <summary>Takes a grant off the list.</summary>
    public List<ResourceValue>? GetRewardByTID(int tid)
    {
        // Null when there is no list yet or no grant has this tid, so a second call with the same
        // tid also gives null.
        if (mRewardCollection?.OfType<RewardCenterValue>().FirstOrDefault(grant => grant.tid == tid) is not { } grant)
            return null;
        mRewardCollection.Remove(grant);
        return grant.rewarddata;
    }

    public void RemoveRewardByTID(int tid) => GetRewardByTID(tid);

    /// <summary>Without anything in it the city shows no button for it.</summary>
    public void CheckCount()
    {
        // A list that is null is unknown rather than empty, and one out of date may lack new
        // rewards; the button stays in both cases.
        if (mRewardCollection is { Count: 0 } && !invalidate)
            ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.RewardCenter, false);
    }

    void OnList(ASObject reply)
    {
        invalidate = false;
        mRewardCollection = new ListCollection(ObjectHelper.Get<List<RewardCenterValue>>(reply["awardList"]));
        NotifyAnObserver(RewardCenterEventType.INIT_SUCCEED);
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        // The tid is read from the request, and the rewards come from the local list before the
        // grant is dropped.
        var rewards = GetRewardByTID(request.Int("tid"));
        CheckCount();
        NotifyAnObserver(RewardCenterEventType.GET_SUCCEED, rewards);
    }

    void OnAllClaimed(ASObject reply)
    {
        mRewardCollection?.Clear();
        CheckCount();
        NotifyAnObserver(RewardCenterEventType.GET_ALL_SUCCEED);
    }
}
