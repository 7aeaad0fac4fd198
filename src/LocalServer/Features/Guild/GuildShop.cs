/*
 * Sells two kinds of goods for contribution, both read from the "guild" table. Fine goods change
 * daily through FineOf and are counted for the whole guild in Sold; common ones are counted for
 * each player in State and may need a level of the shop building. Both purchases go the same way:
 * Find matches what the client names, the limit is checked, Sell takes the price and hands over
 * the goods, and only then does the counter rise. The counters are cleared by BeginDay.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What contribution buys: rare goods, of which the guild has a few a day, and plain ones for each member. They stand in lists/guild.xml.</summary>
[Needs("ArmyGroup")]
static class GuildShop
{
    const string Fine = "fine";
    const string Common = "common";

    /// <summary>Of the rare goods, as many are there on a day.</summary>
    const int FineADay = 4;

    /// <summary>What all members of a guild have bought today, by guild and goods.</summary>
    public sealed class Sold : DailyState
    {
        public SortedDictionary<int, SortedDictionary<int, int>> Of = [];

        protected override void BeginDay() => Of.Clear();
    }

    public sealed class State : DailyState
    {
        public SortedDictionary<int, int> Bought = [];

        protected override void BeginDay() => Bought.Clear();
    }

    /// <summary>
    /// Number is the row's place among those of its kind, counted from 1, and the counters use it
    /// as their key, so moving rows in the table changes which goods a count belongs to. A default
    /// value has Number 0, by which Find knows that nothing matched. Level is 0 when the row names
    /// none.
    /// </summary>
    readonly record struct Goods(int Number, string What, int Price, int Limit, int Level)
    {
        /// <summary>
        /// Single demands that a row's "what" holds exactly one thing, which the client's id and
        /// num can then identify.
        /// </summary>
        public ResourceValue Thing => LocalServer.Goods.Read(What).Single();
    }

    static List<Goods> Read(World world, string kind) =>
    [
        .. world.Tables.List("guild").Where(row => row.Name == kind)
            .Select(static (row, index) => new Goods(index + 1, row.Text("what"), row.Number("price"), row.Number("limit"), (int?)row.Attribute("level") ?? 0)),
    ];

    /// <summary>Every guild has its own ones each day, and nothing twice in a row.</summary>
    static IEnumerable<Goods> FineOf(World world, Guild guild)
    {
        var all = Read(world, Fine);
        // Each day moves the window on by four places, and the guild's id shifts its start. With
        // ten goods, guild 3 and day number 100, the start is 403 % 10 = 3, so places 3 to 6 are
        // sold; the next day it is 7, 8, 9 and 0. Two days in a row share nothing if the table has
        // at least eight. Min keeps goods from appearing twice in one day, and with an empty table
        // nothing is divided by zero.
        return Enumerable.Range(0, Math.Min(FineADay, all.Count)).Select(place => all[((world.Today.DayNumber * FineADay) + guild.Id + place) % all.Count]);
    }

    static SortedDictionary<int, int> SoldBy(World world, Guild guild)
    {
        var sold = world.Part<Sold>();
        if (!sold.Of.TryGetValue(guild.Id, out var today))
            sold.Of[guild.Id] = today = [];
        return today;
    }

    [Answers(9, 15)]
    static object ShowFine(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        var sold = SoldBy(world, guild);
        return Show(player, FineOf(world, guild).Select(goods =>
        {
            var thing = goods.Thing;
            // Here limit is what the guild has left today, never below 0; in ShowCommon it is the
            // full limit, with the purchases beside it in buy_num.
            return new { thing.bid, thing.id, thing.num, thing.ctype, price = goods.Price, limit = Math.Max(goods.Limit - sold.GetValueOrDefault(goods.Number), 0), seqid = goods.Number, has_buy = sold.GetValueOrDefault(goods.Number) };
        }));
    }

    [Answers(9, 17)]
    static object ShowCommon(Player player)
    {
        var level = Guilds.Own(player).LevelOf(GuildBuilding.Shop);
        var bought = player.Part<State>().Bought;
        return Show(player, Read(player.World, Common).Select(goods =>
        {
            var (thing, number) = (goods.Thing, bought.GetValueOrDefault(goods.Number));
            return new
            {
                thing.bid,
                thing.id,
                thing.num,
                thing.ctype,
                price = goods.Price,
                limit = goods.Limit,
                need_level = goods.Level,
                now_level = level,
                can_buy = level >= goods.Level && number < goods.Limit ? 1 : 0,
                buy_num = number,
            };
        }));
    }

    /// <summary>At midnight everything is there again.</summary>
    static object Show<T>(Player player, IEnumerable<T> goods) =>
        new { shopListVO = goods, devote = player.Resource(MajorType.Contribution), ctime = Math.Max(player.World.Next("0:00") - player.World.Now, 1) };

    /// <param name="num">How many there are of it at once; with the id it names the goods.</param>
    [Answers(9, 16)]
    static void BuyFine(Player player, int item_id, long num)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        var goods = Find(FineOf(world, guild), item_id, num);
        var sold = SoldBy(world, guild);
        if (sold.GetValueOrDefault(goods.Number) >= goods.Limit)
            throw new Refusal("军团今日已经换完了");
        // Sell throws when the contribution is too small, so it has to come before the count, or a
        // failed purchase would use up the guild's share.
        Sell(player, goods);
        sold[goods.Number] = sold.GetValueOrDefault(goods.Number) + 1;
    }

    [Answers(9, 18)]
    static void BuyCommon(Player player, int item_id, long num)
    {
        var goods = Find(Read(player.World, Common), item_id, num);
        var bought = player.Part<State>().Bought;
        if (Guilds.Own(player).LevelOf(GuildBuilding.Shop) < goods.Level)
            throw new Refusal($"军团商店{goods.Level}级开放");
        if (bought.GetValueOrDefault(goods.Number) >= goods.Limit)
            throw new Refusal("你今日已经换完了");
        Sell(player, goods);
        bought[goods.Number] = bought.GetValueOrDefault(goods.Number) + 1;
    }

    /// <summary>
    /// Searches only the goods it is given. BuyFine passes today's choice, so a request from a
    /// screen opened yesterday is refused once those goods are gone.
    /// </summary>
    static Goods Find(IEnumerable<Goods> all, int id, long num) =>
        all.FirstOrDefault(goods => goods.Thing is var thing && thing.id == id && thing.num == num) is { Number: > 0 } found ? found : throw new Refusal("商品已刷新");

    static void Sell(Player player, Goods goods)
    {
        if (player.Resource(MajorType.Contribution) < goods.Price)
            throw new Refusal("个人贡献不足");
        player.Pay(MajorType.Contribution, goods.Price);
        player.Add(goods.What);
    }
}
