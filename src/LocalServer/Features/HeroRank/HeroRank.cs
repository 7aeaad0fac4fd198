/*
 * Answers the client's requests for the two weekly races and keeps each player's daily allowance
 * of fights and refreshes. RaceWeek says which race is running. Challenge, Refresh and Buy compare
 * the request with it before they touch the State that Of returns. Listing and fighting are passed
 * on by type: RankRace for Ranks, PointRace otherwise. Challenge then books the used fight, the
 * win and the souls, which RaceRewards turns into goods.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>The two races of the hero ranking: whom the player can fight, how often, and what it brings.</summary>
[Needs("HeroRank")]
static class HeroRank
{
    public const string OwnServer = "1";

    const int FreeFights = 15;
    const int FreeRefreshes = 15;
    /// <summary>
    /// The value of f with which Buy sells a fight. Any other value buys a refresh.
    /// </summary>
    const int Fight = 2;
    const int SoulOfPoints = 2;
    const int SoulOfRank = 100;
    /// <summary>
    /// Paid only in the race for ranks; a lost fight for points brings no souls.
    /// </summary>
    const int SoulOfDefeat = 10;
    const int RankingLength = 50;

    public sealed class State : ClaimedDay
    {
        public int Fights = FreeFights;
        public int Refreshes = FreeRefreshes;
        /// <summary>
        /// Picks the price row of the next purchase and is held against the player's VIP limit.
        /// </summary>
        public int BoughtFights;
        public int BoughtRefreshes;
        public int Wins;
        /// <summary>
        /// Ids of the XmlFightJifenwin rows already taken. An id is also the number of wins its row
        /// asks for.
        /// </summary>
        public List<int> Claimed = [];

        /// <summary>
        /// Fights and Refreshes are set, not topped up, so bought ones left over do not carry into
        /// the new day. Wins and Claimed must go together, because RaceRewards judges each row by
        /// both.
        /// </summary>
        protected override void BeginDay()
        {
            (Fights, Refreshes, BoughtFights, BoughtRefreshes, Wins) = (FreeFights, FreeRefreshes, 0, 0, 0);
            Claimed.Clear();
        }
    }

    /// <summary>
    /// The callback works out unclaimed rewards from Wins and Claimed, so it can see a day's wins
    /// only before BeginDay has wiped them.
    /// </summary>
    [AtEntry]
    public static State Of(Player player) => ClaimedDay.Of<State>(player, "将星榜", state => RaceRewards.Left(player.World, state));

    [Offers("HeroRank")]
    static string Offer(Player player) => RaceWeek.RaceOf(player.World) == 0 ? "下一场还未开始" : Hub.Left(Of(player).Fights);

    [Answers(14, 10)]
    static object Races(Player player)
    {
        var races = RaceWeek.Describe(player.World);
        // Describe builds a new value on each call, so writing the player's souls into it changes
        // nothing shared.
        races.num = (int)player.Resource(MajorType.RaceSoul);
        return new { listvo = races };
    }

    [Answers(14, 11)]
    static object Opponents(Player player, int type)
    {
        var state = Of(player);
        return new
        {
            selfinfo = DescribeOwn(player, type),
            arenalistvo = type == RaceWeek.Ranks ? RankRace.Opponents(player) : PointRace.Opponents(player),
            otherinfo = new { flash_num = state.Refreshes, fight_num = state.Fights, buy_flash_num = state.BoughtRefreshes, buy_fight_num = state.BoughtFights, win_num = state.Wins },
        };
    }

    /// <summary>
    /// The list stops after 50, but the player's own rank is counted over the whole town and may be
    /// far beyond that. Order is already sorted, so the index plus one is the rank.
    /// </summary>
    [Answers(14, 14)]
    static object Ranking(Player player)
    {
        var (world, user) = (player.World, player.User);
        return new
        {
            selfinfo = new OpenArenaTopSelfValue
            {
                accountid = $"{player.Id}",
                serverid = OwnServer,
                family_name = user.family_name ?? "",
                hero_id = user.hero_id,
                nickname = user.nickname,
                level = user.level,
                vip_lv = user.vip_lv,
                pnum = (int)player.Resource(MajorType.RaceSoul),
                score = PointRace.PointsOf(player),
                rank = PointRace.RankOf(player),
            },
            arenalistvo = PointRace.Order(world).Take(RankingLength).Select((citizen, index) => DescribeRanked(world, citizen, index + 1)),
        };
    }

    /// <summary>
    /// Here pnum is the citizen's power, while in the player's own row it is his souls. Power can
    /// exceed an int, hence the cap before the cast.
    /// </summary>
    static OpenArenaTopValue DescribeRanked(World world, Citizen citizen, int rank) => new()
    {
        herolist = Arena.HeroesOf(citizen),
        accountid = $"{citizen.Id}",
        serverid = OwnServer,
        hero_id = citizen.Hero,
        nickname = citizen.Name,
        level = citizen.Level,
        fname = citizen.Guild,
        pnum = (int)Math.Min(citizen.Power, int.MaxValue),
        score = PointRace.PointsOf(world, citizen),
        rank = rank,
        image = citizen.Hero,
    };

    [Answers(14, 17)]
    static object Challenge(Player player, string accountid, int type, int rank)
    {
        var (world, state) = (player.World, Of(player));
        Check(world, type);
        if (state.Fights < 1)
            throw new Refusal("挑战次数已用完");
        // Opponents are as strong as he is now, not as he was when he last asked. His client still has to find the difference.
        Power.Measure(player);
        player.Knows(nameof(UserValue.battle_num));
        // An id that is no number, the player's own id and an unknown one all end as null and get
        // the same refusal.
        var opponent = int.TryParse(accountid, CultureInfo.InvariantCulture, out var id) && id != player.Id ? Town.Find(world, id) : null;
        var result = opponent is null ? throw new Refusal("找不到这个对手") : type == RaceWeek.Ranks ? RankRace.Fight(player, opponent, rank) : PointRace.Fight(player, opponent);
        // Counted only once the fight has been played: if PointRace or RankRace refuses an
        // outdated opponent, the player keeps his fight. A defeat does use one up.
        state.Fights--;
        if (result.win_flag == 1)
            state.Wins++;
        // For ranks, 100 for a win and 10 for a defeat. For points, a win brings the opponent's
        // points plus 2, so one worth 8 brings 10 souls.
        result.spit = type == RaceWeek.Ranks ? result.win_flag == 1 ? SoulOfRank : SoulOfDefeat : result.win_flag == 1 ? result.score + SoulOfPoints : 0;
        player.Add(MajorType.RaceSoul, result.spit);
        return new { listvo = result };
    }

    /// <summary>
    /// Asks for the race at the moment of the call. A screen of the first race left open past its
    /// end still sends 1, which no longer matches.
    /// </summary>
    static void Check(World world, int race)
    {
        if (race != RaceWeek.RaceOf(world))
            throw new Refusal("这场比赛已经结束");
    }

    [Answers(14, 20)]
    static void Refresh(Player player)
    {
        Check(player.World, RaceWeek.Points);
        var state = Of(player);
        if (state.Refreshes < 1)
            throw new Refusal("刷新次数已用完");
        state.Refreshes--;
        // Replaces the whole list, beaten opponents included, so there are new ones to earn points
        // from.
        PointRace.Draw(player);
    }

    [Answers(14, 21)]
    static void Buy(Player player, int type, int f)
    {
        Check(player.World, type);
        var (tables, state) = (player.World.Tables, Of(player));
        var prices = tables.All<XmlFightJifen>().ToList();
        if (f != Fight)
        {
            // The number already bought is the row's index, and the last row serves for everything
            // beyond: with 5 rows, the eighth refresh costs what the fifth did. Refreshes have no
            // daily limit. The counters move after Pay, so they stay as they were if it throws.
            player.Pay(MajorType.Gold, prices[Math.Min(state.BoughtRefreshes, prices.Count - 1)].refresh_buy);
            state.BoughtRefreshes++;
            state.Refreshes++;
            return;
        }

        // The two races have separate VIP limits, and the limit is tested before any gold is
        // taken.
        if (state.BoughtFights >= (type == RaceWeek.Ranks ? player.Vip.paiwei_times : player.Vip.jifen_times))
            throw new Refusal("今天购买挑战次数已用完");
        player.Pay(MajorType.Gold, prices[Math.Min(state.BoughtFights, prices.Count - 1)].fight_buy);
        state.BoughtFights++;
        state.Fights++;
    }

    /// <summary>Line-ups are always as they are now.</summary>
    [Answers(14, 24)]
    static void RefreshLineUp(Player player) => Of(player);

    /// <summary>
    /// Looking up the rank for Ranks also enters a player who is not yet in that order, at its end.
    /// </summary>
    static object DescribeOwn(Player player, int type) => Describe(Citizen.Of(player), player.Resource(MajorType.RaceSoul), PointRace.PointsOf(player),
        type == RaceWeek.Ranks ? RankRace.RankOf(player.World, player.Id) : PointRace.RankOf(player));

    /// <summary>
    /// Callers give number its meaning: souls for the player himself, power for an opponent.
    /// PointRace passes 0 as rank and RankRace 0 as score.
    /// </summary>
    public static object Describe(Citizen citizen, long number, int score, int rank, bool isBeaten = false) => new
    {
        herolist = Arena.HeroesOf(citizen),
        accountid = citizen.Id.ToString(CultureInfo.InvariantCulture),
        serverid = OwnServer,
        hero_id = citizen.Hero,
        nickname = citizen.Name,
        level = citizen.Level,
        fname = citizen.Guild,
        viplv = citizen.Vip,
        pnum = number,
        score,
        rank,
        isf = isBeaten ? 1 : 0,
        image = citizen.Hero,
    };
}
