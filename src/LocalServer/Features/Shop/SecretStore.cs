/*
 * Keeps a player's offer in State and renews it on request, paid for with refreshes that time
 * brings, a token or gold. Open, Buy and Refresh go through Current first, which draws the very
 * first offer and credits the refreshes that have come due, so no timer has to run. Draw picks the
 * goods by weight, and their sid leads Buy to the price.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The travelling merchant: eight goods, each once, and a new offer now and then.</summary>
static class SecretStore
{
    const int Places = 8;
    const int FreeRefreshSeconds = 7200;
    const int MostFreeRefreshes = 5;
    const int RefreshPrice = 20;
    const int RefreshToken = 12136;

    public sealed class State
    {
        public List<SecretStoreGoods> Offer = [];
        public int FreeRefreshes = 1;
        public int LastFreeRefresh;
    }

    /// <summary>One goods; sid names the row of its price.</summary>
    public sealed class SecretStoreGoods
    {
        public int bid;
        public string ctype = "";
        public int id;
        public int sid;
        public long num;
        public int has;
    }

    [Answers(22, 5)]
    static object Open(Player player)
    {
        var state = Current(player);
        // After Current less than a whole period has passed, so 600 seconds into one ctime is
        // 6600; at the most free refreshes it is 0.
        return new
        {
            shopList = state.Offer,
            player.User.seyen,
            fnum = player.Count(ResourceType.DirectBid, RefreshToken),
            ctime = state.FreeRefreshes < MostFreeRefreshes ? state.LastFreeRefresh + FreeRefreshSeconds - player.World.Now : 0,
            fcount = state.FreeRefreshes,
            ngold = RefreshPrice,
            max = MostFreeRefreshes,
        };
    }

    [Answers(22, 6)]
    static void Buy(Player player, int sid, int id)
    {
        // Both numbers must match the present offer, so a client that still shows an older one is
        // refused unless the same goods were drawn again.
        var goods = Current(player).Offer.Find(goods => goods.sid == sid && goods.id == id) ?? throw new Refusal("商品已刷新");
        if (goods.has != 0)
            throw new Refusal("该商品已售出");
        var price = player.World.Tables.Get<XmlMystery>(sid);
        player.Pay(ResourceType.ResourceBid, price.spend_type, price.spend_num);
        player.Add(goods.bid, goods.id, goods.num);
        // Set last, so a payment that throws leaves the goods for sale. Sold goods stay in the
        // list, which therefore never runs empty and makes Current draw for free.
        goods.has = 1;
    }

    /// <summary>Free when there is a free refresh, else for a token, else for gold.</summary>
    [Answers(22, 7)]
    static void Refresh(Player player)
    {
        var state = Current(player);
        if (state.FreeRefreshes > 0)
            state.FreeRefreshes--;
        else if (player.Count(ResourceType.DirectBid, RefreshToken) > 0)
            player.Pay(ResourceType.DirectBid, RefreshToken, 1);
        else
            player.Pay(ResourceType.ResourceBid, MajorType.Gold, RefreshPrice);
        state.Offer = Draw(player.World);
    }

    static State Current(Player player)
    {
        var state = player.Part<State>();
        var now = player.World.Now;
        if (state.Offer.Count == 0)
            (state.Offer, state.LastFreeRefresh) = (Draw(player.World), now);
        // This machine's clock was ahead once.
        state.LastFreeRefresh = Math.Min(state.LastFreeRefresh, now);
        // Only whole periods count: 15000 seconds grant 2, the mark moves on by 14400, and the
        // other 600 go towards the next. What exceeds the most is lost, as the mark moves on all
        // the same.
        var granted = (now - state.LastFreeRefresh) / FreeRefreshSeconds;
        state.FreeRefreshes = Math.Min(state.FreeRefreshes + granted, MostFreeRefreshes);
        state.LastFreeRefresh += granted * FreeRefreshSeconds;
        return state;
    }

    /// <summary>What the merchant has of content/tables/lists/mystery.xml, each at the price of its row.</summary>
    static List<SecretStoreGoods> Draw(World world)
    {
        var goods = world.Tables.List("mystery").ToList();
        var offer = new List<SecretStoreGoods>();
        while (offer.Count < Places && goods.Count > 0)
        {
            var drawn = world.Pick(goods, one => (double)one.Attribute("weight")!);
            // A drawn row leaves the pool, so none comes twice, and a short list gives a smaller
            // offer.
            goods.Remove(drawn);
            var what = Goods.Read((string)drawn.Attribute("what")!).Single();
            offer.Add(new SecretStoreGoods { bid = what.bid, ctype = what.ctype, id = what.id, num = what.num, sid = (int)drawn.Attribute("sid")! });
        }

        return offer;
    }
}
