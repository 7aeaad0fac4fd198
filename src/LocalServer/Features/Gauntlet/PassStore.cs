/*
 * Shows, sells and renews the goods of a changing offer; each of the three requests gets the
 * player's State through Current and leaves the work to it, so prices and stock rules lie in the
 * offer's own classes.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The merchant behind the passes, whose goods change. He takes tallies.</summary>
static class PassStore
{
    public const int Tally = 12093;

    public sealed class State() : PricedOffer<XmlHellShop>("pass-store", $"6,{Tally},10");

    [Answers(33, 10)]
    static object Open(Player player) => Current(player).Answer(player.World);

    [Answers(33, 11), Needs("HellStore")]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id);

    [Answers(33, 12), Needs("HellStore")]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);
}
