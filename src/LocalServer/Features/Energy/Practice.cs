using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Practice climbs a ladder: each rung costs silver, gives what content/tables/lists/practice.xml says of it, and leads on by luck or back to the first one.
/// </summary>
static class Practice
{
    const int PieceOrb = 71086;
    const int Bell = 12085;
    const long CallPrice = 50;
    const int Highest = 5;

    public sealed class State
    {
        public int Rung = 1;
        public bool IsBegun;

        /// <summary>Spends gold on calls without asking.</summary>
        public bool AsksNoMore;
    }

    [Answers(6, 1)]
    static object Look(Player player) => new
    {
        max = Bags.Room(player, ResourceType.GenuineEnergyBid),
        cur_star = player.Part<State>().Rung,
        gold = CallPrice,
        status = player.Part<State>().AsksNoMore ? 1 : 0,
    };

    /// <summary>As often as silver and store allow.</summary>
    [Answers(6, 2), Needs("Genuine")]
    static object Practise(Player player, int num)
    {
        if (num is not (1 or 30))
            throw new Refusal("数量不正确");
        var drawn = new List<GenuineValue>();
        while (drawn.Count < num && (drawn.Count == 0 || (HasRoom(player) && player.User.silver >= PriceOf(player))))
        {
            Bags.NeedRoom(player, ResourceType.GenuineEnergyBid);
            drawn.Add(Keep(player, Draw(player)));
        }

        return new { listvo = drawn, cur_star = player.Part<State>().Rung };
    }

    /// <summary>A call always reaches the highest rung, and leaves the ladder as it is.</summary>
    [Answers(6, 3), Needs("Genuine")]
    static object Call(Player player)
    {
        Bags.NeedRoom(player, ResourceType.GenuineEnergyBid);
        player.PayEither(Bell, CallPrice);
        return new { listvo = new[] { Keep(player, Pick(player.World, Rung(player.World, Highest), "call")) }, cur_star = player.Part<State>().Rung };
    }

    [Answers(6, 11)]
    static void AskNoMore(Player player) => player.Part<State>().AsksNoMore = true;

    public static bool HasRoom(Player player) => player.Things.Genuines.Count < Bags.Room(player, ResourceType.GenuineEnergyBid);

    public static long PriceOf(Player player) => (long)Rung(player.World, player.Part<State>().Rung).Attribute("cost")!;

    /// <summary>Pays for one practice and moves on the ladder.</summary>
    /// <returns>The template of what came.</returns>
    public static int Draw(Player player)
    {
        var state = player.Part<State>();
        var rung = Rung(player.World, state.Rung);
        // Nobody begins on a higher rung, where more is paid for better ones.
        var isFirst = state is { IsBegun: false, Rung: 1 };
        player.Pay(MajorType.Silver, PriceOf(player));
        state.IsBegun = true;
        state.Rung = state.Rung < Highest && player.World.Random.Next(100) < rung.Number("lead") ? state.Rung + 1 : 1;
        return Pick(player.World, rung, isFirst ? "first" : "gives");
    }

    /// <summary>Into the store, or to the pieces. The reply tells the client of it.</summary>
    public static GenuineValue Keep(Player player, int id)
    {
        if (id != PieceOrb)
            return player.Create<GenuineValue>(id);
        player.Add(Exchange.Pieces, 1);
        return new GenuineValue { item_id = id, level = 1, num = 1 };
    }

    static XElement Rung(World world, int number) => world.Tables.List("practice").First(rung => rung.Number("id") == number);

    /// <summary>"50 71112 71122|40 71001": one of the groups by weight, and any of it.</summary>
    static int Pick(World world, XElement rung, string what)
    {
        var groups = ((string)rung.Attribute(what)!).Split('|').Select(static group => Array.ConvertAll(group.Split(' ', StringSplitOptions.RemoveEmptyEntries), static word => int.Parse(word, CultureInfo.InvariantCulture))).ToList();
        var group = world.Pick(groups, static group => group[0]);
        return group[1 + world.Random.Next(group.Length - 1)];
    }
}
