namespace Sixfold.LocalServer.Features;

/// <summary>A fair beside the road: a few things a day, one at a time, for gold or as gifts to the strong.</summary>
[Needs("ShopSale")]
static class NightFair
{
    const int EachDay = 8;
    const int Seconds = 3600;
    const int Sale = 1;
    const int Gift = 3;

    public sealed class State : DailyState
    {
        public int Left;
        public int Until;

        /// <summary>When the hour of the offer before was over, or its day, whether or not somebody saw it.</summary>
        public int Changed;
        public GuaJiShopValue Offer = new();

        protected override void BeginDay() => (Left, Until) = (EachDay, 0);
    }

    [Answers(42, 7)]
    static object Open(Player player)
    {
        var state = player.Part<State>();
        if (state.Left > 0 && player.World.Until(state.Until, Seconds) == 0)
        {
            if (state.Offer.id > 0)
                state.Changed = Math.Max(state.Until, player.World.Last("0:00"));
            Draw(player, state);
        }

        return Show(player, state);
    }

    [Answers(42, 8)]
    static object Answer(Player player, int stype)
    {
        var state = player.Part<State>();
        if (state.Left < 1 || player.World.Until(state.Until, Seconds) == 0)
            throw new Refusal("这一摊已经收了");
        player.World.CheckSeen(state.Changed);
        if (stype == 1)
            Take(player, state.Offer);
        state.Left--;
        if (state.Left > 0)
            Draw(player, state);
        return Show(player, state);
    }

    static void Take(Player player, GuaJiShopValue offer)
    {
        if (offer.isCoinBuy)
            player.Pay(MajorType.Gold, offer.Price);
        else if (player.User.battle_num < offer.gold)
            throw new Refusal("战斗力不足，请先提升战斗力");
        player.Add(offer.bid, offer.id, offer.num);
    }

    /// <summary>Clients ask again as soon as the time is over, so there always is some.</summary>
    static object Show(Player player, State state) => new
    {
        shopList = state.Offer,
        ctime = Math.Max(1, state.Left > 0 ? player.World.Until(state.Until, Seconds) : player.World.UntilEndOf(player.World.Today)),
        fnum = state.Left,
        max = EachDay,
    };

    static void Draw(Player player, State state)
    {
        var world = player.World;
        var goods = world.Pick([.. world.Tables.List("fair").Where(one => one.IsOfUseTo(player))], static one => (double)one.Attribute("weight")!);
        var (thing, price) = (Goods.Read((string)goods.Attribute("what")!).Single(), (int?)goods.Attribute("price") ?? 0);
        var power = (long)(Power.AtItsBest(player) * (0.9 + world.Random.NextDouble() * 0.3));
        state.Until = world.Now + Seconds;
        state.Offer = new GuaJiShopValue
        {
            bid = thing.bid, ctype = thing.ctype, id = thing.id, num = (int)thing.num,
            gold = price > 0 ? price : power, discount = price > 0 ? world.Random.Next(5, 9) * 100 : 0, choosetype = price > 0 ? Sale : Gift,
        };
    }
}
