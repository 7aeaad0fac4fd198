/*
 * Announces made-up news to everyone online at random intervals. Once a second CallNow looks
 * whether the pause is over, then draws a townsperson with a guild, a line from the news file and
 * a notable hero, and fills the names into the line's placeholders.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Calls out what the people in town have done; clients show it on their marquee.</summary>
static class Crier
{
    const int NotableQuality = 5;
    const int LongestSilence = 180;

    /// <summary>From here on they are players' own figures and opponents.</summary>
    const int FirstOther = 15000;

    public sealed class State
    {
        public int Next;
    }

    [EverySecond]
    static void CallNow(World world)
    {
        var state = world.Part<State>();
        if (world.Until(state.Next, LongestSilence) > 0)
            return;
        // The pause of 60 to 179 seconds starts even if nothing can be called out, so an empty
        // draw isn't repeated every second.
        state.Next = world.Now + world.Random.Next(60, LongestSilence);
        var heroes = world.Tables.All<XmlHero>().Where(static hero => hero.id < FirstOther && hero.quality >= NotableQuality).ToList();
        if (Pick(world, Town.Around(world).Where(static citizen => citizen is { Person: not null, Guild.Length: > 0 })) is { } citizen
            && Pick(world, world.Tables.Read("players/news.xml").Elements("line")) is { } line && Pick(world, heroes) is { } hero)
            Chat.Tell(world.Online, citizen, ChatChannelType.BROADCAST, line.Value.Replace("{name}", citizen.Name).Replace("{guild}", citizen.Guild).Replace("{hero}", hero.name));
    }

    /// <summary>
    /// Gives null for an empty list, and any null among the three draws skips the call.
    /// </summary>
    static T? Pick<T>(World world, IEnumerable<T> things) where T : class => things.ToList() is { Count: > 0 } list ? world.Pick(list) : null;
}
