/*
 * Plays the copper module through a ClientHost, partly by tapping its screen and partly by direct
 * requests to its server. Requests 30/1 and 30/2 show a page and fight for a place, 30/4 lists
 * reports and 30/6 gives a place up. Further players join as TestClient on the same server. A
 * change on the server is visible on the screen only after the host has run, so the tests run it
 * for some time or until a condition holds. Index 1 among the item renderers is the place with
 * page_pos 2.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Places that make copper are fought for, kept longer and left.</summary>
public sealed class CopperTests : IDisposable
{
    const string Screen = "Modules/Copper/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The second afterwards gives the request and the screen time to follow.
    /// </summary>
    void Press(string button)
    {
        host.Tap(Screen + button);
        host.Run(1);
    }

    /// <summary>
    /// Asks the server anew on each call, so it shows what is stored and not what the screen
    /// remembers.
    /// </summary>
    List<CopperUserInfoVO> Own() => ObjectHelper.Get<List<CopperUserInfoVO>>(host.Ask(30, 1, new ASObject { ["region_id"] = 1, ["page_id"] = 1 })["selfinfo"]);

    [Fact]
    public void APlaceIsWonExtendedAndLeftWithItsCopper()
    {
        host.Enter();
        // Gives enough endurance and heroes strong enough to win the place.
        host.Do(static player =>
        {
            player.User.endurace = 30;
            player.Things.Heroes.ForEach(static hero => hero.hero_level = 160);
        });
        host.OpenModule(ModuleName.Copper);
        host.Run(1);
        host.Tap(host.Root.GetBelow<CopperItemRendererController>(false)[1].Object);
        host.Run(1);
        Press("CopperInfo/Popup/GridBtn/BtnNormal");
        // The battle appears only after the server has answered, so the test waits for it instead
        // of a fixed time.
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        ModelManager.GetModel<BattleModel>().FinishBattle();
        host.Run(2);
        Assert.Equal(2, Own().Single().page_pos);

        host.Tap(Screen + "Border/Top/Own/Own1");
        host.Run(1);
        host.Tap(host.Root.GetBelow<CopperItemRendererController>(false)[1].Object);
        host.Run(1);
        // Extending has to be confirmed in an alert, whose yes button is pressed next.
        Press("CopperInfo/Popup/GridBtn/BtnSpecial");
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
        host.Run(1);
        // The end_time is the number of seconds left, not a point in time.
        Assert.InRange(Own().Single().end_time, 15 * 3600, 16 * 3600);

        host.Clock.Advance(TimeSpan.FromHours(10));
        host.Run(1);
        var silver = GlobalModel.GetUser().silver;
        host.Ask(30, 6, new ASObject { ["region_id"] = 1, ["page_id"] = 1, ["page_pos"] = 2 });
        host.RunUntil(() => GlobalModel.GetUser().silver > silver);
        // Ten hours bring 10 * 24 * 8 = 1920 silver; the tolerance of 10 covers the seconds that
        // pass around them.
        Assert.Equal(10 * 24 * 8, GlobalModel.GetUser().silver - silver, 10.0);
        Assert.Empty(Own());
    }

    [Fact]
    public void WhoLosesHisPlaceToAnotherPlayerReadsItAndSeesItsNewHolder()
    {
        host.Enter();
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = 160));
        var place = new ASObject { ["region_id"] = 1, ["page_id"] = 1, ["page_pos"] = 2 };
        host.OpenModule(ModuleName.Copper);
        ModelManager.GetModel<CopperModel>().DoOccupPeentoPosRequest(place);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        ModelManager.GetModel<BattleModel>().FinishBattle();
        // The item may still be without data or show the former holder, so type and name are both
        // tested until they fit.
        void WaitForHolder(string name) => host.RunUntil(() => host.Root.GetBelow<CopperItemRendererController>(false)[1].Data is CopperPageInfoVO shown && shown.nickname == name);
        WaitForHolder(GlobalModel.GetUser().nickname);

        // Weakens the holder after his victory, so that the other player's attack succeeds.
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = 1));
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        other.Ask(30, 2, place);
        WaitForHolder("青禾");
        var report = ObjectHelper.Get<List<CopperMailVO>>(host.Ask(30, 4, new ASObject { ["page"] = 1 })["mailinfo"])[0];
        Assert.Equal("工厂被占", report.mtitle);
        // The key from the loser's report opens the battle for the winner as well, and its
        // attacker must be the new holder.
        Assert.Equal("青禾", other.Ask<BattleFightValue>(20, 1, new { report.battle_key }).battleInfo!.akObj!.nickName);
    }

    [Fact]
    public void NobodyFightsAnotherPlayerThanHeSaw()
    {
        host.Enter();
        host.OpenModule(ModuleName.Copper);
        host.Run(1);
        host.Tap(host.Root.GetBelow<CopperItemRendererController>(false)[1].Object);
        host.Run(1);
        using TestClient first = new(host.Server), second = new(host.Server);
        first.Enter(host.Server, "青禾");
        second.Enter(host.Server, "阿满");
        // Makes everybody strong, so that the outcome depends on what a player has seen and not on
        // his heroes.
        host.Do(static player => player.World.Players.ToList().ForEach(static one => one.Things.Heroes.ForEach(static hero => hero.hero_level = 160)));
        var page = new { region_id = 1, page_id = 1 };
        var place = new { region_id = 1, page_id = 1, page_pos = 2 };
        int Endurance() => host.See(static player => player.World.Players.Single(static one => one.User.nickname == "阿满").User.endurace);

        // The second player looks at the page before the first takes the place, so his picture of
        // it is out of date.
        second.Ask(30, 1, page);
        first.Ask(30, 2, place);
        // The popup was open all the while and must change to the new holder by itself.
        host.RunUntil(() => host.Find(Screen + "CopperInfo/Popup/Grid/Holder").Get<Label>()!.Text.Contains("青禾", StringComparison.Ordinal));
        var before = Endurance();
        // The attack is refused with the name of the present holder and costs no endurance. After
        // another look at the page the same request leads to a fight, which does.
        Assert.Contains("青禾", second.Ask<BattleFightValue>(30, 2, place).actionResult!.msg, StringComparison.Ordinal);
        Assert.Equal(before, Endurance());
        second.Ask(30, 1, page);
        second.Ask(30, 2, place);
        Assert.True(Endurance() < before);
    }

    [Fact]
    public void WhoseTimeRunsOutBeforeHisEyesSeesWhoHasThePlaceNow()
    {
        host.Enter();
        // The place is entered directly with five seconds left, before the module opens and loads
        // its page.
        host.Do(static player => player.World.Part<CopperYards.State>().Held.Add(new() { Region = 1, Page = 1, Place = 2, Holder = player.Id, Since = player.World.Now, Until = player.World.Now + 5 }));
        host.OpenModule(ModuleName.Copper);
        host.Run(1);
        host.Tap(host.Root.GetBelow<CopperItemRendererController>(false)[1].Object);
        host.Run(1);
        Assert.True(host.Find(Screen + "CopperInfo/Popup/GridBtn/BtnSpecial").Active);
        // Six seconds outlast the five, with the popup still open.
        host.Run(6);
        Assert.False(host.Find(Screen + "CopperInfo/Popup/GridBtn/BtnSpecial").Active);
        Assert.Equal("未占领", host.Find(Screen + "Border/Top/Own/Own1/Label").Get<Label>()!.Text);
    }

    [Fact]
    public void APlaceTakenOnAClockThatWasAheadIsHeldFromNowOn()
    {
        host.Enter();
        // Forty days ahead, as if the place had been taken before the clock was put right.
        var then = host.See(static player => player.World.Now) + (40 * 24 * 3600);
        host.Do(player => player.World.Part<CopperYards.State>().Held.Add(new() { Region = 1, Page = 1, Place = 2, Holder = player.Id, Since = then, Until = then + 3600 }));
        // The hour must count from now, not from forty days ahead; ten seconds are left for the
        // request.
        Assert.InRange(Own().Single().end_time, 3590, 3600);
    }

    /// <summary>Six a time for three times is not 3455.9999999999995.</summary>
    [Fact]
    public void TheIncomeIsToldAsAWholeNumber()
    {
        host.OpenModule(ModuleName.Copper);
        var place = host.Find(Screen + "CopperInfo");
        place.Active = true;
        // The panel gets its data by hand, so neither a login nor a page from the server is
        // needed.
        place.Get<CopperInfoPanelController>()!.Data = new CopperPageInfoVO { region_id = 1, type = 1, overtime = 2 };
        host.Run(0.1f);
        // The brackets on both sides rule out any further digits or decimals around the number.
        Assert.Contains("]3456[", place.Find<Label>("Popup/Grid/Income")!.Text, StringComparison.Ordinal);
    }
}
