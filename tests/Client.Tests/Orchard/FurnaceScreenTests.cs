/*
 * Drives the furnace, shop and ranking pages through a simulated client: taps go to objects found
 * by their path, and results are read back from button texts, popups and FactoryModel. The
 * constructor opens the module and waits for the start popup, so a test begins with that popup
 * open and starts the furnace from it, closes it or leaves it. xUnit makes a new instance for each
 * test, so one test's taps and purchases don't reach the next.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Furnace, shop and people, by hand.</summary>
public sealed class FurnaceScreenTests : IDisposable
{
    const string Screen = "Modules/Factory/";
    const string Furnace = Screen + "Center/FactoryProcesseView(Clone)/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public FurnaceScreenTests()
    {
        host.Enter();
        host.OpenModule(ModuleName.Factory);
        host.RunUntil(static () => FactoryStartWorkPopup.IsOpen);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static OpenFactoryWorkInfoValue Known => ModelManager.GetModel<FactoryModel>().OpenFactoryWorkInfoValue!;

    /// <summary>
    /// Running on after the tap gives the popup or answer that it causes time to arrive before the
    /// next line looks for it.
    /// </summary>
    void Tap(string path)
    {
        host.Tap(path);
        host.Run(1);
    }

    [Fact]
    public void ItIsLitBurnsLongerAndMakesABatchAtOnce()
    {
        Tap("FactoryStartWorkPopup(Clone)/Start");
        host.RunUntil(static () => Known.ctime > 0);
        host.Run(1);
        Assert.Equal("延长时间", host.Find(Furnace + "Bottom/Confirm").Get<Button>()!.Text);

        Tap(Furnace + "Bottom/Confirm");
        Tap("FactoryAddTimePopup(Clone)/Bottom/Normal");
        // Lighting gives seven hours and extending seven more, so close to fourteen are left; the
        // bound of thirteen allows for time that passes on the way.
        Assert.True(Known is { ctime: > 13 * 3600, cold_time: > 3 * 3600 });
        Tap("FactoryAddTimePopup(Clone)/Background/Close");

        Tap(Furnace + "Center/OT");
        Tap("FactoryOTPopup(Clone)/OT");
        Assert.True(RewardPopup.IsOpen);
        Assert.True(Known is { daynum: 1, vgold: >= 60 });

        // The fire goes out while the page is open.
        host.Server.World.Later(TimeSpan.FromHours(15));
        // Fifteen hours outlast the fourteen that were left, and the open page must notice without
        // a tap.
        host.RunUntil(static () => Known.ctime == 0);
        host.Run(1);
        Assert.Equal("开始生产", host.Find(Furnace + "Bottom/Confirm").Get<Button>()!.Text);
    }

    [Fact]
    public void TheShopHandsOverWhatIsBoughtOnce()
    {
        Tap("FactoryStartWorkPopup(Clone)/Background/Close");
        host.Do(static player => player.Add(MajorType.OrchardCoin, 9000));
        Tap(Screen + "Top/Tab/Store");
        host.Run(1);
        var goods = host.Root.GetBelow<UIFactoryStoreItemRenderer>(false)[0];
        host.Tap(goods.Object.Find("Buy")!);
        host.RunUntil(static () => RewardPopup.IsOpen);
        host.Run(1);
        // The row was fetched before the purchase, so this sees whether the list on screen was
        // updated in place.
        Assert.False(goods.Object.Find<Button>("Buy")!.Usable);
        RewardPopup.Hide();
        host.Run(1);
        Tap(Screen + "Center/FactoryStoreView(Clone)/BottomInfo/Refresh");
        host.Run(1);
        Assert.Equal(0, ModelManager.GetModel<FactoryModel>().Shop!.fcount);
        Assert.All(host.Root.GetBelow<UIFactoryStoreItemRenderer>(false), static place => Assert.True(place.Object.Find<Button>("Buy")!.Usable));
    }

    [Fact]
    public void TheRankingLeadsToSomebodysTree()
    {
        Tap("FactoryStartWorkPopup(Clone)/Background/Close");
        // The tree is on page 2, which the last assertion expects. Judging its holder with 200 is
        // to put him in the first row, the one whose Location is tapped.
        host.Do(static player => Growers.Judge(player.World, Orchard.Trees(player.World).First(static tree => tree is { Region: 1, Page: 2, Holder: > 0 }).Holder, 200));
        Tap(Screen + "Top/Button/BattleRank");
        host.Tap(host.Root.GetBelow<UIFactoryBattleRankItemRenderer>(false)[0].Object.Find("Location")!);
        host.Run(2);
        Assert.False(FactoryBattleRankPopup.IsOpen);
        Assert.Equal(2, ModelManager.GetModel<FactoryModel>().OpenFactoryInfoListValue!.page);
    }

    [Fact]
    public void ReputationsAreThoseOfTheRegionThatIsShown()
    {
        FactoryBattleRankPopup.Show();
        host.Run(1);
        // The answer goes straight to the observers, so the test picks its levels itself. They lie
        // on both sides of the limits for region 1: 80 is just too high and 39 just too low, while
        // 79 and 40 still fit.
        ModelManager.GetModel<FactoryModel>().NotifyAnObserver(FactoryTypeEvent.OPEN_FACTORY_TOP_SUCCEED, new GetFactoryTopListValue
        {
            checkRegion = 1, checkType = 2, listvo = [.. new[] { 110, 80, 79, 40, 39 }.Select(static level => new FactoryTopListValue { level = level })],
        });
        var list = host.Find("FactoryBattleRankPopup(Clone)/ScrollView/ListContent").Get<UIListContent>()!;
        Assert.Equal([79, 40], list.DataProvider!.Cast<FactoryTopListValue>().Select(static one => one.level));
    }
}
