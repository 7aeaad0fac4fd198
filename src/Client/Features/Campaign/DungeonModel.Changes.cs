namespace Sixfold;

public sealed partial class DungeonModel
{
    /// <summary>A place was beaten: its star, its boxes, and what lies behind it.</summary>
    public void UpdateFightSuccess()
    {
        if (mCurDungeonVO is not { } chapter)
            return;
        var row = XmlModel.Get<XmlStronghold>(mCurFightNpcId);
        if (row is not null && chapter.Find(mCurFightNpcId) is { } node)
        {
            if (node.is_beat < 1)
                Discover(node, row);
            if (node.degree < mCurDegree)
                Star(chapter, node);
            if (node.fight < row.fight_times)
                node.fight++;
            if (mCurDungeonAllStar == StarsForGifts)
                DoDungeonCollectStar();
        }

        if (row?.next_stronghold > 0 && chapter.Find(row.next_stronghold) is { show: 0 } next)
        {
            next.show = 1;
            next.isPlay = true;
        }

        NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_FIGHT_SUCCESS);
        NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_UPDATE, chapter.dungeon_id);
        // A list that has come during the fight, at midnight, doesn't know of it.
        if (GetDungeonData(chapter.dungeon_id) != chapter)
            Questions.AskAgain(DoInitializeGeneralDungeon);
    }

    public void UpdateFightFailed()
    {
    }

    public void UpdateEliteFightFailed()
    {
    }

    public void UpdateEliteFightSuccess()
    {
        if (mEliteCount is not [var used, var most, ..])
            return;
        mEliteCount[0] = Math.Min(used + 1, most);
        NotifyAnObserver(DungeonEventType.ELITE_DUNGEON_FIGHT_SUCCESS);
    }

    void Discover(DungeonNpcArmyInfoVO node, XmlStronghold row)
    {
        node.is_beat = 1;
        if (row.next_mission_id > 0)
            OpenChapter(row.next_mission_id);
        if (row.next_elite_dungeon_id > 0 && (mEliteDungeonList.Count > 0 || User.level >= EliteLevel))
            DoInitializeEliteDungeon();
    }

    /// <summary>Behind the new chapter stands the one after it, still closed.</summary>
    void OpenChapter(int id)
    {
        if (GetDungeonData(id) is { } chapter)
        {
            chapter.is_open = 1;
            if (chapter.npc_info is [var first, ..])
                first.show = 1;
        }

        if (XmlModel.Get<XmlDungeon>(XmlModel.Get<XmlDungeon>(id)?.next_dungeon ?? 0) is { } row && GetDungeonData(row.id) is null)
        {
            mGeneralDungeonList = new ListCollection(new object[] { Closed(row) }.Concat(Chapters).ToArray());
            mGeneralCount++;
        }

        NotifyAnObserver(DungeonEventType.DUNGEON_OPEN_NEXT_ALERT);
        NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_RESULT, true);
    }

    static FubenDungeonListVO Closed(XmlDungeon row) => new()
    {
        dungeon_id = row.id,
        all_stars = row.all_stars,
        change = new int[row.star_level.Split(',').Length],
        npc_info = [.. row.cpoint.Select(static place => new DungeonNpcArmyInfoVO { npc_id = place })],
    };

    void Star(FubenDungeonListVO chapter, DungeonNpcArmyInfoVO node)
    {
        node.degree = Math.Min(node.degree + 1, Hardest);
        chapter.cur_star++;
        mCurDungeonAllStar++;
        var thresholds = TableText.Rows(XmlModel.Get<XmlDungeon>(chapter.dungeon_id)?.star_level).FirstOrDefault() ?? [];
        for (var box = 0; box < Math.Min(thresholds.Length, chapter.change.Length); box++)
            if (chapter.cur_star >= thresholds[box] && chapter.change[box] == FubenDungeonListVO.Closed)
                chapter.change[box] = FubenDungeonListVO.Full;
        UpdateDungeonRewardPoint(chapter.dungeon_id);
    }

    public void UpdateDungeonRewardPoint(int id)
    {
        if (GetDungeonData(id) is not { } chapter)
            return;
        chapter.CheckBoxes();
        mGeneralDungeonList.UpdateItem(chapter);
    }

    /// <summary>After a new list the open chapter and the one in the list are two records.</summary>
    public void UpdateBoxRewardData(int index, string state)
    {
        var value = state switch { DungeonEventType.GET_BOX_REWARD => FubenDungeonListVO.Empty, DungeonEventType.CAN_GET_BOX_REWARD => FubenDungeonListVO.Full, _ => -1 };
        foreach (var chapter in (FubenDungeonListVO?[])[mCurDungeonVO, GetDungeonData(mCurDungeonVO?.dungeon_id ?? 0)])
            if (value > 0 && index >= 0 && index < chapter?.change.Length)
                chapter.change[index] = value;
        NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_GET_BOX_REWARD_SUCCESS);
    }

    public void UpdateMopUpSuccess(int npcId, int degree)
    {
        if (mCurDungeonVO is not { } chapter || chapter.Find(npcId) is not { } node || XmlModel.Get<XmlStronghold>(npcId) is not { } row)
            return;
        if (node.fight < row.fight_times)
        {
            mDungeonSweepNPCTime = 0;
            node.fight += Math.Min(Math.Min(mQuickBattleTimes, row.fight_times - node.fight), MostSwept);
            StarMopUpTimer();
        }

        GetDungeonData(chapter.dungeon_id)?.npc_info = chapter.npc_info;
    }

    public void OpenDungeonBoxReward(string reward, int index) =>
        mGeneralDungeonBoxReward = [.. ResourceValue.ParseAll(reward).Select(ItemValue.Of)];

    /// <summary>Kinds that come as records of their own are named, too.</summary>
    public ResourceValue GetResourceValue(string text)
    {
        var thing = ResourceValue.Parse(text) ?? new ResourceValue();
        thing.ctype = thing.bid switch
        {
            ResourceType.EquipBid => ResourceType.Equip,
            ResourceType.EquipFragmentBid => ResourceType.EquipFragment,
            ResourceType.TreasureBid => ResourceType.Treasure,
            ResourceType.TreasureFragmentBid => ResourceType.TreasureFragment,
            ResourceType.DressBid => ResourceType.Dress,
            ResourceType.DirectBid => ResourceType.Direct,
            ResourceType.HeroBid => ResourceType.Hero,
            ResourceType.HeroDebrisBid => ResourceType.HeroDebris,
            ResourceType.GenuineEnergyBid => ResourceType.GenuineEnergy,
            _ => thing.ctype,
        };
        return thing;
    }

    public void StarMopUpTimer()
    {
        UpdateManager.GetInstance().RemoveTimerHandler(StarMopUpTimerHandler);
        mSweepTime = TimeHelper.ServerTime + mDungeonSweepNPCTime;
        UpdateManager.GetInstance().AddTimerHandler(StarMopUpTimerHandler, 1, -1);
    }

    public void StopMopUpTimer()
    {
        UpdateManager.GetInstance().RemoveTimerHandler(StarMopUpTimerHandler);
        mDungeonSweepNPCTime = 0;
    }

    void StarMopUpTimerHandler()
    {
        mDungeonSweepNPCTime = mSweepTime - TimeHelper.ServerTime;
        if (mDungeonSweepNPCTime < 1)
            StopMopUpTimer();
    }

    /// <summary>Equal things are counted together when their kind allows it.</summary>
    static void Merge(ListCollection items, FubenRewardVO won)
    {
        if (won is { bid: ResourceType.EquipBid, id: < 1 })
            return;
        if (XmlModel.Get<XmlBagBaseCell>(won.bid)?.stacking == 1 && items.OfType<ItemValue>().FirstOrDefault(item => item.type == won.bid && item.id == won.id) is { } known)
        {
            known.count += won.num;
            items.UpdateItem(known);
            return;
        }

        items.Add(new ItemValue { type = won.bid, id = won.id, count = won.num });
    }
}
