namespace Sixfold;

public sealed partial class DungeonModel
{
    static BattleModel Battle => ModelManager.GetModel<BattleModel>();

    static List<BattleArmyValue> Heroes(ASObject reply) => ObjectHelper.Get<List<BattleArmyValue>>(reply["herolist"]);

    void ChallengeNpcCallback(ASObject reply, ASObject request)
    {
        // While the city is hidden another fight is being shown. It counts for this place if the tutorial has begun it.
        var isShown = ModuleManager.City.Live() is not { Active: false };
        if (!(isShown || Battle.IsGuide))
            return;
        (mCurFightNpcId, mCurDegree, mExtraReward) = (request.Int("npc_id"), request.Int("type_army"), null);
        Battle.AfterFight(OnBattleFinish);
        if (isShown)
            Battle.StartBattle(new BattleDungeonValue { dungeonID = request.Int("dungeon_id"), npcID = mCurFightNpcId, armyType = mCurDegree, heroes = Heroes(reply) });
    }

    void OnBattleFinish(object? result)
    {
        var isWon = result is BattleResult.Victory;
        if (isWon)
            UpdateFightSuccess();
        if (isWon && mExtraReward is not null)
            NotifyAnObserver(DungeonEventType.DUNGEON_FIGHT_EXTRA_RESULT);
        if (Edition.TellsFights && Battle.Parameter is BattleDungeonValue stage)
            TellChannel(stage, isWon);
    }

    static void TellChannel(BattleDungeonValue stage, bool isWon)
    {
        var (chapter, place) = (XmlModel.Get<XmlDungeon>(stage.dungeonID)?.name, XmlModel.Get<XmlStronghold>(stage.npcID)?.name);
        var difficulty = stage.armyType switch { 1 => "easy", 2 => "normal", 3 => "hard", _ => "" };
        PlatformManager.GetInstance().ExtraFunction(
            $"3001|{stage.dungeonID}_{stage.npcID},{chapter}_{place},Main_{difficulty},{(isWon ? 1 : 2)},{(isWon ? stage.armyType : 0)}");
    }

    void ChallengeEliteNpcCallback(ASObject reply, ASObject request)
    {
        Battle.AfterFight(OnEliteBattleFinish);
        Battle.StartBattle(new BattleEliteValue { eliteID = request.Int("elite_id"), heroes = Heroes(reply) });
    }

    void OnEliteBattleFinish(object? result)
    {
        if (result is not BattleResult.Victory)
            return;
        DoInitializeEliteDungeon();
        NotifyAnObserver(DungeonEventType.ELITE_DUNGEON_FIGHT_SUCCESS);
    }

    void ChallengeActivityNpcCallback(ASObject reply, ASObject request)
    {
        mCurDungeonActivityId = request.Int("dungeon_id");
        Battle.AfterFight(OnActivityBattleFinish);
        Battle.StartBattle(new BattleActivityDungeonValue { dungeonID = mCurDungeonActivityId, heroes = Heroes(reply) });
    }

    void OnActivityBattleFinish(object? result)
    {
        if (result is not BattleResult.Victory)
            return;
        UseAttempt(mCurDungeonActivityId, isPassed: true);
        NotifyAnObserver(DungeonEventType.ACTIVITY_DUNGEON_RESULT, false);
        // From a list that has come during the fight, at midnight, it wasn't to be taken.
        Questions.AskAgain(DoGetActivityFuben);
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
