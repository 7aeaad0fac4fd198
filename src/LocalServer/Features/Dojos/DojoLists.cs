/*
 * Builds the ranking lists of the dojo week from the shares that Dojos keeps. Guild lists come per
 * dojo from Dojos.Standings, while People adds up each person's shares over all dojos and serves
 * the lists of people and the player's own place. Nothing is stored here, and reading through
 * Dojos.Now first makes up the rounds that are due. DojoFights uses Describe and HeroesOf for its
 * own answers.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Who has won most in the dojos this week.</summary>
[Needs(ModuleName.WarFamily)]
static class DojoLists
{
    const int MostGuilds = 12;
    const int MostPeople = 50;
    /// <summary>
    /// Counts the figure itself, so at most five other heroes follow it.
    /// </summary>
    const int HeroesShown = 6;

    public static object Describe(World world, Guild guild, int points) => new { serverid = $"{OldGuilds.ServerOf(world, guild.Name)}", familyName = guild.Name, score = points, huid = guild.Banner };

    /// <summary>The figure itself first.</summary>
    public static List<int> HeroesOf(Citizen citizen) =>
        [citizen.Hero, .. citizen.Estate.Things.Heroes.Where(hero => hero.is_on == 2 && hero.hero_id != citizen.Hero).Select(static hero => hero.hero_id).Take(HeroesShown - 1)];

    [Answers(43, 11)]
    static object OfDojos(Player player)
    {
        var (world, state) = (player.World, Dojos.Now(player.World));
        return new { info = Dojos.All(world).Select(dojo => new { dojo = dojo.id, info = Dojos.Standings(world, state, dojo.id).Take(MostGuilds).Select(row => Describe(world, row.Guild, row.Points)) }) };
    }

    /// <summary>
    /// Somebody with 5 points in one dojo and 6 in another has a single row with 11. Shares for a
    /// guild he has left are not counted.
    /// </summary>
    static List<(int Who, int Points)> People(World world) =>
        [.. Dojos.Valid(world, Dojos.Now(world)).GroupBy(static share => share.Who).Select(static shares => (shares.Key, Points: shares.Sum(static share => share.Points))).OrderByDescending(static row => row.Points)];

    [Answers(43, 12)]
    static object OfPeople(Player player) => Describe(player.World, People(player.World).Take(MostPeople));

    [Answers(43, 13)]
    static object OfGuild(Player player)
    {
        var guild = Guilds.Own(player);
        // Filtered from the full list, so members beyond the first fifty of OfPeople appear as
        // well.
        return Describe(player.World, People(player.World).Where(row => guild.Find(row.Who) is not null));
    }

    /// <summary>
    /// Rows whose person is no longer found are dropped after the caller's limit, so a list may be
    /// shorter than it.
    /// </summary>
    static object Describe(World world, IEnumerable<(int Who, int Points)> rows) => new
    {
        info = from row in rows
               let citizen = Town.Find(world, row.Who)
               where citizen is not null
               select new
               {
                   herolist = string.Join(',', HeroesOf(citizen)),
                   serverid = $"{citizen.Server}",
                   accountid = row.Who.ToString(CultureInfo.InvariantCulture),
                   hero_id = citizen.Hero,
                   nickname = citizen.Name,
                   level = citizen.Level,
                   familyName = citizen.Guild,
                   score = row.Points,
               },
    };

    /// <summary>The player's place and points.</summary>
    [Answers(43, 15)]
    static object Own(Player player)
    {
        var all = People(player.World);
        // Index 2 is sent as place 3; somebody without a share gets -1 here, which becomes place 0
        // with 0 points.
        var place = all.FindIndex(row => row.Who == player.Id);
        return new { max_exp = place + 1, cold_time = place < 0 ? 0 : all[place].Points };
    }
}
