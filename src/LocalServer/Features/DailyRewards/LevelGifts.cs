namespace Sixfold.LocalServer.Features;

/// <summary>Gifts for reaching levels.</summary>
static class LevelGifts
{
    public sealed class State
    {
        public SortedSet<int> Taken = [];
    }

    [Answers(24, 9)]
    static object List(Player player) => new { levelAwardList = Levels(player) };

    [Answers(24, 10)]
    static void Take(Player player, int level)
    {
        Gift.Take(player, Levels(player), level);
        player.Part<State>().Taken.Add(level);
    }

    static Gift[] Levels(Player player) =>
        [.. Enumerable.Range(1, 10).Select(step => step * 10).Select(level =>
            Gift.Make(level, $"9,99902,{level * 5}|9,99901,{level * 1000}", player.Part<State>().Taken.Contains(level), player.User.level >= level))];
}
