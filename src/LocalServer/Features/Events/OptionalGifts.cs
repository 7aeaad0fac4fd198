/*
 * Lets a player pick a gift for every 300 recharged on one day, at most five for that day. Earned
 * works out a day's allowance from the ledger, Left adds these up over the run and subtracts the
 * saved Taken, and List, Take and Unclaimed all go by Left. What was earned on one day can so be
 * taken on a later one of the same run.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>A gift of the player's choice for each recharge of so much, a few times a day: lists/optional-gifts.xml.</summary>
static class OptionalGifts
{
    const int Event = 5501;
    const int Each = 300;
    const int MostEachDay = 5;

    public sealed class State : EventState
    {
        public int Taken;

        protected override void BeginRun() => Taken = 0;
    }

    [Answers(24, 56)]
    static object List(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.OptionalGift);
        var left = Left(player, run);
        return new
        {
            listInfo = Gifts(player.World).Select(static gift => Describe(gift)),
            time_str = "",
            remainingTime = run.Left(player.World),
            ngold = Each,
            maxnum = MostEachDay,
            tnum = left,
            // Those of earlier days don't take away from what today allows.
            dnum = Earned(player, player.World.Today) - left,
        };
    }

    [Answers(24, 57)]
    static void Take(Player player, int activity_id, int sid, int num)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.OptionalGift);
        var gift = Gifts(player.World).FirstOrDefault(gift => gift.Number("id") == sid) ?? throw new Refusal("没有这个奖励");
        // A negative num would lower Taken and so raise what is left.
        if (num < 1 || num > Left(player, run))
            throw new Refusal("领取次数不足");
        run.Of<State>(player).Taken += num;
        for (var i = 0; i < num; i++)
            player.Add(gift.Text("what"));
    }

    /// <summary>Who hasn't chosen gets the first.</summary>
    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) => Enumerable.Repeat(Gifts(player.World).First().Text("what"), Left(player, run));

    static IEnumerable<XElement> Gifts(World world) => world.Tables.List("optional-gifts");

    static object Describe(XElement gift)
    {
        var thing = Goods.Read(gift.Text("what")).First();
        return new { sid = gift.Number("id"), thing.bid, thing.ctype, thing.id, thing.num };
    }

    /// <summary>
    /// With 5 earned on the first day, 2 on the second and 3 taken, 4 are left. The sum walks every
    /// day of the run, so the run needs an end date.
    /// </summary>
    static int Left(Player player, EventRun run) =>
        Enumerable.Range(0, run.Last.DayNumber - run.First.DayNumber + 1).Sum(day => Earned(player, run.First.AddDays(day))) - run.Of<State>(player).Taken;

    /// <summary>
    /// Remainders aren't carried over: 299 earns 0, 750 earns 2, and 1800 would be 6 but is cut to
    /// 5.
    /// </summary>
    static int Earned(Player player, DateOnly day) => (int)Math.Min(MostEachDay, Ledger.On(player, day).Recharged / Each);
}
