/*
 * Sells goods from an offer that changes and can be refreshed. Each command gets the player's
 * state through Current and leaves selling and refreshing to it.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The store in the workshop, which takes parts of machines.</summary>
static class PartsStore
{
    const int RefreshPrice = 20;

    /// <summary>
    /// The price text, here "9,99902,20", is built from the same constant that Open sends as ngold,
    /// so the two can't drift apart.
    /// </summary>
    public sealed class State() : PricedOffer<XmlEvolvedShop>("parts-store", $"9,99902,{RefreshPrice}");

    [Answers(3, 37)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new { shopList = state.Offer, ctime = state.Countdown(player.World), fcount = state.FreeRefreshes, max = ChangingOffer.MostFreeRefreshes, ngold = RefreshPrice };
    }

    [Answers(3, 38), Needs("TreasureEvoluation")]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id);

    [Answers(3, 39), Needs("TreasureEvoluation")]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);
}
