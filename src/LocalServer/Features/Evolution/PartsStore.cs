namespace Sixfold.LocalServer.Features;

/// <summary>The store in the workshop, which takes parts of machines.</summary>
static class PartsStore
{
    const string List = "parts-store";
    const int RefreshPrice = 20;

    public sealed class State : ChangingOffer;

    [Answers(3, 37)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new { shopList = state.Offer, ctime = state.Countdown(player.World), fcount = state.FreeRefreshes, max = ChangingOffer.MostFreeRefreshes, ngold = RefreshPrice };
    }

    [Answers(3, 38), Needs("TreasureEvoluation")]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id, () =>
    {
        var price = player.World.Tables.Get<XmlEvolvedShop>(sid);
        player.Pay($"{price.spend_type},{price.spend_num}");
    });

    [Answers(3, 39), Needs("TreasureEvoluation")]
    static void Refresh(Player player) =>
        Current(player).Refresh(player.World, List, () => player.Pay(MajorType.Gold, RefreshPrice));

    static State Current(Player player) => ChangingOffer.Of<State>(player, List);
}
