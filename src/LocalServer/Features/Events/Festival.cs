/*
 * Runs the shared seven-day feast on the calendar's dates, and beside it a shop that takes the
 * feast's currency. Of builds a Feast over the State of the current run; Info and Take send gifts,
 * sales and tasks to it and every other type to the shop methods Exchanges and Exchange. Waiting
 * finds the days with something to claim, which Red lists and Mark turns into the button's state.
 * At entry, ChangeOldMoney also converts the currencies of earlier festivals.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The town's festival, in three dresses that take turns, with a shop for its own currency: lists/festival.xml.</summary>
static class Festival
{
    const int Event = 100;

    const int Welfare = 1;
    const int Sale = 2;
    const int Tasks = 3;

    const int Currency = 12503;

    /// <summary>What earlier festivals were paid with.</summary>
    static readonly int[] oldCurrencies = [12501, 12502];

    /// <summary>
    /// Indexed by Series - 1, so Series must stay between 1 and 3; a fourth kind needs a fourth
    /// entry here.
    /// </summary>
    static readonly string[] dresses = ["a1", "b2", "c3"];

    public sealed class State : FeastClaims
    {
        /// <summary>
        /// Purchases in this run by exchang_id; no entry means none.
        /// </summary>
        public SortedDictionary<int, int> Exchanged = [];

        protected override void BeginRun()
        {
            // The base clears gifts, tasks and sales; without this call the last run's claims
            // would block the new ones.
            base.BeginRun();
            Exchanged = [];
        }
    }

    [Answers(24, 42)]
    static object Info(Player player, int type, int day)
    {
        var run = Calendar.Find(player.World, Event) ?? throw new Refusal("活动已结束");
        var feast = Of(player, run);
        // endTime shows the seventh day, while remainTime counts to the run's own last day.
        return new
        {
            info = type switch { Welfare => feast.Gifts(day), Sale => feast.Sales(day), Tasks => feast.Tasks(day, 1), _ => Exchanges(player, run) },
            startTime = $"{run.First:M月d日}",
            endTime = $"{run.First.AddDays(Feast.Days - 1):M月d日}24:00",
            remainTime = run.Left(player.World),
            days = feast.Day,
            templeId = dresses[run.Series - 1],
            rewardId = Currency,
        };
    }

    [Answers(24, 43), Needs("FestivalActivity")]
    static void Take(Player player, int id, int type)
    {
        var run = Calendar.Get(player, Event);
        var feast = Of(player, run);
        if (type == Welfare)
            feast.TakeGift(id);
        else if (type == Sale)
            feast.Buy(id);
        else if (type == Tasks)
            feast.TakeTask(id);
        else
            Exchange(player, run, feast, id);
        Mark(player);
    }

    [Answers(24, 44)]
    static object Red(Player player) => new { info = Waiting(player).Select(static day => new { day = day.Key, red = day.ToArray() }) };

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) => Of(player, run).Unclaimed();

    /// <summary>Below 0 the city has no button for it.</summary>
    [AtEntry, AfterDeed, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Festival, Calendar.Find(player, Event) is null ? -1 : Waiting(player).Any() ? 1 : 0);

    [AtEntry]
    static void ChangeOldMoney(Player player)
    {
        foreach (var old in oldCurrencies)
            if (player.Count(ResourceType.DirectBid, old) is > 0 and var count)
            {
                // One for one. Paying the whole count leaves nothing of the old currency, so the
                // next entry finds nothing to change.
                player.Pay(ResourceType.DirectBid, old, count);
                player.Add(ResourceType.DirectBid, Currency, count);
            }
    }

    static IEnumerable<object> Exchanges(Player player, EventRun run) =>
        player.World.Tables.All<XmlExchange>().Where(row => Costumes.IsNew(player, row.sell_rewards)).Select(row => new { id = row.exchang_id, num = Left(player, run, row), finish = 1 });

    static void Exchange(Player player, EventRun run, Feast feast, int id)
    {
        var row = player.World.Tables.Get<XmlExchange>(id);
        // Exchanges leaves out rows that fail IsNew, but the id comes from the request, so it is
        // tested again.
        if (!Costumes.IsNew(player, row.sell_rewards) || Left(player, run, row) < 1)
            throw new Refusal("剩余次数不足");
        // Name puts 12503 where the price has #.
        player.Pay(feast.Name(row.price));
        player.Add(row.sell_rewards);
        var made = run.Of<State>(player).Exchanged;
        made[id] = made.GetValueOrDefault(id) + 1;
    }

    static int Left(Player player, EventRun run, XmlExchange row) => row.sell_sum - run.Of<State>(player).Exchanged.GetValueOrDefault(row.exchang_id);

    static IEnumerable<IGrouping<int, int>> Waiting(Player player)
    {
        if (Calendar.Find(player, Event) is not { } run)
            return [];
        var feast = Of(player, run);
        // Sales are left out, so a half-price offer alone raises no mark.
        return from day in Enumerable.Range(1, Math.Min(feast.Day, Feast.Days))
               from type in new[] { Welfare, Tasks }
               where type == Welfare ? feast.HasGift(day) : feast.HasTask(day, 1)
               group type by day;
    }

    static Feast Of(Player player, EventRun run)
    {
        var tables = player.World.Tables;
        return new Feast(player, run.Of<State>(player), run.First, "festival", tables.All<XmlLoginGift_A>(), tables.All<XmlTarget_a>(), tables.All<XmlSell_A>())
        {
            Currency = Currency,
        };
    }
}
