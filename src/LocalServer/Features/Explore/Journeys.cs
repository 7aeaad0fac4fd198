/*
 * Sends the team on a timed journey and reveals its results as the clock passes them. SetOut takes
 * the price and fills Events and Adventures with their times. Told adds what has come due to
 * totals, reports and guild pearls, and Show, Count, Report and ComeHome go through it so that
 * they see the current state. HandOver pays the goods once, at the journey's end, before ComeHome
 * makes room for the next one.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Once a day the team travels through an area for hours. All that will happen is decided when it sets out, and told when its time has come.</summary>
[Needs("Explore")]
static class Journeys
{
    /// <summary>
    /// Encounters keeps twice this number of fight records for each player, so changing it changes
    /// both.
    /// </summary>
    public const int KeptReports = 20;

    /// <summary>Seconds between two events.</summary>
    const int Shortest = 900;
    /// <summary>
    /// Not reached itself, as Next leaves out its upper bound: the longest gap is 2099 seconds.
    /// </summary>
    const int Longest = 2100;

    /// <summary>Seconds before the first one: whoever looks on for a while sees it.</summary>
    const int First = 40;

    /// <summary>Seconds that an event takes. Only then is it known how it has ended.</summary>
    const int Event = 20;

    /// <summary>One adventure in so many events.</summary>
    const int EventsOfAdventure = 4;

    public sealed class State : DailyState
    {
        /// <summary>
        /// 0 while the team is at home. It stays set after the journey's end until ComeHome, so no
        /// new journey can start before that.
        /// </summary>
        public int Area;
        /// <summary>
        /// On the same clock as world.Now, in seconds.
        /// </summary>
        public int Ends;
        public List<Happening> Events = [];
        public List<Adventure> Adventures = [];

        // Ever.
        public int Journeys;
        /// <summary>
        /// Only those beaten; a defeat adds 0.
        /// </summary>
        public int Monsters;
        /// <summary>
        /// Fights won, by area id. Defeats by bosses follow from BossesMet less the sum of these,
        /// while those by robbers have a count of their own.
        /// </summary>
        public SortedDictionary<int, int> Bosses = [];
        public SortedDictionary<int, int> Robbers = [];
        public int BossesMet;
        public int LostToRobbers;
        public List<ExploreReportValue> Reports = [];

        /// <summary>All goods that were found, won from bosses, won from robbers and taken by them.</summary>
        public List<ResourceValue> Found = [];
        public List<ResourceValue> OfBosses = [];
        public List<ResourceValue> OfRobbers = [];
        public List<ResourceValue> Taken = [];

        public bool HasGoneToday;

        /// <summary>What was found lies in the reward center.</summary>
        public bool IsPaid;

        /// <summary>
        /// Area and Ends are left alone, so a journey that lasts past the change of day goes on.
        /// </summary>
        protected override void BeginDay() => HasGoneToday = false;
    }

    public sealed class Happening
    {
        public int At;
        public int Case;
        public bool IsWon;

        /// <summary>kind,id,count joined by |; what robbers take is below 0.</summary>
        public string Reward = "";
        public int Person;
        public long Power;
        public string Key = "";

        /// <summary>It is among the player's deeds.</summary>
        public bool IsTold;
    }

    public sealed class Adventure
    {
        public int At;
        public int Id;
        public bool IsOver;
    }

    [Answers(35, 1)]
    static object Show(Player player)
    {
        // Told comes first, so that the wins for each area below include what has just happened.
        var (world, state) = (player.World, Told(player));
        var left = state.Area == 0 ? 0 : Left(world, state);
        // nexttime counts down to an event's start, then through its 20 seconds, then to the next
        // event or the end. For an event at 1000 it is 10 at 990 and 15 at 1005, and from 1020 on
        // the event is passed over.
        return new
        {
            dstatus = state.Area == 0 ? 0 : left == 0 ? ExploreAreaValue.Over : 1,
            area_id = state.Area,
            ctime = left,
            nexttime = Math.Max((state.Events.Find(happening => happening.At + Event > world.Now) is { } next ? next.At > world.Now ? next.At : next.At + Event : state.Ends) - world.Now, 0),
            player.User.battle_num,
            eventlist = state.Events.Where(happening => happening.At <= world.Now).Select((happening, index) => Describe(world, happening, index)),
            arealist = world.Tables.All<XmlExploreArea>().Select(area => new { area_id = area.id, opened = player.User.level >= area.open_need1 ? 1 : 0, wb = state.Bosses.GetValueOrDefault(area.id), wpvp = state.Robbers.GetValueOrDefault(area.id), status = state.HasGoneToday ? 1 : 0 }),
            adventurelist = state.Adventures.Index().Where(adventure => !adventure.Item.IsOver && adventure.Item.At <= world.Now).Select(static adventure => new { idx = adventure.Index, advid = adventure.Item.Id }),
        };
    }

    static int Left(World world, State state) => world.Until(state.Ends, world.Tables.All<XmlExploreCost>().Max(static cost => cost.Length));

    static object Describe(World world, Happening happening, int index)
    {
        // Person is 0 for all but robbers. Without a citizen the name, guild and hero below fall
        // back to empty or 0.
        var robber = happening.Person == 0 ? null : Town.Find(world, happening.Person);
        return new
        {
            etype_id = world.Tables.Get<XmlExploreCase>(happening.Case).type_id,
            event_id = happening.Case,
            win = happening.IsWon ? 1 : 0,
            uname = robber?.Name ?? "",
            fn = robber?.Guild ?? "",
            battle_num = happening.Power,
            hero_id = robber?.Hero ?? 0,
            reward = string.Join("、", Goods.Read(happening.Reward).Select(thing => $"{Goods.NameOf(world.Tables, thing)}{Math.Abs(thing.num)}")),
            idx = index,
        };
    }

    [Answers(35, 2)]
    static object SetOut(Player player, int area_id, int cost_id)
    {
        var (world, state) = (player.World, player.Part<State>());
        if (state.Area != 0)
            throw new Refusal("队伍已经在路上了");
        if (state.HasGoneToday)
            throw new Refusal("今天已经长途游历过了，明天再来");
        if (world.Tables.Find<XmlExploreArea>(area_id) is not { } area || player.User.level < area.open_need1)
            throw new Refusal("还去不了那里");
        // The last refusals are in this statement, before any state changes, so a journey that
        // can't be paid leaves no trace. cost_id is the key of the row and, below, also the length
        // in seconds: 14400 ends the journey four hours from now.
        player.Pay((world.Tables.Find<XmlExploreCost>(cost_id) ?? throw new Refusal("没有这样的行程")).price);
        (state.Area, state.Ends, state.HasGoneToday, state.IsPaid) = (area_id, world.Now + cost_id, true, false);
        // Has to be empty before the loop, because Encounters looks at these events to avoid
        // repeating cases and robbers. Adventures of the last journey are still there as well,
        // since ComeHome clears only Events.
        state.Events.Clear();
        state.Adventures.Clear();
        // None comes again before all the others have.
        var kinds = world.Tables.All<XmlExploreAdv>().Count();
        // A random start, from which the ids go round: with 10 kinds and a start of 8 they are 9,
        // 10, 1, 2 and so on. This needs ids that run from 1 without gaps.
        var first = world.Random.Next(kinds);
        // An event that would begin at the journey's end or later is dropped.
        for (var at = world.Now + First; at < state.Ends; at += world.Random.Next(Shortest, Longest))
        {
            state.Events.Add(Encounters.Happen(player, area, at));
            // The event has just been added, so the 1st, 5th, 9th and so on bring an adventure at
            // the same moment.
            if (state.Events.Count % EventsOfAdventure == 1)
                state.Adventures.Add(new Adventure { At = at, Id = (first + state.Adventures.Count) % kinds + 1 });
        }

        return Show(player);
    }

    [Answers(35, 3)]
    static object TellPower(Player player) => new { player.User.battle_num, actionResult = new { msg = "队伍战力已刷新" } };

    [Answers(35, 5)]
    static object Decide(Player player, int idx, int answer_id)
    {
        var (world, state) = (player.World, player.Part<State>());
        // idx is the place in the whole list, as Show sends it, finished adventures included.
        // Outside the list this gives null, which is refused below.
        var adventure = state.Adventures.ElementAtOrDefault(idx);
        // Time limits only the beginning: an adventure can still be decided after the journey's
        // end, until ComeHome sets Area to 0. Answers 1 and 2 have the same effect.
        if (state.Area == 0 || adventure is null || adventure.IsOver || adventure.At > world.Now || answer_id is not (1 or 2))
            throw new Refusal("这件事已经过去了");
        adventure.IsOver = true;
        var found = Encounters.Find(world, world.Tables.Get<XmlExploreArea>(state.Area));
        // Only for the totals. The goods go to the player at once and are in no event's Reward, so
        // HandOver doesn't pay them again.
        Write(state.Found, found);
        return new { reward = player.Add(found) };
    }

    [Answers(35, 6)]
    static object Count(Player player)
    {
        var state = Told(player);
        var bosses = state.Bosses.Values.Sum();
        // A journey under way counts as one already. With 5 bosses met and 3 beaten, lost is 2.
        return new ExploreTotalValue
        {
            commonlist = new() { proc = state.Journeys + (state.Area > 0 ? 1 : 0), win = state.Monsters, reward = state.Found },
            bosslist = new() { proc = state.BossesMet, win = bosses, lost = state.BossesMet - bosses, reward = state.OfBosses },
            pvplist = new() { win = new() { proc = state.Robbers.Values.Sum(), reward = state.OfRobbers }, lost = new() { proc = state.LostToRobbers, reward = state.Taken } },
        };
    }

    /// <summary>
    /// Remember appends, so reversing puts the newest report first.
    /// </summary>
    [Answers(35, 7)]
    static object Report(Player player) => new { battlelist = Told(player).Reports.AsEnumerable().Reverse() };

    [Answers(35, 8)]
    static void ComeHome(Player player)
    {
        // Told must run before Events is cleared, or events not told yet would be missing from the
        // totals, the reports and the guild's pearls.
        var state = Told(player);
        if (state.Area == 0 || Left(player.World, state) > 0)
            throw new Refusal("队伍还在路上");
        // Needs Area and Events as they are, so it comes before both are reset. If the goods were
        // handed over already it returns at once.
        HandOver(player);
        (state.Area, state.Journeys) = (0, state.Journeys + 1);
        state.Events.Clear();
    }

    /// <summary>What was found waits in the reward center from the journey's end on; robbers can take no more than that.</summary>
    [EverySecond]
    static void HandOver(Player player)
    {
        var state = player.Part<State>();
        if (state.Area == 0 || state.IsPaid || Left(player.World, state) > 0)
            return;
        // Set even if nothing is left to send, so that the sum isn't worked out again every
        // second.
        state.IsPaid = true;
        // Merging comes before the filter, so losses are set against finds of the same kind: 500
        // silver found and 800 taken leave -300, which is dropped instead of charged. Pearls are
        // left out because Remember gives them to the guild.
        var all = ResourceValue.Merge(state.Events.SelectMany(static happening => Goods.Read(happening.Reward))).Where(static thing => thing.num > 0 && !GuildPearls.IsOne(thing));
        var reward = Goods.Write(all);
        if (reward.Length > 0)
            RewardCenter.Give(player, "长途游历", "队伍游历归来，一路所得都在这里。", reward);
    }

    /// <summary>With all that has happened on the way so far.</summary>
    static State Told(Player player)
    {
        // Events lie in order of time, as SetOut adds them, so the reports come out in that order,
        // too. IsTold keeps each from being counted again at the next call.
        var state = player.Part<State>();
        foreach (var happening in state.Events.Where(happening => !happening.IsTold && happening.At <= player.World.Now))
        {
            happening.IsTold = true;
            Remember(player, state, happening);
        }

        return state;
    }

    static void Write(List<ResourceValue> total, string goods)
    {
        // Amounts are made positive, so 300 silver lost to a robber adds 300 to Taken. The merged
        // result must not depend on total any more, which is cleared next.
        var all = ResourceValue.Merge(total.Concat(Goods.Read(goods).Select(static thing => new ResourceValue { bid = thing.bid, id = thing.id, num = Math.Abs(thing.num) })));
        total.Clear();
        total.AddRange(all);
    }

    static void Remember(Player player, State state, Happening happening)
    {
        var (world, user) = (player.World, player.User);
        var row = world.Tables.Get<XmlExploreCase>(happening.Case);
        var won = happening.IsWon ? 1 : 0;
        // Pearls go to the guild the player is in when the event is told; without one they are
        // given to nobody.
        if (Guilds.Of(world, player.Id) is { } guild)
            foreach (var pearl in Goods.Read(happening.Reward).Where(GuildPearls.IsOne))
                GuildPearls.Add(world, guild, pearl.id, (int)pearl.num);
        if (row.type_id == XmlExploreCase.Monster)
            state.Monsters += won;
        // Bosses have a total of their own, stories and monsters share Found, and a raid goes to
        // OfRobbers or Taken depending on who won.
        Write(row.type_id == XmlExploreCase.Boss ? state.OfBosses : row.type_id != XmlExploreCase.Raid ? state.Found : happening.IsWon ? state.OfRobbers : state.Taken, happening.Reward);
        // Only fights with bosses and robbers have a key, so stories and monsters end here without
        // a report.
        if (happening.Key.Length == 0)
            return;
        var isBoss = row.type_id == XmlExploreCase.Boss;
        var beaten = isBoss ? state.Bosses : state.Robbers;
        // A defeat adds 0, which still creates the area's entry.
        beaten[row.area_id] = beaten.GetValueOrDefault(row.area_id) + won;
        state.BossesMet += isBoss ? 1 : 0;
        state.LostToRobbers += isBoss ? 0 : 1 - won;
        var robber = Town.Find(world, happening.Person);
        // Without a citizen the case's row supplies the opponent: its name, and the second number
        // of boss_id as the hero, so "3,17,20" gives 17.
        state.Reports.Add(new ExploreReportValue
        {
            etype = row.type_id,
            ak_hero_id = user.hero_id,
            ak_name = user.nickname,
            df_hero_id = robber?.Hero ?? int.Parse(row.boss_id.Split(',')[1]),
            df_name = robber?.Name ?? row.name,
            btime = happening.At,
            win = won,
            battle_key = happening.Key,
        }, KeptReports);
    }
}
