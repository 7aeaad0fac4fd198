namespace Sixfold;

public sealed partial class DungeonModel
{
    void Listen()
    {
        Answer<ASObject>(1, GeneralDungeonCallback, ActionResult.Type.NONE);
        Message<BattleFightValue>(2, OnFight);
        Answer<ASObject>(3, SweepNPCCallback);
        Answer<ASObject>(4, EliteCallback);
        Answer<ASObject>(6, RankListCallback);
        Answer<ASObject>(7, ChallengeNpcCallback);
        Answer<ASObject>(8, ChallengeEliteNpcCallback);
        Answer<ASObject>(10, GetStarRewardCallback);
        Answer<ASObject>(11, GetActivityDungeonCallback);
        Answer<ASObject>(12, ChallengeActivityNpcCallback);
        Answer<ASObject>(14, PreBuyFubenCallback);
        Answer<ASObject>(15, BuyFubenCallback);
        Answer<ASObject>(16, CleanQuickProcCallback);
        Answer<ASObject>(17, GetDungeonSweepDataCallback);
        Answer<ASObject>(18, AllStarChangeCallback);
        Answer<ASObject>(19, AllRewardChangeCallback, refused: _ => NotifyAnObserver(DungeonEventType.DUNGEON_COLLECT_STAR_RESULT));
        Answer<DungeonGoldBuyFightData>(20, DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_RESULT);
        Answer<ASObject>(21, ResetChallengeProcCallback);
        Answer<DungeonBattleBatchValue>(28, EliteDungeonBatchCallback, ActionResult.Type.LABEL);
    }

    /// <summary>The server tells the first chapter first, the screen shows the latest first.</summary>
    static ListCollection Reversed<T>(ASObject reply)
    {
        var list = ObjectHelper.Get<List<T>>(reply["listvo"]);
        list.Reverse();
        return new ListCollection(list);
    }

    void GeneralDungeonCallback(ASObject reply)
    {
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
    void OnFight(BattleFightValue fight)
    {
        if (fight.luckyinfo is { Length: > 0 } finds)
            mExtraReward = [.. finds.Select(ItemValue.Of)];
    }

    void SweepNPCCallback(ASObject reply, ASObject request)
    {
        var won = new FubenMopUpRewardData { difficulty = request.Int("type_army") };
        var finds = new ListCollection();
        foreach (var fight in ObjectHelper.Get<List<RewardInfoVO>>(reply["rewardinfo"]))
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
        UpdateMopUpSuccess(request.Int("npc_id"), won.difficulty);
        NotifyAnObserver(DungeonEventType.QUICK_BATTLE_REWARD_RESULT, 3);
    }

    static int Sum(RewardInfoVO fight, int resource) =>
        fight.rewardinfo.Where(thing => thing.bid == ResourceType.ResourceBid && thing.id == resource).Sum(static thing => thing.num);

    void EliteCallback(ASObject reply)
    {
        mEliteCount = [.. ObjectHelper.Get<List<int>>(reply["proc"])];
        mEliteDungeonList = Reversed<FubenEliteListVO>(reply);
        mDungeonEliteCount = mEliteDungeonList.Count;
        NotifyAnObserver(DungeonEventType.ELITE_DUNGEON_RESULT);
    }

    void RankListCallback(ASObject reply)
    {
        mSelfRankInfo = ObjectHelper.Get<FubenOrderListVO>(reply["selfinfo"]);
        var rows = ObjectHelper.Get<List<FubenOrderListVO>>(reply["listvo"]);
        rows.ForEach(static row => row.type = DungeonEventType.DUNGEON_RANK_TYPE);
        mDungeonRankListInfo = new ListCollection(rows);
        NotifyAnObserver(DungeonEventType.DUNGEON_RANK_LIST_RESULT, DungeonEventType.DUNGEON_RANK_TYPE);
    }

    void GetStarRewardCallback(ASObject reply, ASObject request)
    {
        RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["rewardvo"]));
        NotifyAnObserver(DungeonEventType.GET_DUNGEON_STAR_REWARD);
        UpdateDungeonRewardPoint(request.Int("dungeon_id"));
    }

    void GetActivityDungeonCallback(ASObject reply)
    {
        mActivityDungeonList = new ListCollection(ObjectHelper.Get<List<FubenActivityListVO>>(reply["listvo"]));
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
    }

    void PreBuyFubenCallback(ASObject reply, ASObject request)
    {
        ObjectHelper.SetValue(mFubenPreBuyData, reply);
        mFubenPreBuyData.type = request.Int("ftype");
        if (mFubenPreBuyData.has_buy >= mFubenPreBuyData.max_buy)
            LabelAlert.Show("今日副本次数已用完！");
        else
            NotifyAnObserver(DungeonEventType.GET_FUBEN_PRE_BUY);
    }

    void BuyFubenCallback(ASObject reply, ASObject request)
    {
        if (GetActivityDungeonDataByType(request.Int("ftype")) is { } group)
            group.proc++;
        LabelAlert.Show("购买成功");
        mCurBuyActivityDungeonId = 0;
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
    }

    void CleanQuickProcCallback(ASObject reply)
    {
        StopMopUpTimer();
        mDungeonSweepNPCCleanCount++;
        NotifyAnObserver(DungeonEventType.DUNGEON_TOPUP_CLEAN_RESULT);
    }

    void GetDungeonSweepDataCallback(ASObject reply)
    {
        (mDungeonSweepNPCTime, mDungeonSweepNPCCleanCount) = (reply.Int("ctime"), reply.Int("clean_time"));
        StarMopUpTimer();
    }

    void AllStarChangeCallback(ASObject reply)
    {
        TakeGifts(reply);
        NotifyAnObserver(DungeonEventType.GET_COLLECT_STAR_SUCCESS);
    }

    void AllRewardChangeCallback(ASObject reply, ASObject request)
    {
        if (XmlModel.Get<XmlCollectStar>(StarGetRewardStateAndId) is { } gift)
            RewardPopup.Show([GetResourceValue(request.Int("is_gold") < 1 ? gift.reward1 : gift.reward2)]);
        TakeGifts(reply);
        NotifyAnObserver(DungeonEventType.DUNGEON_COLLECT_STAR_RESULT);
        NotifyAnObserver(DungeonEventType.GET_COLLECT_STAR_SUCCESS);
    }

    void TakeGifts(ASObject reply) =>
        mCollectStarData = new ChangeHeroStarVO { starGetRewardStateAndId = reply.Int("has"), hasNum = reply.Int("pnum"), starId = reply.Int("star_id") };

    void ResetChallengeProcCallback(ASObject reply, ASObject request)
    {
        if (GetDungeonData(request.Int("dungeon_id"))?.Find(request.Int("npc_id")) is not { } node)
            return;
        node.fight = 0;
        mCurDungeonVO?.Find(node.npc_id)?.fight = 0;
        NotifyAnObserver(DungeonEventType.DUNGEON_GOLD_BUY_FIGHT_SUCCESS, node);
    }

    void EliteDungeonBatchCallback(DungeonBattleBatchValue won, ASObject request)
    {
        if (won.rewardinfo.Count > 0)
            RewardPopup.Show(won.rewardinfo, static _ => LevelTours.CelebrateMissed());
        UseAttempt(request.Int("dungeon_id"), isPassed: false);
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_BATTLE_BATCH_RESULT);
    }
}
