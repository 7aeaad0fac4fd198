/*
 * Walks through the orchard by tapping and dragging, and checks what FactoryModel and the popups
 * show afterwards. Open prepares the player on the server and brings him to the trees; TapTree
 * then shows the details of one, and Confirm takes, robs or picks it. The order matters, since
 * TapTree looks among the cells on screen and Confirm needs the details popup. Where hours must
 * pass or a request must fail, the tests change the server's state in between.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;
using Player = Sixfold.LocalServer.Player;

namespace Sixfold.Tests;

/// <summary>The orchard as a player walks through it.</summary>
public sealed class OrchardScreenTests : IDisposable
{
    const string Screen = "Modules/Factory/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public OrchardScreenTests() => host.Enter();

    static FactoryModel Model => ModelManager.GetModel<FactoryModel>();

    public void Dispose() => host.Dispose();

    void Open()
    {
        // Taking a tree costs 10 endurance, so it is filled up first, and heroes of level 160 are
        // to beat whoever holds the weakest tree on the page.
        host.Do(static player =>
        {
            player.User.endurace = 30;
            foreach (var hero in player.Things.Heroes)
                hero.hero_level = 160;
        });
        host.OpenModule(ModuleName.Factory);
        // This popup comes by itself when the module opens, so it is awaited and closed before a
        // tree is tapped.
        host.RunUntil(static () => FactoryStartWorkPopup.IsOpen);
        host.Run(1);
        host.Tap("FactoryStartWorkPopup(Clone)/Background/Close");
        host.Run(1);
    }

    void TapTree(Func<FactoryPageInfoValue, bool> isMeant)
    {
        // Cells without a tree are skipped, which also makes the cast in MinBy hold. Of the trees
        // that fit, the one with the least power is tapped; if none fits, MinBy gives null and the
        // test ends with an exception.
        host.Tap(host.Root.GetBelow<UIFactoryItemRenderer>(false).Where(cell => cell.Data is FactoryPageInfoValue tree && isMeant(tree)).MinBy(static cell => ((FactoryPageInfoValue)cell.Data!).power)!.Object);
        host.Run(1);
    }

    void Confirm()
    {
        host.Tap("FactoryDetailPopup(Clone)/Confirm");
        host.Run(1);
    }

    [Fact]
    public void AFreeTreeIsTakenAndPicked()
    {
        Open();
        TapTree(static tree => tree.level == 0);
        Confirm();
        Assert.False(FactoryDetailPopup.IsOpen);
        // Moving Since back five hours spares the wait and gives the tree something to pick.
        host.Do(static player => Orchard.HeldBy(player.World, player.Id)!.Since -= 5 * 60 * 60);
        host.Tap(Screen + "Top/MyFactory/FactoryMyItemRender");
        host.Run(1);
        // The button that took the free tree now picks it, as the tree is the player's own.
        Confirm();
        Assert.True(FactoryRewardPopup.IsOpen);
        host.Tap("FactoryRewardPopup(Clone)/Confirm");
        host.Run(5);
        Assert.Empty(Model.OpenFactoryInfoListValue!.selfinfo);
    }

    [Fact]
    public void ARobberyIsSeenAndItsGainsAreTold()
    {
        Open();
        TapTree(static tree => tree.level > 0);
        Confirm();
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(2);
        // The battle is ended at once instead of being watched, and the robbed tree must then be
        // the player's one entry in selfinfo.
        ModelManager.GetModel<BattleModel>().FinishBattle();
        host.Run(3);
        Assert.Single(Model.OpenFactoryInfoListValue!.selfinfo);
    }

    /// <summary>What was open still offered the free tree that is the player's by now.</summary>
    [Fact]
    public void WhoeverLosesTheAnswerSeesThatTheTreeIsHis()
    {
        ClientHost.LogInAgain();
        Open();
        TapTree(static tree => tree.level == 0);
        // Set right before the tap, so that it is the answer to Confirm that gets lost and not one
        // to an earlier request.
        host.Server.Switches.CutNext = true;
        host.Tap("FactoryDetailPopup(Clone)/Confirm");
        host.WaitFor(static () => Model.OpenFactoryInfoListValue!.selfinfo.Count > 0);
        Assert.False(FactoryDetailPopup.IsOpen);
    }

    /// <summary>Elsewhere its popup couldn't be closed.</summary>
    [Fact]
    public void TheBasketStaysInTheOrchard()
    {
        // With the basket filled before the module opens, its popup comes without a tap.
        host.Do(static player => player.Part<Robbery.State>().Basket = new FactoryBagValue { silver = 100 });
        host.OpenModule(ModuleName.Factory);
        host.RunUntil(static () => FactoryRewardPopup.IsOpen);
        host.OpenModule(ModuleName.Bag);
        Assert.False(FactoryRewardPopup.IsOpen);
    }

    [Fact]
    public void PagesAreTurnedByHandAndByTheirNumbers()
    {
        Open();
        // A drag to the left turns to the next page, from 1 to 2.
        host.Drag(host.Root.GetBelow<UIFactoryItemRenderer>(false)[2].Object, -300, 0);
        host.Run(2);
        Assert.Equal(2, Model.OpenFactoryInfoListValue!.page);
        // The buttons count from 0, so index 2 is page 3 and index 0 further down is page 1.
        host.Tap(host.Root.GetBelow<CopperBtnPageItemRenderer>(false)[2].Object.Find("Page")!);
        host.Run(2);
        Assert.Equal(3, Model.OpenFactoryInfoListValue!.page);
        host.Tap(host.Root.GetBelow<CopperBtnPageItemRenderer>(false)[0].Object.Find("Page")!);
        host.Run(2);
        Assert.Equal(1, Model.OpenFactoryInfoListValue!.page);
        // The tap on the third region's tab must leave the player in region 1.
        host.Tap(Screen + "Center/FactoryBattleAreaView(Clone)/Bottom/Tab/Region3");
        host.Run(1);
        Assert.Equal(1, Model.OpenFactoryInfoListValue!.region);
    }

    /// <summary>The orchard's tab shows the last page again, which must not count as the one that is sought.</summary>
    [Fact]
    public void ATreeIsFoundFromEveryTab()
    {
        Open();
        host.Tap(Screen + "Top/Tab/Furnace");
        host.Run(1);
        // Sent while the furnace's tab is open, so the trees have to be brought back before page 2
        // can be turned to.
        Model.NotifyAnObserver(FactoryTypeEvent.JUMP_TO_POSITION_STEP_1, new FactoryTopListValue { region_id = 1, page_id = 2, page_pos = 1 });
        host.Run(2);
        // The button of the page on screen can't be used, so an unusable second button means that
        // page 2 was reached.
        Assert.False(host.Root.GetBelow<CopperBtnPageItemRenderer>(false)[1].Object.Find("Page")!.Get<Button>()!.Usable);
    }

    [Fact]
    public void ReportsComeOncePageByPageAndNewOnesAtOnce()
    {
        // Taking the list of reports away below makes a request fail on purpose, and this
        // announces the error.
        host.Expect("The server failed");
        host.Do(static player => Write(player, 1, 25));
        Open();
        host.Tap(Screen + "Top/Tab/Reports");
        host.Run(1);
        host.Do(static player =>
        {
            Write(player, 26, 1);
            player.Notify("new_factory");
        });
        host.RunUntil(() => Reports() is ["26", ..]);
        // Ten reports make a page: the new one on top and the others down to 17, though 26 exist
        // by now.
        Assert.Equal(Numbers(10), Reports());

        var kept = new List<CopperMailVO>();
        // The right side is evaluated before anything is assigned, so kept receives the list
        // before null takes its place on the server.
        host.Do(player => (kept, player.Part<OrchardReports.State>().Reports) = (player.Part<OrchardReports.State>().Reports, null!));
        More();
        host.Do(player => player.Part<OrchardReports.State>().Reports = kept);
        // The failed try must not count as a page. Two more requests bring ten and then six
        // reports, which completes the 26 without a gap or a repeat.
        More();
        More();
        Assert.Equal(Numbers(26), Reports());

        static void Write(Player player, int first, int count)
        {
            for (var number = first; number < first + count; number++)
                OrchardReports.Write(player, $"{number}", "");
        }

        // Newest first: Numbers(3) gives 26, 25 and 24.
        static IEnumerable<string> Numbers(int count) => Enumerable.Range(0, count).Select(static place => $"{26 - place}");
        UIListContent List() => host.Find(Screen + "Center/FactoryBattleReportView(Clone)/ScrollView/ListContent").Get<UIListContent>()!;
        // The row that loads more sits in the same list with another moreType, so it is left out.
        List<string> Reports() => [.. List().DataProvider!.Cast<CopperMailVO>().Where(static report => report.moreType == 0).Select(static report => report.mtitle)];
        void More()
        {
            // Hands the click to the list's handler directly, so the row for more needn't be
            // scrolled into view.
            List().eventHandler!(CopperMailItemRenderer.ITEM_CLICK, new CopperMailVO { moreType = 1 });
            host.Run(0.5f);
        }
    }
}
