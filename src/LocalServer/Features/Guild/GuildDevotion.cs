namespace Sixfold.LocalServer.Features;

/// <summary>What members give to their guild once a day.</summary>
[Needs("ArmyGroup")]
static class GuildDevotion
{
    /// <summary>Silver is counted in strength's worth, so that it weighs the same at every level.</summary>
    const int StrengthInSilver = 20;

    /// <summary>Points of a gift that everybody hears of.</summary>
    const int Generous = 1000;

    /// <summary>For the guild's wheel.</summary>
    const int Coin = 12137;

    static readonly Kind[] kinds = [new(1, 0, 100, 10, 0), new(2, 20, 300, 30, 1), new(3, 100, 1000, 100, 3)];

    readonly record struct Kind(int Id, int Gold, int Points, int Contribution, int Coins)
    {
        public string Text => Id switch { 1 => "送来了木料", 2 => "送来了石料", _ => "送来了金砖" };

        public int Silver(World world, int level) => Gold > 0 ? 0 : world.Tables.Silver(level, StrengthInSilver);
    }

    [Answers(9, 12)]
    static object Show(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        return new
        {
            buildInfo = kinds.Select(kind => new { id = kind.Id, s_cost = kind.Silver(world, player.User.level), g_cost = kind.Gold, build_exp = kind.Points, per_offer = kind.Contribution }),
            historyInfo = GuildNews.Gifts(world, guild).Select(static line => new { desc = $"{line.Who.Name}{line.Entry.Text}" }),
            status = HasGiven(player) ? 1 : 0,
        };
    }

    /// <summary>The price that the client names doesn't count.</summary>
    [Answers(9, 13)]
    static object Give(Player player, int con_id)
    {
        var kind = Array.Find(kinds, kind => kind.Id == con_id) is { Id: > 0 } known ? known : throw new Refusal("没有这种建设");
        var guild = Guilds.Own(player);
        if (HasGiven(player))
            throw new Refusal("今天已经建设过了");
        player.Pay(MajorType.Gold, kind.Gold);
        player.Pay(MajorType.Silver, kind.Silver(player.World, player.User.level));
        player.Add(MajorType.Contribution, kind.Contribution);
        player.Add(ResourceType.DirectBid, Coin, kind.Coins);
        Give(player.World, guild, player.Id, kind, player.World.Now, player.World.Today);
        player.Part<State>().Day = player.World.Today;
        Mark(player);
        return new { msg = $"建设成功，军团建设度增加{kind.Points}点" };
    }

    /// <summary>Whoever changes his guild doesn't give twice.</summary>
    public sealed class State
    {
        public DateOnly Day;
    }

    static bool HasGiven(Player player) => player.Part<State>().Day == player.World.Today;

    [AtEntry]
    static void Mark(Player player) => player.Mark(Marks.GuildHall, HasGiven(player) ? 1 : 0);

    /// <summary>People in town give by what they are used to.</summary>
    public static void Give(World world, Guild guild, Person person, int time, DateOnly day) =>
        Give(world, guild, person.Id, kinds[person.Vip >= 12 ? 2 : person.Vip >= 4 ? 1 : 0], time, day);

    static void Give(World world, Guild guild, int who, Kind kind, int time, DateOnly day)
    {
        var member = guild.Find(who)!;
        guild.Points += kind.Points;
        (member.Contribution, member.Devoted) = (member.Contribution + kind.Contribution, day);
        GuildNews.WriteGift(world, guild, who, $"{kind.Text}，军团建设度+{kind.Points}", time);
        if (kind.Points >= Generous)
            GuildNews.Write(world, guild, who, kind.Text, time);
    }

    /// <summary>Nobody pays for another level than the one that he was asked about: when somebody else has just built it, he hears that and sees it.</summary>
    [Answers(9, 14)]
    static object Build(Player player, int tid)
    {
        var (guild, building) = (Guilds.Ruled(player), player.World.Tables.Get<XmlBpBexp>(tid));
        if (player.Part<GuildHome.State>().Buildings is { Length: > 0 } seen && seen[tid - GuildBuilding.Hall] != guild.Buildings[tid - GuildBuilding.Hall])
            return new { msg = $"{building.name}刚刚已升到{guild.LevelOf(tid)}级" };
        GuildBuilding.Raise(player.World, guild, tid, player.Id);
        return new { msg = $"升级成功，已达{guild.LevelOf(tid)}级" };
    }
}
