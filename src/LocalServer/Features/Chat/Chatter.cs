/*
 * Gives the townspeople a voice in two ways, each driven by a handler that runs every second.
 * TalkNow lets one of them say a line to everyone online after a random pause, with the state kept
 * per world. Answer queues a reply with the player who wrote, its text already chosen, and
 * AnswerNow delivers it privately once it is due.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The people in town say something now and then, and answer whoever writes to them.</summary>
static class Chatter
{
    /// <summary>As many lines pass before one comes again.</summary>
    const int Remembered = 30;

    /// <summary>
    /// An exclusive bound for Random.Next, so an answer takes 2 to 5 seconds.
    /// </summary>
    const int LongestAnswer = 6;
    const int LongestSilence = 45;

    public sealed class State
    {
        public int Next;
        /// <summary>
        /// Holds texts without their speakers, so a line is held back for everyone who could say
        /// it.
        /// </summary>
        public List<string> Said = [];
    }

    public sealed class Answers
    {
        public List<Reply> Waiting = [];
    }

    public sealed class Reply
    {
        public int Due;
        public int From;
        public string Text = "";
    }

    /// <summary>After the time it takes to write.</summary>
    public static void Answer(Player player, Person person, string msg) => player.Part<Answers>().Waiting.Add(new Reply
    {
        Due = player.World.Now + player.World.Random.Next(2, LongestAnswer),
        From = person.Id,
        Text = Find(player.World, msg),
    });

    [EverySecond]
    static void AnswerNow(Player player)
    {
        var waiting = player.Part<Answers>().Waiting;
        // The copy is needed because the loop removes from the list it was drawn from.
        foreach (var reply in waiting.Where(reply => player.World.Until(reply.Due, LongestAnswer) == 0).ToList())
        {
            waiting.Remove(reply);
            // The reply is already off the list, so it is dropped if its sender can't be found in
            // town any more.
            if (Town.Find(player.World, reply.From) is { } person)
                Chat.Tell([player], person, ChatChannelType.PRIVATE, reply.Text, player.User.nickname);
        }
    }

    [EverySecond]
    static void TalkNow(World world)
    {
        var state = world.Part<State>();
        if (world.Until(state.Next, LongestSilence) > 0)
            return;
        // Set before a line is looked for, so a round with nothing to say also waits its 12 to 44
        // seconds.
        state.Next = world.Now + world.Random.Next(12, LongestSilence);
        var lines = Town.Around(world).SelectMany(citizen => (citizen.Person?.Says ?? []).Select(text => (citizen, text)))
            .Where(line => !state.Said.Contains(line.text)).ToList();
        // Everything has been said: forgetting it all lets the talk start over at the next round,
        // which matters when the town has few lines.
        if (lines.Count == 0)
        {
            state.Said.Clear();
            return;
        }

        var (speaker, said) = world.Pick(lines);
        state.Said.Add(said, Remembered);
        Chat.Tell(world.Online, speaker, ChatChannelType.WORLD, said);
    }

    /// <summary>
    /// Replies with a "to" word found anywhere in the message go first, whatever the case of
    /// letters; then those without such words, and dots if there are none.
    /// </summary>
    static string Find(World world, string msg)
    {
        var replies = world.Tables.Read("players/replies.xml").Elements("reply").ToList();
        var fitting = replies.Where(reply => reply.Words("to").Any(word => msg.Contains(word, StringComparison.OrdinalIgnoreCase))).ToList();
        if (fitting.Count == 0)
            fitting = [.. replies.Where(reply => reply.Words("to").Length == 0)];
        return fitting.Count > 0 ? world.Pick(fitting).Value : "……";
    }
}
