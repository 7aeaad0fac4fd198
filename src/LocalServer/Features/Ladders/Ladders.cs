/*
 * Serves four event ladders with one set of methods. Steps joins the rows of the "ladders" table
 * with what Count returns and with the needs already claimed, and gives each step a state; List,
 * ListPower, Claim and Unclaimed all work from that. Claims live in LadderProgress, except those
 * of Today, which DayOf keeps per day. A claim names its step by the need that was listed.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Events in which something is counted, with steps to be claimed: gold recharged, gold spent, or battle power.</summary>
static class Ladders
{
    const int Recharge = 4;
    const int Today = 32;
    const int Spending = 5;
    const int Power = 5701;

    /// <summary>What was claimed of a ladder that begins anew each day.</summary>
    public sealed class State : EarnedDays;

    [Answers(25, 4), Answers(25, 17), Answers(25, 6)]
    static object List(Player player, (int Module, int Command) pair)
    {
        var run = Calendar.Get(player, EventOf(pair.Command));
        return new
        {
            pgold = Count(player, run),
            listvo = Steps(player, run).Select(step => new { has = step.State, ngold = step.Need, reward = Goods.Read(step.Reward) }),
            remainingTime = run.Left(player.World),
        };
    }

    /// <summary>
    /// Each claim command is its list command plus one: 18 becomes 17, which EventOf turns into
    /// Today.
    /// </summary>
    [Answers(25, 5), Answers(25, 18), Answers(25, 7)]
    static void Claim(Player player, int gold, (int Module, int Command) pair) => Claim(player, Calendar.Get(player, EventOf(pair.Command - 1)), gold);

    [Answers(24, 52)]
    static object ListPower(Player player)
    {
        var run = Calendar.Get(player, Power);
        return new { listInfo = Steps(player, run).Select(step => new { sid = step.Need, rw = Goods.Read(step.Reward), has = step.State }), remainingTime = run.Left(player.World) };
    }

    [Answers(24, 53)]
    static void ClaimPower(Player player, int sid) => Claim(player, Calendar.Get(player, Power), sid);

    [Unclaimed(Recharge), Unclaimed(Today), Unclaimed(Spending), Unclaimed(Power)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) => ReadyOf(Steps(player, run));

    static int EventOf(int list) => list switch { 4 => Recharge, 17 => Today, _ => Spending };

    static string ListOf(int id) => id switch { Recharge => "recharge", Today => "today", Spending => "spent", _ => "power" };

    static void Claim(Player player, EventRun run, int need)
    {
        // The steps are worked out afresh here, so the state checked next is the current one and
        // not what the list once showed.
        var step = Steps(player, run).Find(step => step.Need == need) ?? throw new Refusal("奖励不存在");
        Features.Claim.Check(step.State);
        if (run.Id == Today)
            DayOf(player, run).Taken.Add(need);
        else
            Progress(player, run).Taken[need] = 1;
        player.Add(step.Reward);
    }

    /// <summary>
    /// This needs the longer Steps, given count and claims. The shorter one calls DayOf itself and
    /// would lead back here.
    /// </summary>
    static State DayOf(Player player, EventRun run) => EarnedDays.Of<State>(player, run, (day, taken) => ReadyOf(Steps(player, run, Ledger.Recharged(player, day, day), taken)));

    static LadderProgress.Run Progress(Player player, EventRun run) => LadderProgress.Of(player, run.Id, run.First);

    static long Count(Player player, EventRun run) => run.Id switch
    {
        Recharge => Ledger.Recharged(player, run.First, run.Last),
        Today => Ledger.Recharged(player, DayOf(player, run).Day, DayOf(player, run).Day),
        Spending => Ledger.Spent(player, run.First, run.Last),
        _ => Features.Power.AtItsBest(player),
    };

    static IEnumerable<string> ReadyOf(List<Step> steps) => steps.Where(static step => step.State == Features.Claim.Ready).Select(static step => step.Reward);

    static List<Step> Steps(Player player, EventRun run) =>
        Steps(player, run, Count(player, run), run.Id == Today ? DayOf(player, run).Taken : Progress(player, run).Taken.Keys);

    static List<Step> Steps(Player player, EventRun run, long count, ICollection<int> taken) =>
        [.. player.World.Tables.List("ladders").Where(row => row.Name == ListOf(run.Id)).Select(row =>
        {
            // The power ladder's needs are thousandths of the power stored when the run was first
            // looked at: 1100 with 50000 gives 55000. As that power stays fixed for the run, the
            // need stays the same and can serve as the key in Taken.
            var need = run.Id == Power ? Rounded(Progress(player, run).Power * row.Number("need") / 1000) : row.Number("need");
            return new Step(need, row.Text("reward"), Features.Claim.Of(taken.Contains(need), count >= need));
        })];

    /// <summary>To a hundredth, as people set goals.</summary>
    static int Rounded(long power)
    {
        // Keeps three leading digits and rounds up: 123456 has six digits, so the unit is 1000 and
        // the result 124000. Below 1000 the unit is 1 and nothing changes.
        var unit = (long)Math.Pow(10, Math.Max(0, power.ToString().Length - 3));
        return (int)Math.Min(int.MaxValue, (power + unit - 1) / unit * unit);
    }

    sealed record Step(int Need, string Reward, int State);
}
