namespace Sixfold;

/// <summary>A timed event with steps to be reached and claimed one by one. Each has numbers and records of its own.</summary>
public abstract class LadderModel : RemoteModel
{
    /// <summary>With the steps as rows of a list.</summary>
    public const string LISTED = "GetAccPayListResult";

    /// <summary>With the row that was claimed.</summary>
    public const string CLAIMED = "GetAccPayRewardResult";

    readonly int listCommand;
    readonly int claimCommand;
    readonly string key;
    ListCollection mRows = new();

    private protected LadderModel(int module, int list, int claim, string key) : base(module, ActionResult.Type.ALERT)
    {
        (listCommand, claimCommand, this.key) = (list, claim, key);
        Answer<ASObject>(list, OnList);
        Answer<ASObject>(claim, OnClaimed);
    }

    /// <summary>What each step brings, as the server sent them.</summary>
    public List<List<ResourceValue>> Rewards { get; private set; } = [];

    /// <summary>The step that was claimed last.</summary>
    public int Index { get; private set; }

    /// <summary>Seconds until the event ends.</summary>
    public int Left { get; private set; }

    static int Event => ModelManager.GetModel<MoreActivityModel>().selectID;

    public void DoList() => Ask(listCommand, new ASObject { ["activity_id"] = Event });

    public void DoClaim(ASObject row)
    {
        Index = row.Int("index");
        Send(claimCommand, new ASObject { [key] = row.Int("val"), ["activity_id"] = Event });
    }

    private protected abstract IEnumerable<LadderStep> Read(ASObject reply);

    void OnList(ASObject reply)
    {
        var steps = Read(reply).ToList();
        (Left, Rewards) = (reply.Int("remainingTime"), steps.ConvertAll(static step => step.Rewards));
        // What can be claimed comes first, what has been last.
        var rows = steps.Select(static (step, index) => (step, Row: step.Row(index))).OrderBy(static pair => pair.step.State switch { 1 => 0, 0 => 1, _ => 2 });
        mRows = new ListCollection(rows.Select(static pair => pair.Row).ToArray());
        NotifyAnObserver(LISTED, mRows);
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        if (Index < Rewards.Count)
            RewardPopup.Show(Rewards[Index]);
        NotifyAnObserver(CLAIMED, request.Int(key));
        Mark(request.Int(key));
    }

    /// <summary>The row stays where it is until the list is asked for again.</summary>
    private protected virtual void Mark(int claimed)
    {
        foreach (var row in mRows.OfType<ASObject>().Where(row => row.Int("val") == claimed).ToList())
        {
            row["flag"] = 2;
            mRows.UpdateItem(row);
        }
    }
}
