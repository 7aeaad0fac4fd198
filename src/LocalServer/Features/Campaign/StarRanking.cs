/*
 * Answers with the star ranking: the player's own row and the leading ones. Rankings.Of gets
 * StarsOf as the measure and a function that shapes each row, and ChapterOf derives the chapter
 * from the same stars.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who has won the most stars in the campaign.</summary>
static class StarRanking
{
    const int StarsOfChapter = 30;
    const int BeforeFirst = 66000;

    /// <summary>People in town have done what is usual at their level.</summary>
    static int StarsOf(Citizen citizen) => citizen.Player is { } player ? Chapters.StarsOf(player) : Math.Min(citizen.Level, 100) / 5 * StarsOfChapter - citizen.Id % 20;

    /// <summary>
    /// Rounds up to the chapter begun. A townsperson of level 42 with id 47 has 8 * 30 - 7 = 233
    /// stars, and (233 + 29) / 30 = 8 gives 66008.
    /// </summary>
    static int ChapterOf(Citizen citizen, int stars) =>
        citizen.Player is { } player ? Chapters.HighestOf(player) : BeforeFirst + (stars + StarsOfChapter - 1) / StarsOfChapter;

    [Answers(4, 6)]
    static object Show(Player player)
    {
        var (own, first) = Rankings.Of(player, StarsOf, (citizen, order, stars) => new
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
        return new { selfinfo = own, listvo = first };
    }
}
