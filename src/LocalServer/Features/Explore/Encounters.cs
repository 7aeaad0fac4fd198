namespace Sixfold.LocalServer.Features;

/// <summary>What a team meets on its journey.</summary>
static class Encounters
{
    const string Shelf = "journeys";

    /// <summary>In strength's worth of silver: a monster, a robber, and what he takes.</summary>
    const double OfMonster = 0.15;
    const double OfRobber = 0.3;
    const double Robbed = -0.15;

    /// <summary>Besides a pearl for the player's guild.</summary>
    const string OfBoss = "6,12094,1";

    /// <summary>How often each kind comes: stories, monsters, bosses, robbers.</summary>
    static readonly int[] weights = [0, 6, 5, 1, 1];

    static readonly string[] finds = ["9,99906,1", "6,12031,1"];

    public static string Find(World world) => finds[world.Random.Next(finds.Length)];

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
                (happening.IsWon, happening.Reward) = (true, Find(world));
                break;
            case XmlExploreCase.Monster:
                happening.IsWon = player.User.battle_num > row.mon_power;
                happening.Reward = happening.IsWon ? Silver(player, OfMonster) : "";
                break;
            case XmlExploreCase.Boss:
                var boss = Sides.Of(world, row.boss_id.Split(',').Select(static (hero, place) => (place + 1, int.Parse(hero))), row.mon_power);
                boss.Leader.nickName = row.name;
                Meet(player, happening, boss);
                happening.Reward = !happening.IsWon ? "" : player.User.family_id == 0 ? OfBoss : $"{OfBoss}|{ResourceType.ResourceBid},{GuildPearls.Any(world)},1";
                break;
            default:
                var robbers = world.People.Where(static person => person.IsComplete).OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(8).ToList();
                var robber = Citizen.Of(robbers[world.Random.Next(robbers.Count)], world);
                (happening.Person, happening.Power) = (robber.Id, (long)(player.User.battle_num * (0.85 + world.Random.NextDouble() * 0.25)));
                Meet(player, happening, Sides.Of(world, robber, happening.Power));
                happening.Reward = Silver(player, happening.IsWon ? OfRobber : Robbed);
                break;
        }

        return happening;
    }

    static string Silver(Player player, double strength) => $"{ResourceType.ResourceBid},{MajorType.Silver},{player.World.Tables.Silver(player.User.level, strength)}";

    static void Meet(Player player, Journeys.Happening happening, Side other)
    {
        var fight = Fight.Play(player.World, Sides.Of(player), other);
        Replays.Keep(player.World, fight.Record, Shelf, Journeys.KeptReports * 2);
        (happening.IsWon, happening.Key) = (fight.IsWon, fight.Record.battleInfo!.battle_key);
    }
}
