namespace Sixfold;

public sealed partial class DungeonModel
{
    void Listen()
    {
        Hear(1, GeneralDungeonCallback);
        Hear(2, DungeonFightNPCCallback);
        Hear(3, SweepNPCCallback);
        Hear(4, EliteCallback);
        Hear(6, RankListCallback);
        Hear(7, ChallengeNpcCallback);
        Hear(8, ChallengeEliteNpcCallback);
        Hear(10, GetStarRewardCallback);
        Hear(11, GetActivityDungeonCallback);
        Hear(12, ChallengeActivityNpcCallback);
        Hear(14, PreBuyFubenCallback);
        Hear(15, BuyFubenCallback);
        Hear(16, CleanQuickProcCallback);
        Hear(17, GetDungeonSweepDataCallback);
        Hear(18, AllStarChangeCallback);
        Hear(19, AllRewardChangeCallback);
        Hear(20, GetChallengeProcCallback);
        Hear(21, ResetChallengeProcCallback);
        Hear(28, EliteDungeonBatchCallback);
    }

    void Hear(int command, SocketCallback callback) => mSocketManager.RegisterCallback(Module, command, callback, isShowConnecting: true);

    static bool IsFine(ASObject? reply) => ActionResult.Check(reply, alert: true);

    /// <summary>The server tells the first chapter first, the screen shows the latest first.</summary>
    static ListCollection Reversed<T>(ASObject reply)
    {
        var list = ObjectHelper.Get<List<T>>(reply["listvo"]);
        list.Reverse();
        return new ListCollection(list);
    }

    void GeneralDungeonCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null || !ActionResult.Check(reply, alert: false))
            return;
        mGeneralDungeonList = Reversed<FubenDungeonListVO>(reply);
        mGeneralCount = mGeneralDungeonList.Count;
        foreach (var chapter in Chapters)
            chapter.CheckBoxes();
        mDungeonSweepNPCTime = reply.Int("ctime");
        StarMopUpTimer();
        mDungeonSweepNPCCleanCount = reply.Int("clean_time");
        mCurDungeonAllStar = GetCurStarCount();
        if (mCurDungeonAllStar >= StarsForGifts)
            DoDungeonCollectStar();
        NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_RESULT, true);
    }

    /// <summary>The fight itself is the business of the battle's model.</summary>
    void DungeonFightNPCCallback(ASObject? reply, ASObject? request)
    {
        if ((reply?.GetValueOrDefault("data") as BattleFightValue)?.luckyinfo is { Length: > 0 } finds)
            mExtraReward = [.. finds.Select(ItemValue.Of)];
    }

    void SweepNPCCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        var won = new FubenMopUpRewardData { difficulty = request!.Int("type_army") };
        var finds = new ListCollection();
        foreach (var fight in ObjectHelper.Get<List<RewardInfoVO>>(reply!["rewardinfo"]))
        {
            won.silverNum += Sum(fight, MajorType.Silver);
            won.soulNum += Sum(fight, MajorType.HeroSoul);
            won.expNum += Sum(fight, MajorType.Experience);
            foreach (var thing in fight.spoils)
                Merge(won.itemList, thing);
            foreach (var thing in fight.luckyinfo)
                Merge(finds, thing);
        }

        mMopUpReward = won;
        mExtraReward = finds.Count > 0 ? [.. finds.Cast<ItemValue>()] : null;
        UpdateMopUpSuccess(request!.Int("npc_id"), won.difficulty);
        NotifyAnObserver(DungeonEventType.QUICK_BATTLE_REWARD_RESULT, 3);
    }

    static int Sum(RewardInfoVO fight, int resource) =>
        fight.rewardinfo.Where(thing => thing.bid == ResourceType.ResourceBid && thing.id == resource).Sum(static thing => thing.num);

    void EliteCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mEliteCount = [.. ObjectHelper.Get<List<int>>(reply!["proc"])];
        mEliteDungeonList = Reversed<FubenEliteListVO>(reply);
        mDungeonEliteCount = mEliteDungeonList.Count;
        NotifyAnObserver(DungeonEventType.ELITE_DUNGEON_RESULT);
    }

    void RankListCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mSelfRankInfo = ObjectHelper.Get<FubenOrderListVO>(reply!["selfinfo"]);
        var rows = ObjectHelper.Get<List<FubenOrderListVO>>(reply["listvo"]);
        rows.ForEach(static row => row.type = DungeonEventType.DUNGEON_RANK_TYPE);
        mDungeonRankListInfo = new ListCollection(rows);
        NotifyAnObserver(DungeonEventType.DUNGEON_RANK_LIST_RESULT, DungeonEventType.DUNGEON_RANK_TYPE);
    }

    void GetStarRewardCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply!["rewardvo"]));
        NotifyAnObserver(DungeonEventType.GET_DUNGEON_STAR_REWARD);
        UpdateDungeonRewardPoint(request!.Int("dungeon_id"));
    }

    void GetActivityDungeonCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mActivityDungeonList = new ListCollection(ObjectHelper.Get<List<FubenActivityListVO>>(reply!["listvo"]));
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
    }

    void PreBuyFubenCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        ObjectHelper.SetValue(mFubenPreBuyData, reply!);
        mFubenPreBuyData.type = request!.Int("ftype");
        if (mFubenPreBuyData.has_buy >= mFubenPreBuyData.max_buy)
            LabelAlert.Show("今日副本次数已用完！");
        else
            NotifyAnObserver(DungeonEventType.GET_FUBEN_PRE_BUY);
    }

    void BuyFubenCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        if (GetActivityDungeonDataByType(request!.Int("ftype")) is { } group)
            group.proc++;
        LabelAlert.Show("购买成功");
        mCurBuyActivityDungeonId = 0;
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
    }

    void CleanQuickProcCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mDungeonSweepNPCTime = 0;
        mDungeonSweepNPCCleanCount++;
        NotifyAnObserver(DungeonEventType.DUNGEON_TOPUP_CLEAN_RESULT);
    }

    void GetDungeonSweepDataCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        (mDungeonSweepNPCTime, mDungeonSweepNPCCleanCount) = (reply!.Int("ctime"), reply!.Int("clean_time"));
    }

    void AllStarChangeCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        TakeGifts(reply!);
        NotifyAnObserver(DungeonEventType.GET_COLLECT_STAR_SUCCESS);
    }

    void AllRewardChangeCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
        {
            NotifyAnObserver(DungeonEventType.DUNGEON_COLLECT_STAR_RESULT);
            return;
        }

        if (XmlModel.Get<XmlCollectStar>(StarGetRewardStateAndId) is { } gift)
            RewardPopup.Show([GetResourceValue(request!.Int("is_gold") < 1 ? gift.reward1 : gift.reward2)]);
        TakeGifts(reply!);
        NotifyAnObserver(DungeonEventType.DUNGEON_COLLECT_STAR_RESULT);
        NotifyAnObserver(DungeonEventType.GET_COLLECT_STAR_SUCCESS);
    }

    void TakeGifts(ASObject reply) =>
        mCollectStarData = new ChangeHeroStarVO { starGetRewardStateAndId = reply.Int("has"), hasNum = reply.Int("pnum"), starId = reply.Int("star_id") };

    void GetChallengeProcCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        NotifyAnObserver(DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_RESULT, new DungeonGoldBuyFightData { num = reply!.Int("num"), gold = reply!.Int("gold"), proc_count = reply!.Int("proc_count") });
    }

    void ResetChallengeProcCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply) || GetDungeonData(request!.Int("dungeon_id"))?.Find(request!.Int("npc_id")) is not { } node)
            return;
        node.fight = 0;
        mCurDungeonVO?.Find(node.npc_id)?.fight = 0;
        NotifyAnObserver(DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_SUCCESS, node);
    }

    void EliteDungeonBatchCallback(ASObject? reply, ASObject? request)
    {
        if (reply is null)
            return;
        var won = ObjectHelper.Get<DungeonBattleBatchValue>(reply);
        if (!ActionResult.Check(won.actionResult, alert: false, label: true))
            return;
        if (won.rewardinfo.Count > 0)
            RewardPopup.Show(won.rewardinfo);
        UseAttempt(request!.Int("dungeon_id"), isPassed: false);
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_BATTLE_BATCH_RESULT);
    }
}
