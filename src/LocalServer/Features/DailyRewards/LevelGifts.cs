/*
 * Offers one gift for each row of the level table, each to be taken once. Only the levels already
 * taken are stored; whether a gift is ready is worked out from the player's present level at each
 * request.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Gifts for reaching levels.</summary>
static class LevelGifts
{
    public sealed class State
    {
        public SortedSet<int> Taken = [];
    }

    [Answers(24, 9)]
    static object List(Player player) => new
    {
        levelAwardList = Levels(player).Select(static gift => new LevelGiftVO { flag = gift.flag, award = gift.award, level = gift.day }),
    };

    [Answers(24, 10)]
    static void Take(Player player, int level)
    {
        Gift.Take(player, Levels(player), level);
        // Reached only if Gift.Take didn't throw, so a refused gift isn't recorded as taken.
        player.Part<State>().Taken.Add(level);
    }

    static Gift[] Levels(Player player) =>
        [.. player.World.Tables.All<XmlLevelRewards>().Select(row =>
            Gift.Make(row.need_level, row.level_rewards, player.Part<State>().Taken.Contains(row.need_level), player.User.level >= row.need_level))];
}
