/*
 * Names the events of the dragon god screen. The first group goes from NewDragonBossBattleModel to
 * its observers, the second from the views to whoever handles a touch.
 */
namespace Sixfold;

[ForScripts]
public static class NewDragonBossBattlEventType
{
    /// <summary>
    /// Carries the DragonBossBattleVO once the model has filled in its counts and list.
    /// </summary>
    public const string GET_FAMILY_BOSSINFO_RESULT = "get_family_bossinfo";
    public const string BEGIN_FAMILY_DRAGONFIGHT_RESULT = "begin_family_dragonfight_result";
    public const string GET_DRAGON_TOPTEN_RESULE = "get_dragon_topten_resule";
    public const string GET_DRAGONDATA_RESULT = "get_dragondata_result";
    public const string BUY_DRAGONPROC_RESULT = "buy_dragonproc_result";

    // What the player wants, as the view tells the screen around it.
    public const string CLICK_ATTACK = "click_attack";
    public const string CLICK_REWARD = "click_reward";
    public const string CLICK_DANGER = "click_danger";
    public const string CLICK_ADD = "click_add";
    public const string CLICK_HELP = "click_help";
    /// <summary>
    /// Comes from a head through its own eventHandler, so it does not pass through onTrigger.
    /// </summary>
    public const string CLICK_SELECT_ITEM = "click_select_item";
}
