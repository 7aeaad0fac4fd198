namespace Sixfold;

/// <summary>What <see cref="DungeonModel"/> and the cells of the campaign tell.</summary>
[ForScripts]
public static class DungeonEventType
{
    public const string GENERAL_DUNGEON_RESULT = "GeneralDungeonResult";
    public const string GENERAL_DUNGEON_UPDATE = "GeneralDungeonUpdate";
    public const string GENERAL_DUNGEON_FIGHT_SUCCESS = "GeneralDungeonFightSuccess";
    public const string GENERAL_DUNGEON_GET_BOX_REWARD_SUCCESS = "GeneralDungeonGetBoxRewardSuccess";
    public const string QUICK_BATTLE_REWARD_RESULT = "QuickBattleRewardResult";
    public const string ELITE_DUNGEON_RESULT = "EliteDungeonResult";
    public const string ELITE_DUNGEON_FIGHT_SUCCESS = "EliteDungeonFightSuccess";
    public const string ELITE_DUNGEON_OPEN = "EliteDungeonOpen";
    public const string ACTIVITY_DUNGEON_RESULT = "ActivityDungeonResult";
    public const string ACTIVITY_DUNGEON_BATTLE_BATCH_RESULT = "ActivityDungeonBattleBatchResultSweepFight";
    public const string GET_DUNGEON_STAR_REWARD = "GetDungeonStarReward";
    public const string GET_FUBEN_PRE_BUY = "GetFubenPreBuy";
    public const string DUNGEON_OPEN_NEXT_ALERT = "DungeonOpenNextAlert";
    public const string DUNGEON_TOPUP_CLEAN_RESULT = "DungeonTopupCleanResult";
    public const string GET_COLLECT_STAR_SUCCESS = "GetCollectStarSuccess";
    public const string DUNGEON_COLLECT_STAR_RESULT = "DungeonCollectStarResult";
    public const string DUNGEON_RANK_LIST_RESULT = "DungeonRankListResult";
    public const int DUNGEON_RANK_TYPE = 1;
    public const string DUNGEON_FIGHT_EXTRA_RESULT = "DungeonFightExtraResult";
    public const string DUNGEON_GOLD_BUY_FIGHT_RESULT = "DungeonGoldBuyFightResult";
    public const string DUNGEON_GOLD_BUY_FIGHT_SUCCESS = "DungeonGoldBuyFightSuuccess";
    public const string GENERAL_DUNGEON = "GeneralDungeon";
    public const string ELITE_DUNGEON = "EliteDungeon";
    public const string ACTIVITY_DUNGEON = "ActivityDungeon";
    public const string ACTIVITY_PRE_BUY_TYPE = "ActivityPreBuyType";
    public const string COMMON_FIGHT = "Common_Fight";
    public const string COMMON_FIGHT_BATCH = "CommonFightBatch";
    public const string MOPUP = "MopUp";
    public const string GET_BOX_REWARD = "GetBoxReward";
    public const string CAN_GET_BOX_REWARD = "CanGetBoxReward";
}
