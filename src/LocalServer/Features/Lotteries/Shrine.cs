/*
 * Serves one calendar event in which players wish for rewards. A wish reads the table row of the
 * player's present step, takes coins, draws a reward and then moves the step. Progress lies in
 * State, which belongs to the event's run and starts anew with it. The three ladders of goals are
 * built for each request from the claimed ids in State, a total reached so far and a table;
 * showing, claiming and marking judge a goal by the same Ladder.StateOf.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Wishes at the shrine. What they bring lies on four steps, and each wish leads up a step or back to the first; those who gather, pay and spend enough are rewarded, too.</summary>
static class Shrine
{
    const int Event = 88;

    /// <summary>
    /// A new card sets the end anew and adds nothing to the old one: bought with 200 seconds left,
    /// it runs 600, not 800.
    /// </summary>
    const int CardSeconds = 600;

    /// <summary>The strongest card, and no other can take its place.</summary>
    const int Best = 1;

    /// <summary>By kind, from 1 on.</summary>
    static readonly Card[] cards = [new(12142, 160, 80), new(12143, 80, 90)];

    public sealed class State : EventState
    {
        public int Step;
        public int Card;
        /// <summary>
        /// In seconds of the world's clock. The card isn't cleared when this passes, so ask CardOf
        /// and not Card.
        /// </summary>
        public int CardEnd;
        /// <summary>
        /// All lamps that wishes brought in this run. Only BeginRun lowers it, so paying with lamps
        /// takes nothing from the gathered goals.
        /// </summary>
        public int Lamps;
        public SortedSet<int> Gathered = [];
        public SortedSet<int> Paid = [];
        public SortedSet<int> Spent = [];
        /// <summary>
        /// How often each row was exchanged, by its id; a row that is missing counts as 0.
        /// </summary>
        public SortedDictionary<int, int> Exchanged = [];

        /// <summary>
        /// Step is the key of a row in XmlGodWish and counts from 1, so it can't be left at 0.
        /// </summary>
        protected override void BeginRun()
        {
            (Step, Card, CardEnd, Lamps) = (1, 0, 0, 0);
            (Gathered, Paid, Spent, Exchanged) = ([], [], [], []);
        }
    }

    [Answers(44, 1)]
    static object Show(Player player) => new { listvo = Describe(player, Calendar.Get(player, Event)) };

    /// <summary>Uses a card, and buys one first where there is none.</summary>
    [Answers(44, 2)]
    static void UseCard(Player player, int type)
    {
        var state = Calendar.Get(player, Event).Of<State>(player);
        var card = cards.Numbered(type) ?? throw new Refusal("没有这个商品");
        if (type != Best && CardOf(player, state) == Best)
            throw new Refusal("当前已经在八折优惠中，无需购买");
        // The payment stands before the change of state, so a payment that throws leaves the old
        // card as it was.
        player.PayEither(card.Item, card.Price);
        (state.Card, state.CardEnd) = (type, player.World.Now + CardSeconds);
    }

    [Answers(44, 3)]
    static object Wish(Player player, int ticket)
    {
        var run = Calendar.Get(player, Event);
        var state = run.Of<State>(player);
        var step = player.World.Tables.Get<XmlGodWish>(state.Step);
        if (ticket == 1)
            player.Pay(ResourceType.DirectBid, GodWishingItems.Ticket, 1);
        // Cards are numbered from 1. Without one the index is -1, which finds nothing, and the
        // full 100 per cent is due. The division rounds down: a cost of 99 at 80 per cent is 79.
        // Sales.Unseen lets a card count for a little longer than its end.
        player.PayEither(GodWishingItems.Coin, step.cost * (cards.ElementAtOrDefault(CardOf(player, state, Sales.Unseen) - 1)?.PerCent ?? 100) / 100);
        // Who has a ticket wins the best.
        var all = ticket == 1 ? step.reward_[^1] : string.Join('|', step.reward_);
        // Each entry is a weight and a reward with # between them. The weight is parsed for the
        // draw, and won[1] is the reward.
        var won = player.World.Pick(Array.ConvertAll(all.Split('|'), static thing => thing.Split('#')), static thing => int.Parse(thing[0], CultureInfo.InvariantCulture));
        var gains = player.Add($"{won[1]}|{ResourceType.DirectBid},{GodWishingItems.Lamp},{step.xuyuanling}");
        state.Lamps += step.xuyuanling;
        // Next gives 0 to 99, so an up_weight of 30 leads up in 30 of 100 wishes, and 0 leads back
        // to the first step every time. The table ends the climb, as no limit stands here.
        state.Step = player.World.Random.Next(100) < step.up_weight ? state.Step + 1 : 1;
        // The lamps just added may have made a gathered goal ready.
        Mark(player);
        return new { listvo = Describe(player, run), rewardinfo = gains };
    }

    [Answers(44, 4)]
    static void TakeGathered(Player player, int id) => Take(player, id, Gathered);

    [Answers(44, 5)]
    static void Exchange(Player player, int id)
    {
        var state = Calendar.Get(player, Event).Of<State>(player);
        var row = player.World.Tables.Get<XmlGodWishReplace>(id);
        if (Left(state, row) < 1)
            throw new Refusal("剩余次数不足");
        player.Pay(row.Costs);
        player.Add(row.reward);
        state.Exchanged[id] = state.Exchanged.GetValueOrDefault(id) + 1;
    }

    [Answers(44, 6)]
    static void TakePaid(Player player, int id) => Take(player, id, Paid);

    [Answers(44, 7)]
    static void TakeSpent(Player player, int id) => Take(player, id, Spent);

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) =>
        from ladder in new[] { Gathered(player, run), Paid(player, run), Spent(player, run) }
        from goal in ladder.Goals
        where ladder.StateOf(goal) == Claim.Ready
        select goal.Reward;

    /// <summary>Below 0 the city has no button for it.</summary>
    [AtEntry, AfterDeed, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Wishing, Calendar.Find(player, Event) is not { } run ? -1 : Unclaimed(player, run).Any() ? 1 : 0);

    /// <summary>
    /// CardOf is asked without extra time here, so a card can be shown as ended while Wish still
    /// grants its price. In list4 the total is what is left to claim, 1 or 0, while Rows puts the
    /// progress there.
    /// </summary>
    static object Describe(Player player, EventRun run)
    {
        var state = run.Of<State>(player);
        var (card, paid) = (CardOf(player, state), Paid(player, run));
        return new
        {
            list1 = new { id = state.Step, dtype = card, dtime = card > 0 ? state.CardEnd - player.World.Now : 0 },
            list2 = Rows(Gathered(player, run)),
            list3 = player.World.Tables.All<XmlGodWishReplace>().Select(row => new { row.id, ged = Left(state, row), total = row.limit_time }),
            list4 = paid.Goals.Select(goal => new { id = goal.Id, ged = paid.StateOf(goal), total = paid.Taken.Contains(goal.Id) ? 0 : 1 }),
            list5 = Rows(Spent(player, run)),
            xys = player.Count(ResourceType.DirectBid, GodWishingItems.Lamp),
            dig = cards.Select(static card => card.Price),
            remainingTime = run.Left(player.World),
        };
    }

    static IEnumerable<object> Rows(Ladder ladder) => ladder.Goals.Select(goal => new { id = goal.Id, ged = ladder.StateOf(goal), total = ladder.Done });

    /// <summary>
    /// The ladder holds the set of the state itself and no copy, so what Take adds to Taken is
    /// kept.
    /// </summary>
    static Ladder Gathered(Player player, EventRun run) => new(run.Of<State>(player).Gathered, run.Of<State>(player).Lamps,
        player.World.Tables.All<XmlGodWishDay>().Select(static row => new Goal(row.id, row.need_num, row.reward)));

    /// <summary>
    /// The amount that has to be paid is read from recharge_id. Only recharges from the run's first
    /// day to its last count.
    /// </summary>
    static Ladder Paid(Player player, EventRun run) => new(run.Of<State>(player).Paid, Ledger.Recharged(player, run.First, run.Last),
        player.World.Tables.All<XmlGodWishRecharge>().Select(static row => new Goal(row.id, int.Parse(row.recharge_id, CultureInfo.InvariantCulture), row.reward)));

    static Ladder Spent(Player player, EventRun run) => new(run.Of<State>(player).Spent, Ledger.Spent(player, run.First, run.Last),
        player.World.Tables.All<XmlGodWishSpend>().Select(static row => new Goal(row.id, row.cost, row.reward)));

    static void Take(Player player, int id, Func<Player, EventRun, Ladder> which)
    {
        var ladder = which(player, Calendar.Get(player, Event));
        var goal = ladder.Goals.FirstOrDefault(goal => goal.Id == id) ?? throw new Refusal("没有这个奖励");
        // The check has to come before the id is added, or the goal would already look taken.
        Claim.Check(ladder.StateOf(goal));
        ladder.Taken.Add(id);
        player.Add(goal.Reward);
        Mark(player);
    }

    /// <summary>The card in force; 0 without one.</summary>
    static int CardOf(Player player, State state, int late = 0) => state.CardEnd + late > player.World.Now ? state.Card : 0;

    static int Left(State state, XmlGodWishReplace row) => row.limit_time - state.Exchanged.GetValueOrDefault(row.id);

    /// <summary>
    /// PerCent is what remains to be paid, not what is taken off.
    /// </summary>
    sealed record Card(int Item, int Price, int PerCent);

    sealed record Goal(int Id, long Need, string Reward);

    sealed record Ladder(SortedSet<int> Taken, long Done, IEnumerable<Goal> Goals)
    {
        /// <summary>
        /// Reaching the need exactly is enough.
        /// </summary>
        public int StateOf(Goal goal) => Claim.Of(Taken.Contains(goal.Id), Done >= goal.Need);
    }
}
