/*
 * Sells goods from a player's changing offer at prices from the shop table, which are lower while
 * a fair is on. Open, Buy and Refresh all reach the offer through Current, and State overrides Pay
 * to charge for what is bought. Describe builds the same value for showing and for paying, so both
 * rest on one table row.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The orchard's shop. On two evenings of the week things are cheaper.</summary>
[Needs("Factory")]
static class OrchardStore
{
    const int RefreshPrice = 20;
    const string FairBegins = "Wed Sat 18:00";
    const string FairEnds = "Wed Sat 22:00";

    public sealed class State() : ChangingOffer("orchard-store", $"9,99902,{RefreshPrice}")
    {
        protected override void Pay(Player player, OfferedGoods offered)
        {
            var goods = Describe(player.World, offered);
            // The discount outlasts the fair by Sales.Unseen, so that a price shown just before
            // the end still holds. It has to be set before Cost is read.
            goods.isDiscount = FairLeft(player.World) > 0 || player.World.Now - player.World.Last(FairEnds) < Sales.Unseen;
            // What the furnace has made until now counts.
            Furnace.Coins(player);
            player.Pay(goods.Cost.bid, goods.Cost.id, goods.Cost.num);
        }
    }

    [Answers(30, 20)]
    static OpenFactoryShopValue Open(Player player)
    {
        var (world, state) = (player.World, Current(player));
        return new OpenFactoryShopValue
        {
            shopList = state.Offer.ConvertAll(goods => Describe(world, goods)),
            distime = FairLeft(world),
            ctime = state.Countdown(world),
            fcount = state.FreeRefreshes,
            ngold = RefreshPrice,
            max = ChangingOffer.MostFreeRefreshes,
            vgold = Furnace.Coins(player),
        };
    }

    [Answers(30, 21)]
    static void Buy(Player player, int sid, int oid) => Current(player).Sell(player, sid, oid);

    [Answers(30, 22)]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);

    /// <summary>
    /// A fair is on while its latest beginning is later than its latest end. On Wednesday at 19:00
    /// that is Wednesday 18:00 against Saturday 22:00, which leaves 10800 seconds; on Thursday the
    /// result is 0.
    /// </summary>
    static int FairLeft(World world) => world.Last(FairBegins) > world.Last(FairEnds) ? world.Next(FairEnds) - world.Now : 0;

    static FactoryShopValue Describe(World world, OfferedGoods goods)
    {
        var row = world.Tables.Get<XmlFactoryShop>(goods.sid);
        return new FactoryShopValue
        {
            sid = goods.sid,
            oid = goods.id,
            has = goods.has,
            dis = row.discount,
            give = new ResourceValue { bid = goods.bid, ctype = goods.ctype, id = goods.id, num = goods.num },
            price = ResourceValue.ParseAll(row.price)[0],
        };
    }
}
