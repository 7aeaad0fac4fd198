/*
 * Lets a player fight the next tower floor, sweep beaten ones for the same kind of loot, and
 * refill or buy sweeps. Handlers get their state through Of, which also refreshes the mark for
 * open resets, then check their conditions before they change anything. Climb and Sweep share
 * Plunder, which books the rewards, and Sort, which splits them for the answer. Progress and
 * sweeps last over days, while the counts of used and bought resets start again daily.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A tower that is climbed floor by floor. What was beaten is swept five times for each reset.</summary>
static class Tower
{
    const int SweepsEach = 5;
    const int FreeResets = 1;
    const int NotOpen = 2;
    const int LevelOfFirst = 19;

    /// <summary>The event of lists/events.xml.</summary>
    const int DoubleRewards = 14;

    public sealed class State : DailyState
    {
        public int Highest;
        /// <summary>
        /// Not touched by BeginDay: unused sweeps stay overnight, and used ones come back through a
        /// reset or a purchase.
        /// </summary>
        public int Sweeps = SweepsEach;

        // Today.
        public int Resets;
        public int Bought;

        /// <summary>Floors whose special reward was taken.</summary>
        public SortedSet<int> Taken = [];
        public bool IsBegun;

        /// <summary>
        /// Both counts go back together, so that Left starts at FreeResets again; a reset that was
        /// bought but not used is lost with the day.
        /// </summary>
        protected override void BeginDay() => (Resets, Bought) = (0, 0);
    }

    /// <summary>Who doesn't begin at level 1 has climbed some way.</summary>
    [AtEntry, AtNewLevel]
    static void Begin(Player player)
    {
        // Runs at each entry and new level, but IsBegun lets the head start happen once. Level 60
        // begins with 35 floors beaten, level 25 or less with none, level 145 or more with 120.
        var state = Of(player);
        if (!state.IsBegun)
            (state.IsBegun, state.Highest) = (true, Math.Clamp(player.User.level - 25, 0, 120));
    }

    sealed record Loot(long Silver, long Soul, List<ResourceValue> Things);

    public static int HighestOf(Player player) => player.Part<State>().Highest;

    static State Of(Player player)
    {
        var state = player.Part<State>();
        // The mark follows from the state as it is on entry, before the calling handler changes
        // it.
        player.Mark(Marks.TowerResets, Left(state) > 0 ? 1 : 0, "LockDemonTower");
        return state;
    }

    /// <summary>
    /// A new day gives 1 + 0 - 0 = 1. Using it gives 0, and buying one brings it back to 1.
    /// </summary>
    static int Left(State state) => FreeResets + state.Bought - state.Resets;

    static ExtraAttempts Extra(Player player)
    {
        var vip = player.Vip;
        return ExtraAttempts.Read(vip.tower_add, vip.tower_cost);
    }

    [Offers("LockDemonTower")]
    static string Offer(Player player)
    {
        var state = Of(player);
        // Sweeps come first, because a reset is refused while they are full and would overwrite
        // what is left of them.
        return state.Sweeps > 0 ? $"还可扫荡 {state.Sweeps} 次" : Left(state) is > 0 and var resets ? $"今日可重置 {resets} 次" : "今日已重置";
    }

    [Answers(8, 1)]
    static object Show(Player player)
    {
        var state = Of(player);
        return new
        {
            // Who has climbed it all stands on the last floor, which he can sweep.
            cur = player.World.Tables.Find<XmlTower>(state.Highest + 1)?.tower_floor ?? state.Highest,
            max = state.Highest,
            reset_num = Left(state),
            num = state.Sweeps,
            gold = Extra(player).Price(state.Bought),
            status = 0,
            left_time = 0,
            flooreward = state.Taken,
        };
    }

    [Answers(8, 3), Needs("LockDemonTower")]
    static BattleFightValue Climb(Player player, int cur)
    {
        var state = Of(player);
        var world = player.World;
        var floor = world.Tables.Get<XmlTower>(cur);
        if (floor.special_1 == NotOpen)
            throw new Refusal("该层暂未开放！");
        // Just the floor above the highest can be fought, so none is skipped and no beaten one is
        // fought again.
        if (cur != state.Highest + 1)
            throw new Refusal(cur <= state.Highest ? "这一层已经打过了" : "请先通过下面一层");
        if (player.User.level < floor.lv_limit)
            throw new Refusal($"需要等级{floor.lv_limit}级开放");
        var side = Sides.Of(player);
        var fight = Fight.Play(world, side, Sides.Of(world, world.Tables.Get<XmlArmy>(floor.tower_army), floor.recommend, side.Fighters.Count));
        // A lost fight costs nothing here: the record goes back without loot, and Highest stays.
        if (!fight.IsWon)
            return fight.Record;
        state.Highest = cur;
        var won = Plunder(player, floor);
        (fight.Record.silver, fight.Record.hero_soul) = ((int)won.Silver, (int)won.Soul);
        fight.Record.spoils = [.. won.Things];
        return fight.Record;
    }

    /// <summary>What a floor brings each time, fought or swept.</summary>
    static Loot Plunder(Player player, XmlTower floor)
    {
        // Loot levels run ahead of the floors by LevelOfFirst: floor 1 draws from level 20, floor
        // 10 from level 29. The base rewards and the drawn spoils are joined into one list, so the
        // event's factor applies to both.
        var spoils = Spoils.Of(player.World, "tower", floor.tower_floor + LevelOfFirst);
        return Sort(player.Add($"{floor.base_rewards}|{spoils}", Calendar.Times(player.World, DoubleRewards)));
    }

    /// <summary>Silver and soul have places of their own.</summary>
    static Loot Sort(List<ResourceValue> rewards) => new(ResourceValue.SumOf(rewards, MajorType.Silver), ResourceValue.SumOf(rewards, MajorType.HeroSoul),
        [.. rewards.Where(reward => reward.bid != ResourceType.ResourceBid || reward.id is not (MajorType.Silver or MajorType.HeroSoul))]);

    [Answers(8, 4), Needs("LockDemonTower")]
    static object Sweep(Player player, int cur)
    {
        var state = Of(player);
        if (cur < 1 || cur > state.Highest)
            throw new Refusal("请先通过这一层");
        if (state.Sweeps < 1)
            throw new Refusal("扫荡次数已用完");
        // The sweep is used up before the loot is booked, and the floor itself stays available for
        // the next one.
        state.Sweeps--;
        return Tell(Plunder(player, player.World.Tables.Get<XmlTower>(cur)));
    }

    static object Tell(Loot won) => new { silver = won.Silver, hero_soul = won.Soul, rewardinfo = won.Things, spoils = Array.Empty<ResourceValue>() };

    [Answers(8, 2), Needs("LockDemonTower")]
    static void Reset(Player player)
    {
        var state = Of(player);
        if (Left(state) < 1)
            throw new Refusal("今日重置次数已用完");
        CheckUse(state);
        state.Resets++;
        // Set, not added: who resets with 2 sweeps left has 5 afterwards, not 7.
        state.Sweeps = SweepsEach;
    }

    static void CheckUse(State state)
    {
        if (state.Sweeps >= SweepsEach)
            throw new Refusal("扫荡次数是满的，不用重置");
    }

    [Answers(8, 8)]
    static object AskPrice(Player player) => Extra(player).Terms(player, Of(player).Bought);

    [Answers(8, 9), Needs("LockDemonTower")]
    static void BuyReset(Player player)
    {
        var state = Of(player);
        // Who stayed over midnight may not have seen it yet. Nobody pays for what is free.
        if (Left(state) > 0)
            return;
        // Checked before payment, so that nobody buys a reset that Reset would refuse for full
        // sweeps.
        CheckUse(state);
        // The price depends on how many were bought today, so Buy has to see the count before it
        // rises.
        Extra(player).Buy(player, state.Bought);
        state.Bought++;
    }

    /// <summary>One more sweep.</summary>
    [Answers(8, 6), Needs("LockDemonTower")]
    static void BuySweep(Player player)
    {
        const int Price = 20;
        var state = Of(player);
        // Sold one at a time: the next can be bought when this one is used. It needs no reset and
        // doesn't count as one.
        if (state.Sweeps > 0)
            throw new Refusal("扫荡次数还没有用完");
        player.Pay(MajorType.Gold, Price);
        state.Sweeps++;
    }

    /// <summary>Sweeps are over at once.</summary>
    [Answers(8, 7)]
    static void StopSweep()
    {
    }

    [Answers(8, 10), Needs("LockDemonTower")]
    static object TakeSpecial(Player player, int floor)
    {
        var state = Of(player);
        var row = player.World.Tables.Get<XmlTower>(floor);
        // The floor needs a special reward in its row, must be beaten, and must not be in Taken
        // yet. Taken is not cleared by the day, so this is once per floor for good.
        Claim.Check(Claim.Of(state.Taken.Contains(floor), row.special_cli > 0 && floor <= state.Highest));
        state.Taken.Add(floor);
        // Goes without the event's factor that Plunder applies.
        return Tell(Sort(player.Add(row.display_reward)));
    }

    [Answers(8, 5)]
    static object Ranking(Player player)
    {
        // Real players are ranked by their own Highest, other citizens by a floor worked out from
        // their level: level 60 counts as 40.
        var (own, first) = Rankings.Of(player, FloorOf, (citizen, order, floor) => new
        {
            order,
            nickname = citizen.Name,
            hero_id = citizen.Hero,
            level = citizen.Level,
            floor,
            battle_num = citizen.Power,
            cuser_id = citizen.Id,
            huid = citizen.Badge,
        });
        return new { selfinfo = own, orderlist = first };
    }

    /// <summary>People in town have climbed as high as their level lets them.</summary>
    static int FloorOf(Citizen citizen) => citizen.Player is { } player ? player.Part<State>().Highest : Math.Clamp(citizen.Level - 20, 0, 150);
}
