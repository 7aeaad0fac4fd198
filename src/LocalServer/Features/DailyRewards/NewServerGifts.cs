namespace Sixfold.LocalServer.Features;

/// <summary>A gift for each of the first days on which a player logs in.</summary>
static class NewServerGifts
{
    static readonly string[] rewards =
        ["9,99902,50", "9,99901,20000|6,12088,1", "9,99904,50", "9,99903,500", "9,99902,100", "9,99905,30", "9,99902,200|9,99901,50000"];

    public sealed class State
    {
        public int DaysSeen;
        public DateOnly Last;
        public SortedSet<int> Taken = [];
    }

    [AtEntry]
    static void Begin(Player player)
    {
        var isFirst = CountToday(player);
        var day = player.Part<State>().DaysSeen;
        player.Mark(Marks.LoginPicture, isFirst && day <= rewards.Length ? day : 0);
    }

    [Answers(24, 5)]
    static object List(Player player) => new { dayAwardList = Days(player) };

    [Answers(24, 6)]
    static void Take(Player player, int day)
    {
        Gift.Take(player, Days(player), day);
        player.Part<State>().Taken.Add(day);
        if (player.User.GetMark(Marks.LoginPicture) != day)
            return;
        // The picture of today was seen at the entry; now the client shows the next one. Of marks that only grow it isn't told.
        player.Mark(Marks.LoginPicture, 0);
        player.Mark(Marks.LoginPicture, day + 1);
    }

    /// <summary>True the first time on a day.</summary>
    static bool CountToday(Player player)
    {
        var state = player.Part<State>();
        if (state.Last == player.World.Today)
            return false;
        (state.Last, state.DaysSeen) = (player.World.Today, state.DaysSeen + 1);
        return true;
    }

    static Gift[] Days(Player player)
    {
        CountToday(player);
        var state = player.Part<State>();
        return [.. rewards.Select((reward, index) => Gift.Make(index + 1, reward, state.Taken.Contains(index + 1), index < state.DaysSeen))];
    }
}
