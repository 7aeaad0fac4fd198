/*
 * Sells goods from a changing stock that each player has for himself. The base class ChangingOffer
 * keeps the stock and does the selling and refreshing, while State supplies what this shop charges
 * for both. Open reports the stock with the refresh costs, and Buy and Refresh go to the same
 * State through Current.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The travelling merchant, who sells for gold and soul jade.</summary>
static class SecretStore
{
    const int RefreshPrice = 20;
    /// <summary>
    /// Open counts this item for fnum and PayForRefresh takes it, so both must use the same id.
    /// </summary>
    const int RefreshToken = 12136;

    public sealed class State() : ChangingOffer("mystery")
    {
        protected override void Pay(Player player, OfferedGoods goods)
        {
            // The row names the currency as well as the amount, so goods of one stock may cost
            // different things.
            var price = player.World.Tables.Get<XmlMystery>(goods.sid);
            player.Pay(price.spend_type, price.spend_num);
        }

        /// <summary>A token is taken first, else gold.</summary>
        protected override void PayForRefresh(Player player) => player.PayEither(RefreshToken, RefreshPrice);
    }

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
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id);

    [Answers(22, 7), Needs("SecretStore")]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);
}
