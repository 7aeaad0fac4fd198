/*
 * Names the events of the hero ranking, which HeroRankController observes on HeroRankModel. What
 * comes along differs by event and is cast by the observer, so sender and listener must agree on
 * its type. The texts must stay distinct, or listeners of one event would hear another.
 */
namespace Sixfold;

[ForScripts]
public static class HeroRankEventType
{
    /// <summary>
    /// Carries an OpenArenaValue.
    /// </summary>
    public const string OPEN_HERO_RANK_SUCCEED = "Open_Hero_Rank_Succeed";
    public const string OPEN_HERO_RANK_BATTLE_SUCCEED = "Open_Hero_Rank_Battle_Succeed";
    public const string UPDATE_HERO_RANK_INFO_SUCCEED = "Update_Hero_Rank_Info_Succeed";
    public const string OPEN_HERO_RANK_REWARD_SUCCEED = "Open_Hero_Rank_Reward_Succeed";
    public const string GET_HERO_RANK_REWARD_SUCCEED = "Get_Hero_Rank_Reward_Succeed";
    public const string GET_HERO_RANK_RANK_SUCCEED = "Get_Hero_Rank_Rank_Succeed";
    public const string OPEN_HERO_RANK_STORE_SUCCEED = "Open_Hero_Rank_Store_Succeed";
    public const string BUY_HERO_RANK_STORE_SUCCEED = "Buy_Hero_Rank_Store_Succeed";
    public const string FIGHT_HERO_RANK_SUCCEED = "Fight_Hero_Rank_Succeed";
    public const string GET_HERO_RANK_BATTLE_RECORD_SUCCEED = "Get_Hero_Rank_Battle_Record_Succeed";
    /// <summary>
    /// Carries a list of ArenaTopReportItemValue.
    /// </summary>
    public const string GET_HERO_RANK_TOP_BATTLE_REPORT_SUCCEED = "Get_Hero_Rank_Top_Battle_Report_Succeed";
    public const string REFRESH_HERO_RANK_STORE_ENEMY_SUCCEED = "Refresh_Hero_Rank_Store_Enemy_Succeed";
    public const string ADD_HERO_RANK_TIME_SUCCEED = "Add_Hero_Rank_Time_Succeed";
    /// <summary>
    /// Carries a list of HeroRankFamousItemValue.
    /// </summary>
    public const string GET_HERO_RANK_FAMOUS_SUCCEED = "Get_Hero_Rank_Famous_Succeed";
}
