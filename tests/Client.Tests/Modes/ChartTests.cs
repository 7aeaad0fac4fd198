/*
 * Drives a client with its local server through the catalogue, the drop-search canvas and the
 * lessons with heroes. A test arranges the player on the server with host.Do, acts by taps, model
 * requests or a script, and then compares what the client shows with what host.See or the static
 * tables give. Between an act and its check the host has to run, by Tick, Run or RunUntil, so that
 * replies and windows can arrive. The host belongs to the test class instance, and xUnit makes a
 * new instance for each fact, so arranged state doesn't leak from one test into the next.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The catalogue, and lessons of those who stand in it.</summary>
public sealed class ChartTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public void Dispose() => host.Dispose();

    [Fact]
    public void WhatThePlayerHasHadIsBrightAndAllElseLeadsToWhereItIs()
    {
        host.OpenModule(ModuleName.Chart);
        var model = ModelManager.GetModel<ChartModel>();
        // An entry with state 1 is the sign that the catalogue has been filled in, so this wait
        // relies on the player owning at least one hero.
        host.RunUntil(() => model.Heros.Exists(static hero => hero.state == 1));
        var owned = host.See(static player => player);
        // The client's state is held against the server's own record, looked up by type and id: 1
        // for what was owned at some time, 0 for the rest.
        Assert.All(model.Heros.Concat(model.Equips).Concat(model.Treasures), entry => Assert.Equal(owned.HasOwned(entry.dropSearch.major_type, entry.dropSearch.id) ? 1 : 0, entry.state));
        Assert.Equal(model.Heros.Count(static hero => hero.state == 1), host.See(static player => Progress.Of(player, "heroes")));

        // Everything has a place where it is found, and each way leads on.
        foreach (var entry in model.Heros.Concat(model.Equips).Concat(model.Treasures))
        {
            ChartDropSearchController.Show(entry.dropSearch.id, null);
            host.Tick();
            Assert.Contains(host.Find("DropSearchCanvas(Clone)/Grid").Children, static way => way.Active);
        }

        // The canvas still shows the last entry of the loop, and its first open way is the one
        // tapped.
        host.Run(0.5f);
        host.Tap(host.Find("DropSearchCanvas(Clone)/Grid").Children.First(static way => way.Active));
        Assert.NotEqual(ModuleName.Chart, ModuleManager.Current!.Name);
    }

    /// <summary>
    /// The server's list of treasures decides what the label must say, so the test holds whatever
    /// the player's level is.
    /// </summary>
    [Fact]
    public void ATreasureThatNobodyHasYetSaysFromWhichLevelOnItIsThere()
    {
        host.Enter();
        host.Do(static player => player.Things.TreasureFragments.Clear());
        // The ids stay boxed in this set, so Contains finds a treasure only while treaid and the
        // row's id are of the same numeric type.
        var there = ((object?[])host.Ask(16, 1, new ASObject())["fragment"]!).Select(static treasure => ((ASObject)treasure!)["treaid"]).ToHashSet();
        foreach (var treasure in XmlModel.GetAll<XmlItemTreasure>().Where(static row => row.fragment_id.Length > 0))
        {
            ChartDropSearchController.Show(treasure.id, null);
            host.Tick();
            // Checked both ways: a treasure in the server's list must not show its starting level,
            // and one outside the list must show it.
            Assert.Equal(there.Contains(treasure.id), !host.Find("DropSearchCanvas(Clone)/LabelDesc").Get<Label>()!.Text.Contains($"{SnatchGate.LevelOf(treasure)}级起", StringComparison.Ordinal));
        }
    }

    /// <summary>The store opens with the contest, some days after the town.</summary>
    [Fact]
    public void WhatIsSoldForRedDiamondsLeadsToTheirStoreOnceItIsOpen()
    {
        host.Enter();
        // Null means that nothing was heard yet. It can't be 0, since 0 is the very value expected
        // later.
        var left = (int?)null;
        ModelManager.GetModel<ActivityModel>().AddObserver("activityDiamondToChart", contest => left = ((DiamondBattleInfoValue)contest!).ctime);
        ChartDropSearchController.Show(21005, null);
        host.Run(0.5f);
        host.Tap("DropSearchCanvas(Clone)/Grid/DiamondBattleStore");
        host.RunUntil(() => left is not null);
        host.Run(0.5f);
        Assert.Equal(0, left);
        Assert.Equal(ModuleName.DiamondBattleStore, ModuleManager.Current!.Name);
        // Following a way must also close the canvas, or it would lie over the store.
        Assert.Null(host.Root.Find("DropSearchCanvas(Clone)"));
    }

    [Fact]
    public void ScriptsChooseWhatIsShownAndAskHowFarThePlayerHasCome()
    {
        host.OpenModule(ModuleName.Chart);
        host.Run(1);
        ChartFubenMaxVO? furthest = null;
        // The observer is in place before the script sends its request, so the reply can't slip
        // past it.
        ModelManager.GetModel<ChartModel>().AddObserver("GetFubenMaxResult", reply => furthest = (ChartFubenMaxVO)reply!);
        using var scripts = new ScriptState();
        scripts.DoString("""
            local chart = ModelManager.GetModel("ChartModel")
            chart:DoGetFubenMax()
            ModuleManager.Current:Get("ChartController").Data = { chart.Heros[0], chart.Heros[1] }
            """);
        // The script has put two heroes in place of the controller's data, so the total after the
        // slash has to become 2.
        Assert.EndsWith("/2", host.Find("Modules/Chart/LabelNum").Get<Label>()!.Text);
        host.RunUntil(() => furthest is not null);
        // The two ids in the reply must agree: the stronghold reached has to belong to the mission
        // named beside it.
        Assert.Equal(furthest!.fuben_id, XmlModel.Get<XmlStronghold>(furthest.strong_id)!.mission_id);
        Assert.NotEqual(0, furthest.elite);
    }

    [Fact]
    public void ALessonBringsAPieceAndTheSixthWinFive()
    {
        host.Enter();
        // Takes the first lesson open at the player's level; First throws if there is none.
        var row = XmlModel.GetAll<XmlHeroFight>().First(static row => row.open_lv <= GlobalModel.GetUser().level);
        host.Do(player =>
        {
            player.Add(ResourceType.DirectBid, HeroChallanceModel.Token, 20);
            // With luck at 4 the next win makes 5 and the one after it is the sixth, so two fights
            // reach the turn.
            player.Part<Lessons.State>().Luck[row.hero_id] = 4;
            // Others are as strong as this says.
            player.User.battle_num /= 50;
        });
        host.OpenModule(ModuleName.HeroChallance);
        host.Run(1);
        var (model, player) = (ModelManager.GetModel<HeroChallanceModel>(), ModelManager.GetModel<GlobalModel>());
        var before = player.GetHeroDebrisNumByID(row.hero_piece);
        // Pieces are counted from the start, not per fight: the first win brings 1 and luck 5, the
        // second brings 5 more, which makes 6, and luck falls to 0.
        foreach (var (pieces, luck) in new[] { (1, 5), (6, 0) })
        {
            model.DoHeroFightProcRequest(row.hero_id, 1);
            FinishedFight.Leave(host);
            Assert.Equal((before + pieces, luck), (player.GetHeroDebrisNumByID(row.hero_piece), model.GetLuckyById(row.hero_id)));
        }

        // The server's luck is read too, so that a client which merely reset its own number would
        // not pass.
        Assert.Equal(0, host.See(player => player.Part<Lessons.State>().Luck[row.hero_id]));

        // Twelve at once are two such rounds.
        host.Do(player => player.User.vip_lv = row.vip);
        model.DoHeroFightProcRequest(row.hero_id, 12);
        FinishedFight.Leave(host);
        // Luck starts at 0 here, so each round of six brings 5 single pieces and then 5 at once.
        // Two rounds make 20, on top of the 6 from before.
        Assert.Equal(before + 6 + 20, player.GetHeroDebrisNumByID(row.hero_piece));
    }
}
