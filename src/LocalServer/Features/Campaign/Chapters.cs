/*
 * Keeps the campaign: which places are beaten, at what difficulty, how often today, and which star
 * boxes are opened. SetOut checks access and begins a Run, Meet fights it wave by wave, and only a
 * finished run is paid for, counted and rewarded. Sweep repeats a beaten place without fighting,
 * and Reset gives its fights of the day back. A place's Degree doubles as its number of stars, and
 * what is open, shown or claimable is derived from these degrees on demand.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The campaign's places, fought for at three difficulties, and the boxes for their stars.</summary>
static class Chapters
{
    /// <summary>
    /// The chapter that is open without one before it.
    /// </summary>
    const int First = 66001;
    const int Cost = 5;
    const int MostSwept = 10;
    const int Hardest = 3;
    const int ResetToken = 12087;
    const int FirstReset = 20;

    public sealed class State : DailyState
    {
        /// <summary>Today.</summary>
        public int Resets;
        /// <summary>
        /// Sorted by id, which HighestOf and Furthest rely on when they take the last key as the
        /// furthest place.
        /// </summary>
        public SortedDictionary<int, Place> Places = [];

        /// <summary>By chapter the stars whose boxes were opened.</summary>
        public SortedDictionary<int, SortedSet<int>> Boxes = [];
        public Run? Run;
        public bool IsBegun;

        /// <summary>
        /// Only the counts of the day go back to zero; degrees, boxes and a run under way stay.
        /// </summary>
        protected override void BeginDay()
        {
            Resets = 0;
            foreach (var place in Places.Values)
                place.Fights = 0;
        }
    }

    /// <summary>
    /// Made by Begin or at the end of a first finished run, so a missing entry means that the place
    /// was never beaten.
    /// </summary>
    public sealed class Place
    {
        /// <summary>The hardest difficulty that was beaten.</summary>
        public int Degree;

        /// <summary>Today.</summary>
        public int Fights;
    }

    /// <summary>Who doesn't begin at level 1 has a road behind him.</summary>
    [AtEntry]
    static void Begin(Player player)
    {
        var state = player.Part<State>();
        if (state.IsBegun)
            return;
        // Set before the loop and kept for good, so the gift is made once and later levels add
        // nothing to it.
        state.IsBegun = true;
        foreach (var chapter in player.World.Tables.All<XmlDungeon>().Where(chapter => chapter.level_limit1 + 5 <= player.User.level))
        {
            // For a chapter with limit 20, a player of level 25 gets its places at degree 1, one
            // of level 30 at degree 3.
            var isDone = chapter.level_limit1 + 10 <= player.User.level;
            foreach (var place in chapter.cpoint)
                state.Places[place] = new Place { Degree = isDone ? Hardest : 1 };
            // With three stars everywhere the boxes would be open to claim, so they are marked as
            // taken.
            if (isDone)
                state.Boxes[chapter.id] = [.. StarsFor(chapter)];
        }
    }

    /// <summary>
    /// Sums the degrees, since a place beaten at degree 2 is worth two stars.
    /// </summary>
    public static int StarsOf(Player player) => player.Part<State>().Places.Values.Sum(place => place.Degree);

    /// <summary>The last one in which something was beaten; 0 for who has not set out.</summary>
    public static int HighestOf(Player player) =>
        player.Part<State>().Places.Keys.LastOrDefault() is > 0 and var place ? player.World.Tables.Get<XmlStronghold>(place).mission_id : 0;

    /// <summary>
    /// A chapter that isn't in the table counts as passed. Otherwise each place must be beaten, at
    /// whatever difficulty.
    /// </summary>
    public static bool IsPassed(Player player, int chapter) =>
        player.World.Tables.Find<XmlDungeon>(chapter) is not { } row || row.cpoint.All(place => DegreeOf(player.Part<State>(), place) > 0);

    static int DegreeOf(State state, int place) => state.Places.TryGetValue(place, out var known) ? known.Degree : 0;

    /// <summary>
    /// Asks only for the last place of the chapter before, not for the player's level, which SetOut
    /// checks. That place is worked out: with a first place 5001 and 10 places it is 5001 - 1000 +
    /// 9 = 4010. So chapters must lie 1000 apart and have equally many places.
    /// </summary>
    static bool IsOpen(State state, XmlDungeon chapter) => chapter.id == First || DegreeOf(state, LastPlaceBefore(chapter)) > 0;

    /// <summary>Places are numbered through their chapter.</summary>
    static int LastPlaceBefore(XmlDungeon chapter) => chapter.cpoint[0] - 1000 + chapter.cpoint.Length - 1;

    /// <summary>
    /// The first place shows with its chapter, a later one once its neighbour is beaten; ids must
    /// therefore run without gaps.
    /// </summary>
    static bool IsShown(State state, XmlDungeon chapter, int place) =>
        IsOpen(state, chapter) && (place == chapter.cpoint[0] || DegreeOf(state, place - 1) > 0);

    [Answers(4, 1)]
    static object List(Player player)
    {
        var state = player.Part<State>();
        var chapters = player.World.Tables.All<XmlDungeon>().ToList();
        // Counts the open chapters from the start up to the first closed one, which is then listed
        // too, as the next goal. If all are open, Take simply ends with the list.
        var open = chapters.TakeWhile(chapter => IsOpen(state, chapter)).Count();
        return new { listvo = chapters.Take(open + 1).Select(chapter => Describe(state, chapter)), ctime = 0, clean_time = 0 };
    }

    static object Describe(State state, XmlDungeon chapter)
    {
        var stars = chapter.cpoint.Sum(place => DegreeOf(state, place));
        return new
        {
            dungeon_id = chapter.id,
            is_open = IsOpen(state, chapter) ? 1 : 0,
            cur_star = stars,
            chapter.all_stars,
            change = StarsFor(chapter).Select(needed => Claim.Of(HasTaken(state, chapter.id, needed), stars >= needed)),
            npc_info = chapter.cpoint.Select(place => new
            {
                npc_id = place,
                is_beat = DegreeOf(state, place) > 0 ? 1 : 0,
                degree = DegreeOf(state, place),
                fight = state.Places.TryGetValue(place, out var known) ? known.Fights : 0,
                show = IsShown(state, chapter, place) ? 1 : 0,
            }),
        };
    }

    /// <summary>
    /// The order matters: OpenBox takes the position in this list for the kind of box.
    /// </summary>
    static int[] StarsFor(XmlDungeon chapter) => [.. chapter.star_level.Split(',').Select(int.Parse)];

    static bool HasTaken(State state, int chapter, int stars) => state.Boxes.TryGetValue(chapter, out var taken) && taken.Contains(stars);

    [Answers(4, 7)]
    static object SetOut(Player player, int npc_id, int type_army)
    {
        var state = player.Part<State>();
        var row = player.World.Tables.Get<XmlStronghold>(npc_id);
        var chapter = player.World.Tables.Get<XmlDungeon>(row.mission_id);
        if (player.User.level < chapter.level_limit1 || !IsShown(state, chapter, npc_id))
            throw new Refusal(chapter.mission_show_name);
        // One step above what was beaten is allowed, up to 3: at degree 1 the choices are 1 and 2.
        if (type_army < 1 || type_army > Math.Min(DegreeOf(state, npc_id) + 1, Hardest))
            throw new Refusal("请先通过前一个难度");
        if (state.Places.TryGetValue(npc_id, out var place) && place.Fights >= row.fight_times)
            throw new Refusal("今日挑战次数已用完");
        // Asked for here, but paid in Meet when the run is done, so a run that is lost or dropped
        // costs no orders.
        player.Require(MajorType.Order, Cost);
        state.Run = new Run { Stage = npc_id, Difficulty = type_army };
        return Run.Line(player);
    }

    [Answers(4, 2)]
    static BattleFightValue Meet(Player player, ASObject request, int npc_id, int type_army, int wave)
    {
        var state = player.Part<State>();
        var row = player.World.Tables.Get<XmlStronghold>(npc_id);
        var power = type_army switch { 1 => row.recommend_easy, 2 => row.recommend_nomal, _ => row.recommend_hard };
        // Fights one wave of the run. Until the last is won, the record goes back with nothing
        // paid, counted or changed.
        var (fight, isDone) = Run.Go(player, state.Run, npc_id, type_army, wave, request, row.army_ids_simple, power);
        if (!isDone)
            return fight.Record;
        player.Pay(MajorType.Order, Cost);
        if (!state.Places.TryGetValue(npc_id, out var place))
            state.Places[npc_id] = place = new Place();
        place.Fights++;
        // Beating an old difficulty again adds no star. SetOut allows one step beyond the degree,
        // so a single star is the whole difference.
        if (type_army > place.Degree)
        {
            place.Degree = type_army;
            player.Add(MajorType.Star, 1);
        }

        Win(player, row).Write(fight.Record);
        return fight.Record;
    }

    /// <summary>
    /// Shared by Meet and Sweep; the difficulty has no part in it. The level grows through the
    /// chapter: with limit 20, a place ending in 05 gives 20 + (5 - 1) / 2 = 22.
    /// </summary>
    static Winnings Win(Player player, XmlStronghold row) => Winnings.Give(player, LevelOf(player, row), Cost, "campaign", canBeLucky: true);

    /// <summary>Two places for each level of the chapter.</summary>
    static int LevelOf(Player player, XmlStronghold row) => player.World.Tables.Get<XmlDungeon>(row.mission_id).level_limit1 + (row.id % 100 - 1) / 2;

    [Answers(4, 3)]
    static object Sweep(Player player, int npc_id, int type_army)
    {
        var state = player.Part<State>();
        var row = player.World.Tables.Get<XmlStronghold>(npc_id);
        if (!state.Places.TryGetValue(npc_id, out var place) || type_army < 1 || type_army > place.Degree)
            throw new Refusal("请先通关此难度");
        // The least of what orders, fights left and the limit allow: 33 orders pay for 6, but with
        // 4 fights left it is 4.
        var times = Math.Min(Math.Min(player.User.orders / Cost, row.fight_times - place.Fights), MostSwept);
        if (place.Fights >= row.fight_times)
            throw new Refusal("今日挑战次数已用完");
        // With fewer than 5 orders times is 0. Asking for one fight's cost all the same leaves it
        // to Pay to turn the player down, where a cost of 0 would give an empty sweep.
        player.Pay(MajorType.Order, Math.Max(times, 1) * Cost);
        place.Fights += times;
        // Win hands out rewards as it runs, so ToList makes it run here and once, not whenever the
        // answer is read.
        return new { rewardinfo = Enumerable.Range(0, times).Select(_ => Win(player, row)).Select(won => new { rewardinfo = won.Resources, spoils = won.Things, luckyinfo = won.Finds }).ToList() };
    }

    [Answers(4, 10)]
    static object OpenBox(Player player, int dungeon_id, int cstar)
    {
        var state = player.Part<State>();
        var chapter = player.World.Tables.Get<XmlDungeon>(dungeon_id);
        // Gives -1 for a number that isn't one of the chapter's steps, which is refused like too
        // few stars.
        var box = Array.IndexOf(StarsFor(chapter), cstar);
        if (box < 0 || chapter.cpoint.Sum(place => DegreeOf(state, place)) < cstar)
            throw new Refusal("星星不足");
        if (!state.Boxes.TryGetValue(dungeon_id, out var taken))
            state.Boxes[dungeon_id] = taken = [];
        // Add is false if the number is there already, so this both checks and marks the box
        // before the reward is given.
        if (!taken.Add(cstar))
            throw new Refusal("奖励已领取");
        return new { rewardvo = player.Add(box switch { 0 => chapter.copper_box, 1 => chapter.silver_box, _ => chapter.gold_box }) };
    }

    /// <summary>Fights of a place can be had back for a token, or for gold.</summary>
    [Answers(4, 20)]
    static object AskReset(Player player) =>
        new { num = player.Count(ResourceType.DirectBid, ResetToken), gold = ResetPrice(player), proc_count = player.Part<State>().Resets };

    /// <summary>
    /// Rises with the resets of the day over all places together; the first is priced at step 1.
    /// </summary>
    static int ResetPrice(Player player) => (int)player.World.Tables.Curve("attempt", FirstReset, player.Part<State>().Resets + 1);

    [Answers(4, 21)]
    static void Reset(Player player, int npc_id)
    {
        var state = player.Part<State>();
        if (!state.Places.TryGetValue(npc_id, out var place) || place.Fights == 0)
            throw new Refusal("挑战次数充足，无需重置");
        // Paid before Resets goes up, so the price is the one that AskReset has shown.
        player.PayEither(ResetToken, ResetPrice(player));
        state.Resets++;
        place.Fights = 0;
    }

    /// <summary>How far the player has come by day and by night.</summary>
    [Answers(4, 27)]
    static object Furthest(Player player) =>
        new { fuben_id = HighestOf(player), elite = player.Part<Nights.State>().Beaten.Max, strong_id = player.Part<State>().Places.Keys.LastOrDefault() };

    /// <summary>Nobody has to rest between fights.</summary>
    [Answers(4, 16)]
    static void SkipRest() => throw new Refusal("无需等待");

    [Answers(4, 17)]
    static object Rest() => new { ctime = 0, clean_time = 0 };
}
