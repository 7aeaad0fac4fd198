using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>A daily way through one pass after the other. Harder fights bring more stars, and stars buy strength for the rest of the way.</summary>
[Needs("HellBattle")]
static class Gauntlet
{
    const int FreeAttempts = 1;
    const int MostRevives = 3;
    const int SilverOfStar = 20;

    /// <summary>Of yesterday's stars, as much as one per cent more strength takes.</summary>
    const int StarsOfPercent = 10;
    const int MostPercent = 10;

    /// <summary>What is still to be said about yesterday when a run begins.</summary>
    const int BonusWaits = 1;
    const int AmongTheFirst = 2;
    const int NoBonus = 5;

    static readonly int[] startingBonuses = [AttributeId.HpRate, AttributeId.AttackRate, AttributeId.PhysicalDefenceRate, AttributeId.MagicDefenceRate];

    public sealed class State : DailyState
    {
        // The run, or the last one.
        public bool IsRunning;
        public DateTime Started;
        public int Floor;
        public int Revives;
        public int Stars;
        public int Purse;

        /// <summary>Since the last pass that has paid for them.</summary>
        public int SectionStars;
        public int Yesterday;

        /// <summary>Per cent by attribute.</summary>
        public SortedDictionary<int, int> Bonuses = [];

        /// <summary>Of which one has to be bought before the next pass.</summary>
        public List<HellBattleWinBuffVO> Offer = [];

        /// <summary>The same for passes that were skipped, by the last pass of each three.</summary>
        public SortedDictionary<int, List<HellBattleWinBuffVO>> Skipped = [];

        // For ever.
        public int HighestWithAllStars;
        public int MostStars;

        /// <summary>By the day on which the run began: of the last two such days.</summary>
        public SortedDictionary<DateOnly, int> StarsByDay = [];

        // Today.
        public int Attempts;
        public int Bought;
        public bool HasGift;

        protected override void BeginDay() => (Attempts, Bought, HasGift) = (0, 0, false);

        public int StarsOf(DateOnly day) => StarsByDay.GetValueOrDefault(day);
    }

    public static int AttemptsLeft(State state) => FreeAttempts + state.Bought - state.Attempts;

    [AtEntry, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Gauntlet, AttemptsLeft(player.Part<State>()) > 0 ? 1 : 0, "HellBattle");

    [At("0:00")]
    static void GiveBack(World world)
    {
        foreach (var player in world.Online)
            Mark(player);
    }

    [Offers("HellBattle")]
    static string Offer(Player player) => player.Part<State>() is { IsRunning: true, Floor: var floor } ? $"正在闯第{floor + 1}关" : Hub.Left(AttemptsLeft(player.Part<State>()));

    [Answers(33, 1)]
    static object Show(Player player) => Describe(player);

    public static object Describe(Player player)
    {
        var state = player.Part<State>();
        return new
        {
            hell_id = XmlHellArmy.First + state.Floor,
            reset_num = AttemptsLeft(state),
            relive = state.Revives,
            is_break = state.IsRunning ? 1 : 0,
            break_start_time = state.Started == default ? "" : state.Started.ToString("M月d日 HH:mm", CultureInfo.InvariantCulture),
            floor = state.Floor,
            total_star = state.Stars,
            consume_star = state.Purse,
            last_day_add = state.Yesterday,
            property = state.Bonuses.Select(static bonus => new { type = bonus.Key, value = $"{bonus.Value}" }),
            tmp_property = PassBonuses.Price(state.Offer, state.Purse),
            last_property = new { total_star = StarsOfYesterday(player), add_percent = $"{StartingPercent(player)}" },
            top_star = state.MostStars,
            record_item = PassGift.Of(player),
            top_hell_id = XmlHellArmy.First - 1 + state.HighestWithAllStars,
            quick_view = PassBonuses.OfSkipped(state),
        };
    }

    /// <summary>Of the day before a run began, for as long as it lasts: who chooses his bonus after midnight gets the same.</summary>
    static int StarsOfYesterday(Player player)
    {
        var state = player.Part<State>();
        return state.StarsOf((state.IsRunning ? DateOnly.FromDateTime(state.Started) : player.World.Today).AddDays(-1));
    }

    static int StartingPercent(Player player) => Math.Clamp(StarsOfYesterday(player) / StarsOfPercent, 1, MostPercent);

    [Answers(33, 4)]
    static object Begin(Player player)
    {
        var state = player.Part<State>();
        // Nobody loses an attempt because he has pressed twice.
        if (state.IsRunning)
            return Describe(player);
        if (AttemptsLeft(state) < 1)
            throw new Refusal("今日挑战次数已用完");
        state.Attempts++;
        (state.IsRunning, state.Started, state.Revives) = (true, player.World.Clock.GetLocalNow().DateTime, MostRevives);
        (state.Floor, state.Stars, state.Purse, state.SectionStars) = (0, 0, 0, 0);
        state.Bonuses.Clear();
        state.Yesterday = StarsOfYesterday(player) == 0 ? 0 : PassRanking.PlaceOf(player) > 0 ? AmongTheFirst : BonusWaits;
        Mark(player);
        return Describe(player);
    }

    /// <param name="type_id">One of the four attributes, from 1 on, or 5 for none.</param>
    [Answers(33, 5)]
    static object ChooseStart(Player player, int type_id)
    {
        var state = player.Part<State>();
        if (state.Yesterday == BonusWaits && type_id != NoBonus)
            state.Bonuses[startingBonuses.Numbered(type_id) is > 0 and var attribute ? attribute : throw new Refusal("没有这个加成")] = StartingPercent(player);
        state.Yesterday = 0;
        return Describe(player);
    }

    /// <param name="type">1 ends the run. 0 asks for what a pass has brought, which the player has already.</param>
    [Answers(33, 3)]
    static object End(Player player, int type)
    {
        var state = player.Part<State>();
        if (type != 1 || !state.IsRunning)
            return new { reward = Array.Empty<ResourceValue>() };
        state.IsRunning = false;
        state.Offer.Clear();
        state.Skipped.Clear();
        return new { reward = state.Stars > 0 ? [player.Add(MajorType.Silver, state.Stars * SilverOfStar)] : Array.Empty<ResourceValue>() };
    }

    /// <summary>VIP levels 4 and 8 each sell one more a day.</summary>
    static ExtraAttempts Extra(Player player) => new(player.User.vip_lv switch { >= 8 => 2, >= 4 => 1, _ => 0 }, "1,50|2,100");

    [Answers(33, 8)]
    static object AskPrice(Player player)
    {
        var (extra, bought) = (Extra(player), player.Part<State>().Bought);
        return bought < extra.Most ? extra.Terms(player, bought) : throw new Refusal("今日购买次数已用完");
    }

    [Answers(33, 9)]
    static void BuyAttempt(Player player)
    {
        var state = player.Part<State>();
        // Who stayed over midnight may not have seen that there is a free one, and who lost an answer not that he is on his way.
        if (state.IsRunning || AttemptsLeft(state) > 0)
            return;
        Extra(player).Buy(player, state.Bought);
        state.Bought++;
    }
}
