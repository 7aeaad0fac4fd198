/*
 * Hands the requests of module 18 to BossEvent.Fallen, which holds the rules and the state.
 * Striking, courage, revival and the automatic switch are refused once the round is over; looking
 * and the list of the best are not.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The one who is locked up in the well; who has hit him may make wishes.</summary>
static class Diaoda
{
    static BossEvent Boss => BossEvent.Fallen;

    [Answers(18, 1)]
    static object Show(Player player) => Boss.Show(player);

    [Answers(18, 2)]
    static object Inspire(Player player, int proc_type) => Boss.Inspire(player, proc_type);

    [Answers(18, 3)]
    static void EndInspireRest(Player player) => Boss.EndInspireRest(player);

    [Answers(18, 4)]
    static BattleFightValue Attack(Player player) => Boss.Attack(player);

    [Answers(18, 5)]
    static void Revive(Player player) => Boss.Revive(player);

    [Answers(18, 6)]
    static void BeginAutomatic(Player player) => Boss.SetAutomatic(player, true);

    [Answers(18, 7)]
    static void EndAutomatic(Player player) => Boss.SetAutomatic(player, false);

    [Answers(18, 8)]
    static object Best(Player player) => Boss.Best(player);

    /// <summary>
    /// Doesn't need a boss who is still there, since wishes are granted only when a round ends.
    /// </summary>
    [Answers(18, 9)]
    static object Wish(Player player, int wish_id) => Boss.Wish(player, wish_id);
}
