/*
 * Names what StoneModel tells its observers after a server reply, and what stone views ask of
 * their host, such as inserting, washing or breaking down. The text is what gets sent, not the
 * identifier, and the two differ in places, so a listener that writes the literal must copy the
 * text. What comes along with an event depends on the handler that raises it.
 */
namespace Sixfold;

/// <summary>Events of <see cref="StoneModel"/>, and what its views tell the screen around them.</summary>
[ForScripts]
public static class StoneEventType
{
    public const string SHOW_IDENTIFY_STONE = "ShowIdentifyStone";
    public const string SHOW_LIST_POPUP = "ShowListPopup";
    public const string SHOW_LIST_EQUIP_POPUP = "ShowListEquipPopup";
    public const string CLOSE_POPUP = "ClosePopup";
    /// <summary>
    /// Serves for an empty socket and for replacing alike, since the same request takes out what
    /// was there.
    /// </summary>
    public const string DO_INSERT_STONE = "DoInsertStone";
    public const string PUT_ON_STONE = "PutOnStone";
    /// <summary>
    /// Comes with the last stone of the reply, or null if the reply lists none.
    /// </summary>
    public const string INSERT_SUCCEED = "InsertSucceed";
    public const string IDENTIFY_SUCCEED = "IdentifySucceed";
    /// <summary>
    /// Comes with the reply's whole list of stones, even for a single smelt.
    /// </summary>
    public const string FORGE_SUCCEED = "ForgeSucceed";
    public const string MULTI_FORGE_SUCCEED = "MultiForgeSucceed";
    public const string SELL_SUCCEED = "SellSucceed";
    /// <summary>
    /// Raised when the reply yields a stone, and skipped otherwise; DROP_SUCCEED follows the same
    /// rule.
    /// </summary>
    public const string REFINE_SUCCEED = "RefineSucceed";
    public const string DROP_SUCCEED = "DropSucceed";
    public const string SHOW_INSERT = "ShowInsert";
    public const string SHOW_REFINE = "ShowRefine";
    public const string SHOW_FORGE = "ShowForge";
    public const string DROP_STONE = "DropStone";
    public const string DO_REFINE = "DoRefine";
    public const string SHOW_UPGRADE = "ShowUpgrade";
    public const string SHOW_HERO_UPGRADE = "ShowHeroUpgrade";
    public const string SHOW_HERO_WASH = "ShowHeroWash";
    public const string SHOW_WASH = "ShowWash";
    public const string SHOW_DECOM = "ShowDecom";
    public const string ON_SELECTED = "OnSelected";
    public const string ON_UPGRADE = "OnUpgrade";
    public const string ON_FIRSTSELECT = "OnFirstSelect";
    public const string ON_DECOM = "OnDecom";
    public const string ON_SELECTED_ALL = "OnSelectedAll";
    public const string ON_CANCEL_SELECTED_ALL = "OnCancelSelectedAll";
    public const string ON_SELECTED_BY_STAR = "OnSelectedByStar";
    public const string ON_OPEN_CHANGE = "OnOpenChange";
    public const string UPGRADE_SUCCESS = "UpgradeSuccess";
    /// <summary>
    /// Comes without data, after the broken stones have left the store.
    /// </summary>
    public const string DECOM_SUCCESS = "DecomSuccess";
    public const string WASH_STONE_SUCCESS = "WashStoneSuccess";
    /// <summary>
    /// Comes with the difference in the line's value, or null when the earlier line was kept or the
    /// line is empty.
    /// </summary>
    public const string REPLACE_STONE_WASH_SUCCESS = "ReplaceStoneWashSuccess";
    public const string CHANGE_STONE_PROPERY_SUCCESS = "ChangeStoneProperySuccess";
    /// <summary>
    /// The text says Reset, unlike the identifier.
    /// </summary>
    public const string RETSET_STONE_PROPERY_SUCCESS = "ResetStoneProperySuccess";
    /// <summary>
    /// The text has Bd where the identifier has DB.
    /// </summary>
    public const string GET_STONE_DB_SUCCESS = "GetStoneBdSuccess";
    public const string CLOSE_STONE_SELECT = "CloseStoneSelect";

    /// <summary>To the host of the screen: a view lies over it, or no longer does.</summary>
    public const string ShowSelectRender = "ShowStoneSelectRender";
    public const string HideSelectRender = "HideStoneSelectRender";

    /// <summary>To the host of the screen, from the shop.</summary>
    public const string GotoInsert = "GotoInsert";
}
