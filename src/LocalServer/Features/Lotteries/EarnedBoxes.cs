/*
 * Gives a random prize for each full price in gold that the player recharged on the day, no prize
 * twice that day. Taken, kept in the EarnedDays state, holds the indexes of opened prizes, and its
 * count is the number of boxes used. List, Open and Unclaimed all go through Today first, and then
 * measure the recharges of state.Day.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Recharges of a day open boxes, each with another of ten prizes: lists/luck.xml.</summary>
static class EarnedBoxes
{
    const int Event = 5601;

    public sealed class State : EarnedDays;

    [Answers(24, 62)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        var state = Today(player, run);
        var prizes = Prizes(player.World);
        return new
        {
            listInfo = prizes.SelectMany(Goods.Read).Select((prize, place) => new { sid = place, showid = state.Taken.Contains(place) ? 1 : 0, prize.bid, prize.ctype, prize.id, prize.num }),
            ngold = Price(player.World),
            maxnum = prizes.Length,
            tnum = Ledger.Recharged(player, state.Day, state.Day),
            dnum = state.Taken.Count,
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 63)]
    static object Open(Player player)
    {
        var state = Today(player, Calendar.Get(player, Event));
        // Earned never exceeds the number of prizes, so whoever passes this has at least one left
        // to draw.
        if (Earned(player, state.Day) <= state.Taken.Count)
            throw new Refusal("剩余次数不足");
        var prizes = Prizes(player.World);
        var left = Enumerable.Range(0, prizes.Length).Except(state.Taken).ToArray();
        var won = player.World.Pick(left);
        state.Taken.Add(won);
        player.Add(prizes[won]);
        return new { sid = won };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run)
    {
        var state = Today(player, run);
        return Left(player, state.Day, state.Taken);
    }

    /// <summary>
    /// Hands EarnedDays a way to ask what was left open for a given day and set of taken prizes.
    /// </summary>
    static State Today(Player player, EventRun run) => EarnedDays.Of<State>(player, run, (day, taken) => Left(player, day, taken));

    /// <summary>
    /// Boxes nobody opened give the first untaken prizes in list order, not random ones: with 3
    /// earned and 0 taken, those at 1 and 2. ToList settles this at once, so later changes to the
    /// set don't matter.
    /// </summary>
    static IEnumerable<string> Left(Player player, DateOnly day, SortedSet<int> taken) =>
        Prizes(player.World).Where((_, place) => !taken.Contains(place)).Take(Earned(player, day) - taken.Count).ToList();

    /// <summary>
    /// Whole prices only: at a price of 100, 350 gives 3 boxes, and 1200 gives 10 if there are ten
    /// prizes. The price must not be 0.
    /// </summary>
    static int Earned(Player player, DateOnly day) => (int)Math.Min(Ledger.Recharged(player, day, day) / Price(player.World), Prizes(player.World).Length);

    static int Price(World world) => (int)world.Tables.List("luck").First(static row => row.Name == "boxes").Attribute("gold")!;

    static string[] Prizes(World world) => world.Tables.List("luck").First(static row => row.Name == "boxes").Text("prizes").Split('|');
}
