/*
 * Opens modes from the city and its hubs, leaves them and checks where the player ends up. Most
 * tests use the player "top", for whom the modes are open, and lower his level where a lock
 * matters. Cells in a hub's list are found by their data through Cell, while screens are opened by
 * a tap, by the host or through ModuleGate. Where the way back leads depends on what was opened
 * before, so the order of the steps is part of what is tested.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>From the city's buttons to a mode and back.</summary>
public sealed class HubTests
{
    /// <summary>
    /// The names that the closing buttons go by on the various screens; EveryCrossLeadsBackToTheHub
    /// looks for them.
    /// </summary>
    static readonly string[] crosses = ["BtnBack", "BtnClose", "BtnReturn", "GoBack", "Return", "Back", "Close"];

    [Fact]
    public void AModeIsOpenedFromItsHubAndLeadsBackToItsTab()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.Activity);
        host.Run(2);
        host.Tap(Cell(host, ModuleName.Activity, static data => (data as ActivityValue)?.module == ModuleName.LockDemonTower));
        host.Run(1);
        Assert.Equal(ModuleName.LockDemonTower, ModuleManager.Current!.Name);
        host.Tap("Modules/LockDemonTower/Close");
        host.Run(1);
        host.Tap("Modules/Activity/TopBg/TabBat");
        host.Run(2);
        // What isn't open yet says so and stays closed; the hub remembers its tab.
        GlobalModel.GetUser().level = ModuleGate.LevelOf(ModuleName.DiamondBattle) - 1;
        // The level is now one short of what the mode asks for, so the tap must leave the hub as
        // the current module.
        host.Tap(Cell(host, ModuleName.Activity, static data => (data as ActivityValue)?.module == ModuleName.DiamondBattle));
        host.Run(1);
        Assert.Equal(ModuleName.Activity, ModuleManager.Current!.Name);
        host.Tap("Modules/Activity/TopBg/Close");
        host.OpenModule(ModuleName.Activity);
        host.Run(2);
        Assert.True(host.Find("Modules/Activity/TopBg/TabBat").Get<Toggle>()!.IsOn);

        host.OpenModule(ModuleName.Training);
        host.Run(2);
        host.Tap(Cell(host, ModuleName.Training, static data => (data as TrainningValue)?.module == ModuleName.Fate));
        host.Run(1);
        host.Tap("Modules/Fate/Close");
        host.Run(2);
        var way = Cell(host, ModuleName.Training, static data => (data as TrainningValue)?.module == ModuleName.Expedition);
        // The list is dragged away from its start, and its place is noted once it has come to
        // rest. Coming back from the mode must restore that place to within one unit; an undragged
        // list would pass without remembering anything.
        host.Drag("Modules/Training/ScrollView/ListContent/TrainingItemRenderer(Clone)", 0, 160);
        host.Run(2);
        var place = host.Find("Modules/Training/ScrollView").Position;
        host.Tap(way);
        host.Run(1);
        Assert.Equal(ModuleName.Expedition, ModuleManager.Current!.Name);
        host.Tap("Modules/Expedition/Close");
        host.Run(1);
        Assert.Equal(place.Y, host.Find("Modules/Training/ScrollView").Position.Y, 1f);
    }

    [Fact]
    public void ScriptsHearThatAContestLeadsBack()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.Activity);
        object? tab = null;
        // The event carries the tab to return to. The contest is opened directly and not from a
        // card, and closing it still has to name tab 2.
        ModelManager.GetModel<CityModel>().AddObserver(CityEventType.BACK_TO_ACTIVITY, data => tab = data);
        ModuleGate.Open(ModuleName.HeroRank);
        host.Run(1);
        host.Tap("Modules/HeroRank/ReadyView/Close");
        Assert.Equal(2, tab);
    }

    /// <summary>Every screen decides by itself where its cross leads, which hangs in the upper right corner.</summary>
    [Fact]
    public void EveryCrossLeadsBackToTheHub()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.City);
        (string Hub, string Mode)[] ways =
        [
            .. new[] { 1, 2 }.SelectMany(static tab => ActivityController.GetDataProvider(tab).Cast<ActivityValue>()).Select(static card => (ModuleName.Activity, card.module)),
            .. TrainingController.GetDataProvider().Cast<TrainningValue>().Select(static card => (ModuleName.Training, card.module)),
            .. new[] { ModuleName.BossBattle, ModuleName.BecomeStrong, ModuleName.SevenDay, ModuleName.FestivalActivity, ModuleName.LevelGift, ModuleName.HeroShowActivity, ModuleName.Dungeon }.Select(static module => (ModuleName.HandUp, module)),
            (ModuleName.TreasureEvoluation, ModuleName.SnatchTreasure), (ModuleName.SnatchTreasure, ModuleName.MoreActivity), (ModuleName.SkillTree, ModuleName.Dress), (ModuleName.DaoHeng, ModuleName.Shop),
            (ModuleName.Shop, ModuleName.Dragon), (ModuleName.Dragon, ModuleName.Equip), (ModuleName.SevenDay, ModuleName.ServiceGift),
            (ModuleName.BecomeStrong, ModuleName.Linkage), (ModuleName.BecomeStrong, ModuleName.ArmyGroup), (ModuleName.BecomeStrong, ModuleName.DragonQuest),
        ];
        // Assert.All goes through every pair and reports the failures together, so one broken way
        // doesn't hide the others.
        Assert.All(ways, way =>
        {
            host.OpenModule(way.Hub);
            ModuleGate.Open(way.Mode);
            host.Run(0.5f);
            // This mode is shown within the formation, which becomes the current module. There is
            // no screen of its own to close, so the check ends here.
            if (way.Mode == ModuleName.Awake)
            {
                Assert.Equal(ModuleName.Formation, ModuleManager.Current?.Name);
                return;
            }

            // M31 and M32 are the button's place in the world, and the greatest sum lies furthest
            // to the upper right. A button at (1.5, 0.9) gives 2.4 and wins over one at (-1.5,
            // 0.9) with -0.6.
            var cross = ModuleManager.Current!.GetBelow<Button>().Where(static button => button.Object.IsShown && crosses.Contains(button.Object.Name))
                .MaxBy(static button => button.Object.ToWorld.M31 + button.Object.ToWorld.M32)!;
            // The handler is called directly, so it doesn't matter whether something lies over the
            // button.
            cross.Clicked.Invoke(cross);
            host.Run(0.5f);
            Assert.Equal(way.Hub, ModuleManager.Current?.Name);
        });
    }

    /// <summary>Each list is open on the tab from which the player has left it, and no screen comes twice.</summary>
    [Fact]
    public void WhoIsLedOnComesBackOverEveryStep()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        // The way leads from the tasks to the orbs, the shop and back, then on to the heroes, the
        // formation, the equipment and the formation again. Closing then goes back over the heroes
        // and the tasks until nothing is open.
        var tasks = host.OpenModule(ModuleName.BecomeStrong);
        host.Run(0.5f);
        tasks.Find("Canvas/Top/Tab/Achievement")!.Get<Toggle>()!.IsOn = true;
        // An orb grows in a popup for which the screen below makes room.
        Go(ModuleName.Genuine);
        GenuineStrengController.Show(ModelManager.GetModel<GlobalModel>().Genuines[0], null, 1);
        host.Run(0.5f);
        host.Root.GetBelow<GenuineStrengController>()[0].Close();
        host.Run(0.5f);
        // Who is led on from there comes back to that screen.
        GenuineStrengController.Show(ModelManager.GetModel<GlobalModel>().Genuines[0], null, 1);
        // The popup is still open when the player is led on. Closing the shop must bring back the
        // orbs' screen, or the lookup of its controller below would fail.
        Go(ModuleName.Shop);
        ModuleManager.Current!.Get<ShopController>()!.OnClose();
        host.Run(0.5f);
        ModuleManager.Current!.Get<GenuineController>()!.OnClose();
        Go(ModuleName.Hero);
        ModuleManager.Current!.Find("Menu/Tab/ToggleTab2")!.Get<Toggle>()!.IsOn = true;
        Go(ModuleName.Formation);
        Go(ModuleName.Equip);
        Go(ModuleName.Formation);
        // The formation was opened twice with the equipment between. One close leads to the
        // heroes, as the second visit took up the first one's place in the line and dropped what
        // came after it.
        ModuleManager.Current!.Get<FormationController>()!.OnClose();
        host.Run(0.5f);
        Assert.True(ModuleManager.Current?.Find("Menu/Tab/ToggleTab2")?.Get<Toggle>()!.IsOn);
        ModuleManager.Current!.Get<HeroController>()!.OnClickClose();
        host.Run(0.5f);
        Assert.True(ModuleManager.Current?.Find("Canvas/Top/Tab/Achievement")?.Get<Toggle>()!.IsOn);
        ModuleManager.Current!.Get<BecomeStrongController>()!.OnClose();
        Assert.Null(ModuleManager.Current.Live());
        // The store closes to the workshop, but not for who has just come back from there.
        Go(ModuleName.SecretStore);
        // The workshop closes to the store it was opened from. The store must then close to
        // nothing, or the two would lead to each other without end.
        Go(ModuleName.Dragon);
        ModuleManager.Current!.Get<DragonController>()!.OnClose();
        host.Run(0.5f);
        ModuleManager.Current!.Get<SecretStoreController>()!.OnBack();
        Assert.Null(ModuleManager.Current.Live());

        // Time runs before the opening, so that the screen below has settled, and after it, so
        // that the new one is ready for the next step.
        void Go(string module)
        {
            host.Run(0.5f);
            ModuleGate.Open(module);
            host.Run(0.5f);
        }
    }

    /// <summary>The prizes that drift by on its board take no touches.</summary>
    [Fact]
    public void TheStageOfHeroesIsOpenedFromTheCity()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        var city = host.OpenModule(ModuleName.City);
        // The city stands in the middle, modules hang from the upper edge.
        city.Y = -host.ModulePlace.Y;
        // The board appears some time after the city, and it can't be tapped before it is active.
        host.RunUntil(() => city.Find("AnchorTop/HeroShow") is { Active: true });
        host.Run(1);
        host.Tap(city.Find("AnchorTop/HeroShow/Board")!);
        host.Run(1);
        Assert.Equal(ModuleName.HeroShowActivity, ModuleManager.Current?.Name);
    }

    [Fact]
    public void ACardTellsWhatIsLeftToday()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        // One catch is asked for before the hub opens, so the card has to show what is left after
        // it.
        ModelManager.GetModel<GhostModel>().DoCatchGhost(1, 0);
        host.OpenModule(ModuleName.Activity);
        host.Run(2);
        // Cell returns the image within a card, so its parent is the card that holds the label.
        var card = Cell(host, ModuleName.Activity, static data => (data as ActivityValue)?.module == ModuleName.Ghost).Parent!;
        Assert.Equal("今日剩余 11 次", card.Find("Offer")!.Get<Label>()!.Text);
    }

    /// <summary>What no level opens has no button.</summary>
    [Fact]
    public void EveryButtonAndCardLeadsSomewhere()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.City);
        host.Run(1);
        string[] cards =
        [
            .. ActivityController.GetDataProvider(1).Cast<ActivityValue>().Select(static card => card.module),
            .. ActivityController.GetDataProvider(2).Cast<ActivityValue>().Select(static card => card.module),
            .. TrainingController.GetDataProvider().Cast<TrainningValue>().Select(static card => card.module),
        ];
        // This asks whether any level reaches the mode at all, not whether this player has reached
        // it.
        Assert.DoesNotContain(cards, static module => !ModuleGate.IsReached(module));
        var champions = host.Find("Modules/City").GetBelow<Button>().Single(static button => button.Object.Name == "StrongestMatchRank");
        Assert.Equal(ModuleGate.IsReached(ModuleName.StrongestMatch), champions.Object.Active);
        // The player is at the top, so a lock on a visible button would mean a mode that stays
        // closed for good.
        Assert.DoesNotContain(host.Find("Modules/City").GetBelow<Button>(), static button => button.Object.Active && button.Object.Find("Locker") is { Active: true });
    }

    /// <summary>The road brings experience while he looks for something to do.</summary>
    [Theory]
    [InlineData(ModuleName.Training)]
    [InlineData(ModuleName.Activity)]
    public void WhatANewLevelOpensLosesItsLockAtOnce(string hub)
    {
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player => player.User.level = 20);
        // The client must know of level 20 before the hub opens, or the locks would be drawn for
        // the level he had at the entry.
        host.RunUntil(static () => GlobalModel.GetUser().level == 20);
        host.OpenModule(hub);
        host.Run(1);
        // This holds on to one padlock that is shown at level 20. The hub isn't opened again, so
        // the very same object has to disappear when the news of level 100 comes.
        var padlock = host.Find($"Modules/{hub}/ScrollView/ListContent").Children.Select(static cell => cell.Find("Image/Locker")!).First(static padlock => padlock.IsShown);
        host.Do(static player => player.User.level = 100);
        host.RunUntil(() => !padlock.Active);
    }

    /// <summary>
    /// The cell is picked by the data it shows and not by its position in the list. What comes back
    /// is the image below it, which takes the tap; First throws when no cell fits.
    /// </summary>
    static SceneObject Cell(ClientHost host, string hub, Predicate<object?> isWanted) =>
        host.Find($"Modules/{hub}/ScrollView/ListContent").Children.First(cell => isWanted(cell.Get<UIItemRenderer>()!.Data)).Find("Image")!;
}
