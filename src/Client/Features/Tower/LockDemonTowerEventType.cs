/*
 * Names the tower's events for those who send and those who observe them.
 */
namespace Sixfold;

/// <summary>What <see cref="LockDemonTowerModel"/> and the cells of the tower tell.</summary>
[ForScripts]
public static class LockDemonTowerEventType
{
    /// <summary>
    /// Also sent after a lost fight, a bought fight or a stopped sweep, when no new list has come.
    /// </summary>
    public const string GET_TOWER_LIST = "GetTowerList";
    public const string GET_TOWER_PRE_BUY = "GetTowerPreBuy";
    /// <summary>
    /// Brings the winnings after a single sweep, but no data from a running one.
    /// </summary>
    public const string WIPE_OUT_TOWER_SUCCESS = "WipeOutTowerSuccess";
    public const string RESET_TOWER_SUCCESS = "ResetTowerSuccess";
    public const string FIGHT_TOWER_SUCCESS = "FightTowerSuccess";
    public const string TOWER_RANK_LIST_RESULT = "TowerRankListResult";
    public const string TOWER_LIMIT_SHOP_GOODS_CANCEL = "TowerLimitShopGoodsCancel";
    public const string TOWER_GET_FLOOR_REWARD = "TowerGetFloorRewards";
    public const string TOWER_GET_FLOOR_REWARD_SUCCESS = "TowerGetFloorRewardSuccess";
    /// <summary>
    /// Not an event: it marks the ranking's rows and goes along with TOWER_RANK_LIST_RESULT.
    /// </summary>
    public const int TOWER_RANK_TYPE = 2;
}
