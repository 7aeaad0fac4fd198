/*
 * Taps through the workshop on a running client and checks both sides: the models that the client
 * fills from answers, and the player as the server holds him. The constructor prepares the goods
 * on the server, waits until the client knows of them and only then opens the screen, so each test
 * starts with it ready. Taps need time to take effect, which is why they are followed by a wait
 * for a state or by a short run.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The workshop in which purple treasures become orange ones, by taps.</summary>
public sealed class EvolutionTests : IDisposable
{
    /// <summary>
    /// Ends in a slash, so that paths can be appended; who needs the screen itself has to trim it.
    /// </summary>
    const string Screen = "Modules/TreasureEvoluation/";
    const int Parts = 12118;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    /// <summary>
    /// The server's own object and not the client's copy, so reading it shows what was really
    /// booked.
    /// </summary>
    readonly Player player;

    public EvolutionTests()
    {
        host.Enter();
        player = host.See(static player => player);
        host.Do(static player =>
        {
            player.User.level = 70;
            player.Add($"3,31004,3|6,{Parts},100");
            // One of the three gets a level, which leaves exactly two untouched ones for the
            // pedestal.
            player.Things.Treasures.Last(static treasure => treasure.item_id == 31004).level = 1;
        });
        // The client learns of the goods later than the server; the screen should open only once
        // it has them.
        host.WaitFor(static () => Store.GetDirectByID(Parts)?.num == 100);
        host.OpenModule(ModuleName.TreasureEvoluation);
        host.RunUntil(static () => Model.PeiTaiLevel > 0);
        host.Run(1);
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    static ITreasureEvoluationModel Model => ModelManager.GetModel<TreasureEvoluationModel>();

    public void Dispose() => host.Dispose();

    /// <summary>Two untouched treasures and the price go; a failure leaves something and makes the next attempt cheaper, a success brings an orange treasure.</summary>
    [Theory]
    [InlineData(0, 0, 2)]
    [InlineData(1000, 1, 1)]
    public void ThePedestalTakesTwoAndGivesByLuck(int chance, int luck, int level)
    {
        // Set before the attempt: 0 makes it fail, 1000 makes it succeed.
        host.Server.World.Tables.Get<XmlTreasureBlank>(1).base_random = $"{chance}";
        host.Tap(Screen + "Bottom/SupperEvolution");
        host.Run(0.5f);
        // With nothing on the pedestal the button must not start an attempt.
        Assert.Null(Model.EvolutionRewardValue);

        Choose(2);
        Choose(3);
        // Taken just before the tap, so that the differences belong to this attempt alone.
        var (gold, parts, orange) = (player.User.gold, player.Count(6, Parts), Orange);
        host.Tap(Screen + "Bottom/SupperEvolution");
        host.RunUntil(static () => Model.EvolutionRewardValue is not null);
        host.Run(4);

        Assert.Equal((luck, level, level), (Model.EvolutionRewardValue!.suc, Model.PeiTaiLevel, player.Part<Evolving.State>().Level));
        Assert.Equal((gold - 100, luck), (player.User.gold, Orange - orange));
        // The price is 8 parts, and a failure gives 12 back: from 100 to 104, or to 92 after a
        // success.
        Assert.Equal(parts - 8 + (luck == 1 ? 0 : 12), player.Count(6, Parts));
        // Only the treasure with a level is left, so the pedestal took the untouched ones.
        Assert.Equal([1], player.Things.Treasures.Where(static treasure => treasure is { item_id: 31004, hpos: 0 }).Select(static treasure => treasure.level));
        Assert.NotNull(host.Root.Find(luck == 1 ? "RewardPopup(Clone)" : "TreasureEvoluationPopup(Clone)"));
    }

    /// <summary>Each of the goods once, for parts or gold.</summary>
    [Fact]
    public void PartsBuyGoods()
    {
        host.Tap(Screen + "Top/Shop");
        host.RunUntil(static () => Model.StoreValue is not null);
        host.Run(1);
        // Some goods cost gold, so the cell is chosen by its currency in the table.
        var cell = host.Find(Screen.TrimEnd('/')).GetBelow<UITreasureEvoluationStoreItemRenderer>()
            .First(static cell => XmlModel.Get<XmlEvolvedShop>(((TreasureEvoluationStoreItemValue)cell.Data!).sid)!.spend_type == $"6,{Parts}");
        var price = XmlModel.Get<XmlEvolvedShop>(((TreasureEvoluationStoreItemValue)cell.Data!).sid)!.spend_num;
        host.Tap(cell.Object.Find("Buy")!);
        host.RunUntil(() => Store.GetDirectByID(Parts)?.num < 100);
        host.Run(1);
        // The button is dead after one purchase although parts may be left.
        Assert.Equal((100 - price, false), (player.Count(6, Parts), cell.Object.Find<Button>("Buy")!.Usable));
    }

    /// <summary>What comes in while the screen is open counts at once, and the treasure on its place stays there.</summary>
    [Fact]
    public void TheGaugeFollowsTheSkill()
    {
        Choose(2);
        host.Do(static player => player.Add("6,12119,30"));
        host.WaitFor(static () => Store.GetDirectByID(12119)?.num == 30);
        Assert.Equal("30/100", host.Find(Screen + "Center/Progress/Label").Get<Label>()!.Text);
        // A hidden plus sign means that the place is still filled after the update.
        Assert.False(host.Find(Screen + "Bottom/ScrollView/Content").GetBelow<UITreasureEvoluationMaterialItemRenderer>()[2].Object.Find("Add")!.Active);
    }

    /// <summary>
    /// A success may bring either of the two, so both are counted.
    /// </summary>
    static int Orange => Store.Treasures.Count(static treasure => treasure.item_id is 31005 or 32005);

    /// <summary>The first treasure that the list offers for this place.</summary>
    void Choose(int place)
    {
        // Places count from 0. The tap opens the popup whose first entry is taken next, hence the
        // run in between.
        host.Tap(host.Find(Screen + "Bottom/ScrollView/Content").GetBelow<UITreasureEvoluationMaterialItemRenderer>()[place].Object.Find("Item")!);
        host.Run(0.5f);
        host.Tap(host.Find(Screen + "CommonListPopup/ScrollPanel/ListContent").Children[0].Find("ButtonEvoluation")!);
        host.Run(0.5f);
    }
}
