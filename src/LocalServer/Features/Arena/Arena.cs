/*
 * Runs the ranked arena, where a lower number is a better rank and Ladder holds the order.
 * Opponents and First list whom a player sees, and DrawOthers replaces those above him for gold.
 * Fight and FightSeveral both go through Meet, which checks the chosen opponent, then Duel and
 * Win; only Fight touches the ladder and goes on to Celebrate, which pays for places reached for
 * the first time. State keeps the best rank, the day's draws and the drawn ids, and is reached
 * through Of wherever Best matters.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Fights for ranks. Each costs endurance, and a better rank brings more every evening.</summary>
[Needs("Arena")]
static class Arena
{
    public const string PaidAt = "22:00";

    /// <summary>In lists/spoils.xml.</summary>
    const string Name = "arena";

    /// <summary>
    /// Charged for each fight, won or lost.
    /// </summary>
    const int Endurance = 2;
    /// <summary>
    /// Strength handed to Winnings.Give: a win brings half of what the level's lesson curve says in
    /// experience.
    /// </summary>
    const double Worth = 0.5;
    /// <summary>
    /// Passed to Calendar.Times, whose result multiplies the silver and goods of a win.
    /// </summary>
    const int DoubleRewards = 11;
    /// <summary>
    /// Both how many places above are listed and how many are drawn; HasOthers depends on it, too.
    /// </summary>
    const int Above = 7;
    const int Below = 2;
    const int Shown = 20;

    /// <summary>Others are drawn from so many places above one's own.</summary>
    const int Reach = 20;
    const int RefreshPrice = 10;

    /// <summary>Each place gained for the first time brings gold, the first ones more.</summary>
    const int GoldOfPlace = 2;
    const int GoldOfHighPlace = 5;
    const int HighPlace = 30;

    public sealed class State : DailyState
    {
        /// <summary>
        /// 0 until Of has filled it in; after that it only moves towards 1.
        /// </summary>
        public int Best;
        public int Refreshes;

        /// <summary>Drawn for gold; those just above otherwise.</summary>
        public List<int> Drawn = [];

        /// <summary>
        /// Only the price starts again each day. Best and Drawn outlast it.
        /// </summary>
        protected override void BeginDay() => Refreshes = 0;
    }

    /// <summary>
    /// On first use the present rank becomes the best one, so gold is paid only for places gained
    /// beyond it.
    /// </summary>
    static State Of(Player player)
    {
        var state = player.Part<State>();
        if (state.Best == 0)
            state.Best = Ladder.RankOf(player);
        return state;
    }

    [Offers("Arena")]
    static string Offer(Player player) => Hub.Affordable(player, Endurance);

    [Answers(14, 1)]
    static object Opponents(Player player)
    {
        var world = player.World;
        var (state, own) = (Of(player), Ladder.RankOf(player));
        // Ranks may have moved since the draw, so anyone no longer found or no longer ahead is
        // left out. Without a draw the seven places just above are shown.
        var others = state.Drawn.Count > 0
            ? state.Drawn.Select(id => Town.Find(world, id)).OfType<Citizen>().Where(citizen => Ladder.RankOf(world, citizen.Id) < own)
            : Ladder.Between(world, own - Above, own - 1);
        return new
        {
            athletics = Describe(player),
            ctime = world.Next(PaidAt) - world.Now,
            defianterList = others.Concat(Ladder.Between(world, own, own + Below)).Select(citizen => Describe(world, citizen)),
        };
    }

    [Answers(14, 2)]
    static void DrawOthers(Player player)
    {
        var (state, own) = (Of(player), Ladder.RankOf(player));
        if (!HasOthers(own))
            throw new Refusal("前面的人都在这里了");
        // The price is worked out before the counter rises: 10 for the day's first draw, then 20,
        // then 30.
        player.Pay(MajorType.Gold, PriceOfOthers(state));
        state.Refreshes++;
        // Up to seven at random from the 20 places above. Ids are stored instead of ranks, so
        // Opponents can look up where each one stands now.
        state.Drawn = [.. Ladder.Between(player.World, own - Reach, own - 1).OrderBy(_ => player.World.Random.Next()).Take(Above).Select(static citizen => citizen.Id)];
    }

    [Answers(14, 3)]
    static object First(Player player) =>
        new { athletics = Describe(player), defianterList = Ladder.Between(player.World, 1, Shown).Select(citizen => Describe(player.World, citizen)) };

    /// <summary>Of the three goods, which the winner turns as cards, the first is his.</summary>
    [Answers(14, 6)]
    static BattleFightValue Fight(Player player, int order_num, int opponentid)
    {
        var world = player.World;
        var opponent = Meet(player, order_num, opponentid);
        player.Pay(MajorType.Endurace, Endurance);
        // The own rank is read before Ladder.Take, since the comparisons below need the rank from
        // before the win.
        var (fight, own) = (Duel(player, opponent), Ladder.RankOf(player));
        // A letter about it keeps the fight itself.
        var loser = fight.IsWon && order_num < own ? opponent.Player : null;
        if (loser is null)
            Replays.Keep(world, fight.Record);
        if (!fight.IsWon)
            return fight.Record;

        Ladder.Take(world, player.Id, opponent.Id);
        // The draw was made for the old rank; emptying it brings back the list of those just
        // above.
        if (order_num < own)
            Of(player).Drawn = [];
        if (loser is not null)
            ArenaEvenings.Report(world, loser, Citizen.Of(player), fight);

        var won = Win(player);
        won.Write(fight.Record);
        // Write has just set the spoils to what was won, so this must follow it. Up to two goods
        // not won are added for show only, multiplied like the real ones so that they look alike.
        fight.Record.spoils = [.. won.Things, .. Spoils.Instead(world, Name, player.User.level, won.Things, Times(player))];
        // Reads the rank anew and so has to come after Ladder.Take.
        Celebrate(player);
        return fight.Record;
    }

    /// <summary>Only against whoever stands behind: nobody's rank changes.</summary>
    [Answers(14, 23)]
    static object FightSeveral(Player player, int order_num, int opponentid, int num)
    {
        var opponent = Meet(player, order_num, opponentid);
        if (order_num < Ladder.RankOf(player))
            throw new Refusal("只能连续挑战排名比你低的人");
        // Keeps zero and negative numbers from reaching the payment below.
        if (num < 1)
            throw new Refusal("数量不正确");
        // All fights are paid for beforehand, including those that will be lost. The cast to long
        // comes before the product, which could overflow an int for a huge num.
        player.Pay(MajorType.Endurace, (long)num * Endurance);
        var won = new List<ResourceValue>();
        for (var i = 0; i < num; i++)
            if (Duel(player, opponent).IsWon)
                won.AddRange(Win(player).All);
        return new { rewardinfo = ResourceValue.Merge(won) };
    }

    /// <summary>
    /// The client names both rank and id, and they must still belong together, or its list is out
    /// of date. The way up is limited to 20 places: from rank 50 nobody better than 30 can be met.
    /// Downwards there is no limit.
    /// </summary>
    static Citizen Meet(Player player, int rank, int id)
    {
        if (id == player.Id)
            throw new Refusal("不能挑战自己");
        // Nobody leaves out the way up.
        return rank >= Ladder.RankOf(player) - Reach && Ladder.RankOf(player.World, id) == rank && Town.Find(player.World, id) is { } opponent ? opponent : throw new Refusal("对方的排名已经变了，名单已更新");
    }

    static Fight Duel(Player player, Citizen opponent) => Features.Fight.Play(player.World, Sides.Rival(player), Sides.Rival(player.World, opponent));

    /// <summary>
    /// Rewards go by the player's own level, whatever the opponent's is.
    /// </summary>
    static Winnings Win(Player player) => Winnings.Give(player, player.User.level, Worth, Name, times: Times(player));

    static int Times(Player player) => Calendar.Times(player.World, DoubleRewards);

    static void Celebrate(Player player)
    {
        var (state, own) = (Of(player), Ladder.RankOf(player));
        // Places lost and won back bring nothing.
        if (own >= state.Best)
            return;
        // Counts the places from the new rank up to the one before the old best. From 35 to 28
        // these are 28 to 34: three at 5 and four at 2, 23 gold in all.
        var gold = Enumerable.Range(own, state.Best - own).Sum(static place => place <= HighPlace ? GoldOfHighPlace : GoldOfPlace);
        state.Best = own;
        player.Add(MajorType.Gold, gold);
        player.Push(100, 119, new { gold, order_num = own });
    }

    static int PriceOfOthers(State state) => RefreshPrice * (state.Refreshes + 1);

    /// <summary>The first ones have everybody before them on the list.</summary>
    static bool HasOthers(int rank) => rank > Above + 1;

    /// <summary>
    /// A refeash_gold of -1 says that nobody else can be drawn, under the same condition on which
    /// DrawOthers refuses.
    /// </summary>
    public static object Describe(Player player)
    {
        var state = Of(player);
        return new
        {
            endus = player.User.endurace,
            endu_max = player.User.endu_max,
            order_num = Ladder.RankOf(player),
            score = player.Resource(MajorType.Prestige),
            medal = player.Resource(MajorType.Medal),
            max_order = state.Best,
            refeash_count = state.Refreshes,
            refeash_gold = HasOthers(Ladder.RankOf(player)) ? PriceOfOthers(state) : -1,
        };
    }

    static object Describe(World world, Citizen citizen)
    {
        // This rank also decides the reward shown. RewardOf takes the first row whose ranking is
        // not below it: with rows at 1, 5 and 10, rank 3 gets row 5. A row with next_ranking 0
        // takes in everybody further down.
        var rank = Ladder.RankOf(world, citizen.Id);
        return new
        {
            userid = citizen.Id,
            user_level = citizen.Level,
            order_num = rank,
            nickname = citizen.Name,
            hero = HeroesOf(citizen),
            reward = Goods.Read(RewardOf(world, rank)),
            family_name = citizen.Guild,
            huid = citizen.Badge,
            btscore = Math.Max(citizen.Power, 1),
            image = citizen.Hero,
        };
    }

    /// <summary>The lord and who stands with him, with commas between them.</summary>
    public static string HeroesOf(Citizen citizen) => string.Join(',', citizen.Estate.Things.Heroes.Where(static hero => hero.is_on is 1 or 2 && hero.hpos > 0)
        .OrderBy(static hero => hero.hpos).Select(static hero => hero.hero_id.ToString(CultureInfo.InvariantCulture)));

    /// <summary>What a rank brings every evening.</summary>
    public static string RewardOf(World world, int rank) =>
        world.Tables.All<XmlRankingDrops>().OrderBy(static row => row.ranking).First(row => rank <= row.ranking || row.next_ranking == 0).rewards_item;
}
