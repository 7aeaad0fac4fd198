/*
 * Holds the texts that tell formation events apart, for the models that send them and the cells,
 * views and scripts that listen. The text is what counts, not the constant's name, and some of the
 * two differ in spelling or style, so a script has to copy the text exactly. What an event carries
 * depends on its sender; FormationModel's reply handlers send many of those that end in success.
 */
namespace Sixfold;

/// <summary>Events of <see cref="FormationModel"/> and <see cref="CheckFormationModel"/>, and what cells and views tell their screen.</summary>
[ForScripts]
public static class FormationEventType
{
    /// <summary>
    /// Carries the last hero placed, or null, after a line-up reply; a reply about a main slot to
    /// the partner commands sends it with nothing.
    /// </summary>
    public const string LINEUP_HERO_SUCCEED = "LineupHeroSucceed";
    public const string LINEUP_HERO_FAILED = "LineupHeroFailed";
    /// <summary>
    /// Carries true after an accepted change of gear and false after a refused one.
    /// </summary>
    public const string SETUP_ITEM_SUCCEED = "SetupItemSucceed";
    public const string CLICK_HEAD = "ClickHead";
    public const string LINEUP_HERO = "LineupHero";
    public const string CHECK_HERO = "CheckHero";
    public const string UPDATE_LINEUP_HERO = "UpdateLineupHero";
    public const string DELETE_LINEUP_HERO = "DeleteLineupHero";
    public const string SETUP_EQUIP = "SetupEquip";
    public const string SETDOWN_EQUIP = "SetdownEquip";
    /// <summary>
    /// Sent once for each stored piece, so a reply with three pieces can raise it three times.
    /// </summary>
    public const string UPDATE_SETUP_EQUIP = "UpdateSetupEquip";
    public const string SETUP_TREASURE = "SetupTreasure";
    public const string SETDOWN_TREASURE = "SetdownTreasure";
    public const string UPDATE_SETUP_TREASURE = "UpdateSetupTreasure";
    /// <summary>
    /// Carries the place that the request named, 7 or higher.
    /// </summary>
    public const string LINEUP_PARTNER_SUCCEED = "lineupPartnerSucceed";
    public const string CLICK_PARTNER_HEAD = "clickPartnerHead";
    public const string CLICK_GENUINE = "ClickGenuine";
    public const string SETUP_GENUINE = "SetupGenuine";
    public const string SETDOWN_GENUINE = "SetdownGenuine";
    public const string UPDATE_SETUP_GENUINE = "UpdateSetupGenuine";
    public const string SETUP_GENUINE_SUCCEED = "SetupGenuineSucceed";
    public const string UPDATE_BACKUP_GENUINE = "updateBackupGenuine";
    public const string CHECK_OTHERS_FORMATION_SUCCEED = "CheckOthersFormationSucceed";
    public const string CHECK_OTHERS_FORMATION_COLLECTION_SUCCEED = "CheckOthersFormationCollectionSucceed";
    public const string CHECK_OTHERS_TACTICS_SUCCEED = "CheckOthersTacticsSucceed";
    public const string CHECK_OTHERS_STONE_SUCCEED = "CheckOthersStoneSucceed";
    public const string CLICK_INTENSIFY_ITEM = "ClickIntensifyItem";
    public const string CLICK_INTENSIFT_SHOW_ITEM = "ClickIntensifyShowItem";
    public const string UPDATE_SELECTED_HERO = "UpdateSeletedHero";
    /// <summary>
    /// Carries whether the reply held at least one piece of equipment.
    /// </summary>
    public const string SHOW_INTENSIFYMASTER_LEVELUP = "ShowIntensifyMasterLevelUp";
    /// <summary>
    /// Sent without a hero, when the list of open partner places has been read.
    /// </summary>
    public const string GET_HERO_FROM_LIST_SUCCEED = "GET_HERO_FROM_LIST_SUCCEED";
    public const string BUY_PARTNER_POS = "BUY_PARTNER_POS";
    /// <summary>
    /// Carries the slot that has just been unlocked.
    /// </summary>
    public const string BUY_PARTNER_POS_SUCCESS = "BUY_PARTNER_POS_SUCCESS";
    public const string ON_CLOSE_PARTNER = "ON_CLOSE_PARTNER";
    public const string SHOW_HERO_FROM_PARTNER = "SHOW_HERO_FROM_PARTNER";
    public const string CHOOSE_UP_ASSOCIATION = "ChooseUpAssociation";
    public const string RESET_ASSOCIATON = "ResetAssociation";

    /// <summary>Scripts know this text, not the one of the name that looks like it.</summary>
    public const string UPGRADE_INTENSIFT_ITEM = "CLICK_INTENSIFT_SHOW_ITEM";

    /// <summary>
    /// Sent once for each slot with a hero during a recount. ON_UPDATE_FORMATION_REDDOT has another
    /// text, so listeners to one don't hear the other.
    /// </summary>
    public const string UPDATE_FORMATION_REDDOT = "UPDATE_FORMATION_REDDOT";
    public const string SHOW_STONE_SELECT_RENDER = "SHOW_STONE_SELECT_RENDER";
    public const string EVOLUTION_CHANGE_SKILL = "EvolutionChangeSkill";
    public const string ON_CHANGE_HEAD_TOGGLE = "OnChangeHeadToggle";
    public const string ON_CHANGE_PROMOTE_HEAD_TOGGLE = "OnChangePromoteHeadToggle";
    public const string RESET_TOGGLE = "ResetToggle";
    public const string RESET_PROMOTE_TOGGLE = "ResetPromoteToggle";
    public const string SHOW_VIEW = "ShowView";
    public const string ON_UPDATE_FORMATION_REDDOT = "OnUpdateFormationRedDot";

    /// <summary>The heroes stand where they stood before.</summary>
    public const string POSITIONS_REFUSED = "PositionsRefused";
}
