/*
 * Routes the commands of modules 17 and 18 to one of two BossEvent objects, so that both bosses
 * share one set of handlers. A handler receives the pair it was called with, lets Of choose the
 * boss and passes the player on; nothing is stored here. Commands 1 and 8 go without Needs, the
 * others ask for "BossBattle".
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The bosses of the whole town are asked in the same words, each by its own module.</summary>
static class TownBosses
{
    /// <summary>
    /// Tests for 17 alone and sends anything else to Fallen, so a further module in the Answers
    /// would need its own case here.
    /// </summary>
    static BossEvent Of((int Module, int Command) pair) => pair.Module == 17 ? BossEvent.Guardian : BossEvent.Fallen;

    [Offers("BossBattle")]
    static string Offer(Player player) => BossEvent.Guardian.When(player.World);

    [Answers(17, 1), Answers(18, 1)]
    static object Show(Player player, (int Module, int Command) pair) => Of(pair).Show(player);

    [Answers(17, 2), Answers(18, 2), Needs("BossBattle")]
    static object Inspire(Player player, int proc_type, (int Module, int Command) pair) => Of(pair).Inspire(player, proc_type);

    [Answers(17, 3), Answers(18, 3), Needs("BossBattle")]
    static void EndInspireRest(Player player, (int Module, int Command) pair) => Of(pair).EndInspireRest(player);

    [Answers(17, 4), Answers(18, 4), Needs("BossBattle")]
    static BattleFightValue Attack(Player player, (int Module, int Command) pair) => Of(pair).Attack(player);

    [Answers(17, 5), Answers(18, 5), Needs("BossBattle")]
    static void Revive(Player player, (int Module, int Command) pair) => Of(pair).Revive(player);

    /// <summary>On with 6, off with 7.</summary>
    [Answers(17, 6), Answers(17, 7), Answers(18, 6), Answers(18, 7), Needs("BossBattle")]
    static void SetAutomatic(Player player, (int Module, int Command) pair) => Of(pair).SetAutomatic(player, pair.Command == 6);

    [Answers(17, 8), Answers(18, 8)]
    static object Best(Player player, (int Module, int Command) pair) => Of(pair).Best(player);

    /// <summary>
    /// Answered for module 18 only, so the boss is named outright and no pair is taken.
    /// </summary>
    [Answers(18, 9), Needs("BossBattle")]
    static object Wish(Player player, int wish_id) => BossEvent.Fallen.Wish(player, wish_id);
}
