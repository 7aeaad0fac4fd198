namespace Sixfold.LocalServer.Features;

/// <summary>The store that takes red diamonds. The forge leads here, too.</summary>
static class DiamondStore
{
    const string List = "diamond-store";
    const int RefreshPrice = 100;

    public sealed class State : ChangingOffer;

    [Answers(39, 5)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new { shopList = state.Offer, ctime = state.Countdown(player.World), fcount = state.FreeRefreshes, max = ChangingOffer.MostFreeRefreshes };
    }

    [Answers(39, 6)]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id, () =>
    {
        var price = player.World.Tables.Get<XmlRedShop>(sid);
        player.Pay($"{price.spend_type},{price.spend_num}");
    });

    [Answers(39, 7)]
    static void Refresh(Player player) => Current(player).Refresh(player.World, List, () => player.Pay(MajorType.Gold, RefreshPrice));

    static State Current(Player player) => ChangingOffer.Of<State>(player, List);
}
