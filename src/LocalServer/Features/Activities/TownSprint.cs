/*
 * Runs a daily event whose XmlAllCharge rows open once enough people have paid today and the
 * player's own recharge meets the row's demand. List, Take and Left judge a row through StateOf,
 * so what is shown, granted and left over follows one rule. StateOf sets the head count from Count
 * and the player's page in Ledger against the row, while State holds the ids taken on the present
 * day.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>The more people recharge on a day, the more everybody gets until midnight: XmlAllCharge.</summary>
static class TownSprint
{
    const int Event = 5901;

    /// <summary>Of those who ever pay, on a day.</summary>
    const double Paying = 0.5;

    public sealed class State : DailyState
    {
        public SortedSet<int> Taken = [];

        protected override void BeginDay() => Taken = [];
    }

    [Answers(24, 66)]
    static object List(Player player, int activity_id)
    {
        Calendar.Get(player, activity_id, ModuleName.ServerSprint);
        var (world, count) = (player.World, Count(player.World));
        return new
        {
            listInfo = world.Tables.All<XmlAllCharge>().Select(row => new { sid = row.id, hget = StateOf(player, row, count), cur_num = count, tp = 0 }),
            time_str = "",
            remainingTime = world.UntilEndOf(world.Today),
        };
    }

    [Answers(24, 67)]
    static void Take(Player player, int activity_id, int sid)
    {
        Calendar.Get(player, activity_id, ModuleName.ServerSprint);
        var row = player.World.Tables.Get<XmlAllCharge>(sid);
        // This has to come before the id enters Taken, because StateOf reads that set.
        Claim.Check(StateOf(player, row, Count(player.World)));
        player.Part<State>().Taken.Add(sid);
        player.Add(row.reward);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Left(Player player, EventRun run) =>
        player.World.Tables.All<XmlAllCharge>().Where(row => StateOf(player, row, Count(player.World)) == Claim.Ready).Select(static row => row.reward);

    static int StateOf(Player player, XmlAllCharge row, int count) =>
        Claim.Of(player.Part<State>().Taken.Contains(row.id), count >= row.done_limit && Ledger.On(player, player.World.Today).Recharged >= Needed(row));

    /// <summary>
    /// Gold the player himself must have recharged today: "1_500" asks for none, "3_2" for any
    /// payment at all (1), and "3_500" for 500.
    /// </summary>
    static int Needed(XmlAllCharge row) => row.get_limit.Split('_') switch
    {
        ["1", ..] => 0,
        [_, "2"] => 1,
        [_, var gold] => int.Parse(gold, CultureInfo.InvariantCulture),
        _ => 0,
    };

    static int Count(World world)
    {
        // The part of the day that has passed: with 21,600 seconds left it is 0.75. The divisor is
        // a double, as whole numbers would cut the fraction off.
        var passed = 1 - world.UntilEndOf(world.Today) / 86_400.0;
        return Crowd.Joined(world, world.Today.DayNumber, passed, Paying).Count(static person => person.Vip > 0)
            + world.Players.Count(player => Ledger.On(player, world.Today).Payments.Count > 0);
    }
}
