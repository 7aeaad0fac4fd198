/*
 * Runs the tours of features from their first step to their last and checks that what they point
 * at can be tapped, also when goods, strength or gear are missing. The constructor puts the player
 * "middle" into the city. Most tests then grow him to the level at which a feature opens, let
 * CityModel.CheckGuide start the tour, and have a Pupil follow it. Others start at a chosen step
 * with Guide.Execute and tap by themselves to catch a certain moment. A Complaint that stays null
 * means that the tour did not give up.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Whatever the tutorial points at is there, and can be touched. A control that somebody has renamed is found here.</summary>
public sealed class TourTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public TourTests()
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.5f);
    }

    static GuideModel Guide => ModelManager.GetModel<GuideModel>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void EveryTourOfAFeatureLeadsToItsEnd()
    {
        var rows = XmlModel.GetAll<XmlOpenConditions>().Where(row => row.guide_step != 0 && row.open_point <= GlobalModel.GetUser().max_level).OrderBy(static row => row.open_point).ToList();
        // No two tours may open at the same level, since the loop tells them apart by level alone.
        // Levels 5, 8, 8 would be compared with 5, 8 and fail.
        Assert.Equal(rows.Select(static row => row.open_point).Distinct(), rows.Select(static row => row.open_point));
        // Complaints are gathered instead of asserted in the loop, so one broken tour doesn't hide
        // those after it.
        var lost = new List<string>();
        foreach (var row in rows)
        {
            var pupil = new Pupil(host);
            pupil.GrowTo(row.open_point);
            Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
            pupil.Follow(200);
            if (pupil.Complaint is { } complaint)
                lost.Add($"{row.id}: {complaint}");
            // Some end with the first fight.
            pupil.EndFight();
            GuideController.GoHome();
            host.Run(0.5f);
            host.Tap("City/AnchorBottom/SubNavigations/Bag");
        }

        Assert.Empty(lost);
    }

    /// <summary>
    /// The player starts with no treasure but three of one kind, and the tour must leave him
    /// wearing one that has gained a level.
    /// </summary>
    [Fact]
    public void TheFirstTreasureIsWornAndFed()
    {
        const int hay = 33002;
        var owned = ModelManager.GetModel<GlobalModel>().Treasures;
        // The client keeps its own list, so both sides are emptied. This one goes first, or it
        // could wipe out the three that the server is about to report.
        owned.Clear();
        host.Do(static player =>
        {
            player.Things.Treasures.Clear();
            player.Add(ResourceType.TreasureBid, hay, 3);
        });
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>(ModuleName.SnatchTreasure)!.open_point);
        Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
        pupil.Follow(200);
        Assert.Null(pupil.Complaint);
        // Single also fails if none or more than one is worn.
        Assert.True(owned.Single(static treasure => treasure.hpos > 0).level > 0);
    }

    /// <summary>
    /// Both sides start without any, and nothing is handed out here: the one he wears at the end
    /// has to come to him during the tour.
    /// </summary>
    [Fact]
    public void TheFirstBreathIsWorn()
    {
        var owned = ModelManager.GetModel<GlobalModel>().Genuines;
        owned.Clear();
        host.Do(static player => player.Things.Genuines.Clear());
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>(ModuleName.Genuine)!.open_point);
        Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
        pupil.Follow(200);
        Assert.Null(pupil.Complaint);
        Assert.Single(owned, static orb => orb.hpos > 0);
    }

    [Fact]
    public void WhoeverHasNoPaperIsOnlyToldWhereItComesFrom()
    {
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>("Stone")!.open_point);
        host.Do(static player => player.Pay(ResourceType.DirectBid, StoneRules.Paper, player.Count(ResourceType.DirectBid, StoneRules.Paper)));
        // CheckGuide is asked on the client, which must have heard that the paper is gone before
        // the tour begins.
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper) == 0);
        Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
        pupil.Follow(200);
        Assert.Null(pupil.Complaint);
        Assert.Contains(230013, pupil.Seen);
    }

    /// <summary>The list still brings into view what he is led to.</summary>
    [Fact]
    public void WhoeverIsQuickerThanTheListHearsItAll()
    {
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>(ModuleName.Expedition)!.open_point);
        Guide.Execute(72001);
        host.Run(1);
        host.Tap("City/AnchorBottom/SubNavigations/Training");
        host.RunUntil(static () => Guide.Step == 72004);
        // Just two frames pass after the step has come, so the tap falls while the list is still
        // moving. A longer run would miss the case.
        host.Tick();
        host.Tick();
        host.TapAt(new Vector2(480, 25));
        host.Run(0.5f);
        Assert.Equal(ModuleName.Expedition, ModuleManager.Current!.Name);
        Assert.Equal(72005, Guide.Step);
    }

    /// <summary>
    /// The popup is closed one frame after step 51006 begins, and the guide must move on to 51008
    /// instead of waiting for a button that is gone.
    /// </summary>
    [Fact]
    public void WhoClosesHisGiftBeforeTheHandComesGoesOn()
    {
        RewardPopup.Show(ResourceValue.ParseAll("9,99901,100"));
        host.Run(0.5f);
        Guide.Execute(51006);
        host.Tick();
        host.Tap("RewardPopup(Clone)/Popup/Close");
        host.Run(0.5f);
        Assert.Equal(51008, Guide.Step);
    }

    /// <summary>What a star gives is only shown: nothing asks for a touch right there.</summary>
    [Fact]
    public void WhatTheStarsGiveIsLeftWithATouchAnywhere()
    {
        host.OpenModule(ModuleName.Fate);
        host.Run(1);
        Guide.Execute(56008);
        host.Run(1);
        Assert.True(host.Find("Guide/Arrow").IsShown);
        host.TapAt(new Vector2(320, 300));
        // Read right after the tap, with no time run between: the touch itself moves the guide on.
        Assert.Equal(56010, Guide.Step);
    }

    /// <summary>The arena may have taken all of it.</summary>
    [Fact]
    public void NobodyIsSentToSnatchWithoutEndurance()
    {
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>(ModuleName.SnatchTreasure)!.open_point);
        // Taken away after GrowTo, which runs the entry handlers on the server, so that nothing
        // done there comes after it.
        host.Do(static player => player.User.endurace = 0);
        host.WaitFor(static () => GlobalModel.GetUser().endurace == 0);
        Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
        pupil.Follow(200);
        Assert.Null(pupil.Complaint);
    }

    /// <summary>Gear that has no level left, a day that is signed, a fight without strength or whose time has not come, a star without silver: none is pointed at.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    [InlineData(16)]
    [InlineData(18)]
    [InlineData(25)]
    public void WhatIsDoneOrSpentIsAskedOfNobody(int level)
    {
        host.Do(static player => (player.User.orders, player.User.silver) = (0, 0));
        // The first round uses up what the level offers, such as signing the day. The second meets
        // it all done, and only there would an alert mean that the tour asked for something
        // impossible.
        for (var time = 1; time <= 2; time++)
        {
            var pupil = new Pupil(host);
            pupil.GrowTo(level);
            Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
            pupil.Follow(200);
            Assert.Null(pupil.Complaint);
            host.Run(1);
            if (time == 2)
                Assert.DoesNotContain(host.Root.Children.ToArray(), static popup => popup.Name is "LabelAlert(Clone)" or "ItemAlert(Clone)");
            GuideController.GoHome();
            host.Run(5);
        }
    }

    /// <summary>Who has strengthened everything before isn't left standing at the anvil.</summary>
    [Fact]
    public void GearThatCantBeStrengthenedIsPassedOver()
    {
        new Pupil(host).GrowTo(12);
        Guide.Execute(24004);
        var pupil = new Pupil(host);
        pupil.Follow(200);
        Assert.Null(pupil.Complaint);
        // Step 24017 lies beyond the anvil, so seeing it shows that the tour went on instead of
        // ending early.
        Assert.Contains(24017, pupil.Seen);
    }

    [Fact]
    public void TheFirstOpponentIsOneOfThoseNextToThePlayer()
    {
        var pupil = new Pupil(host);
        pupil.GrowTo(XmlModel.Get<XmlOpenConditions>(ModuleName.Arena)!.open_point);
        Assert.True(ModelManager.GetModel<CityModel>().CheckGuide());
        // The pupil stops once he has seen 52017 and doesn't act on it. He counts Guide.Step less
        // one, so the guide itself stands at 52018.
        pupil.Follow(200, until: 52017);
        host.Run(2);
        var own = host.Find("City/AnchorModule/Arena/ScrollView/ListContent").Children.Single(static row => row.Get<UIArenaItemRenderer>()?.Data is ArenaDefianterInfoValue somebody && somebody.userid == GlobalModel.GetUser().id);
        var panel = own.GetAbove<Panel>()!;
        // The origin of the player's own row, in the panel's coordinates, must lie above the lower
        // edge of the visible window. The list has then scrolled to where he and his neighbours
        // are.
        Assert.True(own.PointIn(panel.Object, Vector2.Zero).Y > panel.Window!.Value.Low.Y);
    }
}
