/*
 * Names the events that connect the shop's model, cells and screen. ShopModel sends some to its
 * observers, such as GET_ITEM_LIST_SUCC, while others, such as BUY_GOODS, reach
 * ShopController.OnTriggerEvent and become requests. Both ends must agree on the type of the data,
 * because the receivers cast it.
 */
namespace Sixfold;

/// <summary>What the shop's model tells, and what its cells ask of the screen.</summary>
[ForScripts]
public class ShopEventType
{
    public const string TEAR_PACKAGE_HERO = "Tear_package_hero";
    public const string ITEM_HERO_TEAR = "Item_hero_tear";
    public const string GOOD_HERO_TEAR = "Good_hero_tear";
    public const string HERO_TEAR = "Hero_tear";
    /// <summary>
    /// Carries the drawn heroes as a list of int.
    /// </summary>
    public const string SHOW_HERO = "Show_hero";
    public const string CLOSE_SHOW_HERO = "Close_show_hero";
    public const string GET_ITEM_LIST_SUCC = "Get_item_list_succ";
    public const string BUY_GOODS = "Buy_goods";
    public const string CONFIRM_BUY_GOODS = "Confirm_buy_goods";
    public const string GET_VIP_LIMIT_SHOP = "Get_vip_limit_shop";
    public const string BUY_PACKS = "Buy_packs";
    public const string OPEN_PACKS_SHOW = "Open_packs_show";
    public const string OPEN_RECHARGE_SHOW = "Open_recharge_show";
    public const string GO_RECHARGE = "Go_recharge";
    /// <summary>
    /// Comes without data when ShowType is set to a text that is not empty; the tab is read from
    /// the model.
    /// </summary>
    public const string SHOP_WIN_CHANGE = "Shop_win_change";
    public const string REFRESH_RECHARGE = "Refresh_recharge";
    public const string RECHARGE_SUCCESS = "Recharge_Success";
    public const string SHARE_WECHAT = "Share_wechat";
    public const string SHOW_RECHARGE_POPUP = "ShowRechargePopup";

    /// <summary>A purchase was made; comes with the request.</summary>
    [NotForScripts] public const string BOUGHT = "BuyItemCallbackResult";
}
