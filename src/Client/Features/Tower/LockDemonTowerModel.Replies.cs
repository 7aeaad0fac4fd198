/*
 * Takes the server's answers and pushes for the tower, writes them into the model's shared state
 * and then tells the observers. Listen ties each command number to its handler, matching the Ask
 * and Send calls of the model's other half. Several handlers change the state by themselves first,
 * and some then ask for the whole list, whose answer in OnTower overwrites it.
 */
namespace Sixfold;

public sealed partial class LockDemonTowerModel
{
    /// <summary>
    /// The constructor calls it, so the handlers are in place before anything is asked.
    /// DoResetTower sends 2, for instance, and OnReset gets the answer.
    /// </summary>
    void Listen()
    {
        Answer<ASObject>(1, OnTower, ActionResult.Type.NONE);
        Answer<ASObject>(2, OnReset);
        Answer<ASObject>(4, OnSwept);
        Answer<ASObject>(5, OnRanking);
        Answer<ASObject>(6, OnFightBought);
        Answer<ASObject>(7, OnSweepStopped, ActionResult.Type.NONE);
        Hear<VipPreBuyData>(8, OnResetOffered);
        Answer<ASObject>(9, OnResetBought);
        Answer<ASObject>(10, OnFloorReward);
        Hear<ASObject>(103, OnSweep, of: 100);
    }

    void OnTower(ASObject reply)
    {
        // The test below needs the old cur and max, so it comes before they are overwritten. With
        // cur 5 and max 9 an unasked answer leaves 5; with cur 10 the server's floor is taken.
        var tower = mLockDemonTowerData;
        // Who looks at a lower floor stays there when the game asks by itself.
        var isLower = SocketManager.IsUnasked && tower.cur > 0 && tower.cur <= tower.max;
        (tower.cur, tower.max, tower.reset_num, tower.num) = (isLower ? tower.cur : reply.Int("cur"), reply.Int("max"), reply.Int("reset_num"), reply.Int("num"));
        (tower.gold, tower.status, tower.left_time) = (reply.Int("gold"), reply.Int("status"), reply.Int("left_time"));
        // Cleared floors are first all set to Waiting, and only then the taken ones marked. The
        // other way round, taken rewards would look unclaimed again.
        foreach (var reward in mSpecialRewards.Values)
            reward.status = reward.floor > tower.max ? 0 : TowerSpecialRewardData.Waiting;
        foreach (var floor in ObjectHelper.Get<List<int>>(reply["flooreward"]))
            mSpecialRewards.GetValueOrDefault(floor)?.status = TowerSpecialRewardData.Taken;
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        // With no reset left, the offer to buy one is fetched; OnResetOffered gets it.
        if (tower.reset_num < 1)
            DoPreBuyTower();
        MarkReset();
    }

    void OnReset(ASObject reply)
    {
        // Puts the player on floor 1 with 5 sweeps and one reset less, never below 0, until the
        // list asked for at the end arrives.
        var tower = mLockDemonTowerData;
        (tower.cur, tower.reset_num, tower.num) = (1, Math.Max(tower.reset_num - 1, 0), SweepsEach);
        MarkReset();
        NotifyAnObserver(LockDemonTowerEventType.RESET_TOWER_SUCCESS);
        // Who has climbed doesn't begin below again, where a sweep brings less.
        DoGetTowerList();
    }

    void OnSwept(ASObject reply)
    {
        mLockDemonTowerData.num = Math.Max(mLockDemonTowerData.num - 1, 0);
        NotifyAnObserver(LockDemonTowerEventType.WIPE_OUT_TOWER_SUCCESS, Winnings(reply));
    }

    void OnSweep(ASObject push)
    {
        var tower = mLockDemonTowerData;
        (tower.cur, tower.left_time, tower.status) = (push.Int("cur"), push.Int("etime"), push.Int("status"));
        // The sweep is over, and cur moves on to the next floor: a pushed 12 becomes 13.
        if (tower.status < 1)
        {
            tower.cur++;
            // No message during a battle.
            if (!ModelManager.GetModel<BattleModel>().IsBattle)
                LabelAlert.Show("镇妖塔扫荡完成");
        }

        NotifyAnObserver(LockDemonTowerEventType.WIPE_OUT_TOWER_SUCCESS);
    }

    void OnRanking(ASObject reply)
    {
        mSelfRankInfo = ObjectHelper.Get<TowerOrderVO>(reply["selfinfo"]);
        var rows = ObjectHelper.Get<List<TowerOrderVO>>(reply["orderlist"]);
        // The rows are marked before they go into the collection that views read.
        rows.ForEach(static row => row.type = LockDemonTowerEventType.TOWER_RANK_TYPE);
        mTowerRankListInfo = new ListCollection(rows);
        NotifyAnObserver(LockDemonTowerEventType.TOWER_RANK_LIST_RESULT, LockDemonTowerEventType.TOWER_RANK_TYPE);
    }

    void OnFightBought(ASObject reply)
    {
        // A bought fight counts only when none is left; otherwise the number stays and an alert
        // comes up.
        if (mLockDemonTowerData.num < 1)
            mLockDemonTowerData.num++;
        else
            Alert.Show("购买挑战次数异常！");
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
    }

    void OnSweepStopped(ASObject reply, ASObject request)
    {
        (mLockDemonTowerData.status, mLockDemonTowerData.left_time) = (0, 0);
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        // The request holds the floor where the sweep was stopped. Begun at 3 and stopped at 7, it
        // tells of rewards; begun and stopped at 7, it returns and leaves curMopUp alone.
        if (curMopUp >= request.Int("cur"))
            return;
        curMopUp = 0;
        LabelAlert.Show("奖励将发放至奖励中心，请前往领取！");
    }

    void OnResetOffered(VipPreBuyData offer)
    {
        mTowerPreBuyData = offer;
        offer.type = towerOffer;
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_PRE_BUY);
    }

    /// <summary>It is used at once, unless another one came in meanwhile, as at midnight.</summary>
    void OnResetBought(ASObject reply)
    {
        if (mLockDemonTowerData.reset_num < 1)
        {
            // From 0 to 1, so that MarkReset sets the mark until OnReset takes the reset away
            // again.
            mLockDemonTowerData.reset_num++;
            DoResetTower();
            MarkReset();
        }
        else
        {
            // A reset is there already, so the server is asked for the count.
            DoGetTowerList();
        }

        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        LabelAlert.Show("购买成功！");
    }

    void OnFloorReward(ASObject reply, ASObject request)
    {
        var won = Winnings(reply);
        // The floor is taken from the request, so that observers know which reward was won.
        won.floor = request.Int("floor");
        NotifyAnObserver(LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD_SUCCESS, won);
    }

    /// <summary>
    /// Joins rewardinfo and spoils into one list, in that order, for sweeps and floor rewards
    /// alike.
    /// </summary>
    static TowerMopupRewardData Winnings(ASObject reply) => new()
    {
        reward = [.. ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]), .. ObjectHelper.Get<List<ResourceValue>>(reply["spoils"])],
        silver = reply.Long("silver"),
        hero_soul = reply.Int("hero_soul"),
    };

    /// <summary>
    /// Has to be called after each change of reset_num, or the user's mark falls behind.
    /// </summary>
    void MarkReset() => GlobalModel.GetUser().SetMark(Marks.TowerResets, mLockDemonTowerData.reset_num > 0 ? 1 : 0);
}
