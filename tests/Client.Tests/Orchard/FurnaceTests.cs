/*
 * Checks the furnace's rules mostly by sending requests straight to the server, and taps a popup
 * only in the last test. Look reads the furnace's state, Burn lights or extends the fire, and
 * Later moves the world's clock, so hours of burning needn't be waited for. Balances are compared
 * before and after a request, and Refused expects the request to throw. Peaches, gold and items
 * are set up through host.Do before the request that needs them.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;
using Player = Sixfold.LocalServer.Player;

namespace Sixfold.Tests;

/// <summary>The furnace lives on peaches, and the orchard on what it makes.</summary>
public sealed class FurnaceTests : IDisposable
{
    const int Charcoal = 12169;
    const int GoodWord = 12168;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public FurnaceTests() => host.Enter();

    public void Dispose() => host.Dispose();

    long Count(int kind, int id)
    {
        var count = host.See(player => player.Count(kind, id));
        return count;
    }

    long Gold => Count(ResourceType.ResourceBid, MajorType.Gold);

    long Coins => Count(ResourceType.ResourceBid, MajorType.OrchardCoin);

    OpenFactoryWorkInfoValue Look() => ObjectHelper.Get<OpenFactoryWorkInfoValue>(host.Ask(30, 16, []));

    /// <summary>
    /// A start of 1 lights the furnace and 2 extends a fire that burns already. Type 2 pays for the
    /// time with one charcoal or, without any, with 500 gold.
    /// </summary>
    void Burn(int type, int start) => host.Ask(30, 18, new ASObject { ["type"] = type, ["start"] = start });

    void Later(double hours) => host.Server.World.Later(TimeSpan.FromHours(hours));

    /// <summary>
    /// Assert.Throws wants exactly this type, so an error of another kind, such as a
    /// NullReferenceException, doesn't pass as a refusal.
    /// </summary>
    static void Refused(Action action) => Assert.Throws<InvalidOperationException>(action);

    /// <summary>Its level falls once six peaches are gone, after forty minutes, and the fire is out after seven hours.</summary>
    [Fact]
    public void ItBurnsWhileNobodyLooks()
    {
        host.Do(static player => Furnace.Feed(player, 105));
        // Level 2 is reached with 100 peaches, so 105 leave 5 over.
        Assert.True(Look() is { lv: 2, exp: 5, ctime: 0, vgold: 0 });
        Burn(1, 1);
        Refused(() => Burn(1, 1));
        Later(30);
        // Nine peaches burn in an hour, 63 in seven, and 105 - 63 = 42 remain. Six are gone after
        // 40 minutes, which earn 35 gold an hour at level 2; the other 380 minutes earn 30. That
        // makes 12800 / 60, cut down to 213.
        Assert.True(Look() is { lv: 1, exp: 105 - 7 * 9, ctime: 0, vgold: (40 * 35 + 380 * 30) / 60 });
        Later(30);
        Assert.Equal(213, Look().vgold);
        // Without peaches it doesn't go out.
        Burn(1, 1);
        Later(7);
        // The 42 peaches last 4 hours and 40 minutes, yet gold comes for the whole seven hours: 7
        // * 30 = 210.
        Assert.True(Look() is { lv: 1, exp: 0, vgold: 213 + 210 });
    }

    [Fact]
    public void ItBurnsNoLongerThanTheRankAllows()
    {
        // Nothing burns yet, so there is nothing to extend.
        Refused(() => Burn(1, 2));
        Burn(1, 1);
        Burn(1, 2);
        // Twice seven hours, less up to five seconds that may pass between the requests.
        Assert.InRange(Look().ctime, 14 * 3600 - 5, 14 * 3600);
        Refused(() => Burn(1, 2));
        Later(4);
        Burn(1, 2);
        // Of fourteen hours four have passed, and seven are added: 14 - 4 + 7 = 17.
        Assert.InRange(Look().ctime, 17 * 3600 - 5, 17 * 3600);

        // Charcoal first, then gold; neither while some of it would be wasted.
        host.Do(static player => player.Add(ResourceType.DirectBid, Charcoal, 1));
        Refused(() => Burn(2, 2));
        Later(10);
        var gold = Gold;
        Burn(2, 2);
        Assert.Equal((0, gold), (Count(ResourceType.DirectBid, Charcoal), Gold));
        Later(10);
        Burn(2, 2);
        Assert.Equal(gold - 500, Gold);
        Later(10);
        // One less than the price. A refusal must leave the burning time alone too, so ctime is
        // compared with what it was before.
        host.Do(static player => player.User.gold = 499);
        var left = Look().ctime;
        Refused(() => Burn(2, 2));
        Assert.InRange(Look().ctime, left - 5, left);
    }

    [Fact]
    public void QuickBatchesCostMoreEachTimeUntilTheDayIsOver()
    {
        var vip = XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv)!;
        // The first batch costs 10 gold, the second 20, the third 30, up to the number that the
        // player's VIP level allows in a day.
        for (var batch = 1; batch <= vip.overwork_time; batch++)
        {
            var (coins, gold) = (Coins, Gold);
            // In this answer cold_time isn't a time but says how many times 60 coins were made.
            var times = host.Ask(30, 17, []).Int("cold_time");
            Assert.Equal((coins + times * 60, gold - 10 * batch), (Coins, Gold));
        }

        Refused(() => host.Ask(30, 17, []));
        Later(24);
        Assert.Equal(0, Look().daynum);
        host.Ask(30, 17, []);
    }

    [Fact]
    public void TheShopTakesThePriceThatItShows()
    {
        // The fair lowers prices at this hour, and the test needs goods with something saved on
        // them.
        host.WaitUntil("Sat 19:00");
        var model = ModelManager.GetModel<FactoryModel>();
        model.DoOpenFactoryShop();
        host.RunUntil(() => model.Shop is { distime: > 0 });
        var goods = model.FactoryStoreItemCollection!.Cast<FactoryShopValue>().First(static goods => goods is { price.id: MajorType.OrchardCoin, Saved: > 0 });
        var request = new ASObject { ["sid"] = goods.sid, ["oid"] = goods.oid };
        Assert.True(goods.Cost.num < goods.price.num);
        // One coin short of the lowered price must be refused. The single coin added next makes
        // the balance exact, which relies on the player starting with no orchard coins.
        host.Do(player => player.Add(MajorType.OrchardCoin, goods.Cost.num - 1));
        Refused(() => host.Ask(30, 21, request));
        host.Do(static player => player.Add(MajorType.OrchardCoin, 1));
        // Also at the very moment at which the fair ends.
        host.WaitUntil("Sat 22:00");
        var owned = Count(goods.give.bid, goods.give.id);
        host.Ask(30, 21, request);
        // A balance of exactly 0 shows that the lowered price was taken and not price.num,
        // although it is 22:00 by now.
        Assert.Equal((0, owned + goods.give.num), (Coins, Count(goods.give.bid, goods.give.id)));
        Refused(() => host.Ask(30, 21, request));
    }

    [Fact]
    public void AGoodWordIsBoughtOnlyWhileItHelps()
    {
        host.Do(static player =>
        {
            player.Add(ResourceType.DirectBid, GoodWord, 1);
            player.User.gold = 1500;
            Growers.Judge(player.World, player.Id, 70);
        });
        // The first request uses up the item and leaves the gold at 1500. The second finds no item
        // and costs 1000, and the third is refused with the last 500 untouched.
        host.Ask(30, 23, []);
        Assert.Equal((0, 1500), (Count(ResourceType.DirectBid, GoodWord), Gold));
        host.Ask(30, 23, []);
        Refused(() => host.Ask(30, 23, []));
        Assert.Equal(500, Gold);
    }

    /// <summary>What a harvest has done is shown to its end; when nothing is known of it, nobody has to wait.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAHarvestTheFurnaceRises(bool isAnswered)
    {
        var model = ModelManager.GetModel<FactoryModel>();
        model.DoOpenFactoryWork(0);
        host.RunUntil(() => model.OpenFactoryWorkInfoValue is not null);
        host.Do(player =>
        {
            // 100 of these peaches lift the furnace to level 2, the number that the label must
            // contain. The model was loaded before, so it still holds the old level.
            Furnace.Feed(player, 150);
            // Level 1 on the server is how the test brings about the case in which the popup
            // learns nothing.
            player.User.level = isAnswered ? player.User.level : 1;
        });
        FactoryLevelUpPopup.Show(null);
        host.Run(0.3f);
        if (isAnswered)
        {
            // With an answer, the first tap leaves the popup open and the level can be read; it
            // takes the second tap to close it. Without one, the tap below is the first and must
            // be enough.
            host.Tap("FactoryLevelUpPopup(Clone)/Confirm");
            host.Run(4);
            Assert.Contains("2", host.Find("FactoryLevelUpPopup(Clone)/Center/Level").Get<Label>()!.Text);
        }

        host.Tap("FactoryLevelUpPopup(Clone)/Confirm");
        host.Run(0.5f);
        Assert.False(FactoryLevelUpPopup.IsOpen);
    }
}
