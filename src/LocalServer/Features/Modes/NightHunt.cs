/*
 * Runs a hunt of up to twelve catches, in which suspects are picked from five places and bounty
 * opens rewards. Requests start with Of, which closes a hunt that midnight has ended and fills the
 * lists that are empty, so BeginHunt only has to clear them. Catch and CatchTheRest go through
 * Use, which checks the attempts and counts them as bounty, and then FinishSet, which rewards a
 * whole set and draws the next. What can be claimed is worked out anew from bounty and claims each
 * time.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Suspects are caught at night. Four wanted ones make a set, and three whole sets fill the bar of bounty.</summary>
[Needs("Ghost")]
static class NightHunt
{
    const int Most = 12;
    const int SetSize = 4;
    const int Offered = 5;
    /// <summary>
    /// Comes on top of one for each catch: four catches that make a set give 4 + 43 = 47, and three
    /// such sets 141.
    /// </summary>
    const int BountyOfSet = 43;
    const int FreeRefreshes = 5;
    const int CaptureCard = 12084;
    const int PriceOfOthers = 10;
    const int PriceOfRewards = 20;

    public sealed class State : DailyState
    {
        public List<int> Wanted = [];
        /// <summary>
        /// Holds only ids that are in Wanted, each once; FinishSet empties it when the set is
        /// whole.
        /// </summary>
        public List<int> Caught = [];

        /// <summary>By place; whoever is caught makes room for another.</summary>
        public List<int> Suspects = [];
        public int Catches;
        public int Bounty;
        public int Refreshes;
        /// <summary>
        /// Belongs to the day, not the hunt: BeginHunt leaves it, so the count of bought hunts
        /// isn't lost with each new one.
        /// </summary>
        public int Resets;

        /// <summary>By step of the bounty: which of its rewards is offered.</summary>
        public List<int> Rewards = [];
        /// <summary>
        /// Ids of table rows, unlike Rewards, which goes by position.
        /// </summary>
        public List<int> Claimed = [];

        /// <summary>Midnight has ended the hunt, and nobody has looked since.</summary>
        public bool IsOver;

        /// <summary>
        /// The rest has to stay until End has looked through it for rewards that weren't claimed.
        /// </summary>
        protected override void BeginDay() => (Resets, IsOver) = (0, true);

        public void BeginHunt()
        {
            (Catches, Bounty, Refreshes, IsOver) = (0, 0, 0, false);
            foreach (var list in (List<int>[])[Wanted, Caught, Suspects, Rewards, Claimed])
                list.Clear();
        }
    }

    static State Of(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        // Must come first, as it empties the lists that are filled below.
        if (state.IsOver)
            End(player, state);
        if (state.Wanted.Count == 0)
            state.Wanted = Draw(world, SetSize);
        if (state.Suspects.Count == 0)
            state.Suspects = Draw(world, Offered);
        if (state.Rewards.Count == 0)
            DrawRewards(world, state);
        return state;
    }

    static void End(Player player, State state)
    {
        // Collected before BeginHunt clears the bounty, choices and claims from which it is worked
        // out.
        var left = Ready(player.World, state).Select(static reward => $"{reward.Thing.bid},{reward.Thing.id},{reward.Thing.num}").ToList();
        state.BeginHunt();
        if (left.Count > 0)
            RewardCenter.Give(player, "夜猎", "上次夜猎没有领的奖励，都替您收着。", string.Join('|', left));
    }

    /// <summary>
    /// Shuffles the whole table and cuts it to the count, so no row comes twice; a count beyond its
    /// size gives all rows.
    /// </summary>
    static List<int> Draw(World world, int count) => [.. world.Tables.All<XmlGhost>().Select(static row => row.id).OrderBy(_ => world.Random.Next()).Take(count)];

    /// <summary>What was claimed stays as it was.</summary>
    static void DrawRewards(World world, State state) => state.Rewards = [.. world.Tables.All<XmlGhostExchange>()
        .Select((row, index) => state.Claimed.Contains(row.id) ? state.Rewards[index] : world.Random.Next(Goods.Read(row.reflesh_best).Count()))];

    [AtEntry, AtNewLevel]
    static void Mark(Player player)
    {
        // Without this, Of would draw a hunt for somebody who hasn't got that far.
        if (!player.HasReached("Ghost"))
            return;
        var state = Of(player);
        player.Mark(Marks.Ghosts, state.Catches < Most || Ready(player.World, state).Count > 0 ? 1 : 0, "Ghost");
    }

    /// <summary>
    /// Sets the mark for those online; others get theirs at their next entry.
    /// </summary>
    [At("0:00")]
    static void BeginNight(World world)
    {
        foreach (var player in world.Online)
            Mark(player);
    }

    [Offers("Ghost")]
    static string Offer(Player player) => Hub.Left(Most - Of(player).Catches);

    [Answers(7, 1)]
    static object Show(Player player) => Describe(Of(player));

    [Answers(7, 2)]
    static object Catch(Player player, int pos)
    {
        var state = Of(player);
        if (pos < 1 || pos > state.Suspects.Count)
            throw new Refusal("这里没有嫌犯");
        // Throws when no catch is left, so it stands before the changes. Somebody who isn't
        // wanted, or is caught already, uses up a catch too and brings its one bounty.
        Use(state, 1);
        var (world, suspect) = (player.World, state.Suspects[pos - 1]);
        if (state.Wanted.Contains(suspect) && !state.Caught.Contains(suspect))
            state.Caught.Add(suspect);
        // The one just caught is still in the list here, so neither he nor the other four can be
        // drawn. First throws if the table has no further row.
        state.Suspects[pos - 1] = Draw(world, int.MaxValue).First(other => !state.Suspects.Contains(other));
        FinishSet(world, state);
        Mark(player);
        return Describe(state);
    }

    [Answers(7, 3)]
    static object LookForOthers(Player player)
    {
        var state = Of(player);
        if (state.Catches >= Most)
            throw new Refusal("抓贼次数已用完！");
        // The count stops at five; from then on PayEither charges for each change of suspects.
        if (state.Refreshes < FreeRefreshes)
            state.Refreshes++;
        else
            player.PayEither(CaptureCard, PriceOfOthers);
        state.Suspects = Draw(player.World, Offered);
        return Describe(state);
    }

    [Answers(7, 7)]
    static object CatchTheRest(Player player)
    {
        var state = Of(player);
        // With one caught this takes 3 catches, and the price below comes from row 2. With 10 of
        // the 12 used it is refused, as 13 would be too many.
        Use(state, SetSize - state.Caught.Count);
        player.Pay(MajorType.Gold, player.World.Tables.Get<XmlGhostSp>(state.Caught.Count + 1).oneclick_cost);
        // Completes the set, so that FinishSet gives its bounty and draws the next one.
        state.Caught = [.. state.Wanted];
        FinishSet(player.World, state);
        Mark(player);
        return Describe(state);
    }

    static void Use(State state, int catches)
    {
        if (state.Catches + catches > Most)
            throw new Refusal(state.Catches >= Most ? "抓贼次数已用完！" : "剩下的次数捉不齐这一组");
        (state.Catches, state.Bounty) = (state.Catches + catches, state.Bounty + catches);
    }

    static void FinishSet(World world, State state)
    {
        if (state.Caught.Count < SetSize)
            return;
        state.Bounty += BountyOfSet;
        state.Wanted = Draw(world, SetSize);
        state.Caught.Clear();
    }

    static object Describe(State state) => new
    {
        gold = PriceOfOthers,
        cur = state.Catches,
        max = Most,
        num = state.Bounty,
        target = new { title = "", list = state.Wanted.Select((ghost, index) => new { pos = index + 1, target = ghost, status = state.Caught.Contains(ghost) ? 1 : 0 }) },
        ghost_gas = BountyOfSet,
        choose = state.Suspects.Select(static (ghost, index) => new { pos = index + 1, targetid = ghost, status = 0 }),
        reset_num = state.Resets,
        proc_target = state.Caught.Count,
        fs = new[] { state.Refreshes, FreeRefreshes },
    };

    [Answers(7, 4)]
    static object ShowRewards(Player player)
    {
        var state = Of(player);
        return new { gold = PriceOfRewards, change = Rewards(player.World, state).Select(reward => new { exid = reward.Row.id, status = StatusOf(state, reward.Row), reward.Row.ghost_need, reward = reward.Thing }) };
    }

    [Answers(7, 5)]
    static void Claim(Player player)
    {
        var state = Of(player);
        // Takes everything that is ready at once, and the ids are noted afterwards so that
        // StatusOf doesn't offer them again.
        var ready = Ready(player.World, state);
        if (ready.Count == 0)
            throw new Refusal("没有可领取的奖励！");
        player.Add(ready.Select(static reward => reward.Thing));
        state.Claimed.AddRange(ready.Select(static reward => reward.Row.id));
        Mark(player);
    }

    [Answers(7, 6)]
    static void LookForOtherRewards(Player player)
    {
        var state = Of(player);
        // Rewards has one entry for each step, so equal counts mean that nothing is left to draw
        // anew.
        if (state.Claimed.Count == state.Rewards.Count)
            throw new Refusal("本日奖励已经领取完毕！");
        player.Pay(MajorType.Gold, PriceOfRewards);
        DrawRewards(player.World, state);
    }

    [Answers(7, 8)]
    static void Reset(Player player)
    {
        var (state, vip) = (Of(player), player.Vip);
        if (state.Catches < Most)
            throw new Refusal("今晚还有嫌犯可捉");
        // BeginHunt drops rewards without sending them, which only End does, so nothing may be
        // waiting here.
        if (Ready(player.World, state).Count > 0)
            throw new Refusal("您还有捉嫌犯奖励未领取哦~");
        new ExtraAttempts(vip.ghost_reload_limit, vip.ghost_reload_cost).Buy(player, state.Resets);
        state.Resets++;
        state.BeginHunt();
    }

    static List<(XmlGhostExchange Row, ResourceValue Thing)> Ready(World world, State state) => [.. Rewards(world, state).Where(reward => StatusOf(state, reward.Row) == 1)];

    /// <summary>
    /// Features.Claim is the class, as Claim alone means the method here.
    /// </summary>
    static int StatusOf(State state, XmlGhostExchange row) => Features.Claim.Of(state.Claimed.Contains(row.id), state.Bounty >= row.ghost_need);

    /// <summary>
    /// Pairs rows and choices by position, so both must keep the table's order. Before the first
    /// draw there are no choices and the result is empty, so End has nothing to send.
    /// </summary>
    static IEnumerable<(XmlGhostExchange Row, ResourceValue Thing)> Rewards(World world, State state) =>
        world.Tables.All<XmlGhostExchange>().Zip(state.Rewards, static (row, choice) => (row, Goods.Read(row.reflesh_best).ElementAt(choice)));
}
