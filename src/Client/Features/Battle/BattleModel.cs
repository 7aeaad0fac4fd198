/*
 * Ties the server's fight replies to the modes that asked for them. The constructor registers a
 * handler for each module and command pair, with BattleFightValue as the type of the reply, and
 * observes level-ups until Destroy. The rest decides which hint on skipping a fight shows, lets an
 * interruption end a running fight, and adds follow-up work to the end of a fight.
 */
namespace Sixfold;

/// <summary>
/// Through it every mode fights. A mode calls one of the start operations and observes the events of <see cref="BattleEventType"/>;
/// the battle screen plays what the server answers.
/// </summary>
[ForScripts]
public sealed partial class BattleModel : FightModel, IInterrupted
{
    const string skipTips = "通关一次或达到VIP5后可直接跳过";
    const int skippingVip = 5;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly HandUpModel mHandUpModel = ModelManager.GetModel<HandUpModel>();

    /// <summary>The last boss on the road was beaten.</summary>
    public bool IsWin;

    public BattleModel()
    {
        TimeStep = 2;
        TimeScale = UsualSpeed;
        Register(MoveBattleCallback, (4, 2), (4, 5));
        Register(GuideBattleCallback, (1, 5));
        Register(DungeonBattleCallback, (4, 13));
        Register(TowerBattleCallback, (8, 3));
        Register(PlaceBattleCallback, (9, 42), (13, 10), (14, 6), (16, 3), (17, 4), (18, 4), (20, 1), (20, 4), (20, 5), (20, 6), (30, 2), (33, 6), (4, 23), (24, 35), (4, 31));
        Register(HandUpBossBattleCallback, (42, 2));
        mGlobalModel.AddObserver(GlobalEventType.USER_LEVELUP, OnLevelup);
        RestoreSpeed();
    }

    /// <summary>
    /// The arms are tried in order, so VIP 5 or higher yields no hint in any mode. Dungeon and
    /// tower give one only while the node or floor counts as a first fight; hand-up gives one up to
    /// level 34 and none from 35.
    /// </summary>
    public override string SkipTips => Type switch
    {
        _ when GlobalModel.GetUser().vip_lv >= skippingVip => "",
        BattleType.Dungeon when mParameter is BattleDungeonValue stage && ModelManager.GetModel<DungeonModel>().IsFirstFightTheNode(stage.npcID, stage.armyType) => skipTips,
        BattleType.Tower when mParameter is BattleTowerValue tower && ModelManager.GetModel<LockDemonTowerModel>().IsFirstFightTheFloor(tower.floor) => skipTips,
        BattleType.HandUp when GlobalModel.GetUser().level <= 34 => "主角等级达到35级或者达到VIP5后可直接跳过",
        _ => "",
    };

    bool IInterrupted.IsBusy => IsBattle;

    void IInterrupted.Break(object? detail) => ErrorBattle();

    public override void FinishBattle()
    {
        // With no hand-up list the gid is null, which doesn't match the first stage, and nothing
        // is requested.
        if (mHandUpModel.HandUpBattleListValue?.gid == HandUpModel.FirstStage)
            mHandUpModel.DoHandUpBattleList();
        // Read before the base call, so that the check below uses the state in which the fight
        // ended.
        var isLevelup = IsLevelup;
        base.FinishBattle();
        if (isLevelup)
            ModelManager.GetModel<CityModel>().NotifyAnObserver(CityEventType.SHOW_LEVEL_UP);
    }

    public override void Destroy()
    {
        mGlobalModel.RemoveObserver(GlobalEventType.USER_LEVELUP, OnLevelup);
        base.Destroy();
    }

    /// <summary>
    /// Each pair needs both calls: one names the type of the reply, the other its handler.
    /// </summary>
    void Register(SocketCallback handler, params ReadOnlySpan<(int Module, int Command)> pairs)
    {
        foreach (var (module, command) in pairs)
        {
            mSocketManager.RegisterProtocol(module, command, typeof(BattleFightValue));
            mSocketManager.RegisterCallback(module, command, handler, true);
        }
    }
}
