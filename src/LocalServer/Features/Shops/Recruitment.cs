namespace Sixfold.LocalServer.Features;

/// <summary>Heroes by chance: for recruit coins, or for gold with a good one guaranteed in every ten.</summary>
static class Recruitment
{
    const int Golden = 3102;
    const int Coin = 12082;
    const int GoodQuality = 5;

    /// <summary>Whoever comes for gold, and the very first one, is somebody to be glad about.</summary>
    const int GladQuality = 3;

    /// <summary>By how much each quality is rarer than the one below.</summary>
    const int Rarer = 3;

    /// <summary>Seconds before the time: a client's clock may be a little fast, and who was promised a free hero doesn't pay for him.</summary>
    const int Early = 5;

    public sealed class State
    {
        public int NextFreeOrdinary;
        public int NextFreeGolden;
        public int SinceGood;
    }

    [Answers(22, 1)]
    static object List(Player player)
    {
        var coins = player.Count(ResourceType.DirectBid, Coin);
        return new
        {
            shopList = player.World.Tables.All<XmlHerosShop>().Select(row => new
            {
                shopid = row.id, downtime = UntilFree(player, row), cur_num = coins, row.gold_cost, row.gold_cost_ten, dis = 0, has = 0,
                next_count = row.special_times > 0 ? row.special_times - 1 - player.Part<State>().SinceGood : 0,
            }),
        };
    }

    [Answers(22, 2)]
    static object Recruit(Player player, int shopid, int buy_proc = 1)
    {
        if (player.World.Tables.Find<XmlHerosShop>(shopid) is not { } row || buy_proc is not (1 or 10))
            throw new Refusal("数量不正确");
        var least = row.special_times > 0 || (buy_proc == 1 && player.Part<State>() is { NextFreeOrdinary: 0, NextFreeGolden: 0 }) ? GladQuality : 0;
        Pay(player, row, buy_proc);
        var heroes = Enumerable.Range(0, buy_proc).Select(_ => Draw(player, row, least)).ToList();
        foreach (var hero in heroes)
            player.Add(ResourceType.HeroBid, hero, 1);
        if (row.Gift(buy_proc) is { } gift)
            player.Add(gift.bid, gift.id, gift.num);
        return new { heroinfo = heroes };
    }

    static int UntilFree(Player player, XmlHerosShop row) =>
        player.World.Until(row.id == Golden ? player.Part<State>().NextFreeGolden : player.Part<State>().NextFreeOrdinary, row.free_time_cd);

    static void Pay(Player player, XmlHerosShop row, int count)
    {
        if (count == 1 && UntilFree(player, row) <= Early)
        {
            var next = player.World.Now + row.free_time_cd;
            if (row.id == Golden)
                player.Part<State>().NextFreeGolden = next;
            else
                player.Part<State>().NextFreeOrdinary = next;
            return;
        }

        // What stands in for gold is good for one hero only.
        var item = Goods.Read(row.cost_item).Single();
        if (row.gold_cost == 0 || (count == 1 && player.Count(item.bid, item.id) >= item.num))
            player.Pay(item.bid, item.id, item.num * count);
        else
            player.Pay(MajorType.Gold, count == 1 ? row.gold_cost : row.gold_cost_ten);
    }

    static int Draw(Player player, XmlHerosShop row, int least)
    {
        var state = player.Part<State>();
        var isGood = row.special_times > 0 && (state.SinceGood >= row.special_times - 1 || player.World.Random.Next(row.special_times * 2) == 0);
        if (row.special_times > 0)
            state.SinceGood = isGood ? 0 : state.SinceGood + 1;
        var heroes = player.World.Tables.All<XmlHero>().Where(hero => hero.piece_id > 0 && hero.quality >= least && hero.quality >= GoodQuality == isGood).ToArray();
        return heroes.Length > 0 ? player.World.Pick(heroes, hero => Math.Pow(Rarer, -hero.quality)).id : throw new Refusal("暂无武将可招募");
    }
}
