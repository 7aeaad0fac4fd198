/*
 * Lets people in town react to a player after a delay. Ask and Write only queue an Answer in the
 * player's State through Plan; Live, run every second, takes out one that is due and has Reply
 * make the friendship and post the letter. Once a minute Live also gives a friend who is around
 * the chance to send something.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What people in town do for the players who know them: they answer, and think of their friends now and then.</summary>
static class Habits
{
    /// <summary>In minutes, on average. Every other one comes with a letter.</summary>
    const int GiftEvery = 15;
    const int LongestThought = 12;

    public sealed class State
    {
        public bool HasArrived;
        public List<Answer> Answers = [];
    }

    public sealed class Answer
    {
        public int Person;
        public int Due;
        public bool IsAboutFriendship;
    }

    /// <summary>Whether somebody thinks about becoming the player's friend.</summary>
    public static bool IsAsked(Player player, int person) => player.Part<State>().Answers.Exists(answer => answer.Person == person && answer.IsAboutFriendship);

    /// <summary>The friendly ones say yes; from the others nothing is heard.</summary>
    public static void Ask(Player player, Person person) => Plan(player, person, true);

    public static void Write(Player player, Person person) => Plan(player, person, false);

    /// <summary>However often they are asked while they think, they answer once.</summary>
    static void Plan(Player player, Person person, bool isAboutFriendship)
    {
        var answers = player.Part<State>().Answers;
        // Duplicates are told by person and subject together, so one person can have a friendship
        // and a letter pending at once. For the unfriendly nothing is queued, and the caller isn't
        // told.
        if (!person.IsFriendly || answers.Exists(answer => answer.Person == person.Id && answer.IsAboutFriendship == isAboutFriendship))
            return;
        // Next leaves out its upper bound, so the answer falls due 4 to 11 seconds from now.
        answers.Add(new Answer
        {
            Person = person.Id,
            Due = player.World.Now + player.World.Random.Next(4, LongestThought),
            IsAboutFriendship = isAboutFriendship,
        });
    }

    [EverySecond]
    static void Live(Player player)
    {
        var state = player.Part<State>();
        if (!state.HasArrived)
        {
            state.HasArrived = true;
            Strength.Begin(player);
            Mailbox.Begin(player);
        }

        var answers = state.Answers;
        // One answer at most goes out per call; others that are due wait for the next second.
        if (answers.Find(answer => player.World.Until(answer.Due, LongestThought) == 0) is { } due)
        {
            // Removed before the reply, so it is used up even if the person is no longer found in
            // town.
            answers.Remove(due);
            if (player.World.People.FirstOrDefault(person => person.Id == due.Person) is { } person)
                Reply(player, person, due.IsAboutFriendship);
        }

        // True during one second of each minute; one chance in 15 then gives the average of 15
        // minutes, as long as a friend is around.
        if (player.World.Now % 60 == 0)
            ThinkOf(player, player.World.Random);
    }

    static void ThinkOf(Player player, Random random)
    {
        if (random.Next(GiftEvery) != 0 || FriendAround(player) is not { } friend)
            return;
        Strength.Receive(player, friend.Id);
        if (random.Next(2) == 0)
            Post(player, friend, "greeting");
    }

    static void Reply(Player player, Person person, bool isAboutFriendship)
    {
        if (isAboutFriendship)
            Friends.Join(player, Citizen.Of(person, player.World));
        Post(player, person, isAboutFriendship ? "welcome" : "answer");
    }

    public static void Post(Player player, Person from, string occasion)
    {
        if (new Correspondence(player.World).Write(occasion, from) is { } letter)
            Mailbox.Post(player, letter);
    }

    static Person? FriendAround(Player player)
    {
        var friends = player.World.People.Where(person =>
            person.IsFriendly && person.IsAround(player.World.Clock.GetLocalNow()) && Friends.IsFriend(player, person.Id)).ToArray();
        // Null makes ThinkOf do nothing; Pick is never given an empty array.
        return friends.Length > 0 ? player.World.Pick(friends) : null;
    }
}
