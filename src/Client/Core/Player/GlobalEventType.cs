/*
 * Names the events that go to observers as plain text, through NotifyAnObserver among others, and
 * that scripts can use as well. GlobalModel sends some of them bare and some with data: COMPLETE
 * closes the first load, a power answer sends three in a row, and UpdateHero and UpdateEquip pass
 * theirs to TellScripts. The text is what sender and listener share, so a changed value must
 * change wherever the text is written out.
 */
namespace Sixfold;

/// <summary>Events of <see cref="GlobalModel"/>, and of the screens that edit what the player owns.</summary>
[ForScripts]
public static class GlobalEventType
{
    public const string CHANGE = "Change";
    /// <summary>
    /// CheckStatus sends it when the count of answers reaches 15, right after the GameEntered news.
    /// The count goes on rising from there, so the lists that are loaded again after a reconnect do
    /// not send it a second time.
    /// </summary>
    public const string COMPLETE = "Complete";
    public const string UPDATE = "Update";
    public const string CLICK = "Click";
    public const string SELECT = "Select";
    public const string FOCUS = "Focus";
    public const string PAUSE = "Pause";

    /// <summary>
    /// The answer to a change never came, and it may be made or not. What the player owns is up to date by now; who shows other things asks for them again.
    /// </summary>
    public const string ANSWER_LOST = "AnswerLost";
    public const string USER_LEVELUP = "UserLevelup";
    public const string VIP_LEVELUP = "VipLevelup";
    public const string UPDATE_USER_BEFORE = "UpdateUserBefore";
    /// <summary>
    /// Of the three events of a power answer this comes last, when battle_num and heroPower both
    /// hold the new values.
    /// </summary>
    public const string UPDATE_USER_AFTER = "UpdateUserAfter";
    public const string UPDATE_USER_IMAGE = "UpdateUserImage";
    public const string UPDATE_USER_TIMER = "UpdateUserTimer";
    public const string UPDATE_EQUIP = "UpdateEquip";
    public const string UPDATE_TREASURE = "UpdateTreasure";
    public const string UPDATE_DRESS = "UpdateDress";
    public const string UPDATE_DIRECT = "UpdateDirect";
    public const string UPDATE_HERO = "UpdateHero";
    public const string UPDATE_TACTICS_FRAGMENT = "UpdateTacticsFragment";
    public const string UDPATE_STONE = "UpdateStone";
    public const string UPDATE_GENUINE = "UpdateGenuine";
    public const string UPDATE_AWAKEEQUIP = "UpdateAwakeEquip";
    public const string UPDATE_TREASURESTONE = "UpdateTreasureStone";
    /// <summary>
    /// OnReconnected sends it after it has asked for the lists and the power again, so a request
    /// made on hearing it goes out behind those.
    /// </summary>
    public const string UPDATE_HASPAY = "UpdateHaspay";
    public const string INVITE_TEAM = "InviteTeam";
    public const string SELL_ITEM = "SellItem";
    public const string EQUIP_REPLACE = "EquipReplace";
    public const string EQUIP_SETDOWN = "EquipSetdown";
    public const string EQUIP_STRENGTHEN = "EquipStrengthen";
    public const string EQUIP_FORGE = "EquipForce";
    public const string DRESS_REPLACE = "DressReplace";
    public const string DRESS_STRENGTHEN = "DressStrengthen";
    public const string DRESS_SETDOWN = "DressSetdown";
    public const string HERO_REPLACE = "HeroReplace";
    public const string HERO_RELIVE = "HeroRelive";
    public const string HERO_STRENGTHEN = "HeroStrengthen";
    public const string HERO_SETDOWN = "HeroSetdown";
    public const string TREASURE_REPLACE = "TreasureReplace";
    public const string TREASURE_SETDOWN = "TreasureSetdown";
    public const string TREASURE_REFINE = "TreasureRefine";
    public const string TREASURE_STRENGTHEN = "TreasureStrengthen";
    public const string DO_HERO_STRENGTHEN = "DoHeroStrengthen";
    public const string DO_HERO_STRENGTHEN_SOUL = "DoHeroStrengthenSoul";
    public const string DO_HERO_STRENGTHEN_SOUL_FIVE = "DoHeroStrengthenSoulFive";
    public const string DROPSEARCH = "DropSearch";
    public const string UPDATE_HUID = "UpdateHuid";
    public const string CLOSE_HERO_STRENGTHEN = "CloseHeroStrengthen";
    public const string CLOSE_HERO_RELIVE = "CloseHeroRelive";
    public const string ON_SHOW_HAND_UP_BATTLE = "OnShowHandUpBattle";
    /// <summary>
    /// Carries both powers, under "old" and "new". TakePower sends it before it stores the new one,
    /// so battle_num still holds the old power at that moment.
    /// </summary>
    public const string UPDATE_POWER_CHANGE = "UpdatePowerChange";
    public const string UPDATE_USER_HERO_POWER = "UpdateUserHeroPower";
    /// <summary>
    /// UpdateHero hands this name to TellScripts together with the result of the update.
    /// </summary>
    public const string UPDATE_HERO_INFO = "UpdateHeroInfo";
    public const string UPDATE_EQUIP_INFO = "UpdateEquipInfo";
    public const string UPDATE_TREASURE_INFO = "UpdateTreasureInfo";
}
