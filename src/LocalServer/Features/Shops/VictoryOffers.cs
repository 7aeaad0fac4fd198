/*
 * Makes a player a passing offer of one costume that he doesn't have yet, kept apart for tower and
 * elite victories. Get does the drawing: it compares the victories so far with those already
 * counted, rolls, and reports what is on offer. Buy draws nothing and sells what the last draw
 * left. Both rely on Left, which gives 0 once an offer has ended.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Now and then a victory in the tower or in an elite stage brings an offer: one thing at a better price, for a while.</summary>
static class VictoryOffers
{
    const int Tower = 1;
    const int Elite = 2;
    const int OneIn = 4;
    const int Seconds = 1800;

    public sealed class State
    {
        public SortedDictionary<int, Offer> Offers = [];
    }

    public sealed class Offer
    {
        /// <summary>Victories that have had their chance.</summary>
        public long Seen;
        public int Goods;
        public int Until;
    }

    [Answers(22, 9)]
    static object Get(Player player, int type)
    {
        var offer = Of(player, type);
        var won = Deeds.Ever(player, type == Tower ? "tower" : "elite");
        if (Left(player, offer) == 0 && won > offer.Seen && player.World.Random.Next(OneIn) == 0)
            Draw(player, type, offer);
        // Moves on whatever the roll gave, and also while an offer runs. With Seen at 3 and ten
        // victories there is one roll for all seven, and the next needs an eleventh.
        offer.Seen = won;
        var left = Left(player, offer);
        return new { buyid = left > 0 ? offer.Goods : 0, coldtime = left };
    }

    [Answers(22, 10)]
    static void Buy(Player player, int type)
    {
        var offer = Of(player, type);
        if (Left(player, offer) == 0)
            throw new Refusal("优惠已经结束");
        // The row is there, since Left gives 0 for goods that the table lacks.
        var row = player.World.Tables.Get<XmlBoughtLimit>(offer.Goods);
        player.Pay(MajorType.Gold, row.limit_price);
        player.Add(row.type);
        offer.Until = 0;
    }

    static Offer Of(Player player, int type)
    {
        if (type is not (Tower or Elite))
            throw new Refusal("优惠已经结束");
        var offers = player.Part<State>().Offers;
        if (!offers.TryGetValue(type, out var offer))
            offers[type] = offer = new Offer();
        return offer;
    }

    /// <summary>A costume that the player has found elsewhere meanwhile is no offer any more.</summary>
    static int Left(Player player, Offer offer) =>
        player.World.Tables.Find<XmlBoughtLimit>(offer.Goods) is { } row && Costumes.IsNew(player, row.type) ? player.World.Until(offer.Until, Seconds) : 0;

    static void Draw(Player player, int type, Offer offer)
    {
        // Zip pairs rows by position, so the table and the list "limited" must keep the same
        // order.
        var goods = player.World.Tables.All<XmlBoughtLimit>().Zip(player.World.Tables.List("limited"))
            .Where(row => row.First.relate_to == type && row.Second.IsOfUseTo(player) && Costumes.IsNew(player, row.First.type)).Select(static row => row.First).ToList();
        // Without suitable goods the old offer stays, and Get reports 0.
        if (goods.Count > 0)
            (offer.Goods, offer.Until) = (player.World.Pick(goods, static row => row.weaght).id, player.World.Now + Seconds);
    }
}
