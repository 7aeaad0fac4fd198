/*
 * Turns a wheel of prizes for each tier whose gold the day's recharges reach. The tiers are the
 * "wheel" rows in table order, and Taken in the EarnedDays state holds the indexes of those
 * already turned. List, Turn and Unclaimed get the state through Today and judge each tier by the
 * recharges of state.Day.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>A wheel with three tiers, each turned once on a day with enough recharges: lists/luck.xml.</summary>
static class LuckyWheel
{
    const int Event = 24;

    public sealed class State : EarnedDays;

    [Answers(24, 23)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        var state = Today(player, run);
        var recharged = Ledger.Recharged(player, state.Day, state.Day);
        return new
        {
            listInfo = Tiers(player.World).Select((tier, place) => new
            {
                type = place + 1,
                pmoney = tier.Number("gold"),
                score = recharged,
                pnum = IsOpen(tier, recharged) && !state.Taken.Contains(place) ? 1 : 0,
                list = Goods.Read(tier.Text("prizes")),
            }),
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 24)]
    static object Turn(Player player, int ltype)
    {
        var state = Today(player, Calendar.Get(player, Event));
        var tier = Tiers(player.World).Numbered(ltype) ?? throw new Refusal("没有这个奖励");
        // Must come before Taken.Add below, which already uses up the turn.
        if (!IsOpen(tier, Ledger.Recharged(player, state.Day, state.Day)))
            throw new Refusal("今天的充值还不够");
        // Add is check and record in one: it returns false if the tier was turned before. The
        // client counts tiers from 1, Taken from 0, so tier 1 is stored as 0.
        if (!state.Taken.Add(ltype - 1))
            throw new Refusal("剩余次数不足");
        var prizes = tier.Text("prizes").Split('|');
        // Each prize is equally likely. The index goes back as inkey, counted from 0.
        var won = player.World.Random.Next(prizes.Length);
        return new { rewardinfo = player.Add(prizes[won]).First(), inkey = won };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run)
    {
        var state = Today(player, run);
        return Left(player, state.Day, state.Taken);
    }

    static State Today(Player player, EventRun run) => EarnedDays.Of<State>(player, run, (day, taken) => Left(player, day, taken));

    /// <summary>Whoever forgets to turn gets the first prize.</summary>
    static IEnumerable<string> Left(Player player, DateOnly day, SortedSet<int> taken)
    {
        var recharged = Ledger.Recharged(player, day, day);
        // Place is the index among all tiers, taken before filtering, so it agrees with what Turn
        // stores. ToList fixes the result before the set can change.
        return Tiers(player.World).Where((tier, place) => IsOpen(tier, recharged) && !taken.Contains(place)).Select(static tier => tier.Text("prizes").Split('|')[0]).ToList();
    }

    /// <summary>
    /// The gold is a threshold and isn't used up: with tiers at 100, 300 and 500, a recharge of 300
    /// opens the first two.
    /// </summary>
    static bool IsOpen(XElement tier, long recharged) => recharged >= tier.Number("gold");

    static IEnumerable<XElement> Tiers(World world) => world.Tables.List("luck").Where(static row => row.Name == "wheel");
}
