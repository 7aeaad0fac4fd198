using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>How a guild is shown wherever it stands in the siege. The names are those that clients read.</summary>
sealed record SiegeLook(string unique, string family_name, string pattern, string huid, string platformid)
{
    const string Here = "本城";

    static readonly SiegeLook nobody = new("", "", "", "", "");

    public static SiegeLook Of(World world, Siege.State state, int guild) => guild == 0 || Guilds.Find(world, guild) is not { } known ? nobody
        : new SiegeLook(guild.ToString(CultureInfo.InvariantCulture), known.Name, known.Banner, state.Badges.GetValueOrDefault(guild, ""), TownOf(world, known.Name));

    /// <summary>Where a guild is at home: players/guilds.xml says it of the neighbours.</summary>
    static string TownOf(World world, string name) =>
        world.Tables.Read("players/guilds.xml").Elements("guild").FirstOrDefault(guild => guild.Text("name") == name)?.Text("town") is { Length: > 0 } town ? town : Here;
}
