using System.Runtime.CompilerServices;

namespace Sixfold.LocalServer.Features;

/// <summary>People of other towns, whom contests and wars bring here. <see cref="Town.Find(World, int)"/> finds them, but they live elsewhere.</summary>
public static class Strangers
{
    const string File = "players/neighbours.xml";

    /// <summary>Numbers of those who are called by two halves of a name.</summary>
    const int FirstOther = 920001;

    const int OwnServer = 1;
    const int OtherServers = 7;

    /// <summary>What they own is worked out once for each of these records.</summary>
    static readonly ConditionalWeakTable<World, Person[]> known = [];

    /// <summary>Those of neighbouring guilds come first; then there are some 250 others.</summary>
    public static IReadOnlyList<Person> All(World world) => known.GetValue(world, static world => [.. Person.ReadAll(world.Tables, File) is var named ? named.Concat(Others(world, named)) : []]);

    public static IEnumerable<Person> OfGuilds(World world) => All(world).Where(static person => person.Guild.Length > 0);

    /// <summary>The number of the server on which somebody plays: this one is the first. Who has no guild comes from one of the next.</summary>
    public static int ServerOf(World world, int id) => All(world).FirstOrDefault(person => person.Id == id) switch
    {
        null => OwnServer,
        { Guild.Length: > 0 } person => OldGuilds.ServerOf(world, person.Guild),
        _ => OwnServer + 1 + id % OtherServers,
    };

    /// <summary>Those whom nobody knows from elsewhere.</summary>
    public static IEnumerable<Person> WithoutGuild(World world) => All(world).Where(static person => person.Guild.Length == 0);

    /// <summary>Each is like somebody who is described, of a level where people travel.</summary>
    static IEnumerable<Person> Others(World world, Person[] named)
    {
        var names = world.Tables.Read(File).Elements("names").ToList();
        return
            from halves in names
            from second in halves.Words("second").Index()
            from first in halves.Words("first").Index()
            let like = named[((second.Index * 16) + (first.Index * 7)) % named.Length]
            select like with { Id = FirstOther + (second.Index * 100) + first.Index, Name = first.Item + second.Item, Guild = "" };
    }
}
