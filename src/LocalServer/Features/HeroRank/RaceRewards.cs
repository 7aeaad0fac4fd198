/*
 * Hands out what the races earn: rewards for the day's wins, goods for souls, and the letters that
 * both races send through Post when they end. Wins joins the reward table with the player's
 * HeroRank.State, and List and Claim both work from it, so what is shown and what can be claimed
 * agree. Offers does the same for Store and Buy.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What wins of a day bring, and what the souls won in the races buy.</summary>
[Needs("HeroRank")]
static class RaceRewards
{
    public static void Post(Player player, string race, int rank, string reward, string more = "") => Mailbox.Post(player, new Letter
    {
        Kind = Letter.FromTown,
        Sender = "将星榜",
        Title = race + "排名",
        Text = $"本周{race}结束，你排在第{rank}名。{more}",
        Reward = reward,
    });

    [Answers(14, 12)]
    static object List(Player player, int type) => new { listvo = type == RaceWeek.Points ? Wins(player) : [] };

    static List<OpenWinArenaValue> Wins(Player player)
    {
        var state = HeroRank.Of(player);
        return [.. player.World.Tables.All<XmlFightJifenwin>().Select(row => new OpenWinArenaValue
        {
            id = row.id,
            reward = [.. Goods.Read(row.reward)],
            reach = StateOf(row, state),
        })];
    }

    /// <summary>
    /// Row 5 is reached with five wins, and the same 5 is what Claimed remembers.
    /// </summary>
    static int StateOf(XmlFightJifenwin row, HeroRank.State state) => Features.Claim.Of(state.Claimed.Contains(row.id), state.Wins >= row.id);

    /// <summary>What a day has earned and nobody has claimed. Those of the weekend fight for ranks alone.</summary>
    public static IEnumerable<string> Left(World world, HeroRank.State state) => state.Day.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? []
        : world.Tables.All<XmlFightJifenwin>().Where(row => StateOf(row, state) == Features.Claim.Ready).Select(static row => row.reward);

    [Answers(14, 13)]
    static object Claim(Player player, int id)
    {
        // An unknown id, too few wins and a reward already taken all fail here alike.
        if (Wins(player).Find(row => row.id == id) is not { reach: Features.Claim.Ready } reward)
            throw new Refusal("还不能领取");
        // Once the id is noted the row is no longer Ready, so a repeated request is refused. The
        // reply reads Wins again to show this.
        HeroRank.Of(player).Claimed.Add(id);
        player.Add(reward.reward);
        return new { listvo = Wins(player), actionResult = new { silver = player.Resource(MajorType.RaceSoul) } };
    }

    /// <summary>
    /// The id is the position in the table, so moving an entry changes what a given id buys.
    /// </summary>
    static IEnumerable<ShopArenaItemValue> Offers(Player player) => player.World.Tables.List("hero-rank").Select(static (element, index) => new ShopArenaItemValue
    {
        id = index + 1,
        cost = element.Number("price"),
        reward = [.. Goods.Read((string)element.Attribute("what")!)],
    });

    [Answers(14, 15)]
    static object Store(Player player) => new { listvo = Offers(player), num = player.Resource(MajorType.RaceSoul) };

    [Answers(14, 16)]
    static object Buy(Player player, int id, int num)
    {
        // A count below zero would make the price negative.
        if (num < 1)
            throw new Refusal("数量不正确");
        var offer = Offers(player).FirstOrDefault(offer => offer.id == id) ?? throw new Refusal("没有这个物品");
        // Widened before multiplying: 100 souls times 30,000,000 pieces is more than an int can
        // hold.
        player.Pay(MajorType.RaceSoul, (long)offer.cost * num);
        player.Add(offer.reward, num);
        return new { num = player.Resource(MajorType.RaceSoul) };
    }
}
