/*
 * Serves opening, buying and refreshing for the store; all three handlers first get the player's
 * State through Current and leave the work to it, so they hold no rules of their own.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The store that takes red diamonds. The forge leads here, too.</summary>
static class DiamondStore
{
    public sealed class State() : PricedOffer<XmlRedShop>("diamond-store", "9,99902,100");

    [Answers(39, 5)]
    static object Open(Player player) => Current(player).Answer(player.World);

    [Answers(39, 6)]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id);

    [Answers(39, 7)]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);
}
