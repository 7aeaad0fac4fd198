/*
 * Runs the weekly round of the seat on one State kept in the world: Vacate empties it, Seat fills
 * it if no player has bought it by evening, then SignUp adds rivals from the people. Players come
 * in through TakeOrSignUp, Worship, Challenge and Announce. Show also notes in OwnState what the
 * player has seen, and SignUp and Challenge refuse when that has changed since. Bows become points
 * and levels in Honour, and BonusOf turns the level into strength. Nearly all of it reaches the
 * state through Of, which sets up a new world first.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// The town's one seat. It falls vacant every Monday; whoever has won enough coins on the ladder takes it, else one of the people does in the
/// evening. Others sign up and fight for it. Its owner's strength in fights between people grows with every bow before him.
/// </summary>
static class DistrictLeader
{
    const int SeatPrice = 2000;
    const int LowestVip = 4;
    const int WorstRank = 30;
    const int Bows = 1;
    const int BowsOfTown = 6;
    const int Pause = 600;
    const int Rivals = 2;

    /// <summary>In thousandths, as the table of bonuses writes them.</summary>
    const double Whole = 1000;

    public sealed class State
    {
        /// <summary>
        /// Set once by Of, so that the first seating happens a single time per world.
        /// </summary>
        public bool IsBegun;

        /// <summary>0 while the seat is vacant.</summary>
        public int Leader;
        public int Level = 1;
        public int Points;
        public List<int> Candidates = [];
        public bool IsLoud = true;
    }

    public sealed class OwnState : DailyState
    {
        public int Bows;
        public int NextTry;

        /// <summary>Who sat there and how many wanted to, when the player looked last.</summary>
        public int? SeenLeader;
        public int? SeenCandidates;

        /// <summary>
        /// Only the bows begin anew; the pause after a challenge runs on past midnight.
        /// </summary>
        protected override void BeginDay() => Bows = 0;
    }

    /// <summary>A new world has had its Monday already.</summary>
    static State Of(World world)
    {
        var state = world.Part<State>();
        if (state.IsBegun)
            return state;
        // Must be set before the two calls below: both call Of again and would otherwise never
        // come to an end. Seat goes first, since SignUp measures the rivals against the leader's
        // power.
        state.IsBegun = true;
        Seat(world);
        SignUp(world);
        return state;
    }

    [At("Mon 0:00")]
    static void Vacate(World world)
    {
        var state = Of(world);
        (state.Leader, state.Level, state.Points, state.IsLoud) = (0, 1, 0, true);
        state.Candidates.Clear();
    }

    /// <summary>Whoever of the people stands just above the strongest player.</summary>
    [At("Mon 20:00")]
    static void Seat(World world)
    {
        var state = Of(world);
        if (state.Leader != 0)
            return;
        // Without any players this is 0, not an exception.
        var strongest = world.Players.Select(Power.AtItsBest).DefaultIfEmpty().Max();
        var people = Contenders(world).OrderBy(static citizen => citizen.Power).ToList();
        // With the strongest player at 5000 and people at 3000, 5200 and 9000, the one with 5200
        // sits down. If nobody is above 5000, the strongest of the people does; with no contenders
        // the seat stays vacant.
        state.Leader = (people.Find(citizen => citizen.Power > strongest) ?? people.LastOrDefault())?.Id ?? 0;
    }

    [At("Mon 21:00")]
    static void SignUp(World world)
    {
        var state = Of(world);
        var people = Contenders(world).Where(citizen => citizen.Id != state.Leader && !state.Candidates.Contains(citizen.Id));
        // Without a leader the power is 0, so nobody counts as weaker and nobody signs up.
        var power = Town.Find(world, state.Leader)?.Power ?? 0;
        // Takes the strongest of those weaker than the leader. They join the same list as the
        // players and so raise the price for the next one.
        state.Candidates.AddRange(people.Where(citizen => citizen.Power < power).OrderByDescending(static citizen => citizen.Power).Take(Rivals).Select(static citizen => citizen.Id));
    }

    /// <summary>Nobody for whom the seat is still out of reach.</summary>
    static IEnumerable<Citizen> Contenders(World world)
    {
        var level = world.Tables.Get<XmlOpenConditions>(ModuleName.ServerLeader).open_point;
        return world.People.Where(person => person.Level >= level).Select(person => Citizen.Of(person, world));
    }

    [At("21:30")]
    static void Bow(World world) => Honour(world, BowsOfTown);

    static void Honour(World world, int bows)
    {
        var state = Of(world);
        if (state.Leader == 0)
            return;
        state.Points += bows;
        // Climbs as many levels as the points pay for and carries the rest over: 25 points with
        // needs of 10 and 12 make two levels and leave 3. At the last level in the table the loop
        // stops, and points just pile up.
        while (world.Tables.Find<XmlLeaderAdd>(state.Level + 1) is not null && world.Tables.Get<XmlLeaderAdd>(state.Level).need_exp is var needed && state.Points >= needed)
            (state.Level, state.Points) = (state.Level + 1, state.Points - needed);
    }

    /// <summary>The city's way there is open; the feature's level is asked for on the spot.</summary>
    [AtEntry]
    static void Open(Player player) => player.Mark(Marks.Election, 1);

    /// <summary>The town hears of the leader who comes in, unless he wants it quiet. Midnight is no entry.</summary>
    [AtEntry]
    static void Appear(Player player)
    {
        // Reads the part directly, so a player's entry does not set up the first seating; until
        // then Leader is 0 and nothing is said.
        var (world, state) = (player.World, player.World.Part<State>());
        if (state.Leader == player.Id && state.IsLoud && !player.IsOnline)
            Chat.Tell(world.Online, Citizen.Of(player), ChatChannelType.BROADCAST, $"天下共主{player.User.nickname}出场了！");
    }

    /// <summary>What the seat adds in fights between people: something for everybody, more for its owner.</summary>
    public static Func<Prowess, Prowess> BonusOf(World world, int id)
    {
        var state = Of(world);
        if (state.Leader == 0 || world.Tables.Find<XmlLeaderAdd>(state.Level) is not { } row)
            return static prowess => prowess;
        // The text holds pairs of attribute and thousandths, parted by bars: "7,50|8,30" gives
        // 0.05 for 7 and 0.03 for 8. An attribute may stand there only once, or ToDictionary
        // throws; one that is missing adds 0.
        var rates = (id == state.Leader ? row.leader_add : row.all_add).Split('|').Select(static part => part.Split(','))
            .ToDictionary(static part => int.Parse(part[0], CultureInfo.InvariantCulture), static part => int.Parse(part[1], CultureInfo.InvariantCulture) / Whole);
        return prowess => prowess.Raised(rates.GetValueOrDefault(AttributeId.HpRate), rates.GetValueOrDefault(AttributeId.AttackRate), rates.GetValueOrDefault(AttributeId.DefenceRate));
    }

    [Answers(21, 9)]
    static object Show(Player player)
    {
        var (world, state, own) = (player.World, Of(player.World), player.Part<OwnState>());
        (own.SeenLeader, own.SeenCandidates) = (state.Leader, state.Candidates.Count);
        var (isLeader, isCandidate) = (state.Leader == player.Id, state.Candidates.Contains(player.Id));
        // The owner has nobody to challenge, so no wait is shown to him even if his last try was
        // just now.
        var wait = isLeader ? 0 : world.Until(own.NextTry, Pause);
        return new
        {
            listvo = new
            {
                showbro = new[] { isLeader ? 1 : 0, state.IsLoud ? 1 : 0, isCandidate && wait == 0 ? 1 : 0 },
                prestige = new[] { state.Level, state.Points },
                candinfo = state.Candidates.Select(id => Town.Find(world, id)).OfType<Citizen>().Select(Describe),
                leader = Town.Find(world, state.Leader) is { } leader ? Describe(leader) : new { cuid = 0 },
                worship = new[] { own.Bows, Bows },
                ctime = wait,
                coins = player.Resource(MajorType.LeaderCoin),
            },
        };
    }

    static object Describe(Citizen citizen) => new
    {
        nickname = citizen.Name,
        cuid = citizen.Id,
        hero_id = citizen.Hero,
        family_name = citizen.Guild,
        powernum = citizen.Power,
        heroinfo = Arena.HeroesOf(citizen),
        level = citizen.Level,
    };

    [Answers(21, 10), Needs("ServerLeader")]
    static void TakeOrSignUp(Player player, int type)
    {
        var state = Of(player.World);
        if (type == 1)
            TakeSeat(player, state);
        else
            SignUp(player, state);
    }

    static void TakeSeat(Player player, State state)
    {
        if (state.Leader != 0)
            throw new Refusal("已经有天下共主了");
        if (player.User.vip_lv < LowestVip)
            throw new Refusal($"需要VIP{LowestVip}");
        if (Ladder.RankOf(player) > WorstRank)
            throw new Refusal($"需要竞技场前{WorstRank}名");
        // Paid only after all checks. Level, points and loudness need no reset here, as a vacant
        // seat already has them at their starting values.
        player.Pay(MajorType.LeaderCoin, SeatPrice);
        state.Leader = player.Id;
    }

    static void SignUp(Player player, State state)
    {
        if (state.Leader == 0 || state.Leader == player.Id || state.Candidates.Contains(player.Id))
            throw new Refusal("现在不用报名");
        // Nobody pays more than he was asked for.
        if (player.Part<OwnState>().SeenCandidates < state.Candidates.Count)
            throw new Refusal("刚刚有人先报了名，价格变了，请重新确认");
        // The price depends on the place in the queue: with two candidates the row with buy_num 3
        // applies. Where the table has no such row, the list is full.
        var row = player.World.Tables.All<XmlLeaderBuy>().FirstOrDefault(row => row.buy_num == state.Candidates.Count + 1) ?? throw new Refusal("候选人已满");
        player.Pay(MajorType.LeaderCoin, row.need_gold);
        state.Candidates.Add(player.Id);
        // Added to what is left from an earlier time: 4 days still unpaid become 14. CandidatePay
        // pays them out one a day.
        player.Part<CandidatePay.State>().Days += CandidatePay.Days;
    }

    [Answers(21, 11), Needs("ServerLeader")]
    static void Worship(Player player)
    {
        var own = player.Part<OwnState>();
        if (Of(player.World).Leader == 0 || own.Bows >= Bows)
            throw new Refusal("今日已膜拜");
        own.Bows++;
        player.Add(player.World.Tables.Get<XmlLeaderLike>(1).reward);
        // One point for the leader, whoever he is, while the reward above goes to the one who
        // bows.
        Honour(player.World, 1);
    }

    [Answers(21, 12), Needs("ServerLeader")]
    static object Challenge(Player player)
    {
        var (world, state, own) = (player.World, Of(player.World), player.Part<OwnState>());
        if (!state.Candidates.Contains(player.Id) || Town.Find(world, state.Leader) is not { } leader)
            throw new Refusal("请先成为参选候选人才能挑战天下共主。");
        // Someone who has never opened the view has seen nobody and is let through.
        if (own.SeenLeader is { } seen && seen != state.Leader)
            throw new Refusal($"天下共主刚刚换成了{leader.Name}，看清楚再挑战");
        if (world.Until(own.NextTry, Pause) > 0)
            throw new Refusal("歇一会儿再来");
        // Set before the fight, so the pause counts whether he wins or loses.
        own.NextTry = world.Now + Pause;
        var fight = Fight.Play(world, Sides.Rival(player), Sides.Rival(world, leader));
        Replays.Keep(world, fight.Record);
        if (fight.IsWon)
        {
            // Only a player gets a letter; a leader from among the people has no Player.
            if (leader.Player is { } loser)
                Report(loser, player);
            // The winner leaves the list, as an owner cannot be a candidate. The others stay on it
            // and may challenge him next, while the loser is not put back. The new owner begins at
            // level 1, without the bows made before the old one.
            state.Candidates.Remove(player.Id);
            (state.Leader, state.Level, state.Points, state.IsLoud) = (player.Id, 1, 0, true);
        }

        return new { listvo = new { fight.Record.battleInfo!.battle_key, battle_type = "", win = fight.IsWon ? 1 : 0, ctime = Pause } };
    }

    /// <summary>Tells who has lost the seat.</summary>
    static void Report(Player loser, Player winner) => Mailbox.Post(loser, new Letter
    {
        Kind = Letter.Report,
        From = winner.Id,
        Sender = winner.User.nickname,
        Title = "天下共主换了人",
        Text = $"{winner.User.nickname}上门挑战，赢了您。天下共主的位子换了主人。",
    });

    [Answers(21, 13), Needs("ServerLeader")]
    static void Announce(Player player, int type)
    {
        var state = Of(player.World);
        if (state.Leader != player.Id)
            throw new Refusal("只有天下共主可以");
        // Anything but 1 means quiet. It holds until the owner changes it or the seat passes on.
        state.IsLoud = type == 1;
    }
}
