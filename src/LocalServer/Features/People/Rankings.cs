namespace Sixfold.LocalServer.Features;

/// <summary>Who has come how far.</summary>
static class Rankings
{
    public const int Shown = 50;

    const int StarsOfChapter = 30;
    const int BeforeFirst = 66000;

    /// <summary>People in town have done what is usual at their level.</summary>
    static int StarsOf(Citizen citizen) => citizen.Player is { } player ? Chapters.StarsOf(player) : Math.Min(citizen.Level, 100) / 5 * StarsOfChapter - citizen.Id % 20;

    static int ChapterOf(Citizen citizen, int stars) =>
        citizen.Player is { } player ? Chapters.HighestOf(player) : BeforeFirst + (stars + StarsOfChapter - 1) / StarsOfChapter;

    [Answers(4, 6)]
    static object Campaign(Player player)
    {
        var rows = Order(player.World, StarsOf, (citizen, order, stars) => new
        {
            order,
            name = citizen.Name,
            hero_id = citizen.Hero,
            level = citizen.Level,
            star = stars,
            battle_num = citizen.Power,
            max_fuben_id = ChapterOf(citizen, stars),
            cuser_id = citizen.Id,
            huid = citizen.Badge,
            family_name = citizen.Guild,
        });
        return new { selfinfo = rows.First(row => row.cuser_id == player.Id), listvo = rows.Take(Shown) };
    }

    /// <summary>Everybody by what they have reached, the strongest first among equals.</summary>
    public static List<T> Order<T>(World world, Func<Citizen, int> reached, Func<Citizen, int, int, T> describe) =>
        [.. Town.All(world).Select(citizen => (citizen, Reached: reached(citizen))).OrderByDescending(one => one.Reached).ThenByDescending(one => one.citizen.Power)
            .Select((one, index) => describe(one.citizen, index + 1, one.Reached))];
}
