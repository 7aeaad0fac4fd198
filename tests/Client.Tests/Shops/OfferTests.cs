/*
 * Checks what is sold for a while or under limits: offers after victories, event shops, stores and
 * the night fair. Each test gets its own ClientHost, which the constructor lets enter the game and
 * Dispose ends, so no test sees another's purchases. A test prepares the player with host.Do,
 * which runs on the server's side, and then either taps what is shown or sends a numbered request
 * with host.Ask and reads the answer. After a tap the answer takes time, so the tests wait with
 * Run or RunUntil before they look.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Single things that are offered for a while.</summary>
public sealed class OfferTests : IDisposable
{
    readonly ClientHost host = new();

    public OfferTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static UserValue User => GlobalModel.GetUser();

    [Fact]
    public void AVictoryMayBringAnOfferThatWaitsBesideTheStages()
    {
        host.OpenModule(ModuleName.LockDemonTower);
        host.Run(1);
        var icon = host.Find("Modules/LockDemonTower/LimitShopGoods").Get<UILimitShopGoods>()!;
        // One victory need not bring an offer, so up to 100 are counted, and the icon asks after
        // each. The loop ends as soon as the popup opens; if none comes, the assertion below
        // fails.
        for (var round = 0; round < 100 && !LimitShopPopup.IsOpen; round++)
        {
            host.Do(static player => Deeds.Count(player, "tower"));
            icon.Ask();
            host.Run(0.1f);
        }

        host.Run(1);
        Assert.True(LockDemonTowerModel.isShowingLimitShopGoods);
        host.Tap("LimitShopPopup(Clone)/Button/Cancel");
        // Whoever comes back is asked again, as its icon was gone meanwhile.
        host.OpenModule(ModuleName.Shop);
        host.Run(1);
        host.OpenModule(ModuleName.LockDemonTower);
        host.Run(1);
        host.Tap("LimitShopPopup(Clone)/Button/Cancel");
        host.Run(1);
        // The module has been opened anew, so the icon found at the start is no longer the one on
        // the screen and has to be looked up again.
        icon = host.Find("Modules/LockDemonTower/LimitShopGoods").Get<UILimitShopGoods>()!;
        host.Tap(icon.Object.Find("Button/Goods")!);
        host.Run(1);
        var gold = User.gold;
        host.Tap("LimitShopPopup(Clone)/Button/Confirm");
        // The payment is awaited first and the closing after it, since the icon can only be judged
        // once both are through.
        host.RunUntil(() => User.gold < gold);
        host.RunUntil(() => !LimitShopPopup.IsOpen);
        // Negating the "or" demands both: the button is hidden and the model no longer says that
        // an offer is showing.
        Assert.False(icon.Object.Find("Button")!.Active || LockDemonTowerModel.isShowingLimitShopGoods);
    }

    [Fact]
    public void WhatWasBoughtIsNamed()
    {
        // Goes through the whole table, so a row whose goods have no name fails here. Each alert
        // is confirmed before the next one is shown, so that Find meets the right one.
        Assert.All(XmlModel.GetAll<XmlBoughtLimit>(), offer =>
        {
            GoodsAlert.Show(ResourceValue.Parse(offer.type)!.ToValueByBID());
            host.Run(0.5f);
            Assert.NotEmpty(host.Find("GoodsAlert(Clone)/Alert/GoodsInfo/Name").Get<Label>()!.Text);
            host.Tap("GoodsAlert(Clone)/Alert/Confirm");
        });
    }

    [Fact]
    public void TheGroceryStaysWhereOneHasBought()
    {
        host.Do(static player => player.Add(MajorType.Gold, 10_000));
        var page = host.OpenEvent(29, ModuleName.SundriesShop);
        var window = page.Find("ScrollView")!;
        // The list is scrolled before its place is noted; at the very top, a list that jumps back
        // to its start would go unnoticed.
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        var (place, gold) = (window.Position, User.gold);
        ModelManager.GetModel<SundriesShopModel>().DoBuyShopGoods(page.Rows<SundriesShopItemValue>()[0].Data.id, 1);
        host.RunUntil(() => User.gold < gold);
        host.Run(1);
        Assert.Equal(place, window.Position);
        // An unchanged place would also be found if the list had never been refreshed. A row with
        // hnum below pnum shows that the purchase has reached the rows.
        Assert.Contains(page.Rows<SundriesShopItemValue>(), static row => row.Data.hnum < row.Data.pnum);
    }

    [Fact]
    public void AnOfferIsOverWhenItsCostumeHangsInTheWardrobe()
    {
        const int elite = 2;
        host.Do(static player =>
        {
            // Takes the first offer of this kind that begins with a costume the player lacks. With
            // one that he has, the offer would be over before the first request.
            var row = player.World.Tables.All<XmlBoughtLimit>().First(row => row.relate_to == elite && ResourceValue.ParseAll(row.type)[0].bid == ResourceType.DressBid && Costumes.IsNew(player, row.type));
            // The offer is put straight into the player's state, without a victory, and runs for
            // 900 seconds. The test moves no clock, so it can't simply run out.
            player.Part<VictoryOffers.State>().Offers[elite] = new VictoryOffers.Offer { Goods = row.id, Until = player.World.Now + 900 };
            player.Add(MajorType.Gold, 10_000);
        });
        Assert.True(host.Ask(22, 9, new ASObject { ["type"] = elite }).Int("buyid") > 0);
        // The costume comes by another way than buying the offer. Request 9 saw the offer alive
        // just before, so what makes request 10 throw is the costume.
        host.Do(static player => player.Add(player.World.Tables.Get<XmlBoughtLimit>(player.Part<VictoryOffers.State>().Offers[elite].Goods).type));
        Assert.Throws<InvalidOperationException>(() => host.Ask(22, 10, new ASObject { ["type"] = elite }));
    }

    /// <summary>However often its shop comes back.</summary>
    [Theory]
    [InlineData(29, 5001, 31, "商品已下架")]
    [InlineData(100, 5004, 43, "剩余次数不足")]
    public void NobodyBuysACostumeThatHeHas(int shop, int costume, int buy, string refusal)
    {
        const int id = 7;
        const int exchange = 4;
        // Level, gold and goods for the exchange are handed out beforehand, so that the costume is
        // what the purchase fails on.
        host.Do(player =>
        {
            player.User.level = 60;
            player.User.gold = 1000;
            player.Add("6,12501,200|6,12502,200|6,12503,200");
            player.Add(ResourceType.DressBid, costume, 1);
            // The shop is called only if the calendar doesn't hold it already.
            if (Calendar.Find(player.World, shop) is null)
                Calendar.Call(player.World, shop);
        });
        var refused = Assert.Throws<InvalidOperationException>(() => host.Ask(24, buy, new ASObject { ["id"] = id, ["num"] = 1, ["type"] = exchange }));
        // Another refusal could throw the same type of exception, so its text is compared too.
        Assert.Contains(refusal, refused.Message);
    }

    [Theory]
    [InlineData(59, false)]
    [InlineData(60, true)]
    public void StoresOfferOnlyWhatThereIsAUseFor(int level, bool isOffered)
    {
        const int awakeningCrystal = 12110;
        host.Do(player => (player.User.level, player.User.gold) = (level, 100_000));
        // The query is lazy: requests go out only while Any below reads them. At level 60 it stops
        // at the first crystal; at level 59 all 100 rounds run, which is what makes its absence
        // telling.
        var offered = Enumerable.Range(0, 100).SelectMany(_ =>
        {
            host.Ask(22, 7, []);
            return ObjectHelper.Get<List<OfferedGoods>>(host.Ask(22, 5, [])["shopList"]);
        });
        Assert.Equal(isOffered, offered.Any(static goods => goods.id == awakeningCrystal));
    }

    /// <summary>Stones for the next life are offered after both kinds of victories, and of use from level 20 on.</summary>
    [Fact]
    public void AFirstVictoryByNightOffersWhatABeginnerCanUse()
    {
        var offered = new HashSet<int>();
        for (var round = 0; round < 200; round++)
        {
            host.Do(static player =>
            {
                player.User.level = 16;
                // The last round's offer is removed, so that each victory starts without one.
                player.Part<VictoryOffers.State>().Offers.Clear();
                Deeds.Count(player, "elite");
            });
            offered.Add(host.Ask(22, 9, new ASObject { ["type"] = 2 }).Int("buyid"));
        }

        // A buyid of 0 means that the victory brought no offer, so it is no id to look up in the
        // table.
        offered.Remove(0);
        // The set keeps each id once, so however many of the 200 victories brought something, just
        // this one offer may remain at level 16.
        Assert.Equal(["6,12023,4"], offered.Select(static id => XmlModel.Get<XmlBoughtLimit>(id)!.type));
    }

    [Fact]
    public void TheFairGoesOnToItsNextStallAndIsOverAtLast()
    {
        var fair = ModelManager.GetModel<NightFairModel>();
        fair.DoOpen();
        host.RunUntil(() => fair.Time == 8);
        NightFairPopup.Show();
        host.Run(1);
        // Time falls from 8 to 0, one step for each of the eight cancels. Waiting for the exact
        // number makes sure that no stall is skipped and that each tap meets the next one.
        for (var left = 7; left >= 0; left--)
        {
            host.Tap("NightFairPopup(Clone)/btnCancel");
            host.RunUntil(() => fair.Time == left);
            host.Run(0.7f);
        }

        Assert.Null(host.Root.Find("NightFairPopup(Clone)"));
        // A day later the fair begins again at 8 by itself, without another DoOpen.
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => fair.Time == 8);
    }

    /// <summary>He means what he has seen, which was another thing at another price. Who comes back later has seen the new one.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    public void WhoTouchesTheFairAsItsHourEndsBuysNothingElse(int hours, int sold)
    {
        int Left() => host.Ask(42, 7, []).Int("fnum");
        void Refuse() => host.Ask(42, 8, new ASObject { ["stype"] = 0 });
        var left = Left();
        host.Clock.Advance(TimeSpan.FromHours(hours));
        // The end of an hour alone doesn't change the count.
        Assert.Equal(left, Left());
        if (sold == 0)
            Assert.Throws<InvalidOperationException>(Refuse);
        else
            Refuse();
        // With 8 left at first, one hour later the request throws and 8 remain; two hours later it
        // goes through and 7 remain.
        Assert.Equal(left - sold, Left());
        // Two seconds later the request goes through in both cases, which takes one more: 7 or 6
        // of those 8.
        host.Clock.Advance(TimeSpan.FromSeconds(2));
        Refuse();
        Assert.Equal(left - sold - 1, Left());
    }

    [Fact]
    public void TheFairTellsToTheLastPointWhatPowerAGiftWants()
    {
        // Single fails if the samples don't hold exactly one with this form.
        Sample.Of("Popup/NightFairPopup").Single(static sample => sample.Form == "gift").Show(host);
        host.Run(0.2f);
        // The number has to appear with all its digits, not shortened. Contains leaves the text
        // around it free.
        Assert.Contains("160000", host.Find("NightFairPopup(Clone)/FightNum").Get<Label>()!.Text);
    }

    /// <summary>The next stall takes the place of the one that was meant.</summary>
    [Theory]
    [InlineData("btnGet")]
    [InlineData("btnCancel")]
    public void WhoTouchesTwiceAtTheFairStillSeesTheNextStall(string button)
    {
        Sample.Of("Popup/NightFairPopup").Single(static sample => sample.Form == "sale").Show(host);
        host.Run(1);
        var left = ModelManager.GetModel<NightFairModel>().Time;
        host.Tap($"NightFairPopup(Clone)/{button}");
        // Short enough that the second touch, at the same position, comes while the first one is
        // still being carried out.
        host.Run(0.15f);
        host.TapAt(host.Stage.Input.Position);
        host.Run(1);
        // Two touches use up one stall, so Time is lower by exactly one.
        Assert.Equal(left - 1, ModelManager.GetModel<NightFairModel>().Time);
    }
}
