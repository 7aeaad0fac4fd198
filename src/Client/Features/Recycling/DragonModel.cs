namespace Sixfold;

/// <summary>The workshop: things are taken apart, or become as they came, and what was spent on them comes back.</summary>
[ForScripts]
public sealed class DragonModel : RemoteModel
{
    /// <summary>With what came out.</summary>
    public const string SMELTED = "StartSmeltResult";

    /// <summary>What would come back is known.</summary>
    public const string PREVIEWED = "StartRecastResult";
    public const string RECAST = "IsStartRecastResult";

    public DragonModel() : base(26, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(3, reply => NotifyAnObserver(SMELTED, ObjectHelper.Get<List<ResourceValue>>(reply["reward_info"])), ActionResult.Type.LABEL);
        Answer<ASObject>(4, (reply, _) =>
        {
            (Rewards, Gold) = (ObjectHelper.Get<List<ResourceValue>>(reply["reward_info"]) ?? [], reply.Int("gold"));
            foreach (var resource in Rewards.Where(static gain => gain.bid == ResourceType.ResourceBid))
                resource.ctype = ResourceType.Resource;
            if (Item is not null)
                Rewards.Add(Item);
            NotifyAnObserver(IsStart == 0 ? PREVIEWED : RECAST, null);
        });
    }

    /// <summary>The thing that is made as it came, which is shown with what comes back. None for a hero.</summary>
    public ResourceValue? Item { private get; set; }

    /// <summary>What comes back.</summary>
    public List<ResourceValue> Rewards { get; set; } = [];

    public int Gold { get; private set; }

    /// <summary>0 before a request that only tells what would come back.</summary>
    public int IsStart { private get; set; }

    /// <summary>Scripts hear the answer.</summary>
    public void DoSmeltListRequest() => Ask(1);

    public void DoStartSmeltRequest(ASObject args) => Send(3, args);

    public void DoStartRecastRequest(ASObject args) => Send(4, args);
}
