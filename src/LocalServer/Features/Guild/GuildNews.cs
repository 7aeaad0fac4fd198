/*
 * Keeps two logs for each guild in the world's State: events in Of and gifts in Gifts. Both are
 * written by the private Write and read by Read, so they share one limit, one way of clearing out
 * and one order. List shows the events to the client, and Gifts hands the other log to its
 * callers.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What has happened in the guilds, the newest last.</summary>
static class GuildNews
{
    const int MostKept = 50;

    public sealed class State
    {
        public SortedDictionary<int, List<Entry>> Of = [];

        /// <summary>What was given in the halls.</summary>
        public SortedDictionary<int, List<Entry>> Gifts = [];
    }

    public sealed class Entry
    {
        /// <summary>
        /// An id, not a name: the citizen is looked up at reading, and List puts his present name
        /// before Text.
        /// </summary>
        public int Who;
        public int Time;
        public string Text = "";
    }

    /// <param name="time">When it happened, if not now.</param>
    public static void Write(World world, Guild guild, int who, string text, int? time = null) => Write(world, world.Part<State>().Of, guild, who, text, time ?? world.Now);

    public static void WriteGift(World world, Guild guild, int who, string text, int time) => Write(world, world.Part<State>().Gifts, guild, who, text, time);

    /// <summary>
    /// Logs of vanished guilds are sought only when there are more logs than guilds, which spares
    /// the search on most writes. With ten guilds and ten logs nothing is removed, even if one log
    /// is of a guild that is gone. ToList is needed because the loop removes from the log whose
    /// keys it goes through.
    /// </summary>
    static void Write(World world, SortedDictionary<int, List<Entry>> log, Guild guild, int who, string text, int time)
    {
        if (!log.TryGetValue(guild.Id, out var entries))
            log[guild.Id] = entries = [];
        entries.Add(new Entry { Who = who, Time = time, Text = text }, MostKept);
        // Of guilds that are no more.
        if (Guilds.All(world).Count < log.Count)
            foreach (var gone in log.Keys.Where(id => Guilds.Find(world, id) is null).ToList())
                log.Remove(gone);
    }

    public static IEnumerable<(Citizen Who, Entry Entry)> Gifts(World world, Guild guild) => Read(world, world.Part<State>().Gifts, guild);

    static IEnumerable<(Citizen Who, Entry Entry)> Read(World world, SortedDictionary<int, List<Entry>> log, Guild guild) =>
        from entry in Enumerable.Reverse(log.GetValueOrDefault(guild.Id) ?? [])
        let who = Town.Find(world, entry.Who)
        where who is not null
        select (who, entry);

    [Answers(9, 26), Needs("ArmyGroup")]
    static object List(Player player) => new
    {
        historyinfo = Read(player.World, player.World.Part<State>().Of, Guilds.Own(player)).Select(static line => new
        {
            user_id = line.Who.Id,
            hero_id = line.Who.Hero,
            level = line.Who.Level,
            desc = line.Who.Name + line.Entry.Text,
            mtime = line.Entry.Time,
        }),
    };
}
