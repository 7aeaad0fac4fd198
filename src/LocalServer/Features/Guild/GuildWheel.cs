/*
 * Sells turns of a wheel whose prizes come from the "guild" table, and remembers the notable wins
 * of each guild. Draw takes the coins, lets Turn pick each prize, and hands them over; TurnFor
 * uses the same Turn for people in town, who thus appear among the winners. Show and Draw both
 * answer through Describe.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>The guild's wheel of fortune: a coin for each turn. Its prizes stand in lists/guild.xml.</summary>
[Needs("ArmyGroup")]
static class GuildWheel
{
    const int Coin = 12137;
    const int MostTurns = 20;
    const int MostTold = 20;

    public sealed class State
    {
        /// <summary>Who was lucky, by guild, the newest last.</summary>
        public SortedDictionary<int, List<Winner>> Winners = [];
    }

    public sealed class Winner
    {
        public string Name = "";
        public string What = "";
    }

    static List<XElement> Prizes(World world) => [.. world.Tables.List("guild").Where(static row => row.Name == "prize")];

    static XElement Turn(World world, Guild guild, string name)
    {
        var prize = world.Pick(Prizes(world), static row => (double)row.Attribute("weight")!);
        // Only prizes marked "yes" are remembered; the others are returned without a trace in
        // State.
        if (prize.Text("notable") != "yes")
            return prize;
        var winners = world.Part<State>().Winners;
        if (!winners.TryGetValue(guild.Id, out var own))
            winners[guild.Id] = own = [];
        own.Add(new Winner { Name = name, What = prize.Text("what") }, MostTold);
        return prize;
    }

    /// <summary>People in town turn it, too.</summary>
    public static void TurnFor(World world, Guild guild, Person person) => Turn(world, guild, person.Name);

    [Answers(9, 62)]
    static object Show(Player player) => Describe(player, []);

    [Answers(9, 63)]
    static object Draw(Player player, int num)
    {
        if (num is < 1 or > MostTurns)
            throw new Refusal("数量不正确");
        var guild = Guilds.Own(player);
        // All turns are paid for at once and before the first one.
        player.Pay(ResourceType.DirectBid, Coin, num);
        // ToList makes the turns happen here, and once only. Without it each pass over won would
        // turn the wheel again, and the player would be shown other prizes than he was given.
        var won = Enumerable.Range(0, num).Select(_ => Turn(player.World, guild, player.User.nickname)).ToList();
        foreach (var prize in won)
            player.Add(prize.Text("what"));
        return Describe(player, [.. won.Select(static prize => prize.Number("id"))]);
    }

    /// <summary>
    /// The winners are read after the turns, so a notable prize just won can already be among them.
    /// For Show won is empty, which makes chooseid 0.
    /// </summary>
    static object Describe(Player player, int[] won) => new
    {
        listvo = (player.World.Part<State>().Winners.GetValueOrDefault(Guilds.Own(player).Id) ?? []).Select(static winner => new { nick = winner.Name, gift = Goods.Read(winner.What).Single(), lucky = 1 }),
        drawlist = Prizes(player.World).Select(static prize => new { id = prize.Number("id"), gift = Goods.Read(prize.Text("what")).Single() }),
        chooseid = won.LastOrDefault(),
        charr = won,
    };
}
