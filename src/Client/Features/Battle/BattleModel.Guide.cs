/*
 * Sets up the five fights of the tutorial, whose armies come wholly or partly from its own table
 * through Taught. The first four go through BeginGuide, which resets the shared fight state, so
 * stage, waves and heroes must be filled in after it. The fifth goes on from a running fight and
 * changes only what differs. DoBattle later asks for the records according to the Type set here.
 */
namespace Sixfold;

/// <summary>Fights that the tutorial leads.</summary>
public sealed partial class BattleModel
{
    /// <summary>After it the tutorial itself goes on.</summary>
    const int firstStory = 66001;

    const int firstChapter = 66001;
    const int firstNode = 661001;
    const int secondNode = 661002;

    public void StartGuideOneBattle()
    {
        BeginGuide(BattleType.GuideOne, null, BattleSceneValue.Action.MOVE_GUIDE);
        // Replaces the scene that BeginGuide has just made, for the sake of another track.
        SceneValue = new BattleSceneValue { name = town, music = "fight_bg2", action = BattleSceneValue.Action.MOVE_GUIDE };
        mEnemyArmys = [Taught(2), Taught(23), Taught(34)];
        foreach (var boss in mEnemyArmys[2])
            boss.isBoss = true;
        Open();
    }

    public void StartGuideTwoBattle()
    {
        BeginGuide(BattleType.GuideTwo, firstNode, BattleSceneValue.Action.MOVE_THREE);
        TakeStage(firstNode, BuildFormationArmy());
        // TakeWaves replaces the whole list of enemies, so the taught wave is added after it and
        // comes last.
        if (XmlModel.Get<XmlStronghold>(firstNode) is { } row)
            TakeWaves(row.name, row.army_ids_simple);
        (mEnemyArmys ??= []).Add(Taught(63));
        Open();
    }

    public void StartGuideThree()
    {
        BeginGuide(BattleType.GuideThree, firstNode, BattleSceneValue.Action.MOVE_THREE);
        mEnemyArmys = [Taught(314)];
        Open();
    }

    /// <summary>The tutorial opens the screen itself.</summary>
    public void StartGuideFour()
    {
        BeginGuide(BattleType.GuideFour, secondNode, BattleSceneValue.Action.MOVE_ONE);
        mEnemyArmys = [Taught(340)];
        mOwnerArmys = Taught(340, isOwner: true);
    }

    /// <summary>Goes on in the screen that stands.</summary>
    public void StartGuideFiveBattle()
    {
        // Posing as the second fight makes DoBattle ask for the stage held in mParameter, which is
        // the second node from here on.
        Type = BattleType.GuideTwo;
        IsGuide = IsBattle = true;
        WaveIndex = 0;
        TakeStage(secondNode, Taught(349, isOwner: true));
        mEnemyArmys = [Taught(349)];
        // FindAll makes a new list, so the hero at place 1 is missing only from the own army. The
        // stage keeps all heroes, and AskForStage still sends them.
        mOwnerArmys = mOwnerArmys?.FindAll(static hero => hero.pos != 1);
    }

    public void DoGuideBattle(int wave) =>
        mSocketManager.PushMessage(1, 5, new ASObject { ["user_id"] = GlobalModel.GetUser().id, ["wave"] = wave });

    void BeginGuide(BattleType type, int? stage, BattleSceneValue.Action action)
    {
        var row = stage is { } id ? XmlModel.Get<XmlStronghold>(id) : null;
        // Without a stage, or without its row, the common scene and track are used.
        Begin(type, row?.fire_scene ?? town, row?.fire_music ?? music, action, null, 0);
        IsGuide = true;
        mOwnerArmys = null;
    }

    void TakeStage(int node, List<BattleArmyValue> heroes)
    {
        // The same list serves as the stage's heroes and as the own army. Begin clears the
        // parameter and the difficulty, so this must run after it.
        mParameter = new BattleDungeonValue { dungeonID = firstChapter, npcID = node, armyType = 1, heroes = heroes };
        mDifficulty = 1;
        mOwnerArmys = heroes;
    }

    /// <summary>
    /// A step without a row gives an empty army, not null. The user's sex takes part in choosing
    /// the cards.
    /// </summary>
    static List<BattleArmyValue> Taught(int step, bool isOwner = false) =>
        [.. (XmlModel.Get<XmlTeach>(step)?.Army(GlobalModel.GetUser().sex, isOwner) ?? []).Select(static card => new BattleArmyValue { pos = card.Place, hero_id = card.Hero })];
}
