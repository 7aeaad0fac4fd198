namespace Sixfold.LocalServer.Features;

/// <summary>The travelling merchant, who sells for gold and soul jade.</summary>
static class SecretStore
{
    const string List = "mystery";
    const int RefreshPrice = 20;
    const int RefreshToken = 12136;

    public sealed class State : ChangingOffer;

    [Answers(22, 5)]
    static object Open(Player player)
    {
        var state = Current(player);
        return new
        {
            shopList = state.Offer,
            player.User.seyen,
            fnum = player.Count(ResourceType.DirectBid, RefreshToken),
            ctime = state.Countdown(player.World),
            fcount = state.FreeRefreshes,
            ngold = RefreshPrice,
            max = ChangingOffer.MostFreeRefreshes,
        };
    }

    [Answers(22, 6), Needs("SecretStore")]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id, () =>
    {
        var price = player.World.Tables.Get<XmlMystery>(sid);
        player.Pay(price.spend_type, price.spend_num);
    });

    /// <summary>Free when there is a free refresh, else for a token, else for gold.</summary>
    [Answers(22, 7), Needs("SecretStore")]
    static void Refresh(Player player) => Current(player).Refresh(player.World, List, () => player.PayEither(RefreshToken, RefreshPrice));

    static State Current(Player player) => ChangingOffer.Of<State>(player, List);
}
