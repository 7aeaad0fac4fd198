namespace Sixfold;

/// <summary>The expedition: twelve line-ups of others, one behind the other, each with a chest.</summary>
[ForScripts]
public sealed class ExpeditionModel : Model, IExpeditionMoel
{
    const int module = 4;
    const int emptied = 2;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    ExpeditionValue? mData;

    public ExpeditionModel()
    {
        mSocketManager.RegisterProtocol(module, 23, typeof(BattleFightValue));
        Hear(22, InitializeCallback);
        Hear(23, FightCallback);
        Hear(24, GetRewardCallback);
        Hear(25, BuyTimesCallback);
        Hear(26, ResetFightCallback);
    }

    public ExpeditionValue? Data => mData;

    public void DoInitialize() => mSocketManager.Ask(module, 22);

    public void DoFight(int floor) => ModelManager.GetModel<BattleModel>().StartExpedtionBattle(floor);

    public void DoGetReward(int floor) => mSocketManager.PushMessage(module, 24, new ASObject { ["floor_id"] = floor });

    public void DoBuyTimes() => mSocketManager.PushMessage(module, 25);

    public void DoResetFight() => mSocketManager.PushMessage(module, 26);

    void Hear(int command, SocketCallback callback) => mSocketManager.RegisterCallback(module, command, callback, isShowConnecting: true);

    static bool IsFine(ASObject? reply) => ActionResult.Check(reply, ActionResult.Type.LABEL);

    void InitializeCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mData = ObjectHelper.Get<ExpeditionValue>(reply);
        NotifyAnObserver(ExpeditionEventType.INIT_SUCCEED);
    }

    /// <summary>The fight itself, and a refusal, are the business of the battle's model.</summary>
    void FightCallback(ASObject? reply, ASObject? request)
    {
        if ((reply?["data"] as BattleFightValue)?.actionResult?.result != ActionResult.OK)
            return;
        DoInitialize();
        NotifyAnObserver(ExpeditionEventType.FIGHT_SUCCEED);
    }

    void GetRewardCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        var floor = request!.Int("floor_id");
        Array.Find(mData?.floorinfo ?? [], node => node.floor_id == floor)?.box = emptied;
        NotifyAnObserver(ExpeditionEventType.GET_REWARD_SUCCEED, ObjectHelper.Get<List<ResourceValue>>(reply!["rewardinfo"]));
    }

    void BuyTimesCallback(ASObject? reply, ASObject? request)
    {
        if (IsFine(reply))
            NotifyAnObserver(ExpeditionEventType.BUY_TIMES_SUCCEED);
    }

    void ResetFightCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        DoInitialize();
        NotifyAnObserver(ExpeditionEventType.RESET_FIGHT_SUCCEED);
    }
}
