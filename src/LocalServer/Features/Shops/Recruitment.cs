namespace Sixfold.LocalServer.Features;

/// <summary>Heroes by chance: for recruit coins, or for gold with a good one guaranteed in every ten.</summary>
static class Recruitment
{
    const int Ordinary = 3101;
    const int Golden = 3102;
    const int Coin = 12082;
    const int GoldenCoin = 12130;
    const int GoldPrice = 280;
    const int OrdinaryWait = 600;
    const int GoldenWait = 172_800;
    const int GoodQuality = 5;
    const int Guaranteed = 10;

    /// <summary>By how much each quality is rarer than the one below.</summary>
    const int Rarer = 3;

    public sealed class State
    {
        public int NextFreeOrdinary;
        public int NextFreeGolden;
        public int SinceGood;
    }

    [Answers(22, 1)]
    static object List(Player player)
    {
        var state = player.Part<State>();
        var coins = player.Count(ResourceType.DirectBid, Coin);
        return new
        {
            shopList = new object[]
            {
                new { shopid = Ordinary, downtime = player.World.Until(state.NextFreeOrdinary, OrdinaryWait), cur_num = coins, gold_cost = 1, gold_cost_ten = 10, dis = 0, has = 0, next_count = 0 },
                new { shopid = Golden, downtime = player.World.Until(state.NextFreeGolden, GoldenWait), cur_num = coins, gold_cost = GoldPrice, gold_cost_ten = GoldPrice * 9, dis = 0, has = 0, next_count = Guaranteed - 1 - state.SinceGood },
            },
        };
    }

    [Answers(22, 2)]
    static object Recruit(Player player, int shopid, int buy_proc = 1)
    {
        if (shopid is not (Ordinary or Golden) || buy_proc is not (1 or 10))
            throw new Refusal("数量不正确");
        Pay(player, shopid, buy_proc);
        var heroes = Enumerable.Range(0, buy_proc).Select(_ => Draw(player, shopid == Golden)).ToList();
        foreach (var hero in heroes)
            player.Add(ResourceType.HeroBid, hero, 1);
        return new { heroinfo = heroes };
    }

    static void Pay(Player player, int shopid, int count)
    {
        var state = player.Part<State>();
        var now = player.World.Now;
        if (shopid == Ordinary && count == 1 && player.World.Until(state.NextFreeOrdinary, OrdinaryWait) == 0)
            state.NextFreeOrdinary = now + OrdinaryWait;
        else if (shopid == Golden && count == 1 && player.World.Until(state.NextFreeGolden, GoldenWait) == 0)
            state.NextFreeGolden = now + GoldenWait;
        else if (shopid == Ordinary)
            player.Pay(ResourceType.DirectBid, Coin, count);
        else if (count == 1 && player.Count(ResourceType.DirectBid, GoldenCoin) > 0)
            player.Pay(ResourceType.DirectBid, GoldenCoin, 1);
        else
            player.Pay(MajorType.Gold, count == 1 ? GoldPrice : GoldPrice * 9);
    }

    static int Draw(Player player, bool isGolden)
    {
        var state = player.Part<State>();
        var isGood = isGolden && (state.SinceGood >= Guaranteed - 1 || player.World.Random.Next(Guaranteed * 2) == 0);
        if (isGolden)
            state.SinceGood = isGood ? 0 : state.SinceGood + 1;
        var heroes = player.World.Tables.All<XmlHero>().Where(hero => hero.piece_id > 0 && hero.quality >= GoodQuality == isGood).ToArray();
        return heroes.Length > 0 ? player.World.Pick(heroes, hero => Math.Pow(Rarer, -hero.quality)).id : throw new Refusal("暂无武将可招募");
    }
}
