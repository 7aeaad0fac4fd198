/*
 * Starts each kind of fight and asks the server for its record. Begin resets the shared state and
 * goes first; what a fight adds is written after it. Campaign and elite stages read their waves
 * from the tables and open the screen at once, and DoBattle then asks for one wave after another.
 * The other kinds send their request straight away, and the screen opens when a playable record
 * arrives. Open is the common end of both ways.
 */
namespace Sixfold;

public sealed partial class BattleModel
{
    const string town = "laochengqu";
    const string ruin = "chengshifeixu";
    const string pass = "tielu";
    const string music = "fight_bg1";

    /// <summary>Coins are won on the activity stages before this one.</summary>
    const int firstActivity = 250009;

    /// <summary>A stage of the campaign, wave by wave.</summary>
    public void StartBattle(BattleDungeonValue stage)
    {
        if (XmlModel.Get<XmlStronghold>(stage.npcID) is not { } row)
            return;
        Begin(BattleType.Dungeon, row.fire_scene, row.fire_music, BattleSceneValue.Action.MOVE_ONE, stage, stage.armyType);
        TakeWaves(row.name, row.army_ids_simple);
        // Begin could not know the number of waves, so the movement is corrected here: one wave
        // gives MOVE_ONE, three give MOVE_THREE and any other number MOVE_FOUR.
        SceneValue!.action = mEnemyArmys!.Count switch
        {
            1 => BattleSceneValue.Action.MOVE_ONE,
            3 => BattleSceneValue.Action.MOVE_THREE,
            _ => BattleSceneValue.Action.MOVE_FOUR,
        };
        mOwnerArmys = stage.heroes;
        // The tutorial step runs before the screen opens; 0 or less means there is none for this
        // stage.
        if (FindGuideAction(stage.npcID) is > 0 and var step)
            ModelManager.GetModel<GuideModel>().Execute(step);
        Open();
    }

    public void StartBattle(BattleEliteValue elite)
    {
        if (XmlModel.Get<XmlEliteDungeon>(elite.eliteID) is not { } row)
            return;
        Begin(BattleType.Elite, row.fire_scene, row.fire_music, BattleSceneValue.Action.MOVE_THREE, elite, 3);
        TakeWaves(row.name, row.army_ids_simple);
        mOwnerArmys = elite.heroes;
        Open();
    }

    public void StartBattle(BattleActivityDungeonValue activity)
    {
        if (XmlModel.Get<XmlActivityDungeon>(activity.dungeonID) is not { } row)
            return;
        // Stage 250008 is still a fight for coins, 250009 is the first of the other kind.
        Begin(activity.dungeonID < firstActivity ? BattleType.Money : BattleType.Activity, row.fire_scene, row.fire_music, BattleSceneValue.Action.MOVE_ONE, activity, 0);
        var arguments = Slots(activity.heroes);
        (arguments["dungeon_id"], arguments["wave"], arguments["token"]) = (activity.dungeonID, 1, "");
        // The screen is not opened here, as there are no armies to show before the record comes.
        mSocketManager.PushMessage(4, 13, arguments);
    }

    public void StartBattle(BattleTowerValue tower)
    {
        Begin(BattleType.Tower, ruin, tower, 3);
        mSocketManager.PushMessage(8, 3, new ASObject { ["cur"] = tower.floor });
    }

    public void StartBattle(BattleArenaValue arena)
    {
        Begin(BattleType.Arena, town, arena);
        mSocketManager.PushMessage(14, 6, new ASObject { ["order_num"] = arena.order_num, ["opponentid"] = arena.opponentid });
    }

    public void StartBattle(BattleSnatchValue snatch)
    {
        Begin(BattleType.Snatch, town, snatch);
        mSocketManager.PushMessage(16, 3, new ASObject { ["fragmentid"] = snatch.fragmentid, ["steal_type"] = snatch.steal_type, ["steal_id"] = snatch.steal_id });
    }

    public void StartBattle(BattlePeentoValue plot)
    {
        Begin(BattleType.Peento, pass, plot);
        mSocketManager.PushMessage(30, 2, new ASObject { ["region_id"] = plot.region_id, ["page_id"] = plot.page_id, ["page_pos"] = plot.page_pos });
    }

    /// <summary>A record that the caller already has. He may have set <see cref="FightModel.Type"/>.</summary>
    public void StartBattle(BattleFightValue record)
    {
        // Type is passed to itself, so a kind that the caller has set before survives the reset.
        Begin(Type, pass);
        // No request is sent: the record is checked at once, and either opens the screen or ends
        // the fight.
        TakePlaceBattle(record);
    }

    /// <summary>A duel among friends.</summary>
    public void StartFriendBattle(string userid)
    {
        Begin(BattleType.Friend, pass, userid);
        mSocketManager.PushMessage(13, 10, new ASObject { ["df_userid"] = userid });
    }

    public void StartBossBattle() => Ask(BattleType.BOSS, ruin, 17, 4);

    public void StartDiaodaBattle() => Ask(BattleType.Diaoda, ruin, 18, 4);

    public void StartHellBattle(int level) => Ask(BattleType.Hell, pass, 33, 6, new ASObject { ["type_level"] = level });

    public void StartDragonBattle(ASObject arguments) => Ask(BattleType.Dragon, town, 9, 42, arguments);

    public void StartDiamondBattle(ASObject arguments) => Ask(BattleType.Diamond, town, 20, 1, arguments);

    public void StartExpedtionBattle(int floor) => Ask(BattleType.Expedition, pass, 4, 23, new ASObject { ["floor_id"] = floor });

    public void StartCityBossBattle(int star)
    {
        var scenes = new[] { pass, ruin, town };
        // Next leaves out its upper bound, so each of the three scenes can come up. The star only
        // becomes the difficulty and is not sent.
        Begin(BattleType.CityBoss, scenes[Services.Random.Next(scenes.Length)], difficulty: star);
        mSocketManager.PushMessage(24, 35);
    }

    /// <summary>Shows a fight of the past again.</summary>
    public void StartReportBattle(string key) => Replay(BattleType.Report, town, 1, key);

    public void StartGroupWarReportBattle(string key) => Replay(BattleType.Report, town, 4, key);

    /// <summary>
    /// The only replay that also sends a battle_type.
    /// </summary>
    public void StartTopHeroRank1ReportBattle(string key) => Replay(BattleType.HeroRank1, pass, 1, key, kind: 16);

    public void StartTopHeroRank2ReportBattle(string key) => Replay(BattleType.HeroRank2, pass, 5, key);

    public void StartFactoryBattleReportBattle(string key) => Replay(BattleType.Report, pass, 6, key);

    /// <summary>
    /// Asks for the record of the current wave. Fights that are taught or go by waves have their
    /// own requests; the rest is left to the base class.
    /// </summary>
    public override void DoBattle()
    {
        switch (Type)
        {
            case BattleType.Dungeon:
                AskForStage();
                break;
            case BattleType.Elite:
                var arguments = Slots(mOwnerArmys);
                (arguments["wave"], arguments["elite_id"]) = (WaveIndex, (mParameter as BattleEliteValue)?.eliteID ?? 0);
                mSocketManager.PushMessage(4, 5, arguments);
                break;
            case BattleType.GuideOne:
                DoGuideBattle(WaveIndex);
                break;
            case BattleType.GuideTwo:
                // Before its first wave this fight sends one more message about the stage; the
                // usual request for the wave follows in either case.
                if (WaveIndex == 1 && mParameter is BattleDungeonValue stage)
                    mSocketManager.PushMessage(4, 7, new ASObject { ["dungeon_id"] = stage.dungeonID, ["npc_id"] = stage.npcID, ["type_army"] = stage.armyType });
                AskForStage();
                break;
            case BattleType.GuideThree:
                // The third and fourth taught fights ask for fixed numbers, whatever WaveIndex
                // says.
                DoGuideBattle(11);
                break;
            case BattleType.GuideFour:
                DoGuideBattle(12);
                break;
            default:
                base.DoBattle();
                break;
        }
    }

    void AskForStage()
    {
        // Nothing is sent when the fight was begun with another kind of parameter.
        if (mParameter is not BattleDungeonValue stage)
            return;
        // Takes the stage's heroes and not the own army, which may have been changed since.
        var arguments = Slots(stage.heroes);
        (arguments["dungeon_id"], arguments["npc_id"], arguments["type_army"]) = (stage.dungeonID, stage.npcID, stage.armyType);
        (arguments["wave"], arguments["token"]) = (WaveIndex, "");
        mSocketManager.PushMessage(4, 2, arguments);
    }

    /// <summary>
    /// For fights that need no more than a scene and one request. The record's armies are built
    /// when the answer comes.
    /// </summary>
    void Ask(BattleType type, string scene, int module, int command, ASObject? arguments = null)
    {
        Begin(type, scene);
        mSocketManager.PushMessage(module, command, arguments);
    }

    void Replay(BattleType type, string scene, int command, string key, int kind = 0)
    {
        Begin(type, scene);
        var arguments = new ASObject { ["battle_key"] = key };
        // Left out when 0, so the server gets the key alone.
        if (kind > 0)
            arguments["battle_type"] = kind;
        mSocketManager.Ask(20, command, arguments);
    }

    /// <summary>
    /// The short form for fights with the common track and no movement between waves.
    /// </summary>
    void Begin(BattleType type, string scene, object? parameter = null, int difficulty = 0) =>
        Begin(type, scene, music, BattleSceneValue.Action.MOVE_NONE, parameter, difficulty);

    /// <summary>
    /// Each start goes through here. It overwrites the parameter, the difficulty and the scene, so
    /// whatever a caller sets in them beforehand is lost. The armies are not touched; the caller or
    /// the answer replaces them.
    /// </summary>
    void Begin(BattleType type, string scene, string track, BattleSceneValue.Action action, object? parameter, int difficulty)
    {
        RestoreSpeed();
        Type = type;
        IsBattle = true;
        (mParameter, mDifficulty) = (parameter, difficulty);
        SceneValue = new BattleSceneValue { name = scene, music = track, action = action };
    }

    /// <summary>The waves of a stage, as its row names them.</summary>
    void TakeWaves(string name, string? armies)
    {
        // WaveMax counts the keys as they are written, whereas a key that is no number or has no
        // row gives no wave. "11,12,13" gives three of both when all rows exist.
        var keys = (armies ?? "").Split(',');
        (NodeName, WaveMax) = (name, keys.Length);
        mEnemyArmys = [.. keys.Where(static key => key.Length > 0).Select(static key => int.TryParse(key, out var id) ? XmlModel.Get<XmlArmy>(id) : null).OfType<XmlArmy>().Select(Wave)];
    }

    static List<BattleArmyValue> Wave(XmlArmy army)
    {
        var wave = new List<BattleArmyValue>();
        var monsters = (army.monster_id ?? "").Split(',');
        for (var i = 0; i < monsters.Length; i++)
            if (int.TryParse(monsters[i], out var id) && id != 0)
                wave.Add(new BattleArmyValue { hero_id = id, pos = i + 1, isBoss = army.boss_id?.Contains(monsters[i], StringComparison.Ordinal) == true });
        return wave;
    }

    /// <summary>Which hero stands where: "a1" to "a6".</summary>
    static ASObject Slots(List<BattleArmyValue>? heroes)
    {
        var slots = new ASObject();
        // No heroes give an empty object. A hero 301 at place 2 becomes "a2" = 301, and of two at
        // the same place the later one stays.
        foreach (var hero in heroes ?? [])
            slots["a" + hero.pos] = hero.hero_id;
        return slots;
    }

    /// <summary>There is one fight at a time: who still sees another one sees this one now.</summary>
    void Open()
    {
        // The former screen is looked up by the same module name, so it has to go before the new
        // one is shown. The city stays hidden in between.
        if (PopupManager.Root?.Find(ModuleName.Battle) is { } former)
            ModuleManager.Hide(former, showCity: false);
        // Only the three kinds of replay go on from here, since they are the ones opened from a
        // list that has to come back.
        if (ModuleManager.Show(ModuleName.Battle, null, true) is not { } screen || Type is not (BattleType.Report or BattleType.HeroRank1 or BattleType.HeroRank2))
            return;
        // The list of reports from which it was chosen is there again afterwards.
        var showAgain = PopupManager.HideBefore(screen);
        // HideBefore returns the way back, which is kept until the fight is over.
        AfterFight(_ => showAgain());
    }
}
