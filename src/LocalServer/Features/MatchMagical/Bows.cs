/*
 * Lets players pay for a bow to the champion and sends the champion a letter with a reward at
 * night. Bow counts in a state that starts anew each day, and Mark compares that count with what
 * is allowed. The mark is set again after a bow, at entry, at a new level and, for those online,
 * at set hours.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Everybody may bow once a day before the last champion, which gives endurance. A player who is bowed to is thanked in the evening.</summary>
[Needs(ModuleName.MatchMagical)]
static class Bows
{
    const int ADay = 1;
    const int FewestOfTown = 10;
    const int MostOfTown = 30;
    const int SilverEach = 500;
    const int Gold = 5;

    /// <summary>By the number that a request names.</summary>
    public static readonly List<MatchMagicalWchamp> Offers =
    [
        new() { ctype = MajorType.Silver, cnum = 10_000, gtype = MajorType.Endurace, gcum = 5 },
        new() { ctype = MajorType.Gold, cnum = 20, gtype = MajorType.Endurace, gcum = 10 },
    ];

    public sealed class State : DailyState
    {
        public int Bows;

        protected override void BeginDay() => Bows = 0;
    }

    /// <summary>
    /// Sets the mark, too, so showing the screen also brings it up to date.
    /// </summary>
    public static List<int> Describe(Player player)
    {
        Mark(player);
        return [player.Part<State>().Bows, Allowed(player.World)];
    }

    /// <summary>
    /// Without a champion this is 0, so no mark calls for a bow that would be refused.
    /// </summary>
    static int Allowed(World world) => SaturdayContest.HasChampion(world) ? ADay : 0;

    [AtEntry, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Tournament, player.Part<State>().Bows < Allowed(player.World) ? 1 : 0, ModuleName.MatchMagical);

    /// <summary>In the evening there may be a first champion.</summary>
    [At("0:00 20:00")]
    static void MarkAll(World world)
    {
        foreach (var player in world.Online)
            Mark(player);
    }

    [Answers(21, 7)]
    static void Bow(Player player, int ctype)
    {
        var state = player.Part<State>();
        if (SaturdayContest.Of(player.World).Champion == 0)
            throw new Refusal("未产生冠军");
        if (state.Bows >= ADay)
            throw new Refusal("本日膜拜次数已用完");
        // The request counts from 0. A number outside the list, even a negative one, finds nothing
        // and is refused before anything is paid.
        var offer = Offers.ElementAtOrDefault(ctype) ?? throw new Refusal("没有这种膜拜");
        player.Pay(offer.ctype, offer.cnum);
        player.Add(offer.gtype, offer.gcum);
        state.Bows++;
        Mark(player);
    }

    [At("22:00")]
    static void Thank(World world)
    {
        // A champion whom Find doesn't know as a player gets no letter.
        if (world.Find(world.Part<SaturdayContest.State>().Champion) is not { } champion)
            return;
        // Drawn from 10 to 30, both included, and not counted from real bows. With 20 the letter
        // holds 10,000 silver and 5 gold.
        var bows = world.Random.Next(FewestOfTown, MostOfTown + 1);
        Mailbox.Post(champion, new Letter
        {
            Kind = Letter.FromTown,
            Sender = "比武大会",
            Title = "膜拜",
            Text = $"今天有{bows}个人来膜拜冠军。",
            Reward = $"9,{MajorType.Silver},{bows * SilverEach}|9,{MajorType.Gold},{Gold}",
        });
    }
}
