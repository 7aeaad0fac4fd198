/*
 * Keeps one chat for the siege, filled by players and by warriors who comment on their duels. Say
 * takes gold for a player's line. Talk runs every second and lets a warrior speak about a recent
 * duel, and Remember writes a few such lines afterwards for an evening without talk. Speak chooses
 * the words for both, and every line goes through Write, which also notifies the players online.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Where those talk who take part in the siege. Who has just won or lost says something now and then.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeChat
{
    const int Price = 5;
    const int Longest = 60;
    const int MostLines = 40;
    const int LinesOfEvening = 6;
    const int LongestSilence = 60;

    /// <summary>So many duels of a match are talked about, and for so many seconds after its end.</summary>
    const int TalkOfTown = 3;
    const int Echo = 180;

    /// <summary>
    /// Has "won" and "lost" elements, in which {name} stands for the opponent.
    /// </summary>
    const string Texts = "players/guilds.xml";

    public sealed class State
    {
        /// <summary>
        /// Until this time Talk keeps silent. Remember also reads it to see whether the evening has
        /// been talked about.
        /// </summary>
        public int Next;

        /// <summary>The newest one last.</summary>
        public List<Line> Lines = [];
    }

    public sealed class Line
    {
        public int Guild;
        public string Name = "";
        public string Text = "";
    }

    [Answers(40, 22)]
    static object Open(Player player)
    {
        var (world, siege) = (player.World, Siege.Now(player.World));
        return new
        {
            listvo = from line in world.Part<State>().Lines.AsEnumerable().Reverse()
                     let look = SiegeLook.Of(world, siege, line.Guild)
                     select new GroupWarChatMessageValue { platformid = look.platformid, family_name = look.family_name, nickname = line.Name, msg = line.Text },
            actionResult = new { gold = Price },
        };
    }

    [Answers(40, 23)]
    static void Say(Player player, string msg)
    {
        var (guild, text) = (Guilds.Own(player), TypedText.Clean(msg, Longest));
        // Checked after cleaning and before paying, so a message of which nothing is left costs no
        // gold.
        if (text.Length == 0)
            throw new Refusal("请说点什么");
        player.Pay(MajorType.Gold, Price);
        Write(player.World, guild.Id, player.User.nickname, text);
    }

    static void Write(World world, int guild, string name, string text)
    {
        var lines = world.Part<State>().Lines;
        lines.Add(new Line { Guild = guild, Name = name, Text = text }, MostLines);
        // The push carries no text. The lines themselves come from Open.
        foreach (var player in world.Online.Where(static player => player.HasReached(ModuleName.GroupWar)))
            player.Push(130, 3, new { type = "cf", value = 1 });
    }

    /// <summary>An evening that nobody saw has left its words behind.</summary>
    public static void Remember(World world, SiegeEvening evening)
    {
        // Talk sets Next at least 20 seconds ahead, so a value after the evening's beginning means
        // that warriors have already spoken during it.
        if (world.Part<State>().Next > evening.Begins)
            return;
        // The array is a copy, so shuffling leaves the order of the match's own duels alone.
        var duels = evening.Matches.SelectMany(static match => match.Duels).ToArray();
        world.Random.Shuffle(duels);
        foreach (var duel in duels.Take(LinesOfEvening))
            Speak(world, evening, duel);
    }

    [EverySecond]
    static void Talk(World world)
    {
        // Whole hours since midnight: 20 or 21 means from 20:00 to just before 22:00.
        if (!world.Part<Siege.State>().IsAwake || Siege.TimeOfDay(world) / (60 * 60) is not (20 or 21) || world.Until(world.Part<State>().Next, LongestSilence) > 0)
            return;
        // Gives 20 to 59 seconds, as the upper bound is excluded. It is set before a duel is
        // sought, so a turn in which nobody speaks uses up the wait too.
        world.Part<State>().Next = world.Now + world.Random.Next(LongestSilence / 3, LongestSilence);
        // Takes up to three past duels from each match that is still running or ended less than
        // 180 seconds ago.
        if (Siege.Evening(world, Siege.Today(world)) is { } evening
            && evening.Matches.SelectMany(match => match.Past(world.Now).TakeLast(TalkOfTown).Where(_ => world.Now < match.Ends + Echo)).ToList() is { Count: > 0 } latest)
            Speak(world, evening, world.Pick(latest));
    }

    static void Speak(World world, SiegeEvening evening, SiegeDuel duel)
    {
        var hasWon = world.Random.Next(2) == 0;
        var (speaker, other) = (evening.WarriorOf(hasWon ? duel.Winner : duel.Loser), evening.WarriorOf(hasWon ? duel.Loser : duel.Winner));
        var texts = world.Tables.Read(Texts).Elements(hasWon ? "won" : "lost").ToList();
        // SiegeBattle treats warriors with a LineUp as players, and no words are put into their
        // mouths. The turn is then lost, so Remember may write fewer than six lines.
        if (speaker.LineUp is null && texts.Count > 0)
            Write(world, speaker.Own, speaker.Name, world.Pick(texts).Value.Replace("{name}", other.Name));
    }
}
