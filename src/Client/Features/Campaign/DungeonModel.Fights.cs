namespace Sixfold;

public sealed partial class DungeonModel
{
    static BattleModel Battle => ModelManager.GetModel<BattleModel>();

    static List<BattleArmyValue> Heroes(ASObject reply) => ObjectHelper.Get<List<BattleArmyValue>>(reply["herolist"]);

    void ChallengeNpcCallback(ASObject? reply, ASObject? request)
    {
        // While the city is hidden another fight is still being shown.
        if (!IsFine(reply) || ModuleManager.City.Live() is { Active: false })
            return;
        (mCurFightNpcId, mCurDegree, mExtraReward) = (request!.Int("npc_id"), request!.Int("type_army"), null);
        Battle.AddOnceObserver(BattleEventType.BATTLE_FINISH, OnBattleFinish);
        Battle.StartBattle(new BattleDungeonValue { dungeonID = request!.Int("dungeon_id"), npcID = mCurFightNpcId, armyType = mCurDegree, heroes = Heroes(reply!) });
    }

    void OnBattleFinish(object? result)
    {
        if (result is not BattleResult.Victory)
            return;
        UpdateFightSuccess();
        if (mExtraReward is not null)
            NotifyAnObserver(DungeonEventType.DUNGEON_FIGHT_EXTRA_RESULT);
    }

    void ChallengeEliteNpcCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        Battle.AddOnceObserver(BattleEventType.BATTLE_FINISH, OnEliteBattleFinish);
        Battle.StartBattle(new BattleEliteValue { eliteID = request!.Int("elite_id"), heroes = Heroes(reply!) });
    }

    void OnEliteBattleFinish(object? result)
    {
        if (result is not BattleResult.Victory)
            return;
        DoInitializeEliteDungeon();
        NotifyAnObserver(DungeonEventType.ELITE_DUNGEON_FIGHT_SUCCESS);
    }

    void ChallengeActivityNpcCallback(ASObject? reply, ASObject? request)
    {
        if (!IsFine(reply))
            return;
        mCurDungeonActivityId = request!.Int("dungeon_id");
        Battle.AddOnceObserver(BattleEventType.BATTLE_FINISH, OnActivityBattleFinish);
        Battle.StartBattle(new BattleActivityDungeonValue { dungeonID = mCurDungeonActivityId, heroes = Heroes(reply!) });
    }

    void OnActivityBattleFinish(object? result)
    {
        if (result is not BattleResult.Victory)
            return;
        UseAttempt(mCurDungeonActivityId, isPassed: true);
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
    }

    void UseAttempt(int stage, bool isPassed)
    {
        if (XmlModel.Get<XmlActivityDungeon>(stage) is not { } row || GetActivityDungeonDataByType(row.new_type) is not { } group)
            return;
        if (isPassed && !group.ispass.Contains(stage))
            group.ispass.Add(stage);
        group.proc = Math.Max(group.proc - 1, 0);
    }
}
