/*
 * Answers a member who opens the guild's page, and lets those who rule the guild write its two
 * texts. Show also remembers the building levels it has shown in the player's State;
 * GuildDevotion.Build compares them with the present ones before it builds, so that nobody raises
 * a level he hasn't seen.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What members see of their own guild, and what it says of itself.</summary>
[Needs("ArmyGroup")]
static class GuildHome
{
    const int LongestText = 100;

    public sealed class State
    {
        /// <summary>How far each was built when the player looked last.</summary>
        public int[] Buildings = [];
    }

    [Answers(9, 10)]
    static object Show(Player player)
    {
        var (world, guild) = (player.World, Guilds.Own(player));
        // It has to be a copy: GuildBuilding.Raise changes the guild's array in place, and a
        // shared one would never differ from it.
        player.Part<State>().Buildings = [.. guild.Buildings];
        // Somebody may have come or gone.
        PearlGrab.Mark(player);
        return new
        {
            pcon = player.Resource(MajorType.Contribution),
            temple = GuildTemple.HasWorshipped(player) ? 1 : 0,
            dragon = DragonGods.IsWaiting(player) ? 1 : 0,
            dball = PearlGrab.IsWaiting(player) ? 1 : 0,
            familyInfo = new
            {
                family_id = guild.Id,
                family_name = guild.Name,
                cur_player = guild.Members.Count,
                max_player = guild.Room,
                inner_desc = guild.Notice,
                owner_name = Town.Find(world, guild.Leader)?.Name ?? "",
                level = guild.Level,
                allscore = guild.Points,
                huid = guild.Badge,
                desc = guild.Manifesto,
                pattern = guild.Banner,
            },
            // At the top "cur" equals "max".
            teachInfo = Enumerable.Range(GuildBuilding.Hall, guild.Buildings.Length).Select(building => new { tid = building, lv = guild.LevelOf(building), cur = 0, max = GuildBuilding.Price(world.Tables, guild, building) }),
        };
    }

    /// <summary>
    /// Guilds.Ruled comes first, so its refusal leaves the old text in place.
    /// </summary>
    [Answers(9, 3)]
    static void WriteManifesto(Player player, string desc) => Guilds.Ruled(player).Manifesto = TypedText.Clean(desc, LongestText);

    [Answers(9, 11)]
    static void WriteNotice(Player player, string inner_desc) => Guilds.Ruled(player).Notice = TypedText.Clean(inner_desc, LongestText);
}
