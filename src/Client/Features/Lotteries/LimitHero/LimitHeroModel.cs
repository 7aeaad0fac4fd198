/*
 * Keeps the state of the limited heroes and sends the requests to load it and to recruit. A load
 * replaces Data, a recruit only updates parts of it.
 */
namespace Sixfold;

/// <summary>The limited heroes.</summary>
[ForScripts]
public sealed class LimitHeroModel : RemoteModel
{
    const int Heroes = 13;
    const int Recruit = 14;

    public LimitHeroValue? Data { get; private set; }

    public LimitHeroModel() : base(24)
    {
        Answer<ASObject>(Heroes, reply =>
        {
            // Must be read before Data is replaced, or no answer would count as the first.
            var isFirst = Data is null;
            Data = ObjectHelper.Get<LimitHeroValue>(reply["listVO"]);
            NotifyAnObserver(isFirst ? LimitHeroEventType.INITIALIZE : LimitHeroEventType.UPDATE);
        });
        Answer<ASObject>(Recruit, reply =>
        {
            var now = ObjectHelper.Get<LimitHeroValue>(reply["listVO"]);
            // Only the player's figures and the ranking, which comes under its own key, are taken
            // over; the heroes, prizes and remaining time stay as loaded. Without Data, just the
            // hero is announced.
            if (Data is not null)
                (Data.my_rank, Data.my_core, Data.next_num, Data.free_time, Data.gold_cost, Data.rankListVO) =
                    (now.my_rank, now.my_core, now.next_num, now.free_time, now.gold_cost, ObjectHelper.Get<List<LimitRankValue>>(reply["rankListVO"]));
            NotifyAnObserver(LimitHeroEventType.BUY_SUCCEED, now.heroid);
        });
    }

    public void DoInitialize() => Ask(Heroes);

    /// <param name="type">1 for a free recruit, 2 for gold.</param>
    public void DoBuy(int type) => Send(Recruit, new ASObject { ["type"] = type });
}
