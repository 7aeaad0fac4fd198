/*
 * Finds opponents for a fight over a piece and builds their sides. Draw shows a random few and
 * notes their ids in the state; Side later accepts only an id from those notes, so Draw has to
 * come first. AnyStroller needs no such list. Strollers come from a table and get their strength
 * from the player's own, while people of the town fight with what they have.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Who has the pieces: people of the town who are about as far as the player, other players with one to spare, and weaker ones who pass by.</summary>
static class Rivals
{
    /// <summary>
    /// Sent to the client as steal_type and handed back with the fight, where Snatching also uses
    /// it to tell whether a real owner may lose something.
    /// </summary>
    public const int OfTown = 1;
    const int Passing = 2;

    const int PeopleShown = 3;
    const int StrollersShown = 2;

    /// <summary>So many, nearest by level, of whom some are drawn.</summary>
    const int Neighbours = 12;

    /// <summary>Of the player's own power.</summary>
    const double StrollersPower = 0.8;

    /// <summary>The first one who is robbed.</summary>
    const double FirstPower = 0.4;

    public static List<SnatchTreasureUserList> Draw(Player player, Snatching.State state, int piece, string chance)
    {
        var world = player.World;
        // Other players are taken only if they can spare this very piece; people of the town who
        // aren't players need not have it.
        var people = Town.All(world).Where(citizen => citizen.Id != player.Id && (citizen.Player is null || Snatching.SpareOf(citizen.Player, piece) is not null)).OrderBy(citizen => Math.Abs(citizen.Level - player.User.level)).Take(Neighbours).ToArray();
        var strollers = All(world).ToArray();
        // Shuffled after the nearest were taken, so the draw changes while the levels stay close.
        world.Random.Shuffle(people);
        world.Random.Shuffle(strollers);
        // Their ids replace those of the draw before, so whoever was shown only in an older list
        // is refused.
        var (shown, passing) = (people.Take(PeopleShown).ToList(), strollers.Take(StrollersShown).ToList());
        (state.People, state.Strollers) = (shown.ConvertAll(static citizen => citizen.Id), passing.ConvertAll(static stroller => stroller.Number("id")));
        return
        [
            .. passing.Select(stroller => new SnatchTreasureUserList
            {
                id = stroller.Number("id"), name = stroller.Text("name"), level = player.User.level, steal_type = Passing, steal_chance_desc = chance, hero = string.Join(',', stroller.Words("team")),
            }),
            .. shown.Select(citizen => new SnatchTreasureUserList
            {
                id = citizen.Id, name = citizen.Name, level = citizen.Level, steal_type = OfTown, steal_chance_desc = chance, fn = citizen.Guild,
                hero = string.Join(',', citizen.Estate.Things.Heroes.Where(static hero => hero.is_on is 1 or 2).OrderBy(static hero => hero.is_on).Select(static hero => hero.hero_id)),
            }),
        ];
    }

    /// <summary>Only those whom the player was shown.</summary>
    public static Side Side(Player player, Snatching.State state, int type, int id)
    {
        // Being in the list isn't enough: the person must still be found in town.
        if (type == OfTown && state.People.Contains(id) && Town.Find(player.World, id) is { } citizen)
            return Sides.Rival(player.World, citizen);
        if (type == Passing && state.Strollers.Contains(id) && All(player.World).FirstOrDefault(stroller => stroller.Number("id") == id) is { } stroller)
            return Side(player, stroller);
        throw new Refusal("对方已经走远了，换一批吧");
    }

    public static Side AnyStroller(Player player)
    {
        var strollers = All(player.World).ToList();
        return Side(player, player.World.Pick(strollers));
    }

    static Side Side(Player player, XElement stroller)
    {
        // Places count from 1: heroes 11 and 12 become (1, 11) and (2, 12). The first also lends
        // the leader his image, so a team must not be empty.
        var team = stroller.Words("team").Select(static (hero, index) => (index + 1, int.Parse(hero))).ToList();
        // A player with a power of 10000 meets 4000 until his first piece is won, then 8000; a
        // fraction is cut off.
        var side = Sides.Of(player.World, team, (long)(player.User.battle_num * (player.Part<Snatching.State>().HasWon ? StrollersPower : FirstPower)), stroller.Text("name"));
        (side.Leader.level, side.Leader.image) = (player.User.level, team[0].Item2);
        return side;
    }

    static IEnumerable<XElement> All(World world) => world.Tables.List("strollers");
}
