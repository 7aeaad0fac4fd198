/*
 * Names the events that observers of HandUpModel subscribe to. The first group passes on the
 * strings of BattleEventType, so a listener can use either name for the same event, as
 * HandUpController does with BATTLE_FINISH. The others belong to the road and have strings of
 * their own.
 */
namespace Sixfold;

/// <summary>What <see cref="HandUpModel"/> tells.</summary>
[ForScripts]
public static class HandUpEventType
{
    /// <summary>
    /// Keep these as references to BattleEventType; a literal of its own would part the two names
    /// as soon as one changed.
    /// </summary>
    public const string BATTLE_START = BattleEventType.BATTLE_START;
    public const string BATTLE_FINISH = BattleEventType.BATTLE_FINISH;
    public const string BATTLE_ERROR = BattleEventType.BATTLE_ERROR;
    public const string INITIALIZED = BattleEventType.INITIALIZED;
    public const string MOVE_START = BattleEventType.MOVE_START;
    public const string MOVE_FINISH = BattleEventType.MOVE_FINISH;
    public const string COURSE_FINISH = BattleEventType.COURSE_FINISH;
    public const string SHOW_REWARD = BattleEventType.SHOW_REWARD;
    public const string FINISH_CONFIRM = BattleEventType.FINISH_CONFIRM;
    public const string FINISH_SHARE = BattleEventType.FINISH_SHARE;
    public const string FINISH_REPLAY = BattleEventType.FINISH_REPLAY;
    public const string FINISH_CHECK_FORMATION = BattleEventType.FINISH_CHECK_FORMATION;
    public const string FINISH_SEND_REPORT = BattleEventType.FINISH_SEND_REPORT;
    public const string FINISH_DRAW = BattleEventType.FINISH_DRAW;
    public const string FINISH_NAVIGATION = BattleEventType.FINISH_NAVIGATION;
    public const string FINISH_SNATCH_AGAIN = BattleEventType.FINISH_SNATCH_AGAIN;

    /// <summary>The list was read anew, or its time to the next fight has changed.</summary>
    public const string GET_HAND_UP_BATTLE_LIST_COMPLETE = "GetHandUpBattleListComplete";
    /// <summary>
    /// Carries a HandUpGetRewardValue, and is sent only for an answer that passed its check.
    /// </summary>
    public const string HAND_UP_GET_REWARD_COMPLETE = "HandUpGetRewardComplete";
    /// <summary>
    /// Carries a HandUpQuickBattleValue, under the same condition.
    /// </summary>
    public const string HAND_UP_QUICK_BATTLE_COMPLETE = "HandUpQuickBattleComplete";
    /// <summary>
    /// Carries a HandUpTimeJumpValue whose rewardVO is already merged; the list's qjump has been
    /// raised by then.
    /// </summary>
    public const string HAND_UP_TIME_JUMP_COMPLETE = "HandUpTimeJumpComplete";
    public const string HAND_UP_BATTLE_AUTO = "HandUpBattleAuto";
    /// <summary>
    /// Sent without data after a new set of offers and after one has run out; listeners read
    /// VipLimitConsGuide.
    /// </summary>
    public const string VIP_LIMIT_CONS_GUIDE_SUCCESS = "VipLimitConsGuideSuccess";

    /// <summary>Somebody points the player at the boss.</summary>
    public const string ON_SHOW_GUIDE_HANDUP_FIGHT = "On_Show_Guide_HandUp_Fight";

    /// <summary>The heroes that walk look different.</summary>
    public const string UPDATE_HAND_UP_OWNER_HERO = "UpdateHandUpOwnerHero";
}
