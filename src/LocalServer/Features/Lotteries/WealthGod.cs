/*
 * Lets a player offer gold in rising amounts and adds the surplus that comes back. Turns are
 * counted for each event by itself and start anew with its run. Offer checks the turns and the
 * recharge, draws the percentage and answers with the same description that Show gives. Returned
 * does the sum for real offers, for the highest return on show and for the offers of townspeople.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The god of wealth gives back a little more gold than he was offered, a few times in each event.</summary>
static class WealthGod
{
    /// <summary>The event that asks for a recharge first.</summary>
    const int Later = 6201;
    const int NeededRecharge = 300;

    /// <summary>
    /// Both bounds can be drawn. Above 100, no offer brings a loss.
    /// </summary>
    const int FewestPerCent = 101;
    const int MostPerCent = 109;

    const int Told = 5;

    static readonly int[] offers = [50, 100, 200, 400, 800];

    public sealed class State
    {
        public SortedDictionary<int, Offered> Events = [];
    }

    public sealed class Offered : EventState
    {
        public int Times;
        public int LastGain;

        protected override void BeginRun() => (Times, LastGain) = (0, 0);
    }

    [Answers(24, 15)]
    static object Show(Player player, int activity_id) => Describe(player, Calendar.Get(player, activity_id, ModuleName.Wishing), "");

    [Answers(24, 16)]
    static object Offer(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.Wishing);
        var state = run.Of(player.Part<State>().Events);
        // Times is also the index of the next offer, so this check keeps it inside the list.
        if (state.Times >= offers.Length)
            throw new Refusal("您本次活动机会已全部用完");
        if (Needed(run) > Recharged(player, run))
            throw new Refusal("充值还没有达到要求");
        var offer = offers[state.Times];
        // The player must own the whole offer, although only the difference is booked: 50 at 105
        // per cent returns 53, and 3 are added.
        player.Require(MajorType.Gold, offer);
        state.LastGain = Returned(offer, player.World.Random.Next(FewestPerCent, MostPerCent + 1));
        // All of it comes back, so nothing counts as spent.
        player.Add(MajorType.Gold, state.LastGain - offer);
        state.Times++;
        return Describe(player, run, Tell(player.User.nickname, offer, state.LastGain));
    }

    static object Describe(Player player, EventRun run, string told)
    {
        var state = run.Of(player.Part<State>().Events);
        // After the last turn the index stays on the last offer, 800, instead of running past the
        // end.
        var next = offers[Math.Min(state.Times, offers.Length - 1)];
        return new
        {
            actionResult = new { gold = state.LastGain, msg = told },
            remainingTime = run.Left(player.World),
            time_str = $"{run.First:M月d日}-{run.Last:M月d日}",
            curNum = state.Times,
            maxNum = offers.Length,
            goldConsume = next,
            goldRestore = Returned(next, MostPerCent),
            notice = Others(player.World, run),
            paygold = Recharged(player, run),
            need_gold = Needed(run),
        };
    }

    /// <summary>
    /// Rounds up: 50 at 101 per cent is 50.5 and returns 51.
    /// </summary>
    static int Returned(int offer, int perCent) => (offer * perCent + 99) / 100;

    static int Needed(EventRun run) => run.Id == Later ? NeededRecharge : 0;

    static long Recharged(Player player, EventRun run) => Ledger.Recharged(player, run.First, run.Last);

    /// <summary>People in town make offerings, too.</summary>
    static IEnumerable<string> Others(World world, EventRun run)
    {
        // The share of the run that is over, with first and last day both counted. Three days are
        // 259,200 seconds; with 64,800 left it is 0.75.
        var passed = 1 - run.Left(world) / ((run.Last.DayNumber - run.First.DayNumber + 1) * 86_400.0);
        return Crowd.Joined(world, run.First.DayNumber + run.Id, passed).TakeLast(Told).Select(person =>
        {
            // Taken from the id and not drawn, so a person's line is the same at each look. Id 12
            // offers 200 at 104 per cent and gets 208.
            var offer = offers[person.Id % offers.Length];
            return Tell(person.Name, offer, Returned(offer, FewestPerCent + person.Id % (MostPerCent - FewestPerCent + 1)));
        });
    }

    static string Tell(string name, int offer, int gain) => $"{name}供奉了{offer}元宝，财神返还了[ffd502]{gain}[-]元宝！";
}
