/*
 * Sells, enlarges, combines and scrolls in the equipment screen of a beginner by tapping its
 * buttons. The field player is the server's own object, so counts read from it tell what was
 * really sold, while labels and rows tell what the client shows. Give changes the server and waits
 * until the client's store has caught up; Open must follow it before any path below Screen is
 * used. Fixed pauses after taps leave time for the answer and for windows to open.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The equipment bag, by taps.</summary>
public sealed class EquipmentBagTests : IDisposable
{
    const string Screen = "Modules/Equip/";
    readonly ClientHost host = new(new HostOptions { Player = "begin" });
    readonly Player player;

    public EquipmentBagTests()
    {
        host.Enter();
        player = host.See(static player => player);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void WhatIsTickedIsSoldAndTheRestStays()
    {
        Give("1,21001,3");
        Open();
        host.Tap(Screen + "Menu/ButtonSell");
        host.Run(1);
        host.Tap(host.Find(Screen + "SellItemWin/ScrollView/ListContent").Children[1].Find("CheckToggle")!);
        host.Tap(Screen + "SellItemWin/Bottom/SellBtn");
        host.Run(1);
        // The beginner owns one piece, three are given and one is sold: 1 + 3 - 1 = 3. The count
        // of ticked pieces must fall back to 0, or the sold one would still be chosen.
        Assert.Equal(3, player.Things.Equips.Count);
        Assert.Equal("0", host.Find(Screen + "SellItemWin/Bottom/ItemNum").Get<Label>()!.Text);

        host.Tap(Screen + "SellItemWin/Bottom/ReturnBtn");
        Assert.Contains("3/100", host.Find(Screen + "Bottom/LabelCapacity").Get<Label>()!.Text);
        Assert.True(host.Find(Screen + "Menu").IsShown);
    }

    [Fact]
    public void TheBagGrowsByOneStep()
    {
        // Gold is set on the server before opening, so the step can be paid for. The room goes
        // from 100 to 110.
        host.Do(static player => player.User.gold = 100);
        Open();
        host.Tap(Screen + "Menu/ButtonExpand");
        host.Run(0.4f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
        Assert.Contains("/110", host.Find(Screen + "Bottom/LabelCapacity").Get<Label>()!.Text);
    }

    [Fact]
    public void WhoSellsAPieceStaysWhereHeReads()
    {
        // Twenty pieces make both lists long enough to be scrolled away from their top.
        Give("1,21001,20");
        Open();
        var bag = host.Find(Screen + "ListPanel");
        bag.Get<ScrollView>()!.ScrollBy(new Vector2(0, 700));
        var placeInBag = bag.Position;
        host.Tap(Screen + "Menu/ButtonSell");
        host.Run(1);
        var panel = host.Find(Screen + "SellItemWin/ScrollView");
        panel.Get<ScrollView>()!.ScrollBy(new Vector2(0, 500));
        // Place and count are taken together just before the sale, so one comparison shows that a
        // piece went and the list did not jump.
        var (place, owned) = (panel.Position, player.Things.Equips.Count);
        host.Tap(panel.Find("ListContent")!.Children[5].Find("CheckToggle")!);
        host.Tap(Screen + "SellItemWin/Bottom/SellBtn");
        host.Run(1);
        Assert.Equal((owned - 1, place), (player.Things.Equips.Count, panel.Position));
        host.Tap(Screen + "SellItemWin/Bottom/ReturnBtn");
        host.Run(1);
        // Leaving the sale must also bring back the bag's own place, which was noted before the
        // sale window covered it.
        Assert.Equal(placeInBag, bag.Position);
    }

    /// <summary>The picker ticks at once, but only for those who confirm it.</summary>
    [Fact]
    public void AnAbandonedChoiceByQualitySellsNothingMore()
    {
        Give("1,21001,3");
        Open();
        host.Tap(Screen + "Menu/ButtonSell");
        host.Run(1);
        // One piece is ticked by hand, then the picker ticks all and is closed without YesBtn.
        // Only the hand-picked one may be sold, which again leaves 1 + 3 - 1 = 3.
        host.Tap(host.Find(Screen + "SellItemWin/ScrollView/ListContent").Children[1].Find("CheckToggle")!);
        host.Tap(Screen + "SellItemWin/Bottom/BatchBtn");
        host.Run(0.5f);
        host.Tap("StarToSellWin(Clone)/AllBtn");
        host.Tap("StarToSellWin(Clone)/CloseBtn");
        host.Run(0.5f);
        host.Tap(Screen + "SellItemWin/Bottom/SellBtn");
        host.Run(1);
        Assert.Equal(3, player.Things.Equips.Count);
    }

    [Fact]
    public void ChoosingByQualityLeavesOutWhatWasRefined()
    {
        Give("1,21001,3");
        host.Do(static player =>
        {
            // The last piece gets some refining on the server, and Tell lets the client know, as
            // the picker works with what the client has.
            player.Things.Equips[^1].refine_exp = 100;
            player.Tell(player.Things.Equips[^1]);
        });
        Open();
        host.Tap(Screen + "Menu/ButtonSell");
        host.Run(1);
        host.Tap(Screen + "SellItemWin/Bottom/BatchBtn");
        host.Run(0.5f);
        host.Tap("StarToSellWin(Clone)/AllBtn");
        host.Tap("StarToSellWin(Clone)/YesBtn");
        host.Run(0.5f);
        host.Tap(Screen + "SellItemWin/Bottom/SellBtn");
        host.Run(1);
        // Single checks two things: the refined piece is still there, and every other piece that
        // is not worn has been sold.
        Assert.Equal(100, player.Things.Equips.Single(static piece => piece.hpos == 0).refine_exp);
    }

    /// <summary>They grow in popups above it, and forging turns them into others.</summary>
    [Fact]
    public void TheListFollowsItsPieces()
    {
        Give("1,21002,2");
        Open();
        host.Do(static player =>
        {
            // Two pieces were given. Use takes the last one away, so the same index then means its
            // neighbour, which is raised to level 7.
            player.Use(player.Things.Equips[^1]);
            player.Things.Equips[^1].level = 7;
            player.Tell(player.Things.Equips[^1]);
        });
        host.WaitFor(() => ModelManager.GetModel<GlobalModel>().Equips.Count == player.Things.Equips.Count);
        host.Run(1);
        // Rows that are not shown are left out, so the comparison counts what the player sees.
        var rows = host.Find(Screen + "ListPanel/ListContent").Children.Where(static row => row.IsShown).ToArray();
        Assert.Equal((player.Things.Equips.Count, "Lv.7"), (rows.Length, rows[^1].Find<Label>("Level/Label")!.Text));
    }

    [Fact]
    public void FragmentsBecomeAPieceOfTheFirstLevel()
    {
        Give("2,26003,17");
        Open();
        host.Tap(Screen + "Menu/Tab/ToggleTab2");
        host.Run(1);
        host.Tap(host.Find(Screen + "ListPanel/ListContent").Children[0].Find("CompositeBtn")!);
        host.Run(1);
        // Fifteen of the 17 fragments make one piece and 2 remain, which the row shows as 2/15.
        // The new piece is the last in the client's list and begins at level 1.
        Assert.Equal((2, 1), (ModelManager.GetModel<GlobalModel>().EquipFragments.Single().num, ModelManager.GetModel<GlobalModel>().Equips[^1].level));
        Assert.Contains("进度: 2/15", host.Find(Screen + "ListPanel/ListContent").Children[0].Find<Label>("Number")!.Text);
    }

    /// <summary>Its level closes the collection; the list that was open stays, and its tab lit.</summary>
    [Fact]
    public void AClosedTabLeavesTheOneBefore()
    {
        Open();
        // The beginner's level is too low for this tab. It is tapped twice, because a refused tap
        // must leave neither the light nor the list in a wrong state for the next one.
        host.Tap(Screen + "Menu/Tab/ToggleTab3");
        host.Run(0.5f);
        Assert.True(host.Find(Screen + "Menu/Tab/ToggleTab1/SpriteSelect").IsShown);
        host.Tap(Screen + "Menu/Tab/ToggleTab3");
        Assert.True(host.Find(Screen + "ListPanel").IsShown);
    }

    /// <summary>
    /// Compares the client's counts with the server's instead of a fixed number, so it serves for
    /// pieces and fragments alike.
    /// </summary>
    void Give(string goods)
    {
        host.Do(player => player.Add(goods));
        var store = ModelManager.GetModel<GlobalModel>();
        host.WaitFor(() => (store.Equips.Count, store.EquipFragments.Count) == (player.Things.Equips.Count, player.Things.EquipFragments.Count));
    }

    void Open()
    {
        host.OpenModule(ModuleName.Equip);
        host.Run(1);
    }
}
