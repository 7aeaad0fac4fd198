namespace Sixfold.LocalServer.Features;

/// <summary>Sells rune stones: of each quality as many as one likes, and a few single ones that change with the hours.</summary>
static class RuneShop
{
    const int Single = 2;
    const int Offered = 1;
    const int MostAtOnce = 20;
    const int HoursOfOffers = 4 * 3600;
    const int PriceOfNewOffers = 20;

    /// <summary>How rarely a single stone is of each quality, beginning with the first.</summary>
    static readonly int[] weights = [30, 25, 20, 12, 5, 1];

    public sealed class State
    {
        public int NextOffers;

        /// <summary>When the time of the offers before was over, whether or not somebody saw it.</summary>
        public int Changed;
        public List<Offer> Offers = [];
    }

    public sealed class Offer
    {
        public int Stone;
        public bool IsSold;
    }

    [Answers(31, 14)]
    static object Open(Player player)
    {
        var state = player.Part<State>();
        TurnInTime(player, state);
        return new { stoneList = Show(player, state), cold = player.World.Until(state.NextOffers, HoursOfOffers) };
    }

    /// <summary>Whether there are other offers now because the hours of the last ones are over.</summary>
    static bool TurnInTime(Player player, State state)
    {
        if (state.Offers.Count > 0 && player.World.Until(state.NextOffers, HoursOfOffers) > 0)
            return false;
        (state.Changed, state.NextOffers) = (state.NextOffers, player.World.Now + HoursOfOffers);
        Draw(player, state);
        return true;
    }

    [Answers(31, 16), Needs("Stone")]
    static object Renew(Player player)
    {
        var state = player.Part<State>();
        // Nobody pays for stones that would be gone at once.
        if (!TurnInTime(player, state))
        {
            player.Pay(MajorType.Gold, PriceOfNewOffers);
            Draw(player, state);
        }

        return new { stoneList = Show(player, state) };
    }

    /// <param name="etid">The row of the shop.</param>
    [Answers(31, 15), Needs("Stone")]
    static object Buy(Player player, int etid, int num = 1)
    {
        var row = player.World.Tables.Get<XmlExploreShop>(etid);
        if (num is < 1 or > MostAtOnce)
            throw new Refusal("数量不正确");
        if (row.purchase_type == Single)
            return Runes.Changed(BuySingle(player, row));
        if (row.exchange_cost > 0)
            player.Pay(ResourceType.DirectBid, StoneRules.Paper, (long)row.exchange_cost * num);
        else
            player.Pay(MajorType.Gold, (long)row.exchange_costyb * num);
        return Runes.Changed(Enumerable.Range(0, num).Select(_ => Runes.Give(player, Runes.Draw(player.World, row.quality))).ToList());
    }

    static StoneValue BuySingle(Player player, XmlExploreShop row)
    {
        player.World.CheckSeen(player.Part<State>().Changed);
        var place = SingleRows(player.World).IndexOf(row);
        var offer = player.Part<State>().Offers.ElementAtOrDefault(place) ?? throw new Refusal("没有这个物品");
        if (offer.IsSold)
            throw new Refusal("该符石已经售出");
        var stone = player.World.Tables.Get<XmlFushi>(offer.Stone);
        var price = TableText.Rows(row.exchange_costsj).FirstOrDefault(prices => (int)prices[0] == stone.quality) ?? throw new Refusal("该符石不出售");
        player.Pay(MajorType.Gold, (long)price[1]);
        offer.IsSold = true;
        return Runes.Give(player, stone);
    }

    static void Draw(Player player, State state) =>
        state.Offers = [.. SingleRows(player.World).Select(_ => new Offer { Stone = Runes.Draw(player.World, player.World.Pick([1, 2, 3, 4, 5, 6], static quality => weights[quality - 1])).id })];

    static List<XmlExploreShop> SingleRows(World world) => [.. world.Tables.All<XmlExploreShop>().Where(static row => row.purchase_type == Single)];

    static IEnumerable<StoneValue> Show(Player player, State state) => state.Offers.Select(offer =>
    {
        var stone = new StoneValue { item_id = offer.Stone, num = 1, is_can = offer.IsSold ? 0 : Offered };
        NewThings.Complete(stone, player.World.Tables);
        stone.wash_add = [stone.property_add];
        return stone;
    });
}
