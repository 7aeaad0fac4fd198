/*
 * Gives a daily gift by the player's VIP level and sells weekly packs for the levels up to it.
 * Claim guards the gift with a flag in Today, Buy counts packs by level in Week, and BeginDay and
 * BeginWeek reset them. List and Buy read contents and price through the same helpers, so what is
 * shown is also what is charged and handed out.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A gift a day by the VIP level, and a pack for each level at half its price, once a week.</summary>
static class VipWelfare
{
    const int Event = 19;
    const int AWeek = 1;

    public sealed class Today : DailyState
    {
        public bool IsClaimed;

        protected override void BeginDay() => IsClaimed = false;
    }

    public sealed class Week : WeeklyState
    {
        /// <summary>By level.</summary>
        public SortedDictionary<int, int> Bought = [];

        protected override void BeginWeek() => Bought = [];
    }

    /// <summary>
    /// The client gets 2 once the gift is claimed and 1 before, even below VIP level 1, where Claim
    /// refuses.
    /// </summary>
    [Answers(25, 15)]
    static object Show(Player player) => new { cold_time = player.Part<Today>().IsClaimed ? 2 : 1 };

    [Answers(25, 16)]
    static void Claim(Player player)
    {
        var today = player.Part<Today>();
        if (player.User.vip_lv < 1)
            throw new Refusal("成为VIP玩家可每日领取福利哦！");
        if (today.IsClaimed)
            throw new Refusal("奖励已领取");
        today.IsClaimed = true;
        player.Add(player.Vip.VIP_gift);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Waiting(Player player, EventRun run) => player.User.vip_lv > 0 && !player.Part<Today>().IsClaimed ? [player.Vip.VIP_gift] : [];

    [Answers(25, 20)]
    static object List(Player player)
    {
        var bought = player.Part<Week>().Bought;
        return new
        {
            listInfo = player.World.Tables.All<XmlVip>().Where(static row => row.vip_level > 0).Select(row => new
            {
                id = row.vip_level, gold = PriceOf(row), oldgold = ValueOf(row), pnum = AWeek, hnum = AWeek - bought.GetValueOrDefault(row.vip_level), list = Contents(row),
            }),
        };
    }

    [Answers(25, 21)]
    static void Buy(Player player, int id, int num)
    {
        var bought = player.Part<Week>().Bought;
        // Keeps out level 0 and levels above the player's own before the row is looked up.
        if (id < 1 || id > player.User.vip_lv)
            throw new Refusal("请将VIP特权提升后再来哦!");
        // The bound is what is left of the week: with AWeek at 1, a num of 1 passes once and then
        // nothing does.
        if (num < 1 || num > AWeek - bought.GetValueOrDefault(id))
            throw new Refusal("本周已购买");
        var row = player.World.Tables.Get<XmlVip>(id);
        // Payment comes before the count and the goods, so an exception here leaves both as they
        // were.
        player.Pay(MajorType.Gold, (long)PriceOf(row) * num);
        bought[id] = bought.GetValueOrDefault(id) + num;
        player.Add(Contents(row), num);
    }

    /// <summary>
    /// Takes the first three columns of each row; the fourth, which ValueOf reads from the first
    /// row, is no part of the goods.
    /// </summary>
    static IEnumerable<ResourceValue> Contents(XmlVip row) =>
        TableText.Rows(row.vip_weekbuy).Select(static part => new ResourceValue { bid = (int)part[0], id = (int)part[1], num = (long)part[2] });

    /// <summary>What the pack is worth stands behind its first thing.</summary>
    static int ValueOf(XmlVip row) => (int)TableText.Rows(row.vip_weekbuy)[0][3];

    /// <summary>
    /// Whole division rounds down: a worth of 199 costs 99.
    /// </summary>
    static int PriceOf(XmlVip row) => ValueOf(row) / 2;
}
