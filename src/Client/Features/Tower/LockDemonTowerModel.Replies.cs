namespace Sixfold;

public sealed partial class LockDemonTowerModel
{
    void Listen()
    {
        Hear(1, GetTowerListCallback);
        Hear(2, ResetTowerCallback);
        Hear(4, WipeOutTowerCallback);
        Hear(5, RankListCallback);
        Hear(6, BuyChallengeCallback);
        Hear(7, StopWipeCallback);
        Hear(8, PreBuyTowerCallback);
        Hear(9, BuyTowerResetCallback);
        Hear(10, GetFloorRewardCallback);
        mSocketManager.RegisterCallback(100, 103, WipeOutTowerPushCallback);
    }

    void Hear(int command, SocketCallback callback) => mSocketManager.RegisterCallback(module, command, callback, isShowConnecting: true);

    static bool IsFine(ASObject? reply) => reply is not null && ActionResult.CheckPlain(reply, ActionResult.Type.ALERT);

    static bool IsPaid(ASObject? reply) => ActionResult.Check(reply, alert: true);

    void GetTowerListCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null || reply.Int("result") != ActionResult.OK)
        {
            Logger.Log("当前镇妖塔的界面数据返回异常！");
            return;
        }

        var tower = mLockDemonTowerData;
        (tower.cur, tower.max, tower.reset_num, tower.num) = (reply.Int("cur"), reply.Int("max"), reply.Int("reset_num"), reply.Int("num"));
        (tower.gold, tower.status, tower.left_time) = (reply.Int("gold"), reply.Int("status"), reply.Int("left_time"));
        foreach (var reward in mSpecialRewards.Values)
            reward.status = reward.floor > tower.max ? 0 : TowerSpecialRewardData.Waiting;
        foreach (var floor in ObjectHelper.Get<List<int>>(reply["flooreward"]))
            mSpecialRewards.GetValueOrDefault(floor)?.status = TowerSpecialRewardData.Taken;
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        if (tower.reset_num < 1)
            DoPreBuyTower();
        MarkReset();
    }

    void ResetTowerCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        var tower = mLockDemonTowerData;
        (tower.cur, tower.reset_num, tower.num) = (1, Math.Max(tower.reset_num - 1, 0), sweepsEach);
        MarkReset();
        NotifyAnObserver(LockDemonTowerEventType.RESET_TOWER_SUCCESS);
    }

    void WipeOutTowerCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mLockDemonTowerData.num = Math.Max(mLockDemonTowerData.num - 1, 0);
        NotifyAnObserver(LockDemonTowerEventType.WIPE_OUT_TOWER_SUCCESS, Winnings(reply!));
    }

    void WipeOutTowerPushCallback(ASObject? push, ASObject? request)
    {
        if (push is null)
            return;
        var tower = mLockDemonTowerData;
        (tower.cur, tower.left_time, tower.status) = (push.Int("cur"), push.Int("etime"), push.Int("status"));
        if (tower.status < 1)
        {
            tower.cur++;
            if (!ModelManager.GetModel<BattleModel>().IsBattle)
                LabelAlert.Show("镇妖塔扫荡完成");
        }

        NotifyAnObserver(LockDemonTowerEventType.WIPE_OUT_TOWER_SUCCESS);
    }

    void RankListCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mSelfRankInfo = ObjectHelper.Get<TowerOrderVO>(reply!["selfinfo"]);
        var rows = ObjectHelper.Get<List<TowerOrderVO>>(reply["orderlist"]);
        rows.ForEach(static row => row.type = LockDemonTowerEventType.TOWER_RANK_TYPE);
        mTowerRankListInfo = new ListCollection(rows);
        NotifyAnObserver(LockDemonTowerEventType.TOWER_RANK_LIST_RESULT, LockDemonTowerEventType.TOWER_RANK_TYPE);
    }

    void BuyChallengeCallback(ASObject? reply, ASObject? request)
    {
        if (!IsPaid(reply))
            return;
        if (mLockDemonTowerData.num < 1)
            mLockDemonTowerData.num++;
        else
            Alert.Show("购买挑战次数异常！");
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
    }

    void StopWipeCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null || reply.Int("result") != ActionResult.OK)
        {
            Logger.Log("停止扫荡数据返回异常！");
            return;
        }

        (mLockDemonTowerData.status, mLockDemonTowerData.left_time) = (0, 0);
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        if (curMopUp >= request!.Int("cur"))
            return;
        curMopUp = 0;
        LabelAlert.Show("奖励将发放至奖励中心，请前往领取！");
    }

    void PreBuyTowerCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null)
            return;
        mTowerPreBuyData.type = 5;
        (mTowerPreBuyData.gold, mTowerPreBuyData.has_buy) = (reply.Int("gold"), reply.Int("has_buy"));
        (mTowerPreBuyData.vip_lv, mTowerPreBuyData.max_buy) = (reply.Int("vip_lv"), reply.Int("max_buy"));
        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_PRE_BUY);
    }

    /// <summary>It is used at once, unless another one came in meanwhile, as at midnight.</summary>
    void BuyTowerResetCallback(ASObject? reply, ASObject? request)
    {
        if (!IsPaid(reply))
            return;
        if (mLockDemonTowerData.reset_num < 1)
        {
            mLockDemonTowerData.reset_num++;
            DoResetTower();
            MarkReset();
        }
        else
        {
            DoGetTowerList();
        }

        NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);
        LabelAlert.Show("购买成功！");
    }

    void GetFloorRewardCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        var won = Winnings(reply!);
        won.floor = request!.Int("floor");
        NotifyAnObserver(LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD_SUCCESS, won);
    }

    static TowerMopupRewardData Winnings(ASObject reply) => new()
    {
        reward = [.. ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]), .. ObjectHelper.Get<List<ResourceValue>>(reply["spoils"])],
        silver = reply.Long("silver"),
        hero_soul = reply.Int("hero_soul"),
    };

    void MarkReset() => GlobalModel.GetUser().SetMark(Marks.TowerResets, mLockDemonTowerData.reset_num > 0 ? 1 : 0);
}
