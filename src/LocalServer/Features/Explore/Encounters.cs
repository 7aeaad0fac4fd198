namespace Sixfold.LocalServer.Features;

/// <summary>What a team meets on its journey.</summary>
static class Encounters
{
    const string Shelf = "journeys";

    const int Neighbours = 8;

    /// <summary>In strength's worth of silver: a monster, a robber, and what he takes.</summary>
    const double OfMonster = 0.15;
    const double OfRobber = 0.3;
    const double Robbed = -0.15;

    /// <summary>Besides a pearl for the player's guild.</summary>
    const string OfBoss = "6,12094";

    /// <summary>How often each kind comes: stories, monsters, bosses, robbers.</summary>
    static readonly int[] weights = [0, 6, 5, 1, 1];

    static readonly string[] finds = ["9,99906", "6,12031"];

    public static string Find(World world, XmlExploreArea area) => $"{world.Pick(finds)},{area.area_basis}";

    public static Journeys.Happening Happen(Player player, XmlExploreArea area, int at)
    {
        var world = player.World;
        var kind = world.Pick([XmlExploreCase.Story, XmlExploreCase.Monster, XmlExploreCase.Boss, XmlExploreCase.Raid], static kind => weights[kind]);
        // What has not been on this journey yet comes first.
        var row = world.Tables.All<XmlExploreCase>().Where(row => row.area_id == area.id && row.type_id == kind)
            .MinBy(row => (player.Part<Journeys.State>().Events.Count(happened => happened.Case == row.id), world.Random.Next()))!;
        var happening = new Journeys.Happening { At = at, Case = row.id };
        switch (row.type_id)
        {
            case XmlExploreCase.Story:
                (happening.IsWon, happening.Reward) = (true, Find(world, area));
                break;
            case XmlExploreCase.Monster:
                happening.IsWon = player.User.battle_num > row.mon_power;
                happening.Reward = happening.IsWon ? Silver(player, area, OfMonster) : "";
                break;
            case XmlExploreCase.Boss:
                var boss = Sides.Of(world, row.boss_id.Split(',').Select(static (hero, place) => (place + 1, int.Parse(hero))), row.mon_power);
                boss.Leader.nickName = row.name;
                Meet(player, happening, boss);
                if (happening.IsWon)
                    happening.Reward = $"{OfBoss},{area.area_basis}" + (player.User.family_id == 0 ? "" : $"|{ResourceType.ResourceBid},{GuildPearls.Any(world)},1");
                break;
            default:
                var robber = Robber(player);
                (happening.Person, happening.Power) = (robber.Id, (long)(Power.AtItsBest(player) * (0.85 + world.Random.NextDouble() * 0.25)));
                Meet(player, happening, Sides.Of(world, robber, happening.Power));
                happening.Reward = Silver(player, area, happening.IsWon ? OfRobber : Robbed);
                break;
        }

        return happening;
    }

    /// <summary>Neither a friend nor of the player's guild, nor anybody who has been there on this journey.</summary>
    static Citizen Robber(Player player)
    {
        var world = player.World;
        var near = world.People.Where(person => person.IsComplete && !Friends.IsFriend(player, person.Id) && Guilds.Of(world, person.Id)?.Id != player.User.family_id)
            .ExceptBy(player.Part<Journeys.State>().Events.Select(static happened => happened.Person), static person => person.Id)
            .OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Neighbours).ToList();
        return Citizen.Of(world.Pick(near), world);
    }

    static string Silver(Player player, XmlExploreArea area, double strength) =>
        $"{ResourceType.ResourceBid},{MajorType.Silver},{player.World.Tables.Silver(player.User.level, strength * area.area_basis)}";

    static void Meet(Player player, Journeys.Happening happening, Side other)
    {
        var fight = Fight.Play(player.World, Sides.Of(player), other);
        // Each has a shelf of his own: who travels every day would push out what others still read of. Besides what was told lies what is still to come.
        Replays.Keep(player.World, fight.Record, $"{Shelf}{player.Id}", Journeys.KeptReports * 2);
        (happening.IsWon, happening.Key) = (fight.IsWon, fight.Record.battleInfo!.battle_key);
    }
}
