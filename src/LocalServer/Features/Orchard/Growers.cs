namespace Sixfold.LocalServer.Features;

/// <summary>What people say of those who hold trees, and how many peaches they have picked this week.</summary>
static class Growers
{
    public const string WeekBegins = "Sun 23:30";
    const int Worst = -100;
    public const int Best = 100;
    const int SecondsOfPoint = 60 * 60;
    const int DoubleRewards = 10;

    public sealed class State
    {
        public SortedDictionary<int, Grower> All = [];
    }

    public sealed class Grower
    {
        /// <summary>-100 to 100. A bad one is forgotten with time.</summary>
        public int Reputation;

        /// <summary>Since when the next point is being forgotten.</summary>
        public int Since;

        /// <summary>Of this week.</summary>
        public int Peaches;
    }

    /// <summary>Brought up to the present.</summary>
    public static Grower Of(World world, int id)
    {
        var all = world.Part<State>().All;
        if (!all.TryGetValue(id, out var grower))
            all[id] = grower = new Grower();
        (grower.Reputation, grower.Since, _, _) = Stamina.Grow(grower.Reputation, 0, grower.Since, world.Now, SecondsOfPoint);
        return grower;
    }

    /// <param name="points">Below 0 for a bad deed.</param>
    public static void Judge(World world, int id, int points)
    {
        var grower = Of(world, id);
        grower.Reputation = Math.Clamp(grower.Reputation + points, Worst, Best);
    }

    /// <summary>Gives somebody what he has picked or robbed.</summary>
    /// <returns>How much it was in the end: an event doubles it for everybody.</returns>
    public static Harvest Give(World world, int id, Harvest picked)
    {
        var harvest = picked.Part(Calendar.Times(world, DoubleRewards));
        Of(world, id).Peaches += harvest.Peaches;
        if (world.Find(id) is { } player)
        {
            player.Add(MajorType.Silver, harvest.Silver);
            Furnace.Feed(player, harvest.Peaches);
        }

        return harvest;
    }

    public static void BeginWeek(World world)
    {
        foreach (var grower in world.Part<State>().All.Values)
            grower.Peaches = 0;
    }
}
