namespace Sixfold.LocalServer.Features;

/// <summary>Eight goods, each once, and a new offer now and then: some refreshes come with time. A store's state derives from it.</summary>
public class ChangingOffer
{
    const int Places = 8;
    const int FreeRefreshSeconds = 7200;
    public const int MostFreeRefreshes = 5;

    public List<OfferedGoods> Offer = [];
    public int FreeRefreshes = 1;
    public int LastFreeRefresh;

    /// <summary>The player's offer of a store, brought up to the present.</summary>
    /// <param name="list">The goods, in content/tables/lists: what, weight, and sid for the row of the price.</param>
    public static T Of<T>(Player player, string list) where T : ChangingOffer, new()
    {
        var offer = player.Part<T>();
        offer.Update(player.World, list);
        return offer;
    }

    /// <summary>Seconds to the next free refresh; 0 when there are as many as there can be.</summary>
    public int Countdown(World world) => FreeRefreshes < MostFreeRefreshes ? LastFreeRefresh + FreeRefreshSeconds - world.Now : 0;

    void Update(World world, string list)
    {
        var now = world.Now;
        if (Offer.Count == 0)
            (Offer, LastFreeRefresh) = (Draw(world, list), now);
        // This machine's clock was ahead once.
        LastFreeRefresh = Math.Min(LastFreeRefresh, now);
        var granted = (now - LastFreeRefresh) / FreeRefreshSeconds;
        FreeRefreshes = Math.Min(FreeRefreshes + granted, MostFreeRefreshes);
        LastFreeRefresh += granted * FreeRefreshSeconds;
    }

    /// <param name="pay">Called when there is no free refresh.</param>
    public void Refresh(World world, string list, Action pay)
    {
        if (FreeRefreshes > 0)
            FreeRefreshes--;
        else
            pay();
        Offer = Draw(world, list);
    }

    /// <summary>Hands one of the goods to the player.</summary>
    /// <param name="pay">Takes the price.</param>
    public void Sell(Player player, int sid, int id, Action pay)
    {
        var goods = Offer.Find(goods => goods.sid == sid && goods.id == id) ?? throw new Refusal("商品已刷新");
        if (goods.has != 0)
            throw new Refusal("该商品已售出");
        pay();
        player.Add(goods.bid, goods.id, goods.num);
        goods.has = 1;
    }

    static List<OfferedGoods> Draw(World world, string list)
    {
        var goods = world.Tables.List(list).ToList();
        var offer = new List<OfferedGoods>();
        while (offer.Count < Places && goods.Count > 0)
        {
            var drawn = world.Pick(goods, one => (double)one.Attribute("weight")!);
            goods.Remove(drawn);
            var what = Goods.Read((string)drawn.Attribute("what")!).Single();
            offer.Add(new OfferedGoods { bid = what.bid, ctype = what.ctype, id = what.id, num = what.num, sid = (int)drawn.Attribute("sid")! });
        }

        return offer;
    }
}
