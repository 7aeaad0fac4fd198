/*
 * Lets friends give each other endurance and claim what they were given. Giving notes the friend
 * in the giver's GivenTo and, if he is a player, puts a Gift into his state through Receive and
 * Keep. Claiming removes gifts, adds the points and counts towards the daily limit. Nearly all
 * access goes through Of, which fills the state on first use and clears lapsed gifts, and each
 * change of the gifts ends in ShowMark.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Friends send each other a little endurance, once a day.</summary>
static class Strength
{
    const int Points = 2;
    const int ClaimsEachDay = 15;
    const int DaysKept = 7;
    const int SecondsOfDay = 86_400;

    public sealed class State : DailyState
    {
        public bool IsBegun;

        /// <summary>Today.</summary>
        public List<int> GivenTo = [];
        public int Claimed;
        public int LastGift;
        public List<Gift> Gifts = [];

        /// <summary>
        /// Gifts stay over the day, and LastGift goes on counting, so that ids do not repeat.
        /// </summary>
        protected override void BeginDay() => (GivenTo, Claimed) = ([], 0);
    }

    public sealed class Gift
    {
        public int Id;
        public int From;
        public int Time;
    }

    static State Of(Player player)
    {
        var state = player.Part<State>();
        if (!state.IsBegun)
        {
            state.IsBegun = true;
            // Starting friends seem to have given already, spread over three days: the first now,
            // the second 86,400 seconds ago, the third 172,800, the fourth now again.
            foreach (var (index, friend) in Friends.Of(player).Friends.Index())
                Keep(player, state, friend, player.World.Now - index % 3 * SecondsOfDay);
        }

        // ShowMark does the removing; asking first avoids sending a mark when nothing has lapsed.
        if (state.Gifts.Exists(gift => IsLapsed(player, gift)))
            ShowMark(player);
        return state;
    }

    /// <summary>
    /// A gift of exactly 604,800 seconds still stands; one second more and it is gone.
    /// </summary>
    static bool IsLapsed(Player player, Gift gift) => player.World.Now - gift.Time > DaysKept * SecondsOfDay;

    /// <summary>
    /// Called for what Of does on the way, the filling and the clearing.
    /// </summary>
    public static void Begin(Player player) => Of(player);

    public static bool CanGive(Player player, int friend) => !Of(player).GivenTo.Contains(friend);

    /// <summary>Somebody's gift, to be claimed within a week.</summary>
    public static void Receive(Player player, int from) => Keep(player, Of(player), from, player.World.Now);

    [Answers(13, 2)]
    static object Give(Player player, int send_uid)
    {
        if (!Friends.IsFriend(player, send_uid))
            throw new Refusal("他不在你的好友列表中");
        if (!CanGive(player, send_uid))
            throw new Refusal("今天已经赠送过了");
        GiveTo(player, send_uid);
        return new { msg = "耐力已送出" };
    }

    [Answers(13, 12)]
    static object GiveToAll(Player player)
    {
        // The list must be fixed before giving: GiveTo changes what CanGive answers, and the count
        // is needed for the message.
        var left = Friends.Of(player).Friends.Where(friend => CanGive(player, friend)).ToList();
        if (left.Count == 0)
            throw new Refusal(Friends.Of(player).Friends.Count == 0 ? "还没有好友，先去认识几位吧" : "今天都赠送过了");
        foreach (var friend in left)
            GiveTo(player, friend);
        return new { msg = $"已向{left.Count}位好友送出耐力" };
    }

    [Answers(13, 7)]
    static object List(Player player)
    {
        var state = Of(player);
        // AsEnumerable picks the Reverse that leaves the list itself untouched, since ClaimAll
        // takes from its front.
        return new { proc = ClaimsEachDay - state.Claimed, listvo = state.Gifts.AsEnumerable().Reverse().Select(gift => Describe(player.World, gift)).OfType<FriendEnduraceValue>() };
    }

    [Answers(13, 8)]
    static void Claim(Player player, int tid)
    {
        var state = Of(player);
        var gift = state.Gifts.Find(gift => gift.Id == tid) ?? throw new Refusal("这份耐力已经领过了");
        if (state.Claimed >= ClaimsEachDay)
            throw new Refusal("今日领取次数已用完");
        Claim(player, state, [gift]);
    }

    [Answers(13, 9)]
    static object ClaimAll(Player player)
    {
        var state = Of(player);
        if (state.Gifts.Count == 0)
            throw new Refusal("还没有可以领取的耐力");
        if (state.Claimed >= ClaimsEachDay)
            throw new Refusal("今日领取次数已用完");
        // The oldest ones first, since they are the next to go.
        var gifts = state.Gifts.Take(ClaimsEachDay - state.Claimed).ToList();
        // With 12 claimed and 5 gifts waiting, 3 are taken for 6 points, and 2 remain for another
        // day.
        Claim(player, state, gifts);
        return new { msg = $"领取了{gifts.Count * Points}点耐力" };
    }

    /// <summary>
    /// Callers must keep to the daily limit, as nothing checks it here. Gifts are matched by
    /// reference, so they have to come from state.Gifts, in a list of their own.
    /// </summary>
    static void Claim(Player player, State state, List<Gift> gifts)
    {
        state.Claimed += gifts.Count;
        state.Gifts.RemoveAll(gifts.Contains);
        player.Add(MajorType.Endurace, gifts.Count * Points);
        ShowMark(player, state);
    }

    static void GiveTo(Player player, int friend)
    {
        Of(player).GivenTo.Add(friend);
        if (player.World.Find(friend) is { } other)
            Receive(other, player.Id);
    }

    static void Keep(Player player, State state, int from, int time)
    {
        state.Gifts.Add(new Gift { Id = ++state.LastGift, From = from, Time = time });
        ShowMark(player, state);
    }

    [AtEntry]
    static void ShowMark(Player player)
    {
        // Reads the part directly, because Of calls this method and would come back here.
        var state = player.Part<State>();
        state.Gifts.RemoveAll(gift => IsLapsed(player, gift));
        ShowMark(player, state);
    }

    /// <summary>
    /// Shows what can still be claimed today: 5 gifts with 13 claimed make 2.
    /// </summary>
    static void ShowMark(Player player, State state) => player.Mark(Marks.FriendGifts, Math.Min(state.Gifts.Count, ClaimsEachDay - state.Claimed));

    /// <summary>
    /// Null when the giver is not found, which List leaves out. The status is full days since the
    /// gift: 90,000 seconds give 1.
    /// </summary>
    static FriendEnduraceValue? Describe(World world, Gift gift) => Town.Find(world, gift.From) is not { } giver ? null : new FriendEnduraceValue
    {
        tid = gift.Id,
        send_uid = giver.Id,
        nickname = giver.Name,
        level = giver.Level,
        btscore = giver.Power,
        status = Math.Max(0, world.Now - gift.Time) / SecondsOfDay,
        huid = giver.Badge,
        family_name = giver.Guild,
        vip_lv = giver.Vip,
        image = giver.Hero,
    };
}
