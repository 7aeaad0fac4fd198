namespace Sixfold.LocalServer.Features;

/// <summary>The store that takes god jade, which guilds win.</summary>
static class JadeStore
{
    const string List = "jade-store";
    const int RefreshPrice = 100;

    public sealed class State : ChangingOffer;

    /// <summary>It once lay among the other resources.</summary>
    [AtEntry]
    static void TakeOver(Player player)
    {
        if (player.Things.Resources.Remove(MajorType.GodJade, out var jade))
            player.Add(MajorType.GodJade, jade);
    }

    [Answers(40, 17)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new { shopList = state.Offer, ctime = state.Countdown(player.World), fcount = state.FreeRefreshes, max = ChangingOffer.MostFreeRefreshes };
    }

    [Answers(40, 18)]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id, () =>
    {
        var price = player.World.Tables.Get<XmlGvGShop>(sid);
        player.Pay($"{price.spend_type},{price.spend_num}");
    });

    [Answers(40, 19)]
    static void Refresh(Player player) => Current(player).Refresh(player.World, List, () => player.Pay(MajorType.Gold, RefreshPrice));

    static State Current(Player player) => ChangingOffer.Of<State>(player, List);
}
