/*
 * Names the events that carry the model's news to the screens. GET_BOSS_BATTLE_RESULT and
 * ATTACK_BOSS both bring a BossBattleVO of either boss, to be told apart by its Kind; the second
 * follows a fight or a revival.
 */
namespace Sixfold;

/// <summary>What <see cref="BossBattleModel"/> tells.</summary>
[ForScripts]
public static class BossBattleEventType
{
    public const string GET_BOSS_BATTLE_RESULT = "getBossBattleResult";
    public const string ATTACK_BOSS = "attackBoss";
    public const string INSPIR_PROC_RESULT = "inspirProcResult";
    public const string DEC_COLD_RESULT = "decColdResult";
    public const string AUTO_ATTACK_RESULT = "autoAttackResult";
    public const string STOP_AUTO_ATTACK_RESULT = "stopAutoAttackResult";
    public const string GET_TOP_TEN_RESULT = "getTopTenResult";
    public const string WISH_PROC_RESULT = "wishProcResult";
    /// <summary>
    /// Brings the whole push, whereas GET_DIAODA_HP brings the health alone.
    /// </summary>
    public const string GET_BOSS_HP = "getBossHP";
    public const string GET_BOSS_REWARD = "getBossReward";
    public const string GET_DIAODA_HP = "getDiaodaHP";
    public const string GET_DIAODA_BOSS_REWARD = "getDiaodaBossReward";
}
