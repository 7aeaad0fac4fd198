/*
 * Sells rows of XmlItemShop for gold and counts what was bought of each in a State that BeginDay
 * clears. The count decides both how many Left still allows and, through PriceOf, what the next
 * ones cost. Rows from FirstPack to LastPack are neither listed nor sold here.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The shop's goods for gold. Some grow dearer with each purchase of a day, some are limited.</summary>
static class ItemShop
{
    const int FirstPack = 3301;
    const int LastPack = 3326;
    const int MostAtOnce = 999;

    public sealed class State : DailyState
    {
        public Dictionary<int, int> Bought = [];

        protected override void BeginDay() => Bought = [];
    }

    [Answers(22, 3)]
    static object List(Player player) => new
    {
        shopList = player.World.Tables.All<XmlItemShop>()
            .Where(row => row.id is < FirstPack or > LastPack)
            .Select(row => new { shopid = row.id, bproc = Left(player, row), proc_count = BoughtToday(player).GetValueOrDefault(row.id) }),
    };

    [Answers(22, 4)]
    static void Buy(Player player, int shopid, int num = 1)
    {
        var row = player.World.Tables.Get<XmlItemShop>(shopid);
        if (num is < 1 or > MostAtOnce || row.id is >= FirstPack and <= LastPack)
            throw new Refusal("数量不正确");
        if (player.User.level < row.open_lv)
            throw new Refusal("等级不足");
        if (player.User.vip_lv < row.limit_vip)
            throw new Refusal("VIP等级不足");
        // A limit of 5 with 3 bought leaves 2. Rows without a limit get MostAtOnce, which bounds
        // one purchase and not the day.
        if (num > Left(player, row))
            throw new Refusal("今日购买次数已用完");

        var bought = BoughtToday(player);
        // The price depends on the count before this purchase: for 2 more after 3, PriceOf gets 3
        // and 2, and then 5 is stored.
        var before = bought.GetValueOrDefault(row.id);
        player.Pay(MajorType.Gold, row.PriceOf(before, num));
        bought[row.id] = before + num;
        // Of a pack, goods_show is only the wrapping.
        player.Add(row.vip_show.Length > 0 ? row.vip_show : row.goods_show, num);
    }

    /// <summary>None of what only higher VIP levels may buy.</summary>
    static int Left(Player player, XmlItemShop row) => player.User.vip_lv < row.limit_vip ? 0
        : row.times_limit_every > 0 ? Math.Max(row.times_limit_every - BoughtToday(player).GetValueOrDefault(row.id), 0) : MostAtOnce;

    /// <summary>
    /// Hands out the State's own dictionary, so what Buy writes into it is kept.
    /// </summary>
    static Dictionary<int, int> BoughtToday(Player player) => player.Part<State>().Bought;
}
