/*
 * Passes commands 1 to 8 of module 17 on to BossEvent.Guardian, with no state or checks of its
 * own.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The guardian of the river.</summary>
static class WorldBoss
{
    static BossEvent Boss => BossEvent.Guardian;

    [Answers(17, 1)]
    static object Show(Player player) => Boss.Show(player);

    [Answers(17, 2)]
    static object Inspire(Player player, int proc_type) => Boss.Inspire(player, proc_type);

    [Answers(17, 3)]
    static void EndInspireRest(Player player) => Boss.EndInspireRest(player);

    [Answers(17, 4)]
    static BattleFightValue Attack(Player player) => Boss.Attack(player);

    [Answers(17, 5)]
    static void Revive(Player player) => Boss.Revive(player);

    /// <summary>
    /// Commands 6 and 7 have a method each, so the flag is a constant and the command number
    /// needn't be looked at: true here, false in the next.
    /// </summary>
    [Answers(17, 6)]
    static void BeginAutomatic(Player player) => Boss.SetAutomatic(player, true);

    [Answers(17, 7)]
    static void EndAutomatic(Player player) => Boss.SetAutomatic(player, false);

    [Answers(17, 8)]
    static object Best(Player player) => Boss.Best(player);
}
