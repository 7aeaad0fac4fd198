/*
 * Asks for the ranking and keeps the last answer. OnList stores place and list before it notifies,
 * because the event carries no data and observers read both from here.
 */
namespace Sixfold;

[ForScripts]
public sealed class AbilityRankModel : RemoteModel
{
    public AbilityRankModel() : base(2) => Answer<ASObject>(13, OnList);

    /// <summary>The player's own place.</summary>
    public int OrderNumber { get; private set; }

    public ListCollection DataProvider { get; private set; } = new();

    public void DoInitialize() => Ask(13);

    void OnList(ASObject reply)
    {
        OrderNumber = reply.Int("order_num");
        DataProvider = new ListCollection(ObjectHelper.Get<List<AbilityRankValue>>(reply["listvo"]));
        NotifyAnObserver(AbilityRankEventType.INIT_SUCCEED);
    }
}
