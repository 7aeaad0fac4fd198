/*
 * Names the events by which the model and the orchard's screens reach each other. Observers match
 * on the string value, which often differs from the constant's name, so a listener that spells out
 * the text must copy the value exactly. The payload differs by event, and a listener has to cast
 * to what the model sends.
 */
namespace Sixfold;

/// <summary>What <see cref="FactoryModel"/> tells.</summary>
[ForScripts]
public static class FactoryTypeEvent
{
    public const string GET_FACTORY_LIST_SUCCESSED = "GetFactoryListSucceed";
    /// <summary>
    /// Carries the OccupFactoryBattleValue with region, page and place filled in from the request;
    /// the page's list has been asked for again by then.
    /// </summary>
    public const string OCCUP_FACTORY_POS_SUCCESSED = "OccupFactoryPosSucceed";
    public const string DROP_FACTORY_SUCCEED = "DropFactorySucceed";
    public const string CHECK_FACTORY_INFO_SUCCEED = "CheckFactoryInfoSucceed";
    public const string GET_FACTORY_BAG_SUCCEED = "GetFactoryBagSucceed";

    /// <summary>The harvest still waits.</summary>
    public const string GET_FACTORY_BAG_FAILED = "GetFactoryBagFailed";
    public const string OPEN_FACTORY_SHOP_SUCCEED = "OpenFasctoryShopSucceed";
    public const string BUY_FACTORY_STORE_ITEM_SUCCEED = "BuyFactoryStoreItemSucceed";
    /// <summary>
    /// Comes without a payload: listeners read OpenFactoryWorkInfoValue. It follows any request
    /// with isCheck 0, whichever screen made it.
    /// </summary>
    public const string OPEN_FACTORY_WORK_SUCCEED = "OpenFactoryWorkSucceed";

    /// <summary>Nothing is known of the furnace.</summary>
    public const string OPEN_FACTORY_WORK_FAILED = "OpenFactoryWorkFailed";
    /// <summary>
    /// Carries the request's start as an int, 1 for lighting and 2 for lengthening.
    /// </summary>
    public const string OVER_FACTORY_TIME_SUCCEED = "OverFactoryTimeSucceed";
    public const string BUY_FACTORY_PROC_SUCCEED = "BuyFactoryProcSucceed";
    public const string QUICK_PRODUCT_SUCCEED = "QuickProductSucceed";
    public const string OPEN_FACTORY_MAIL_SUCCEED = "OpenFactoryMailSucceed";
    public const string CHANGE_PUBLIC_PRAISE_SUCCEED = "ChangePublic PraiseSucceed";
    public const string OPEN_FACTORY_TOP_SUCCEED = "OpenFacoryTopSucceed";

    /// <summary>The player wants the furnace lit.</summary>
    public const string JUMP_TO_WORK = "JumpToWork";

    /// <summary>The player wants to see the tree of a <see cref="FactoryTopListValue"/>.</summary>
    public const string JUMP_TO_POSITION_STEP_1 = "JumpToPositionStep1";
}
