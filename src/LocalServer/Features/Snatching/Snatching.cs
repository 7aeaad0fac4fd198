/*
 * Lets players fight for pieces of treasures, put full sets together and buy time in which nobody
 * robs them. A fight goes from Find, which checks the piece, through Rivals, which gives the other
 * side, to Win, which rolls for the piece. Fight handles a single one and may take the piece from
 * another player; FightSeveral and FightForAll share Repeat, which touches no owner. State holds
 * the truce, the rivals last shown and whether a piece was ever won, which sets the chance and the
 * strength of strollers.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Pieces of treasures, won in fights with others who have them.</summary>
[Needs(ModuleName.SnatchTreasure)]
static class Snatching
{
    /// <summary>
    /// List turns minor_type into 1 or 2 by subtracting Mount, so the two numbers have to stay
    /// neighbours.
    /// </summary>
    const int Mount = 5;
    const int Book = 6;
    /// <summary>
    /// The price of each fight, won or lost.
    /// </summary>
    const int Endurance = 2;
    const int SeveralFights = 5;

    /// <summary>The first treasure lacks only its third piece, and the first fight for it wins it.</summary>
    const int FirstTreasure = 31002;
    /// <summary>
    /// Counted from 0.
    /// </summary>
    const int MissingPiece = 2;

    /// <summary>Strength that a fight is worth.</summary>
    const double Worth = 0.5;
    const int Tablet = 12101;
    const int GoldForTruce = 20;
    const int TruceSeconds = 7200;
    const int LongestTruce = 86400;

    public sealed class State
    {
        /// <summary>
        /// Set when the first pieces are handed out, so that it happens only once.
        /// </summary>
        public bool HasBegun;
        /// <summary>
        /// While false, a won fight is sure to bring the piece.
        /// </summary>
        public bool HasWon;

        /// <summary>Until then nobody takes anything from the player.</summary>
        public int TruceUntil;

        /// <summary>Who was shown last.</summary>
        public List<int> People = [];
        public List<int> Strollers = [];
    }

    [Offers("SnatchTreasure")]
    static string Offer(Player player) => Hub.Affordable(player, Endurance);

    [Answers(16, 1)]
    static object List(Player player)
    {
        // Begin goes first, so that the pieces it gives are already counted in the answer.
        var (state, world) = (Begin(player), player.World);
        return new
        {
            fragment = Treasures(player).Select(treasure => new
            {
                treaid = treasure.id, tpye = treasure.minor_type - Mount + 1, frag = Pieces(treasure).Select(piece => new TreasureFragmentValue { item_id = piece, num = Count(player, piece) }),
            }),
            times = Truce(player), num = player.Count(ResourceType.DirectBid, Tablet), quick = MonthCards.HasLargeOne(player) ? 1 : 0,
        };
    }

    [Answers(16, 2)]
    static object ShowRivals(Player player, int fragmentid)
    {
        var chance = Chance(player, Find(player, fragmentid));
        return new { userlist = Rivals.Draw(player, player.Part<State>(), fragmentid, Describe(chance)) };
    }

    [Answers(16, 3)]
    static BattleFightValue Fight(Player player, int fragmentid, int steal_type, int steal_id)
    {
        var (piece, side) = (Find(player, fragmentid), Rivals.Side(player, player.Part<State>(), steal_type, steal_id));
        // Null for strollers and for people of the town who aren't players; nobody loses a piece
        // then.
        var owner = steal_type == Rivals.OfTown ? player.World.Find(steal_id) : null;
        // Since the list was shown, the owner may have lost his spare piece or begun a truce.
        if (owner is not null && SpareOf(owner, piece.id) is null)
            throw new Refusal("对方已经走远了，换一批吧");
        // Whoever attacks people of the town gives up his own truce; fights with strollers leave
        // it alone.
        if (steal_type == Rivals.OfTown)
            player.Part<State>().TruceUntil = 0;
        player.Pay(MajorType.Endurace, Endurance);
        // Fight alone would mean this method, hence the namespace in front.
        var fight = Features.Fight.Play(player.World, Sides.Rival(player), side);
        if (!fight.IsWon)
        {
            Replays.Keep(player.World, fight.Record);
            return fight.Record;
        }

        // Given for the victory, even if the roll for the piece fails.
        var won = Winnings.Give(player, player.User.level, Worth, "snatching");
        won.Write(fight.Record);
        fight.Record.get_frag = Win(player, piece);
        // The owner loses a piece only when the player has really got one. Report keeps the replay
        // itself, so the other branch has to do it for all other victories.
        if (owner is not null && fight.Record.get_frag > 0)
        {
            owner.Use(SpareOf(owner, piece.id)!);
            NightThieves.Report(owner, player.User.nickname, fight, "有人来抢", $"{player.User.nickname}打赢了您的人，拿走了一片多余的{piece.name}。");
        }
        else
            Replays.Keep(player.World, fight.Record);

        fight.Record.spoils = [.. won.Things, .. Spoils.Instead(player.World, "snatching", player.User.level, won.Things)];
        return fight.Record;
    }

    [Answers(16, 7)]
    static object FightSeveral(Player player, int fragmentid, int steal_type, int steal_id)
    {
        // Repeat takes nothing from an owner, so it may only be used against strollers.
        if (steal_type == Rivals.OfTown)
            throw new Refusal("城里人只能一场一场地抢");
        var piece = Find(player, fragmentid);
        // Stops at the first copy of the piece or after five fights. Whoever already has one is
        // refused.
        return new { oneclick = Repeat(player, () => Rivals.Side(player, player.Part<State>(), steal_type, steal_id), () => Count(player, piece.id) > 0 ? null : piece, SeveralFights) };
    }

    [Answers(16, 5)]
    static object FightForAll(Player player, int treasureid)
    {
        if (!MonthCards.HasLargeOne(player))
            throw new Refusal("有豪华月卡的人才能一键夺宝");
        var treasure = Treasures(player).FirstOrDefault(treasure => treasure.id == treasureid) ?? throw new Refusal("没有这件宝物");
        // Asked again before each fight, so a piece just won is passed over and the next one
        // without a copy becomes the aim.
        XmlItemTreasureFragment? Missing() => Pieces(treasure).Where(piece => Count(player, piece) < 1).Select(piece => player.World.Tables.Get<XmlItemTreasureFragment>(piece)).FirstOrDefault();
        return new { oneclick = Repeat(player, () => Rivals.AnyStroller(player), Missing, int.MaxValue) };
    }

    /// <summary>Until nothing is missing or the endurance is used up.</summary>
    static List<object> Repeat(Player player, Func<Side> rival, Func<XmlItemTreasureFragment?> missing, int most)
    {
        // Asked before the loop, so that a full set brings a refusal and not an empty list.
        if (missing() is null)
            throw new Refusal("碎片已经齐了");
        var attempts = new List<object>();
        // The first round leaves a lack of endurance to Pay. Later rounds end the loop instead, so
        // the fights already done are still reported: with 2 left another follows, with 1 none.
        while (attempts.Count < most && missing() is { } piece && (attempts.Count == 0 || player.User.endurace >= Endurance))
        {
            player.Pay(MajorType.Endurace, Endurance);
            if (Features.Fight.Play(player.World, Sides.Rival(player), rival()).IsWon)
            {
                var won = Winnings.Give(player, player.User.level, Worth, "snatching");
                attempts.Add(new { silver = won.Silver, getexp = won.Experience, reward_info = won.Things, fragmentid = Win(player, piece) });
            }
            else
                attempts.Add(new { silver = 0, getexp = 0, reward_info = Array.Empty<ResourceValue>(), fragmentid = 0 });
        }

        return attempts;
    }

    [Answers(16, 4)]
    static object MakeTruce(Player player, int way)
    {
        // With exactly 22 hours left, 79200 + 7200 makes 86400 and is still allowed; one second
        // more is refused.
        if (Truce(player) + TruceSeconds > LongestTruce)
            throw new Refusal("免战最多二十四小时，过一阵再挂");
        // Any way other than 1 is paid in gold.
        if (way == 1)
            player.Pay(ResourceType.DirectBid, Tablet, 1);
        else
            player.Pay(MajorType.Gold, GoldForTruce);
        // What is left is carried over: 3000 seconds become 10200.
        player.Part<State>().TruceUntil = player.World.Now + Truce(player) + TruceSeconds;
        return new { times = Truce(player), num = player.Count(ResourceType.DirectBid, Tablet), msg = "免战时间增加两小时" };
    }

    [Answers(16, 6)]
    static void Compose(Player player, int treasureid, int num)
    {
        var treasure = Treasures(player).FirstOrDefault(treasure => treasure.id == treasureid) ?? throw new Refusal("没有这件宝物");
        // All pieces are checked before the first is paid, so no set is used up halfway. A num
        // below 1 would pass the comparison with the counts, so it is tested by itself.
        if (num < 1 || Pieces(treasure).Any(piece => Count(player, piece) < num))
            throw new Refusal("碎片还没有凑齐");
        foreach (var piece in Pieces(treasure))
            player.Pay(ResourceType.TreasureFragmentBid, piece, num);
        player.Add(ResourceType.TreasureBid, treasure.id, num);
    }

    /// <summary>How long nobody takes anything from the player.</summary>
    public static int Truce(Player player) => player.World.Until(player.Part<State>().TruceUntil, LongestTruce);

    /// <summary>What others can take from a player: one of several, while no truce keeps them off.</summary>
    /// <param name="piece">0 for any.</param>
    public static TreasureFragmentValue? SpareOf(Player player, int piece = 0) =>
        player.HasReached(ModuleName.SnatchTreasure) && Truce(player) == 0 ? player.Things.TreasureFragments.Find(one => one.num > 1 && (piece == 0 || one.item_id == piece)) : null;

    static State Begin(Player player)
    {
        var state = player.Part<State>();
        if (state.HasBegun)
            return state;
        state.HasBegun = true;
        // Hands out one of each piece except the one at index 2.
        foreach (var piece in Pieces(player.World.Tables.Get<XmlItemTreasure>(FirstTreasure)).Where(static (_, index) => index != MissingPiece))
            player.Add(ResourceType.TreasureFragmentBid, piece, 1);
        return state;
    }

    /// <summary>Those of which somebody of this level could find all pieces; the plainest first.</summary>
    static IEnumerable<XmlItemTreasure> Treasures(Player player) => player.World.Tables.All<XmlItemTreasure>()
        .Where(row => row.minor_type is Mount or Book && row.fragment_id.Length > 0 && (player.User.level >= SnatchGate.LevelOf(row) || Pieces(row).Any(piece => Count(player, piece) > 0)))
        .OrderBy(static row => row.quality);

    /// <summary>
    /// An empty text would make int.Parse throw, which is why Treasures tests the length before it
    /// calls this.
    /// </summary>
    static IEnumerable<int> Pieces(XmlItemTreasure treasure) => treasure.fragment_id.Split(',').Select(int.Parse);

    static long Count(Player player, int piece) => player.Count(ResourceType.TreasureFragmentBid, piece);

    /// <summary>
    /// Goes by the treasures open to the player, so an id from the client can't name a piece of any
    /// other.
    /// </summary>
    static XmlItemTreasureFragment Find(Player player, int piece) =>
        Treasures(player).SelectMany(Pieces).Contains(piece) ? player.World.Tables.Get<XmlItemTreasureFragment>(piece) : throw new Refusal("没有这种碎片");

    /// <summary>In percent.</summary>
    static double Chance(Player player, XmlItemTreasureFragment piece) =>
        !player.Part<State>().HasWon ? 100 : piece.quality switch { <= 2 => 70, 3 => 50, 4 => 25, 5 => 10, 6 => 4, 7 => 1.5, _ => 0.5 };

    /// <summary>
    /// The first match counts: 100, 70 and 50 share the top words, 25, 10 and 4 have their own, and
    /// 1.5 and 0.5 share the last.
    /// </summary>
    static string Describe(double chance) => chance switch { >= 50 => "极高概率", >= 25 => "高概率", >= 10 => "一般概率", >= 2 => "低概率", _ => "极低概率" };

    /// <returns>The piece, or 0 when it stayed where it was.</returns>
    static int Win(Player player, XmlItemTreasureFragment piece)
    {
        // The roll is at least 0 and below 100, so a chance of 100 can't fail, and one of 25
        // succeeds on rolls below 25.
        if (player.World.Random.NextDouble() * 100 >= Chance(player, piece))
            return 0;
        // Set after the roll, because Chance reads it. Any piece will do; from then on quality
        // decides.
        player.Part<State>().HasWon = true;
        player.Add(ResourceType.TreasureFragmentBid, piece.id, 1);
        return piece.id;
    }
}
