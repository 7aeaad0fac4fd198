namespace Sixfold.LocalServer.Features;

/// <summary>
/// A week of duels in six dojos, for the guild's honour. People in town and of neighbouring guilds fight as well; what they did is made up for
/// when somebody looks.
/// </summary>
static class Dojos
{
    public const int Won = 5;
    public const int Lost = 1;

    /// <summary>When those in town go there; each time they fight twice.</summary>
    const string Rounds = "9:00 12:00 15:00 18:00 20:00 22:00";
    const int FightsARound = 2;

    const string End = "Sun 23:00";

    /// <summary>One round in so many brings somebody who wants to fight a certain player.</summary>
    const int Visits = 2;

    /// <summary>What a guild needs in one dojo for the fourth reward, and in all for the fifth.</summary>
    const int LuckyPoints = 600;
    const int EnoughPoints = 1000;
    const int Places = 3;

    public sealed class State : WeeklyState
    {
        /// <summary>Rounds that have been lived through.</summary>
        public int Lived;
        public List<Share> Shares = [];

        /// <summary>By guild, the dojo with its flag.</summary>
        public SortedDictionary<int, int> Flags = [];

        protected override void BeginWeek()
        {
            Lived = 0;
            Shares.Clear();
            Flags.Clear();
        }
    }

    /// <summary>What somebody has won for his guild in a dojo. Who leaves the guild leaves it behind.</summary>
    public sealed class Share
    {
        public int Who;
        public int Guild;
        public int Dojo;
        public int Points;
    }

    public static IEnumerable<XmlAllTeamFight> All(World world) => world.Tables.All<XmlAllTeamFight>();

    /// <summary>Seconds until it is decided; 0 from then on until Monday.</summary>
    public static int Left(World world) => world.Next(End) - world.Now is var left && left > world.Next("Mon 0:00") - world.Now ? 0 : left;

    /// <summary>As it is now.</summary>
    public static State Now(World world)
    {
        var state = world.Part<State>();
        // When this machine's clock goes back to Sunday, the new week has begun all the same.
        foreach (var time in WeekTimes.Read(Rounds).Between(world.Last("Mon 0:00"), world.Now, world.Clock.LocalTimeZone).Where(time => world.DayOf(time) >= state.Day).Skip(state.Lived).ToList())
        {
            state.Lived++;
            Live(world, state, time);
        }

        return state;
    }

    static void Live(World world, State state, int time)
    {
        foreach (var guild in Guilds.Everywhere(world))
            foreach (var member in guild.Members)
                if (world.Find(member.Id) is { } player)
                    Visit(world, player, time);
                else
                    for (var fight = 0; fight < FightsARound; fight++)
                        Add(state, guild.Id, member.Id, DojoOf(world, state, guild, member.Id), world.Random.Next(2) == 0 ? Won : Lost);
    }

    /// <summary>Where the flag is; each guild has two favourites otherwise, which change every week.</summary>
    static int DojoOf(World world, State state, Guild guild, int member)
    {
        var dojos = All(world).Select(static dojo => dojo.id).ToList();
        return state.Flags.TryGetValue(guild.Id, out var flag) ? flag : dojos[((guild.Id * (member % 3 == 0 ? 5 : 1)) + (state.Day.DayNumber / 7)) % dojos.Count];
    }

    /// <summary>Somebody about as strong as the player may come to fight him. It costs the loser a point.</summary>
    static void Visit(World world, Player player, int time)
    {
        if (time < player.User.createTime || !player.HasReached(ModuleName.WarFamily) || world.Random.Next(Visits) != 0 || DojoFights.Draw(world, player).FirstOrDefault() is not { } foe || Town.Find(world, foe.Who) is not { } visitor)
            return;
        var isHeld = !Fight.Play(world, Sides.Rival(world, visitor, foe.Power), Sides.Rival(player)).IsWon;
        var best = isHeld ? null : Now(player).Where(static share => share.Points > 0).MaxBy(static share => share.Points);
        best?.Points -= 1;
        DojoFights.Write(player, $"{visitor.InWords}找上门来切磋，{(isHeld ? "被您请了回去。" : best is null ? "您输了。" : "您输了，道场积分-1。")}", time);
    }

    static IEnumerable<Share> Now(Player player) => player.World.Part<State>().Shares.Where(share => share.Who == player.Id && share.Guild == player.User.family_id);

    public static void Add(State state, int guild, int who, int dojo, int points)
    {
        var share = state.Shares.Find(share => share.Who == who && share.Guild == guild && share.Dojo == dojo);
        if (share is null)
            state.Shares.Add(share = new Share { Who = who, Guild = guild, Dojo = dojo });
        share.Points = Math.Max(share.Points + points, 0);
    }

    /// <summary>Shares of those who still belong to their guild.</summary>
    public static IEnumerable<Share> Valid(World world, State state)
    {
        var members = Guilds.Everywhere(world).SelectMany(static guild => guild.Members.Select(member => (guild.Id, member.Id))).ToHashSet();
        return state.Shares.Where(share => members.Contains((share.Guild, share.Who)));
    }

    /// <summary>Guilds with their points in a dojo, the best one first.</summary>
    public static List<(Guild Guild, int Points)> Standings(World world, State state, int dojo) =>
    [
        .. from share in Valid(world, state)
           where share.Dojo == dojo
           group share.Points by share.Guild into shares
           let guild = Guilds.Find(world, shares.Key)
           let points = shares.Sum()
           where guild is not null && points > 0
           orderby points descending
           select (guild, points),
    ];

    /// <summary>Three guilds are paid in each dojo, a fourth one where it has done enough, and those that did a lot without winning anything.</summary>
    [At(End)]
    static void Settle(World world)
    {
        var state = Now(world);
        HashSet<int> paid = [];
        foreach (var dojo in All(world))
            foreach (var (place, (guild, points)) in Standings(world, state, dojo.id).Take(Places + 1).Index())
                if (place < Places || points >= LuckyPoints)
                {
                    paid.Add(guild.Id);
                    Pay(world, guild, dojo.reward_[place], place < Places ? $"{guild.Name}在{dojo.name}排第{place + 1}名。" : $"{guild.Name}在{dojo.name}离前三只差一点，这是幸运奖。");
                }

        foreach (var shares in Valid(world, state).GroupBy(static share => share.Guild).Where(shares => !paid.Contains(shares.Key) && shares.Sum(static share => share.Points) >= EnoughPoints))
            Pay(world, Guilds.Find(world, shares.Key)!, All(world).First().reward_[^1], "没有牌匾，也有汗水。这是参与奖。");
    }

    static void Pay(World world, Guild guild, string reward, string text)
    {
        foreach (var player in guild.Players(world).Where(static player => player.HasReached(ModuleName.WarFamily)))
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "道场", Title = "一周的牌匾", Text = text, Reward = reward });
    }
}
