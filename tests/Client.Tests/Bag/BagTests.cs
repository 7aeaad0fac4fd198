/*
 * Drives the bag of a prepared player through taps and checks the result in the client's
 * GlobalModel, in the labels and in the lists. Things are given or changed on the server with
 * host.Do; the tests then wait until the client's model has heard of it before they act. Give,
 * Open, Use and Tap each include the waiting their step needs, so they can be called one after
 * another. Open must come before Use and Tap, which look below Modules/Bag.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What players do in the bag, by taps.</summary>
public sealed class BagTests : IDisposable
{
    const int purse = 12011;
    const int gift = 12304;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    readonly GlobalModel player;

    public BagTests()
    {
        host.Enter("墨白");
        player = ModelManager.GetModel<GlobalModel>();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The tab has to be set before the module opens. The run afterwards lets the screen settle
    /// before paths are looked up or places compared.
    /// </summary>
    void Open(int tab = 0)
    {
        BagModel.DefaultOpen = tab;
        host.OpenModule(ModuleName.Bag);
        host.Run(1.5f);
    }

    /// <summary>
    /// Goods are written as kind, number and count, with kind 6 for the things of this bag. The
    /// wait is for the client's model, since the server changes first.
    /// </summary>
    void Give(int item, int count)
    {
        host.Do(player => player.Add($"6,{item},{count}"));
        host.WaitFor(() => player.GetDirectByID(item)?.num >= count);
    }

    /// <summary>
    /// Asks the controller directly, so the row need not be scrolled into view. The player must own
    /// the item, or there is nothing to hand over.
    /// </summary>
    void Use(int item)
    {
        host.Find("Modules/Bag").Get<BagController>()!.UseDirect(player.GetDirectByID(item)!);
        host.Run(0.5f);
    }

    void Tap(string path)
    {
        host.Tap("Modules/Bag/" + path);
        host.Run(0.4f);
    }

    [Fact]
    public void WhoComesBackFromATreasureMapFindsTheListWhereHeLeftIt()
    {
        const int map = 12403;
        Give(map, 2);
        Open();
        host.Find("Modules/Bag/ListPanel").Get<ScrollView>()!.ScrollBy(new Vector2(0, 500));
        // The place is read after the list has come to rest, so that it can be compared exactly
        // after the return.
        host.Run(0.3f);
        var place = host.Find("Modules/Bag/ListPanel").Position;
        Use(map);
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.TreasureMap);
        host.Run(1);
        host.Tap("Modules/TreasureMap/Center/Quit");
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Bag);
        host.Run(0.5f);
        Assert.Equal(place, host.Find("Modules/Bag/ListPanel").Position);
    }

    [Fact]
    public void SeveralAreUsedAtOnceAndAGiftIsWhatWasChosen()
    {
        Give(purse, 60);
        Give(gift, 3);
        Open();
        var (owned, silver) = (player.GetDirectByID(purse)!.num, player.User.silver);
        Use(purse);
        Tap("BagUseWindow(Clone)/Form/Increase10");
        Tap("BagUseWindow(Clone)/Form/Reduce10");
        Tap("BagUseWindow(Clone)/Confirm");
        host.RunUntil(() => player.User.silver > silver);
        // Forty purses are gone for 400 000 silver, 10 000 apiece. The silver is waited for first
        // because the use is answered by the server.
        Assert.Equal((owned - 40, silver + 400_000), (player.GetDirectByID(purse)!.num, player.User.silver));

        Use(gift);
        const string window = "BagSelectRewardWindow(Clone)/Background/";
        // Batch mode and AddMore let one confirmation use up all three gifts; the wait below ends
        // only when none is left.
        Tap(window + "Bottom/Batch/Switch");
        Tap(window + "Bottom/Batch/AddMore");
        var choices = host.Find("Modules/Bag/" + window + "ScrollView/ListContent").GetBelow<UIBagSelectRewardItemRenderer>();
        foreach (var choice in (int[])[0, 2])
        {
            host.Tap(choices[choice].Object.Find("CheckBox")!);
            host.Run(0.2f);
        }

        Tap(window + "Bottom/Confirm");
        host.RunUntil(() => player.GetDirectByID(gift) is null);
        // Three gifts bring the hero three times. The sum of num counts them whether they lie in
        // one entry or in several.
        Assert.Equal(3, player.Heroes.Where(static hero => hero.hero_id == 13005).Sum(static hero => hero.num));
    }

    [Fact]
    public void WhoMeltsThingsDownIsNotAskedWhetherToUseThem()
    {
        // The window is shown without the bag, so it is found at the top and not below
        // Modules/Bag.
        BagUseWindowController.Show(new AwakeBagValue { item_id = 15012, num = 3 }, static _ => { });
        host.Run(0.5f);
        Assert.Equal("熔炼", host.Find("BagUseWindow(Clone)/Confirm").Get<Button>()!.Text);
    }

    [Fact]
    public void AKeyThatWasBoughtForABoxOpensIt()
    {
        const int box = 70002;
        const int key = 71002;
        Give(box, 1);
        // Takes away whatever keys the player has, as a key in the bag would open the box without
        // the purchase this test is about.
        host.Do(static player => player.Pay(ResourceType.DirectBid, key, player.Count(ResourceType.DirectBid, key)));
        host.WaitFor(() => player.GetDirectByID(key) is null);
        Open();
        var boxes = player.GetDirectCountByID(box);
        Use(box);
        host.Run(1);
        // The first tap buys the missing key and the second uses it. That the key is gone again
        // and one box fewer is left shows both were spent.
        host.Tap("ItemAlert(Clone)/Background/BtnRecharge");
        host.RunUntil(() => player.GetDirectByID(key) is not null);
        host.Run(1);
        host.Tap("ItemAlert(Clone)/Background/BtnUse");
        host.RunUntil(() => player.GetDirectByID(key) is null);
        Assert.Equal(boxes - 1, player.GetDirectCountByID(box));
    }

    [Fact]
    public void AnEmptyBagSaysSo()
    {
        Open();
        var notice = host.Find("Modules/Bag/TipsPopup");
        Assert.False(notice.Active);
        host.Do(static owner =>
        {
            // ToList makes a copy to walk through, because using up an item changes the list
            // itself.
            owner.Things.Directs.ToList().ForEach(item => owner.Use(item, item.num));
        });
        host.WaitFor(() => player.Direct.Count == 0);
        Assert.True(notice.Active);
    }

    [Fact]
    public void TheLastOneIsUsedOnceHoweverOftenItIsTouched()
    {
        Give(gift, 1);
        // The entry is held on to, so its num can still be read as 0 after the model has dropped
        // it.
        var last = player.GetDirectByID(gift)!;
        var bag = ModelManager.GetModel<BagModel>();
        bag.DoUseDirect(last.etid, 1, 0);
        // Sent before the first request is answered. The second must end quietly, without an alert
        // about a missing item.
        bag.DoUseDirect(last.etid, 1, 0);
        host.RunUntil(() => last.num == 0);
        host.Run(0.5f);
        Assert.Null(host.Root.Find("Alert(Clone)"));
    }

    /// <summary>Nobody has told of what came and went meanwhile.</summary>
    [Fact]
    public void AfterALostConnectionTheListIsTheNewOne()
    {
        ClientHost.LogInAgain();
        Open();
        // The connection is cut before the server's things change, so the client gets no notice of
        // the single changes and has to take over the whole list afterwards.
        host.Server.DropConnections();
        host.Do(static owner =>
        {
            owner.Use(owner.Things.Directs[0], owner.Things.Directs[0].num);
            owner.Add($"6,{gift},1");
        });
        host.WaitFor(() => player.GetDirectByID(gift) is not null);
        // The shown rows must equal the client's new model in the comparer's order, so a leftover,
        // a gap or a wrong position would all fail.
        Assert.Equal(player.Direct.Order(DirectValueComparer.Instance), host.Find("Modules/Bag/ListPanel/ListContent").Get<UIListContent>()!.DataProvider!.Cast<DirectValue>());
    }

    [Fact]
    public void TheListStaysWhereThePlayerReadsWhenSomethingNewComes()
    {
        Open();
        var panel = host.Find("Modules/Bag/ListPanel");
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 500));
        var place = panel.Position;
        Give(gift, 1);
        host.Run(0.5f);
        Assert.Equal(place, panel.Position);
    }

    /// <summary>Not what the next step would give; and how far it is sublimated.</summary>
    [Fact]
    public void ARowTellsWhatATreasureHasBecome()
    {
        // This is the client's object; the server's own is looked up by the same etid below. Tell
        // sends the change, and the client must write it into the object the row already shows,
        // since the test goes on reading mount.
        var mount = player.Treasures.First(static treasure => treasure is { item_id: 31004, hpos: 1 });
        host.Do(owner =>
        {
            var owned = owner.Own<TreasureValue>(mount.etid);
            (owned.refine, owned.evolve_lv) = (2, 3);
            owner.Tell(owned);
        });
        host.WaitFor(() => mount.refine == 2);
        Open(1);
        var row = host.Find("Modules/Bag/ListPanel/ListContent").GetBelow<UIBagTreasureRenderer>().First(row => row.Data == mount);
        Assert.EndsWith("生命加成 +1.6%", row.Object.Find<Label>("Attribute/Refine")!.Text);
        Assert.True(row.Object.Find<Sprite>("Item/ForgeFlag") is { Picture: "forge_quality_3", Object.IsShown: true });
    }

    [Fact]
    public void WhatIsSoldLeavesTheListsAndTheBagGrowsByOneStep()
    {
        Open(1);
        var count = player.Treasures.Count;
        Tap("Menu/ButtonSell");
        host.Tap(host.Find("SellItemPopup(Clone)/ScrollView").GetBelow<UIBagTreasureSellRenderer>()[0].Object.Find("CheckBox")!);
        host.Run(0.2f);
        host.Tap("SellItemPopup(Clone)/Bottom/Sell");
        host.RunUntil(() => player.Treasures.Count == count - 1);
        host.Run(0.5f);
        host.Tap("SellItemPopup(Clone)/Top/Back");
        host.Run(0.5f);
        // Both the number of treasures and the room for them are taken from the model, so the
        // label is checked without a fixed limit.
        Assert.EndsWith($"{count - 1}/{player.User.max_treasure}", host.Find("Modules/Bag/Bottom/LabelCapacity").Get<Label>()!.Text);

        // Selling was tried on the treasures; this leads to the other list, whose room is
        // max_direct and grows by 10.
        Tap("Menu/Tab/ToggleTab1");
        var room = player.User.max_direct;
        Tap("Menu/ButtonExpand");
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(() => player.User.max_direct == room + 10);
    }
}
