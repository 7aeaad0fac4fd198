/*
 * Runs events in which recharging enough on a day earns that day's gift and unlocks an offer for
 * gold. Rows named "day" are numbered by their place in the table, from 1, and the sums come from
 * Ledger. Claim and Buy mark what was taken in one dictionary per run, which Show and Waiting
 * read. The chest has no claim here: Show displays its progress, and Waiting yields it once the
 * run is over.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Events in which each day's recharge brings a gift and opens a cheap offer. The chest for all days is paid when they are over.</summary>
static class RechargeDays
{
    const int Broadcast = 6;
    const int Daily = 75;
    /// <summary>
    /// Stands in the place of a day number for the chest's entry in the list.
    /// </summary>
    const int Chest = 999;

    /// <summary>Offers that were bought are counted beside the gifts of their days.</summary>
    const int Offers = 100;

    [Answers(25, 9)]
    static object Show(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.RechargeRelax);
        // The table needs exactly one chest row, since Single throws on none or on several.
        var chest = Rows(player, "chest").Single();
        var total = Ledger.Recharged(player, run.First, run.Last);
        return new
        {
            curDay = run.Day(player.World), remainingTime = run.Left(player.World), time_str = $"{run.First:M月d日}-{run.Last:M月d日}",
            listvo = Rows(player, "day").Select((row, index) => Describe(player, run, row, index + 1))
                .Append(new { day = Chest, has = 0, cgold = total, ngold = chest.Number("need"), reward = Goods.Read(chest.Text("reward")), change = (object?)null }),
        };
    }

    [Answers(25, 10)]
    static void Claim(Player player, int day, int activity_id)
    {
        var (run, row) = (Calendar.Get(player, activity_id, ModuleName.RechargeRelax), Find(player, day));
        // The day is not compared with today, so an earlier day's gift can still be claimed, but
        // just the gold recharged on that day counts for it.
        Features.Claim.Check(Features.Claim.Of(Taken(player, run).ContainsKey(day), Recharged(player, run, day) >= row.Number("need")));
        Taken(player, run)[day] = 1;
        player.Add(row.Text("reward"));
    }

    [Answers(25, 22)]
    static void Buy(Player player, int day, int activity_id)
    {
        var (run, row) = (Calendar.Get(player, activity_id, ModuleName.RechargeRelax), Find(player, day));
        // Unlike the gift, the offer is bound to the current day: on day 3, the offer of day 2 is
        // refused even if its recharge was reached.
        if (day != run.Day(player.World) || Recharged(player, run, day) < row.Number("need"))
            throw new Refusal("今日充值尚未达标");
        // The offer of day 3 has the key 103, its gift the key 3. The two ranges stay apart for
        // events of up to 100 days.
        if (Taken(player, run).ContainsKey(Offers + day))
            throw new Refusal("今日已购买");
        player.Pay(MajorType.Gold, row.Number("price"));
        Taken(player, run)[Offers + day] = 1;
        player.Add(row.Text("offer"));
    }

    [Unclaimed(Broadcast), Unclaimed(Daily)]
    static IEnumerable<string> Waiting(Player player, EventRun run)
    {
        // Where counts from 0 and days from 1, hence index + 1.
        var gifts = Rows(player, "day").Where((row, index) => Recharged(player, run, index + 1) >= row.Number("need") && !Taken(player, run).ContainsKey(index + 1));
        // The last day's recharge still counts for the chest, so it waits until the day after.
        var isOver = player.World.Today > run.Last;
        return gifts.Concat(Rows(player, "chest").Where(chest => isOver && Ledger.Recharged(player, run.First, run.Last) >= chest.Number("need"))).Select(static row => row.Text("reward"));
    }

    static object Describe(Player player, EventRun run, XElement row, int day)
    {
        var (paid, need, taken) = (Recharged(player, run, day), row.Number("need"), Taken(player, run));
        int StateOf(int key, bool isReached) => Features.Claim.Of(taken.ContainsKey(key), isReached);
        return new
        {
            day, has = StateOf(day, paid >= need), cgold = paid, ngold = need, reward = Goods.Read(row.Text("reward")),
            change = new { changegold = row.Number("price"), cs = StateOf(Offers + day, paid >= need && day == run.Day(player.World)), changelist = Goods.Read(row.Text("offer")) },
        };
    }

    /// <summary>
    /// A range of a single day. Day 1 is run.First itself, so in a run from the 5th, day 3 is the
    /// 7th.
    /// </summary>
    static long Recharged(Player player, EventRun run, int day) => Ledger.Recharged(player, run.First.AddDays(day - 1), run.First.AddDays(day - 1));

    /// <summary>
    /// Claim and Buy write into what this returns, so it has to be the stored dictionary and not a
    /// copy.
    /// </summary>
    static SortedDictionary<int, int> Taken(Player player, EventRun run) => LadderProgress.Of(player, run.Id, run.First).Taken;

    static XElement Find(Player player, int day) => Rows(player, "day").Numbered(day) ?? throw new Refusal("奖励不存在");

    static IEnumerable<XElement> Rows(Player player, string name) => player.World.Tables.List("recharge-days").Where(row => row.Name == name);
}
