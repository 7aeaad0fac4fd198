using System.Runtime.CompilerServices;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Guilds that were there before any player: content/players/guilds.xml says what they say of themselves.</summary>
static class OldGuilds
{
    /// <summary>Numbers of guilds in other towns begin here.</summary>
    const int FirstNeighbour = 1001;

    /// <summary>Levels of its members for one of its hall; the other buildings lag behind.</summary>
    const int LevelsForHall = 10;

    /// <summary>Who has been there long has given more.</summary>
    const int ContributionOfLevel = 2;

    static readonly ConditionalWeakTable<Tables, Guild[]> neighbours = [];

    /// <summary>They are as they are. What becomes of them is kept by whoever lets them compete.</summary>
    public static IReadOnlyList<Guild> OfNeighbours(World world) => neighbours.GetValue(world.Tables, _ =>
        [.. Strangers.OfGuilds(world).GroupBy(static person => person.Guild).Select((people, index) => Make(world, people.Key, [.. people], FirstNeighbour + index))]);

    /// <summary>The number of the server on which a guild plays: this one is the first, and each of the neighbours' towns has its own.</summary>
    public static int ServerOf(World world, string guild)
    {
        var all = world.Tables.Read("players/guilds.xml").Elements("guild").Select(static guild => (Name: guild.Text("name"), Town: guild.Text("town"))).ToList();
        var town = all.Find(known => known.Name == guild).Town;
        return string.IsNullOrEmpty(town) ? 1 : 2 + all.Select(static known => known.Town).Where(static known => known.Length > 0).Distinct().ToList().IndexOf(town);
    }

    public static bool IsOne(World world, string name) => world.People.Any(person => person.Guild == name);

    /// <summary>The strongest leads, the next one is deputy.</summary>
    public static Guild Make(World world, string name, Person[] people, int id)
    {
        var texts = world.Tables.Read("players/guilds.xml").Elements("guild").FirstOrDefault(guild => guild.Text("name") == name) ?? new XElement("guild");
        var hall = Math.Max((int)people.Average(static person => person.Level) / LevelsForHall, 1);
        return new Guild
        {
            Id = id,
            Name = name,
            Manifesto = texts.Text("manifesto"),
            Notice = texts.Text("notice"),
            Banner = texts.Text("banner"),
            Founded = id,
            // Some are about to build.
            Points = 4000 + (id * 3700 % 9000),
            Buildings = [.. Enumerable.Range(0, 5).Select(building => Math.Max(hall - (building * (id + building)) % 4, 1))],
            Members =
            [
                .. people.OrderByDescending(static person => person.Level).Select(static (person, index) => new GuildMember
                {
                    Id = person.Id,
                    Place = Math.Min(index + 1, GuildMember.Plain),
                    Contribution = person.Level * ContributionOfLevel,
                }),
            ],
        };
    }
}
