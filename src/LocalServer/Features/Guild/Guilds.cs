namespace Sixfold.LocalServer.Features;

/// <summary>Who belongs to which guild. The first ones are those that content/players/people.xml names.</summary>
public static class Guilds
{
    /// <summary>Nobody belongs to one before. Players have it from lists/features.xml.</summary>
    public const int LowestLevel = 19;

    public sealed class State
    {
        public int LastId;
        public List<Guild> All = [];
    }

    /// <summary>Those in town.</summary>
    public static IReadOnlyList<Guild> All(World world) => Kept(world).All;

    /// <summary>Those of other towns, too.</summary>
    public static IEnumerable<Guild> Everywhere(World world) => All(world).Concat(OldGuilds.OfNeighbours(world));

    static State Kept(World world)
    {
        var state = world.Part<State>();
        if (state.LastId == 0)
            foreach (var people in world.People.Where(static person => person.Guild.Length > 0).GroupBy(static person => person.Guild))
                state.All.Add(OldGuilds.Make(world, people.Key, [.. people], ++state.LastId));
        return state;
    }

    /// <summary>The guild of a player or of anybody else, also of other towns.</summary>
    public static Guild? Of(World world, int member) =>
        Everywhere(world).FirstOrDefault(guild => guild.Find(member) is not null);

    /// <summary>By its number, also one of another town.</summary>
    public static Guild? Find(World world, int id) => Everywhere(world).FirstOrDefault(guild => guild.Id == id);

    public static Guild? Find(World world, string name) => Everywhere(world).FirstOrDefault(guild => guild.Name == name);

    /// <summary>The player's own, or a refusal.</summary>
    public static Guild Own(Player player) => Of(player.World, player.Id) ?? throw new Refusal("您还没有加入军团");

    /// <summary>The player's own, when he has a say in it.</summary>
    public static Guild Ruled(Player player) => Own(player) is var guild && guild.Find(player.Id)!.IsInCharge ? guild : throw new Refusal("只有团长或副团长可以这样做");

    /// <summary>The player's own, when he leads it.</summary>
    public static Guild Led(Player player) => Own(player) is var guild && guild.Leader == player.Id ? guild : throw new Refusal("只有团长可以这样做");

    /// <summary>Somebody in town has a say in it, and thinks of what a player forgets.</summary>
    public static bool IsLookedAfter(World world, Guild guild) => guild.Members.Exists(member => member.IsInCharge && world.Find(member.Id) is null);

    public static Guild Found(World world, string name, string banner, int leader)
    {
        var state = Kept(world);
        var guild = new Guild { Id = ++state.LastId, Name = name, Banner = banner, Founded = world.Now };
        state.All.Add(guild);
        Join(world, guild, leader, "创建了军团");
        Appoint(world, guild, leader, GuildMember.Leader);
        return guild;
    }

    /// <summary>Whoever belongs to another one leaves it.</summary>
    public static void Join(World world, Guild guild, int who, string news = "加入了军团")
    {
        if (guild.IsFull)
            throw new Refusal("军团人数已满");
        Leave(world, who);
        guild.Members.Add(new GuildMember { Id = who });
        foreach (var other in All(world))
            if (other.Applicants.Remove(who))
                GuildLife.TellOfApplicants(world, other);
        if (world.Find(who) is { } player)
        {
            Mailbox.EndInvitation(player, guild.Name);
            GuildCopy.Mark(player);
        }

        GuildNews.Write(world, guild, who, news);
        Tell(world, who);
    }

    /// <summary>A guild that has lost its leader follows the next one; one without anybody is gone.</summary>
    public static void Leave(World world, int who)
    {
        var state = Kept(world);
        if (state.All.Find(guild => guild.Find(who) is not null) is not { } guild)
            return;
        var member = guild.Find(who)!;
        GuildCopy.KeepRewards(world, guild, who);
        TeamCopy.LeaveWithGuild(world, who);
        guild.Members.Remove(member);
        Tell(world, who);
        if (guild.Members.Count == 0)
            state.All.Remove(guild);
        else if (member.Place == GuildMember.Leader)
            Appoint(world, guild, guild.Members.OrderBy(static one => one.Place).ThenByDescending(one => Town.Find(world, one.Id)?.Level).First().Id, GuildMember.Leader);
        GuildNews.Write(world, guild, who, "离开了军团");
    }

    /// <summary>There is one leader and one deputy. Who makes room for another becomes a plain member.</summary>
    public static void Appoint(World world, Guild guild, int who, int place)
    {
        if (place != GuildMember.Plain && guild.Members.Find(member => member.Place == place && member.Id != who) is { } before)
            SetPlace(world, before, GuildMember.Plain);
        if (guild.Find(who) is { } member && member.Place != place)
            SetPlace(world, member, place);
    }

    static void SetPlace(World world, GuildMember member, int place)
    {
        member.Place = place;
        Tell(world, member.Id);
    }

    /// <summary>Everybody goes, people in town to where they came from.</summary>
    public static void Dissolve(World world, Guild guild)
    {
        var members = guild.Members.ConvertAll(static member => member.Id);
        foreach (var member in members)
        {
            GuildCopy.KeepRewards(world, guild, member);
            TeamCopy.LeaveWithGuild(world, member);
        }

        guild.Members.Clear();
        Kept(world).All.Remove(guild);
        foreach (var member in members)
        {
            Tell(world, member);
            GoHome(world, member, guild);
        }
    }

    /// <summary>People in town don't stay alone when they once had another guild than the one that they come from.</summary>
    public static void GoHome(World world, int who, Guild from)
    {
        if (world.People.FirstOrDefault(person => person.Id == who) is { Guild.Length: > 0 } person
            && Kept(world).All.Find(guild => guild.Name == person.Guild && guild != from) is { IsFull: false } home)
            Join(world, home, who);
    }

    /// <summary>A player's record says it, too; the client hears of that by itself.</summary>
    static void Tell(World world, int who)
    {
        if (world.Find(who)?.User is not { } user)
            return;
        var guild = Kept(world).All.Find(guild => guild.Find(who) is not null);
        (user.family_id, user.family_name, user.family_place, user.huid) = (guild?.Id ?? 0, guild?.Name ?? "", guild?.Find(who)!.Place ?? 0, guild?.Badge ?? "");
    }
}
