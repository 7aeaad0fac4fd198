namespace Sixfold.LocalServer.Features;

/// <summary>What people in town do for their guilds, whether a player is there or not. Days at which nobody looked are lived through later.</summary>
static class GuildLife
{
    const int Minute = 60;
    const int Hour = 60 * Minute;
    const int Day = 24 * Hour;
    const int LongestThought = 20;

    /// <summary>The guilds of a new town have a week behind them. Nobody makes up for more than a year.</summary>
    const int FirstDays = 7;
    const int MostDays = 365;

    /// <summary>When those without a guild hear of a new one.</summary>
    static readonly int[] rumours = [30, 10 * Minute, 2 * Hour, 8 * Hour];

    public sealed class State
    {
        /// <summary>Up to when everything has been lived through.</summary>
        public int Now;
        public List<Plan> Plans = [];
    }

    /// <summary>Somebody who will come to a guild, or ask it; players who asked it wait for their answer.</summary>
    public sealed class Plan
    {
        public int Due;
        public int Guild;
        public int Who;
        public bool IsInvited;

        /// <summary>The player who has invited him, if one has.</summary>
        public int By;
    }

    /// <summary>A new guild: the first ones who have none soon ask.</summary>
    public static void Hear(World world, Guild guild)
    {
        foreach (var (person, after) in Free(world).Zip(rumours))
            Think(world, guild, person.Id, after);
    }

    static IEnumerable<Person> Free(World world) => world.People.Where(person => person.Level >= Guilds.LowestLevel && Guilds.Of(world, person.Id) is null);

    static void Think(World world, Guild guild, int who, int after, bool isInvited = false, int by = 0) =>
        world.Part<State>().Plans.Add(new Plan { Due = world.Now + after, Guild = guild.Id, Who = who, IsInvited = isInvited, By = by });

    /// <summary>Where somebody in town leads, the answer comes soon. Where a player does, people in town wait for him, and other players for his deputy at most.</summary>
    public static void Apply(World world, Guild guild, int who)
    {
        guild.Applicants.Add(who);
        if (world.Find(guild.Leader) is null)
            Think(world, guild, who, world.Random.Next(5, LongestThought), true);
        else if (world.Find(who) is not null)
            Think(world, guild, who, rumours[^1], true);
        TellOfApplicants(world, guild);
    }

    /// <summary>One has come or gone, and somebody in charge may be reading the list.</summary>
    /// <param name="by">Who has answered him reads it again anyway.</param>
    public static void TellOfApplicants(World world, Guild guild, int by = 0)
    {
        foreach (var member in guild.Members.Where(member => member.IsInCharge && member.Id != by))
            world.Find(member.Id)?.Notify("apply_family");
    }

    /// <summary>However often a guild asks somebody while he thinks, he answers it once.</summary>
    public static void Invite(Player player, Guild guild, Citizen asked)
    {
        if (!player.World.Part<State>().Plans.Exists(plan => plan.Who == asked.Id && plan.Guild == guild.Id && plan.IsInvited))
            Think(player.World, guild, asked.Id, player.World.Random.Next(5, LongestThought), true, player.Id);
    }

    /// <summary>The friendly ones leave their guild for another, unless they lead it.</summary>
    static bool IsLoyal(World world, Person person) => Guilds.Of(world, person.Id) is { } own && (!person.IsFriendly || own.Leader == person.Id);

    /// <summary>Somebody who is there says hello.</summary>
    public static void Greet(World world, Guild guild, Citizen newcomer) => Talk(world, guild, "welcome", newcomer.Id, newcomer.Name);

    [EverySecond]
    static void Live(World world)
    {
        var state = world.Part<State>();
        foreach (var plan in state.Plans.Where(plan => world.Until(plan.Due, rumours[^1]) == 0).ToList())
        {
            state.Plans.Remove(plan);
            if (Guilds.All(world).FirstOrDefault(guild => guild.Id == plan.Guild) is { IsFull: false } guild)
                Decide(world, guild, plan);
        }

        if (world.Now / Minute == state.Now / Minute)
            return;
        // It lies ahead when this machine's clock was ahead once.
        var from = Math.Clamp(state.Now, world.Now - ((state.Now == 0 ? FirstDays : MostDays) * Day), world.Now);
        state.Now = world.Now;
        LiveThrough(world, from, world.Now);
    }

    static void Decide(World world, Guild guild, Plan plan)
    {
        // Players may have thought better of it.
        var isWanted = world.Find(plan.Who) is null || guild.Applicants.Contains(plan.Who);
        if (Town.Find(world, plan.Who) is not { } newcomer || !isWanted || guild.Find(plan.Who) is not null)
            return;
        if (!plan.IsInvited)
        {
            if (Guilds.Of(world, plan.Who) is null && !guild.Applicants.Contains(plan.Who))
                Apply(world, guild, plan.Who);
            return;
        }

        if (world.Find(plan.By) is { } host && IsLoyal(world, newcomer.Person!))
        {
            Habits.Post(host, newcomer.Person!, "loyal");
            return;
        }

        // Who comes to his guild decides himself.
        if (newcomer.Player is not null && world.Find(guild.Leader) is { } leader && (leader.IsOnline || !Guilds.IsLookedAfter(world, guild)))
        {
            Think(world, guild, plan.Who, rumours[^1], true);
            return;
        }

        Guilds.Join(world, guild, plan.Who);
        Greet(world, guild, newcomer);
    }

    /// <summary>Once a day, at an hour of their own, everybody looks after the guild.</summary>
    static void LiveThrough(World world, int since, int now)
    {
        var (first, last) = (world.DayOf(since), world.DayOf(now));
        var visits =
            from guild in Guilds.All(world)
            from person in world.People
            where guild.Find(person.Id) is not null
            from day in Enumerable.Range(0, last.DayNumber - first.DayNumber + 1).Select(first.AddDays)
            let time = WeekTimes.MomentOf(day, new TimeOnly(person.Rises, person.Id * 37 % 60), world.Clock.LocalTimeZone)
            where time > since && time <= now
            orderby time
            select (guild, person, day, time);
        foreach (var (guild, person, day, time) in visits.ToList())
        {
            GuildDevotion.Give(world, guild, person, time, day);
            GuildWheel.TurnFor(world, guild, person);
            GuildCopy.StrikeFor(world, guild, person, day, time);
            GuildPearls.FindFor(world, guild);
            PearlGrab.RaidFor(world, guild, person, time);
            if (guild.Leader == person.Id)
                Lead(world, guild, time);
        }

        // A guild that players lead grows by word of mouth.
        if (last != first)
            foreach (var guild in Guilds.All(world).Where(guild => world.Find(guild.Leader) is not null))
                if (Free(world).FirstOrDefault() is { } person)
                    Think(world, guild, person.Id, world.Random.Next(Hour, rumours[^1]));
    }

    /// <summary>Who gives most is deputy, and what is cheapest is built first.</summary>
    static void Lead(World world, Guild guild, int time)
    {
        if (guild.Members.Where(static member => member.Place != GuildMember.Leader).MaxBy(static member => member.Contribution) is { Place: not GuildMember.Deputy } best)
        {
            Guilds.Appoint(world, guild, best.Id, GuildMember.Deputy);
            GuildNews.Write(world, guild, best.Id, "成为了副团长", time);
        }

        var cheapest = Enumerable.Range(GuildBuilding.Hall, guild.Buildings.Length).Select(building => (building, price: GuildBuilding.Price(world.Tables, guild, building)))
            .Where(static one => one.price > 0).OrderBy(static one => one.price).FirstOrDefault();
        if (cheapest.price > 0 && guild.Points >= cheapest.price)
            GuildBuilding.Raise(world, guild, cheapest.building, guild.Leader, time);
    }

    /// <summary>Now and then somebody says something among his own.</summary>
    [EverySecond]
    static void Chat(Player player)
    {
        if (player.User.family_id != 0 && player.World.Random.Next(3 * Minute) == 0 && Guilds.Of(player.World, player.Id) is { } guild)
            Talk(player.World, guild, "talk", 0, "");
    }

    static void Talk(World world, Guild guild, string occasion, int newcomer, string name)
    {
        var speakers = guild.Members.Where(member => member.Id != newcomer).Select(member => Town.Find(world, member.Id)).Where(static citizen => citizen is { Person: not null, IsAround: true }).ToList();
        var lines = world.Tables.Read("players/guilds.xml").Elements(occasion).ToList();
        if (speakers.Count > 0 && lines.Count > 0)
            Features.Chat.Tell(world.Online.Where(player => player.User.family_id == guild.Id), world.Pick(speakers)!, ChatChannelType.FAMILY,
                world.Pick(lines).Value.Replace("{name}", name));
    }
}
