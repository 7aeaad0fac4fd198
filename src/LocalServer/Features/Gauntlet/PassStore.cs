namespace Sixfold.LocalServer.Features;

/// <summary>The merchant behind the passes, whose goods change. He takes tallies.</summary>
static class PassStore
{
    public const int Tally = 12093;

    const string List = "pass-store";
    const int RefreshPrice = 10;

    public sealed class State : ChangingOffer;

    [Answers(33, 10)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new { shopList = state.Offer, ctime = state.Countdown(player.World), fcount = state.FreeRefreshes, max = ChangingOffer.MostFreeRefreshes };
    }

    [Answers(33, 11), Needs("HellStore")]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id, () =>
    {
        var price = player.World.Tables.Get<XmlHellShop>(sid);
        player.Pay($"{price.spend_type},{price.spend_num}");
    });

    [Answers(33, 12), Needs("HellStore")]
    static void Refresh(Player player) => Current(player).Refresh(player.World, List, () => player.Pay(ResourceType.DirectBid, Tally, RefreshPrice));

    static State Current(Player player) => ChangingOffer.Of<State>(player, List);
}
