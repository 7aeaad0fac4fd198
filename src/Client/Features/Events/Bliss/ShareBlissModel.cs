/*
 * Fetches the town's goals and claims their rewards, keeping the shown goals in one collection
 * that the page reads. The first answer fills that collection in sorted order and notifies; later
 * ones only update the records in it, until someone clears it. A claim's answer shows the rewards
 * and marks the goal as claimed without asking for the list again.
 */
namespace Sixfold;

[ForScripts]
public sealed class ShareBlissModel : RemoteModel, IShareBlissModel
{
    const int Goals = 25;
    const int Claim = 26;

    public ShareBlissValue? Data { get; private set; }

    /// <summary>What can be claimed first, what was claimed last. While the page is open they keep their places.</summary>
    public ListCollection ShareBlissItemListCollection { get; } = new();

    public ShareBlissModel() : base(24)
    {
        Answer<ShareBlissValue>(Goals, OnGoals);
        Answer<ASObject>(Claim, OnClaimed);
    }

    IEnumerable<ShareBlissItemValue> Shown => ShareBlissItemListCollection.Cast<ShareBlissItemValue>();

    public void DoInitialize() => Ask(Goals);

    public void DoGetReward(int sid) => Send(Claim, new ASObject { ["sid"] = sid });

    void OnGoals(ShareBlissValue goals)
    {
        Data = goals;
        if (ShareBlissItemListCollection.Count == 0)
        {
            // States 2, 0, 1 come out as 1, 0, 2. OrderBy is stable, so goals of equal state keep
            // the order of the answer.
            foreach (var goal in goals.listInfo.OrderBy(static goal => goal.hget switch { 1 => 0, 0 => 1, _ => 2 }))
                ShareBlissItemListCollection.Add(goal);
            NotifyAnObserver(ShareBlissEventType.INIT_SUCCEED);
            return;
        }

        // Values are copied into the records already shown, so no row moves. A goal missing from
        // the answer stays as it was, and a new one is not added. ToList keeps the loop apart from
        // the collection that UpdateItem works on.
        foreach (var shown in Shown.ToList())
            if (goals.listInfo.Find(goal => goal.sid == shown.sid) is { } goal)
            {
                (shown.hget, shown.cur_num) = (goal.hget, goal.cur_num);
                ShareBlissItemListCollection.UpdateItem(shown);
            }
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]));
        // The sid is taken from the request, so the mark goes to the goal that was asked for.
        foreach (var goal in Shown.Where(goal => goal.sid == request.Int("sid")).ToList())
        {
            goal.hget = 2;
            ShareBlissItemListCollection.UpdateItem(goal);
        }
    }
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface IShareBlissModel : IModel
{
    void DoInitialize();

    void DoGetReward(int sid);

    ShareBlissValue? Data { get; }

    ListCollection ShareBlissItemListCollection { get; }
}
