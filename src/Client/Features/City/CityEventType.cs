/*
 * Names the events that CityModel sends through NotifyAnObserver; the payload depends on the
 * event, so a listener must know which to expect. UPDATE_FLAG, UPDATE_NEW, UPDATE_VISIBLE and
 * UPDATE_ENABLE carry a CityNavigationValue, UPDATE_TIME a number of seconds, HERO_SHOW_ACTIVITY a
 * HeroShowActivityRewardVO.
 */
namespace Sixfold;

/// <summary>Events of <see cref="CityModel"/>.</summary>
[ForScripts]
public static class CityEventType
{
    public const string UPDATE_FLAG = "UpdateFlag";
    /// <summary>
    /// Raised with nobody listening, this one and the next two are kept by CityModel, the latest
    /// for each button, until RaiseWaiting.
    /// </summary>
    public const string UPDATE_NEW = "UpdateNew";
    public const string UPDATE_VISIBLE = "UpdateVisible";
    public const string UPDATE_ENABLE = "UpdateEnable";
    public const string UPDATE_TIME = "UpdateTime";
    public const string SHOW_INVITE = "ShowInvite";
    public const string HIDE_INVITE = "HideInvite";
    public const string HERO_SHOW_ACTIVITY = "HeroShowActivity";
    public const string HERO_SHOW_ACTIVITY_LEVEL = "HeroShowActivityLevel";
    public const string VIP_ONLY_ACTIVITY_LEVEL = "VipOnlyActivityLevel";
    public const string SHOW_LEVEL_UP = "ShowLevelUp";
    public const string SHOW_GUIDE_ARROW = "ShowGuideArrow";
    public const string HIDE_GUIDE_ARROW = "HideGuideArrow";
    public const string SHOW_CITY_ACTIVE = "ShowCityActive";
    public const string HIDE_CITY_ACTIVE = "HideCityActive";
    public const string SHOW_HAND_UP = "ShowHandUp";
    public const string SHOW_MODULE_AND_HIDE_HAND_UP = "ShowModuleAndHideHandUp";
    public const string OPEN_SERVER_LEADER_SUCCEED = "OpenServerLeaderSucceed";
    public const string GET_INVITE_TIMES_SUCCEED = "GetInviteTimesSucceed";

    /// <summary>For scripts, with the number of a tab: a contest has closed, and the hub is about to open.</summary>
    public const string BACK_TO_ACTIVITY = "BackToActivity";
    /// <summary>
    /// The text differs from the constant's name, so whoever listens by text needs ShowMonster.
    /// </summary>
    public const string INIT_MONSTER = "ShowMonster";
    public const string HUNT_MONSTER = "HuntMonster";
    public const string INIT_MONSTER_BOSS = "InitMonsterBoss";
    public const string SHOW_MONSTER_BOSS = "ShowMonsterBoss";
}
