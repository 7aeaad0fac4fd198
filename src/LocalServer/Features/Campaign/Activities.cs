/*
 * Runs four kinds of dungeon that are open on certain weekdays and limited in attempts per day. A
 * fight takes two calls: SetOut checks the stage and notes it, then Meet checks again, clears the
 * note and fights. Sweep skips the fight for a stage already passed, and Buy adds an attempt once
 * none are left. Attempts are counted by kind (1 to 4) and begin anew with the day, while passed
 * stages and best hits are kept by row id. Coins are the exception throughout: that fight can't be
 * lost, and a token can stand in for an attempt.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Four things to fight for on some days of the week: coins, lessons, stones, treasures.</summary>
static class Activities
{
    const int Coins = 1;
    const int EachDay = 2;
    /// <summary>
    /// The full reward of one attempt; Gain and Coin hand out this or a part of it.
    /// </summary>
    const int Worth = 20;

    /// <summary>Opens the way to the god of fortune once more.</summary>
    const int CoinToken = 12086;

    /// <summary>
    /// Indexed by kind - 1, like doubledBy below, so the order of both must follow the kinds.
    /// </summary>
    static readonly string[] spoils = ["coins", "lessons", "stones", "treasures"];

    /// <summary>The events of lists/events.xml that allow each of them twice as often.</summary>
    static readonly int[] doubledBy = [21, 20, 0, 12];

    public sealed class State : DailyState
    {
        /// <summary>
        /// Used and Bought have the kind as key, Passed and Shaken the id of the row.
        /// </summary>
        public SortedDictionary<int, int> Used = [];
        public SortedDictionary<int, int> Bought = [];
        public SortedSet<int> Passed = [];

        /// <summary>By stage how hard the god of fortune was hit at best, in multiples of the recommended strength.</summary>
        public SortedDictionary<int, double> Shaken = [];

        /// <summary>The stage that was set out for.</summary>
        public int Stage;

        /// <summary>
        /// Passed, Shaken and Stage outlast the day, so a stage once passed can still be swept
        /// tomorrow.
        /// </summary>
        protected override void BeginDay() => (Used, Bought) = ([], []);
    }

    /// <summary>
    /// Computed afresh at each call, so an event that begins at noon counts at once. With a factor
    /// of 1, one attempt bought and two used, 2 + 1 - 2 leaves 1; with a factor of 2 it would be 3.
    /// A kind outside 1 to 4 fails at the array.
    /// </summary>
    static int Left(Player player, int kind)
    {
        var state = player.Part<State>();
        var free = EachDay * Calendar.Times(player.World, doubledBy[kind - 1]);
        return free + state.Bought.GetValueOrDefault(kind) - state.Used.GetValueOrDefault(kind);
    }

    /// <summary>
    /// An empty open_day means open daily. Otherwise it lists day numbers with Sunday as 0, so
    /// "1,3" is Monday and Wednesday; they are compared as text, so a blank after the comma would
    /// spoil the match.
    /// </summary>
    static bool IsToday(Player player, XmlActivityDungeon row) =>
        row.open_day.Length == 0 || row.open_day.Split(',').Contains(((int)player.World.Today.DayOfWeek).ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Looks at attempts only: a player who has nothing but a coin token left isn't told that
    /// something waits.
    /// </summary>
    public static bool IsWaiting(Player player) => player.HasReached("ActivityDungeon1")
        && player.World.Tables.All<XmlActivityDungeon>().Any(row => player.User.level >= row.open_lv && IsToday(player, row) && Left(player, row.new_type) > 0);

    [Answers(4, 11)]
    static object List(Player player)
    {
        // Groups the rows by kind. Whether a kind is open today is read from its first row alone,
        // so the rows of a kind are taken to share their days.
        var state = player.Part<State>();
        return new
        {
            listvo = player.World.Tables.All<XmlActivityDungeon>().GroupBy(row => row.new_type).Select(kind => new
            {
                dungeon_id = kind.Key,
                proc = Left(player, kind.Key),
                cost_energy = IsToday(player, kind.First()) ? 1 : 2,
                ispass = kind.Where(row => state.Passed.Contains(row.id)).Select(row => row.id).ToArray(),
            }),
        };
    }

    [Answers(4, 12)]
    static object SetOut(Player player, int dungeon_id)
    {
        // Checked before the stage is noted, so a refusal leaves an earlier note as it was.
        Check(player, player.World.Tables.Get<XmlActivityDungeon>(dungeon_id));
        player.Part<State>().Stage = dungeon_id;
        return Run.Line(player);
    }

    static void Check(Player player, XmlActivityDungeon row)
    {
        if (player.User.level < row.open_lv)
            throw new Refusal($"{row.open_lv}级解锁关卡挑战");
        if (!IsToday(player, row))
            throw new Refusal("副本开放时间未到");
        // Coins may be entered without attempts if a token is at hand; Use then takes that token.
        if (Left(player, row.new_type) < 1 && !(row.new_type == Coins && player.Count(ResourceType.DirectBid, CoinToken) > 0))
            throw new Refusal("今日副本次数已用完！");
    }

    /// <summary>
    /// Call it after Check, which has made sure of an attempt or, for coins, a token. Attempts go
    /// first and the token only when none are left.
    /// </summary>
    static void Use(Player player, int kind)
    {
        var state = player.Part<State>();
        if (Left(player, kind) < 1)
            player.Pay(ResourceType.DirectBid, CoinToken, 1);
        else
            state.Used[kind] = state.Used.GetValueOrDefault(kind) + 1;
    }

    [Answers(4, 13)]
    static BattleFightValue Meet(Player player, ASObject request, int dungeon_id)
    {
        var state = player.Part<State>();
        var row = player.World.Tables.Get<XmlActivityDungeon>(dungeon_id);
        if (state.Stage != dungeon_id)
            throw new Refusal("请重新出征");
        // Checked once more because day, attempts and tokens may have changed since SetOut.
        Check(player, row);
        // One setting out is good for one fight, won or lost; the next needs SetOut again.
        state.Stage = 0;
        return row.new_type == Coins ? Shake(player, row, request) : Win(player, row, request);
    }

    static BattleFightValue Win(Player player, XmlActivityDungeon row, ASObject request)
    {
        var side = Sides.Of(player, Run.Arrangement(request));
        var fight = Fight.Play(player.World, side, Sides.Of(player.World, player.World.Tables.Get<XmlArmy>(row.army_ids_simple), row.power_num, side.Fighters.Count));
        // A defeat returns before Use, so it costs no attempt.
        if (!fight.IsWon)
            return fight.Record;
        Use(player, row.new_type);
        player.Part<State>().Passed.Add(row.id);
        Gain(player, row).Write(fight.Record);
        return fight.Record;
    }

    /// <summary>
    /// Lessons bring the full 20, stones and treasures a quarter of it, 5. Coins don't come through
    /// here but through Coin.
    /// </summary>
    static Winnings Gain(Player player, XmlActivityDungeon row) => Winnings.Give(player, row.open_lv, row.new_type == 2 ? Worth : Worth / 4.0, spoils[row.new_type - 1]);

    /// <summary>The god of fortune never falls; the harder he is hit, the more coins.</summary>
    static BattleFightValue Shake(Player player, XmlActivityDungeon row, ASObject request)
    {
        var fight = Fight.Shake(player.World, Sides.Of(player, Run.Arrangement(request)), Sides.OfFortune(player.World, row));
        // No victory is asked for: whatever the damage, the attempt is spent and the stage counts
        // as passed.
        Use(player, Coins);
        player.Part<State>().Passed.Add(row.id);
        Remember(player, row, fight);
        // Paid by this fight, not by the best one. Damage of 1.7 times the strength gives
        // floor(3.4) = 3 tenths, so 20 * 3 / 10 = 6. The least is 2, and from 5 times on it stays
        // at 20.
        Coin(player, row, Times(row, fight)).Write(fight.Record);
        return fight.Record;
    }

    /// <summary>
    /// The cast keeps the fraction, which Coin needs for its steps of a half.
    /// </summary>
    static double Times(XmlActivityDungeon row, Fight fight) => (double)fight.Record.kill_hp / row.power_num;

    /// <summary>
    /// Stores and returns the higher of this hit and the best so far, with 0 for a first try.
    /// SweepCoins pays by the result, so a sweep never brings less than the best hit on record.
    /// </summary>
    static double Remember(Player player, XmlActivityDungeon row, Fight fight)
    {
        var best = player.Part<State>().Shaken;
        return best[row.id] = Math.Max(Times(row, fight), best.GetValueOrDefault(row.id));
    }

    /// <summary>Who has passed can only sweep, so a sweep hits as hard as he could by now.</summary>
    static Winnings SweepCoins(Player player, XmlActivityDungeon row) =>
        Coin(player, row, Remember(player, row, Fight.Shake(player.World, Sides.Of(player), Sides.OfFortune(player.World, row))));

    /// <summary>A tenth for each half of the recommended strength, as XmlActivityCoins tells.</summary>
    static Winnings Coin(Player player, XmlActivityDungeon row, double times) =>
        Winnings.Give(player, row.open_lv, Worth * Math.Clamp(Math.Floor(times * 2), 1, 10) / 10, spoils[0], isLesson: false);

    [Answers(4, 28)]
    static object Sweep(Player player, int dungeon_id)
    {
        var row = player.World.Tables.Get<XmlActivityDungeon>(dungeon_id);
        Check(player, row);
        // Needs no SetOut and leaves the noted stage alone, but the stage must have been passed
        // before.
        if (!player.Part<State>().Passed.Contains(dungeon_id))
            throw new Refusal("请先通关此难度");
        Use(player, row.new_type);
        var won = row.new_type == Coins ? SweepCoins(player, row) : Gain(player, row);
        return new { rewardinfo = won.Resources.Concat(won.Things) };
    }

    /// <summary>
    /// Picks the player's VIP terms for the kind and refuses an unknown one.
    /// </summary>
    static ExtraAttempts Extra(Player player, int ftype)
    {
        var vip = player.Vip;
        return ftype switch
        {
            1 => ExtraAttempts.Read(vip.coins_add, vip.coins_cost),
            2 => ExtraAttempts.Read(vip.panax_add, vip.panax_cost),
            3 => ExtraAttempts.Read(vip.edungeon_add, vip.edungeon_cost),
            4 => ExtraAttempts.Read(vip.treasure_add, vip.treasure_cost),
            _ => throw new Refusal("没有这个副本"),
        };
    }

    [Answers(4, 14)]
    static object AskPrice(Player player, int ftype) => Extra(player, ftype).Terms(player, player.Part<State>().Bought.GetValueOrDefault(ftype));

    [Answers(4, 15)]
    static void Buy(Player player, int ftype)
    {
        var state = player.Part<State>();
        var bought = state.Bought.GetValueOrDefault(ftype);
        // Read before Left is asked, so that an unknown kind ends in a refusal and not in an index
        // out of range.
        var extra = Extra(player, ftype);
        if (Left(player, ftype) > 0)
            throw new Refusal("今日还有免费次数");
        // The number bought so far today goes in, and is raised only afterwards: if this throws,
        // nothing is counted.
        extra.Buy(player, bought);
        state.Bought[ftype] = bought + 1;
    }
}
