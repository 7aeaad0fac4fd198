namespace Sixfold;

/// <summary>A timed event with steps to be reached and claimed one by one. Each has numbers and records of its own.</summary>
public abstract class LadderModel : RemoteModel
{
    readonly int listCommand;
    readonly int claimCommand;
    readonly string key;

    /// <param name="name">As scripts know its events.</param>
    private protected LadderModel(int module, int list, int claim, string key, string name) : base(module, ActionResult.Type.ALERT)
    {
        (listCommand, claimCommand, this.key) = (list, claim, key);
        (Listed, Claimed) = ($"Get{name}ListResult", $"Get{name}RewardResult");
        Answer<ASObject>(list, OnList);
        Answer<ASObject>(claim, OnClaimed);
    }

    /// <summary>Raised with the record of the server's answer.</summary>
    public string Listed { get; }

    /// <summary>Raised with the step that was claimed.</summary>
    public string Claimed { get; }

    /// <summary>What each step brings, as the server sent them.</summary>
    [ForScripts]
    public List<List<ResourceValue>> Rewards { get; set; } = [];

    /// <summary>The place of the step that was claimed last.</summary>
    [ForScripts]
    public int Index { get; set; }

    /// <summary>The steps as the page shows them.</summary>
    public ListCollection Rows { get; private set; } = new();

    /// <summary>Seconds until the event ends.</summary>
    public int Left { get; private set; }

    /// <summary>What names the event.</summary>
    private protected virtual ASObject Args => new() { ["activity_id"] = ModelManager.GetModel<MoreActivityModel>().selectID };

    public void DoList() => List(Args);

    public void DoClaim(ASObject row)
    {
        Index = row.Int("index");
        var args = Args;
        args[key] = row.Int("val");
        Claim(args);
    }

    // Scripts ask for both by a name of each ladder's own.
    private protected void List(ASObject args) => Ask(listCommand, args);

    private protected void Claim(ASObject args) => Send(claimCommand, args);

    private protected abstract LadderList Read(ASObject reply);

    void OnList(ASObject reply)
    {
        var ladder = Read(reply);
        var steps = ladder.Steps.ToList();
        (Left, Rewards) = (ladder.Left, steps.ConvertAll(static step => step.Rewards));
        // What can be claimed comes first, what has been last.
        var rows = steps.Select(static (step, index) => (step, Row: step.Row(index))).OrderBy(static pair => pair.step.State switch { 1 => 0, 0 => 1, _ => 2 });
        Rows = new ListCollection(rows.Select(static pair => pair.Row).ToArray());
        NotifyAnObserver(Listed, ladder.Record);
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        if (Index < Rewards.Count)
            RewardPopup.Show(Rewards[Index]);
        NotifyAnObserver(Claimed, request.Int(key));
        Mark(request.Int(key));
    }

    /// <summary>The row stays where it is until the list is asked for again.</summary>
    private protected virtual void Mark(int claimed)
    {
        foreach (var row in Rows.OfType<ASObject>().Where(row => row.Int("val") == claimed).ToList())
        {
            row["flag"] = 2;
            Rows.UpdateItem(row);
        }
    }
}
