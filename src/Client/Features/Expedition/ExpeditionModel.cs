/*
 * Keeps the last known road and carries the player's wishes to the server. An answer to 22
 * replaces Data and tells INIT_SUCCEED; a fight or a reset asks for the road anew, while a claimed
 * chest is only changed in place.
 */
namespace Sixfold;

/// <summary>The expedition: twelve line-ups of others, one behind the other, each with a chest.</summary>
[ForScripts]
public sealed class ExpeditionModel : RemoteModel, IExpeditionMoel
{
    const int emptied = 2;

    ExpeditionValue? mData;

    public ExpeditionModel() : base(4)
    {
        Answer<ExpeditionValue>(22, OnRoad);
        Message<BattleFightValue>(23, OnFight);
        Answer<ASObject>(24, OnReward);
        Answer<ASObject>(25, _ => NotifyAnObserver(ExpeditionEventType.BUY_TIMES_SUCCEED));
        Answer<ASObject>(26, _ => Refresh(ExpeditionEventType.RESET_FIGHT_SUCCEED));
    }

    public ExpeditionValue? Data => mData;

    public void DoInitialize() => Ask(22);

    /// <summary>
    /// The battle's model starts the fight; its outcome comes back here as message 23.
    /// </summary>
    public void DoFight(int floor) => ModelManager.GetModel<BattleModel>().StartExpedtionBattle(floor);

    public void DoGetReward(int floor) => Send(24, new ASObject { ["floor_id"] = floor });

    public void DoBuyTimes() => Send(25);

    public void DoResetFight() => Send(26);

    void OnRoad(ExpeditionValue road)
    {
        mData = road;
        NotifyAnObserver(ExpeditionEventType.INIT_SUCCEED);
    }

    /// <summary>The fight itself, and a refusal, are the business of the battle's model.</summary>
    void OnFight(BattleFightValue fight)
    {
        if (fight.actionResult?.result == ActionResult.OK)
            Refresh(ExpeditionEventType.FIGHT_SUCCEED);
    }

    void OnReward(ASObject reply, ASObject request)
    {
        var floor = request.Int("floor_id");
        // Emptied before the observers hear of it, as they redraw from Data. The floor is taken
        // from the request.
        Array.Find(mData?.floorinfo ?? [], node => node.floor_id == floor)?.box = emptied;
        NotifyAnObserver(ExpeditionEventType.GET_REWARD_SUCCEED, ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]));
    }

    void Refresh(string happened)
    {
        // The new road is told later by an INIT_SUCCEED of its own, so observers of this event
        // should not count on fresh Data.
        DoInitialize();
        NotifyAnObserver(happened);
    }
}
