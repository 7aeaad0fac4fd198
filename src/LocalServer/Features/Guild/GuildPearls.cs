namespace Sixfold.LocalServer.Features;

/// <summary>Pearls of three colours, which belong to the whole guild. With enough of one it calls a dragon god.</summary>
[Needs("ArmyGroup")]
static class GuildPearls
{
    /// <summary>Other towns' guilds have fewer of a colour.</summary>
    const int Many = 9;

    /// <summary>One visit in so many changes something in another town.</summary>
    const int Restless = 4;

    public static readonly int[] Kinds = [99913, 99914, 99915];

    /// <summary>Guilds of other towns stay as they are, apart from their pearls.</summary>
    public sealed class State
    {
        public SortedDictionary<int, SortedDictionary<int, int>> Neighbours = [];
    }

    /// <summary>By colour. They can be changed.</summary>
    public static SortedDictionary<int, int> Of(World world, Guild guild)
    {
        if (Guilds.All(world).Contains(guild))
            return guild.Pearls;
        var all = world.Part<State>().Neighbours;
        if (!all.TryGetValue(guild.Id, out var pearls))
        {
            all[guild.Id] = pearls = [];
            foreach (var kind in Kinds)
                pearls[kind] = world.Random.Next(Many);
        }

        return pearls;
    }

    public static int Any(World world) => world.Pick(Kinds);

    public static bool IsOne(ResourceValue thing) => thing.bid == ResourceType.ResourceBid && Kinds.Contains(thing.id);

    public static void Add(World world, Guild guild, int kind, int count)
    {
        var pearls = Of(world, guild);
        pearls[kind] = pearls.GetValueOrDefault(kind) + count;
    }

    /// <summary>What somebody in town brings home from his travels. Elsewhere pearls come and go, too.</summary>
    public static void FindFor(World world, Guild guild)
    {
        if (world.Random.Next(2) == 0)
            Add(world, guild, Any(world), 1);
        var neighbours = OldGuilds.OfNeighbours(world);
        if (world.Random.Next(Restless) == 0)
            Of(world, world.Pick(neighbours))[Any(world)] = world.Random.Next(Many);
    }

    [Answers(9, 47)]
    static object List(Player player)
    {
        var guild = Guilds.Own(player);
        return new { listInfo = Kinds.Select(kind => new { id = kind, num = guild.Pearls.GetValueOrDefault(kind) }), opens = Array.Empty<int>() };
    }
}
