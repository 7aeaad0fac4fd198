using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Everybody who digs of an evening. What people of this and other towns find follows from the day alone, so it is the same whoever asks, and whenever.</summary>
static class Diggers
{
    const int DaysKept = 3;
    const int Shown = 50;
    const int NewsShown = 8;

    /// <summary>One stranger in so many comes on a day.</summary>
    const int Visitors = 6;

    public sealed class State
    {
        /// <summary>What players have found.</summary>
        public SortedDictionary<DateOnly, List<Find>> Evenings = [];
    }

    public sealed class Find
    {
        public int Digger;
        public int Count;
        public bool IsWon;

        /// <summary>As a part of the evening.</summary>
        public double When;
    }

    internal sealed record Place(int Digger, int Count, int Rank);

    public static void Record(Player player, int count, bool isWon)
    {
        var evenings = player.World.Part<State>().Evenings;
        var (day, part) = RedDiamonds.Evening(player);
        if (!evenings.TryGetValue(day, out var finds))
            evenings[day] = finds = [];
        finds.Add(new Find { Digger = player.Id, Count = count, IsWon = isWon, When = part });
        while (evenings.Count > DaysKept)
            evenings.Remove(evenings.Keys.First());
    }

    static List<Person> People(World world, DateOnly day)
    {
        var level = world.Tables.Get<XmlOpenConditions>(ModuleName.DiamondBattle).open_point;
        return [.. world.People.Concat(Strangers.All(world).Where(person => (person.Id + day.DayNumber) % Visitors == 0)).Where(person => person.Level >= level)];
    }

    static IEnumerable<Find> FindsOf(World world, Person person, DateOnly day)
    {
        var chance = new Random(unchecked(person.Id * 486187739 ^ day.DayNumber * 16777619));
        for (var dig = 0; dig < RedDiamonds.MostDigs; dig++)
        {
            var (when, luck, meets) = (chance.NextDouble(), chance.NextDouble(), chance.Next(6));
            var count = Digs.YieldOf(world, Digs.BestOf(luck));
            // One in three meets somebody, and every other one of them wins.
            yield return new Find { Digger = person.Id, When = when, IsWon = meets == 0, Count = meets switch { 0 => count * 3 / 2, 1 => count - count / 2, _ => count } };
        }
    }

    static IEnumerable<Find> Finds(World world, DateOnly day, double part) =>
        People(world, day).SelectMany(person => FindsOf(world, person, day)).Concat(world.Part<State>().Evenings.GetValueOrDefault(day) ?? []).Where(find => find.When <= part);

    /// <summary>Of two with equally much stands first who had it first.</summary>
    public static IEnumerable<Place> Ranking(World world, DateOnly day, double part = 1) => Finds(world, day, part).GroupBy(static find => find.Digger)
        .OrderByDescending(static finds => finds.Sum(static find => find.Count)).ThenBy(static finds => finds.Max(static find => find.When))
        .Select(static (finds, index) => new Place(finds.Key, finds.Sum(static find => find.Count), index + 1));

    public static object Describe(World world, Place place)
    {
        var (who, guild) = (Town.Find(world, place.Digger)!, Guilds.Of(world, place.Digger));
        return new
        {
            headid = who.Hero.ToString(CultureInfo.InvariantCulture),
            serverid = who.Server.ToString(CultureInfo.InvariantCulture),
            familyName = guild?.Name ?? "",
            nickname = who.Name,
            goldNum = place.Count,
            pattern = guild?.Banner ?? "",
        };
    }

    /// <summary>One of those who dig today and are about as far as the player.</summary>
    public static Citizen Near(Player player, int most)
    {
        var world = player.World;
        var near = People(world, RedDiamonds.Evening(player).Day).OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(most).ToList();
        return Citizen.Of(world.Pick(near), world);
    }

    [Answers(39, 31)]
    static object Rank(Player player)
    {
        var (world, (day, part)) = (player.World, RedDiamonds.Evening(player));
        var places = Ranking(world, day, part).ToList();
        return new { rankList = places.Take(Shown).Select(place => Describe(world, place)), order_num = places.Find(place => place.Digger == player.Id)?.Rank ?? 0 };
    }

    /// <summary>What has happened in the mine just now.</summary>
    [Answers(39, 30)]
    static object News(Player player)
    {
        var (world, (day, part)) = (player.World, RedDiamonds.Evening(player));
        var news = RedDiamonds.Left(player) == 0 ? [] : Finds(world, day, part).OrderBy(static find => find.When).TakeLast(NewsShown).ToList();
        return new { msgList = news.ConvertAll(find => new { record = Tell(world, find) }), stat = news.Count > 0 ? 1 : 0 };
    }

    static string Tell(World world, Find find)
    {
        var who = Town.Find(world, find.Digger)!;
        return $"[ffdf9a]S{who.Server}·{who.Name}[-]{(find.IsWon ? "打退对手，夺得" : "挖到")}[ff7a6a]{find.Count}[-]颗红钻";
    }

    /// <summary>Who was among the first of the evening gets something more. Whoever digs for the first time may come late.</summary>
    [At("0:00")]
    static void Pay(World world)
    {
        var places = Ranking(world, world.Today.AddDays(-1)).ToList();
        foreach (var player in world.Players.ToList())
            if (places.Find(place => place.Digger == player.Id) is { } place && world.Tables.List("red-diamonds").FirstOrDefault(row => place.Rank <= row.Number("rank")) is { } reward)
                Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "红钻矿", Title = "昨晚的排名", Text = $"收工清点，你昨晚挖到{place.Count}颗红钻，排在第{place.Rank}名。", Reward = reward.Text("what") });
    }
}
