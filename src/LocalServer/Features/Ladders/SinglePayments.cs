/*
 * Counts each payment of the event's run towards one row of the table, the one whose range of gold
 * it falls in. Steps derives from this how often each reward is still open, and List, Claim and
 * Unclaimed read it. How often a reward was taken is kept in LadderProgress.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>An event in which single payments of some size bring something, each a few times.</summary>
static class SinglePayments
{
    const int Event = 5801;

    [Answers(24, 54)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        return new
        {
            listInfo = Steps(player, run).Select(step => new { sid = step.Need, maxnum = step.Times, cg = step.Open, sinfo = $"{step.Need}", tshow = new[] { 0, step.Taken }, rw = Goods.Read(step.Reward) }),
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 55)]
    static void Claim(Player player, int sid)
    {
        var run = Calendar.Get(player, Event);
        // A step that exists but has nothing open is refused just like an unknown one.
        var step = Steps(player, run).Find(step => step.Need == sid && step.Open > 0) ?? throw new Refusal("尚未达到领取条件");
        LadderProgress.Of(player, Event, run.First).Taken[sid] = step.Taken + 1;
        player.Add(step.Reward);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) => Steps(player, run).SelectMany(static step => Enumerable.Repeat(step.Reward, step.Open));

    static List<Step> Steps(Player player, EventRun run)
    {
        var rows = player.World.Tables.List("ladders").Where(static row => row.Name == "single").ToList();
        var payments = Ledger.Payments(player, run.First, run.Last).ToList();
        var taken = LadderProgress.Of(player, Event, run.First).Taken;
        return rows.ConvertAll(row =>
        {
            var (need, times) = (row.Number("need"), row.Number("times"));
            // The next row's need is the upper bound, so the rows must stand in rising order. With
            // needs 100 and 300, a payment of 200 counts for the first only; the last row has no
            // next and takes all from its need up.
            var next = (int?)rows.ElementAtOrDefault(rows.IndexOf(row) + 1)?.Attribute("need") ?? int.MaxValue;
            var paid = payments.Count(gold => gold >= need && gold < next);
            var used = taken.GetValueOrDefault(need);
            // Five payments, three times allowed and one taken leave min(5, 3) - 1 = 2 open.
            return new Step(need, times, used, Math.Max(Math.Min(paid, times) - used, 0), row.Text("reward"));
        });
    }

    /// <param name="Open">How often it can be claimed now.</param>
    sealed record Step(int Need, int Times, int Taken, int Open, string Reward);
}
