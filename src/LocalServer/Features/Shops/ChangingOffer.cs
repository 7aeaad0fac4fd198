namespace Sixfold.LocalServer.Features;

/// <summary>Eight goods, each once, and a new offer now and then: some refreshes come with time. A store's state derives from it, or from <see cref="PricedOffer{T}"/>.</summary>
/// <param name="list">The goods, in content/tables/lists: what, weight, sid for the row of the price, and level where they are of use from then on only.</param>
/// <param name="refreshPrice">When no refresh is free: kind, id and count.</param>
public abstract class ChangingOffer(string list, string refreshPrice = "")
{
    const int Places = 8;
    const int FreeRefreshSeconds = 7200;
    public const int MostFreeRefreshes = 5;

    public List<OfferedGoods> Offer = [];
    public int FreeRefreshes = 1;
    public int LastFreeRefresh;

    /// <summary>The player's offer of a store, brought up to the present.</summary>
    public static T Of<T>(Player player) where T : ChangingOffer, new()
    {
        var offer = player.Part<T>();
        offer.Update(player);
        return offer;
    }

    /// <summary>As most clients want to know it.</summary>
    public object Answer(World world) => new { shopList = Offer, ctime = Countdown(world), fcount = FreeRefreshes, max = MostFreeRefreshes };

    /// <summary>Takes the price.</summary>
    protected abstract void Pay(Player player, OfferedGoods goods);

    protected virtual void PayForRefresh(Player player) => player.Pay(refreshPrice);

    /// <summary>Seconds to the next free refresh; 0 when there are as many as there can be.</summary>
    public int Countdown(World world) => FreeRefreshes < MostFreeRefreshes ? LastFreeRefresh + FreeRefreshSeconds - world.Now : 0;

    void Update(Player player)
    {
        var now = player.World.Now;
        if (Offer.Count == 0)
            (Offer, LastFreeRefresh) = (Draw(player), now);
        // This machine's clock was ahead once.
        LastFreeRefresh = Math.Min(LastFreeRefresh, now);
        var granted = (now - LastFreeRefresh) / FreeRefreshSeconds;
        FreeRefreshes = Math.Min(FreeRefreshes + granted, MostFreeRefreshes);
        LastFreeRefresh += granted * FreeRefreshSeconds;
    }

    public void Refresh(Player player)
    {
        if (FreeRefreshes > 0)
            FreeRefreshes--;
        else
            PayForRefresh(player);
        Offer = Draw(player);
    }

    /// <summary>Hands one of the goods to the player.</summary>
    public void Sell(Player player, int sid, int id)
    {
        var goods = Offer.Find(goods => goods.sid == sid && goods.id == id) ?? throw new Refusal("商品已刷新");
        if (goods.has != 0)
            throw new Refusal("该商品已售出");
        Pay(player, goods);
        player.Add(goods.bid, goods.id, goods.num);
        goods.has = 1;
    }

    List<OfferedGoods> Draw(Player player)
    {
        var goods = player.World.Tables.List(list).Where(one => one.IsOfUseTo(player)).ToList();
        var offer = new List<OfferedGoods>();
        while (offer.Count < Places && goods.Count > 0)
        {
            var drawn = player.World.Pick(goods, one => (double)one.Attribute("weight")!);
            goods.Remove(drawn);
            var what = Goods.Read((string)drawn.Attribute("what")!).Single();
            offer.Add(new OfferedGoods { bid = what.bid, ctype = what.ctype, id = what.id, num = what.num, sid = drawn.Number("sid") });
        }

        return offer;
    }
}
