/*
 * Tries the tutorial against players who obey, wander off, dawdle, click too fast or come back
 * later, and checks that it leads on or lets go. Tests with a client call Enter first, start a
 * guide with Guide.Execute or by entering as a new player, and move it with a Pupil or with taps
 * of their own. Guide.Step tells where it stands, and 0 means that no guide is running.
 * TheCityAnswers proves afterwards that touches reach the city again. The last test needs no
 * client window and talks to a server directly.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Nobody gets lost in the tutorial, and nobody is locked up in it.</summary>
public sealed class TutorialTests : IDisposable
{
    ClientHost host = null!;

    static GuideModel Guide => ModelManager.GetModel<GuideModel>();

    /// <summary>
    /// The host may be null here, as the test of coming back never calls Enter.
    /// </summary>
    public void Dispose() => host?.Dispose();

    void Enter(string player, bool hasTutorial = false)
    {
        host = new ClientHost(new HostOptions { Player = player, HasTutorial = hasTutorial });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.2f);
    }

    /// <summary>
    /// Goes home and opens the formation by a tap. A guide still holding the screen would swallow
    /// that tap, and the module would not change.
    /// </summary>
    void TheCityAnswers()
    {
        GuideController.GoHome();
        host.Run(0.5f);
        host.Tap("City/AnchorBottom/SubNavigations/Formation");
        host.Run(0.5f);
        Assert.Equal(ModuleName.Formation, ModuleManager.Current!.Name);
    }

    [Fact]
    public void ANewPlayerComesThroughTheEveningByDoingWhatHeIsShown()
    {
        Enter("begin", hasTutorial: true);
        Assert.Equal(9001, Guide.Step);
        new Pupil(host).Follow();
        Assert.Equal(3, ModelManager.GetModel<HandUpModel>().GetCurStarCount());
        Assert.Equal(2, ModelManager.GetModel<GlobalModel>().GetLineupHeroes().Count);
        // The server writes 1 here once the tutorial is finished; while it goes on the value is 0.
        Assert.Equal(1, host.See(static player => player.User.is_newer));
        TheCityAnswers();
    }

    /// <summary>With the touch that skips the last line he leaves the road, and looks for something else.</summary>
    [Fact]
    public void WhoWandersOffOnTheFirstEveningIsLedBack()
    {
        Enter("begin", hasTutorial: true);
        var pupil = new Pupil(host);
        // The pupil sees step 10104 without acting on it, so Guide.Step is 10105 when the player
        // walks away.
        pupil.Follow(until: 10104);
        GuideController.GoHome();
        ModuleManager.Show(ModuleName.Hero);
        host.Run(12);
        // Back from 10105 to 10101, the start of this stretch, from where the same pupil can walk
        // it to the end.
        Assert.Equal(10101, Guide.Step);
        pupil.Follow();
        Assert.Equal(3, ModelManager.GetModel<HandUpModel>().GetCurStarCount());
    }

    /// <summary>Led back, he would look for somebody on an empty bench.</summary>
    [Fact]
    public void WhoHasPlacedHisRecruitByHimselfIsLedOn()
    {
        Enter("begin", hasTutorial: true);
        new Pupil(host).Follow(until: 12005);
        // The recruit is the hero without a place. Tell passes his new place on to the client,
        // where the guide can find it.
        host.Do(static player =>
        {
            var recruit = player.Things.Heroes.Find(static hero => hero.hpos == 0)!;
            recruit.hpos = 2;
            player.Tell(recruit);
        });
        GuideController.GoHome();
        host.Run(12);
        // The 12000s, which ask for the recruit to be placed, are over, and the guide may already
        // be a few steps into the next part.
        Assert.InRange(Guide.Step, 13000, 13004);
    }

    /// <summary>Whoever was left standing can go on by himself.</summary>
    [Fact]
    public void ATourWhoseWayIsGoneLetsThePlayerGo()
    {
        Enter("middle");
        Assert.True(Guide.Execute(75003));
        // A second guide is refused while the first still stands, even though that one leads
        // nowhere.
        Assert.False(Guide.Execute(54000));
        // Eleven seconds without progress are enough for the guide to give up.
        host.Run(11);
        Assert.Equal(0, Guide.Step);
        TheCityAnswers();
    }

    /// <summary>
    /// Time spent under an open window doesn't count against the tour. Each window stays for 15
    /// seconds, longer than the 11 after which a lost tour is gone, and the step must not have
    /// changed.
    /// </summary>
    [Fact]
    public void WhatIsLeftOpenEndsNothing()
    {
        Enter("middle");
        Guide.Execute(130001);
        host.Run(1);
        var step = Guide.Step;
        Alert.Ask("确定要离开吗？", static () => { });
        host.Run(15);
        host.Tap("Alert(Clone)/ButtonGrid/No");
        ExplainPopup.Show("走得慢的，看得多。");
        host.Run(15);
        host.Tap("ExplainPopup(Clone)/BtnClose");
        host.Run(1);
        Assert.Equal(step, Guide.Step);
        host.Tap("City/AnchorBottom/SubNavigations/Formation");
        Assert.Equal(step + 1, Guide.Step);
    }

    /// <summary>Nothing came of the step, and the player is busy with other things.</summary>
    [Fact]
    public void OnePopupAfterAnotherKeepsNoTour()
    {
        Enter("middle");
        Guide.Execute(56007);
        // Each round takes 8 seconds, 3 with the popup open and 5 without, 64 in all. The popups
        // never leave 11 free seconds in a row, and the tour must end nevertheless.
        for (var i = 0; i < 8; i++)
        {
            ExplainPopup.Show("一封接一封。");
            host.Run(3);
            host.Tap("ExplainPopup(Clone)/BtnClose");
            host.Run(5);
        }

        Assert.Equal(0, Guide.Step);
    }

    /// <summary>
    /// No frame runs between the end of the first guide and the start of the second, so nothing
    /// left over from the first may refuse the second or close it.
    /// </summary>
    [Fact]
    public void OneGuideFollowsAnotherAtOnce()
    {
        Enter("middle");
        Guide.Execute(130001);
        host.Run(1);
        Guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        Assert.True(Guide.Execute(130001));
        host.Run(2);
        host.Tap("City/AnchorBottom/SubNavigations/Formation");
        Assert.Equal(130003, Guide.Step);
    }

    /// <summary>A guide without steps of its own stays for as long as they like.</summary>
    [Fact]
    public void ScriptsPointAtWhatTheyLike()
    {
        Enter("middle");
        Guide.Execute(0);
        // Longer than a stalled tour would last; the guide has to be there still when the scripts
        // look for it.
        host.Run(15);
        using var scripts = new ScriptState();
        scripts.SetGlobal("guide", host.Find("Guide").Get<GuideController>());
        scripts.SetGlobal("button", host.Find("City/AnchorBottom/SubNavigations/Formation"));
        scripts.DoString("guide:ShowGuideObject(button, 0, 0, 0, 0)");
        host.Run(1);
        var halo = host.Find("Guide/Overlay/Halo");
        // Noted now, because the second script moves this same halo.
        var pointed = halo.Position;
        scripts.DoString("""
            local hole = guide:CalculateBounds(button)
            local left = guide:GetLocalPosition(button.WorldPosition).X - 50
            guide:GetRootObject("Guide/Overlay"):Get("GuideOverlay"):Show(Area(Vector2(left, hole.Centre.Y), hole.Size))
            """);
        // The script takes the same button but begins 50 further left, so the halo must have moved
        // by just that much.
        Assert.Equal(pointed - new Vector2(50, 0), halo.Position);
    }

    /// <summary>As at a shortage, which closes the tutorial wherever it stands.</summary>
    [Theory]
    [InlineData(14002)]
    [InlineData(14013)]
    public void AFightGoesOnWhenTheTutorialEndsInIt(int step)
    {
        Enter("middle");
        host.OpenModule(ModuleName.HandUp);
        // The boss can be challenged only after the server has sent the list of the road's
        // battles.
        host.RunUntil(() => ModelManager.GetModel<HandUpModel>().HandUpBattleListValue is not null);
        Guide.Execute(14000);
        host.Tick();
        ModelManager.GetModel<HandUpModel>().DoHandUpBossBattle();
        var ended = false;
        // The observer is in place before the pupil starts, so an end that comes early is noticed
        // as well.
        ModelManager.GetModel<BattleModel>().AddObserver(BattleEventType.BATTLE_FINISH, _ => ended = true);
        new Pupil(host).Follow(until: step);
        // Closes the guide in the middle of the fight, which must then reach its finish without
        // it.
        Guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        host.RunUntil(() => ended, 200);
        host.Run(1);
        TheCityAnswers();
    }

    /// <summary>
    /// The guide waits a whole minute with no fight in sight, far longer than a tour that has lost
    /// its way may stand, and still speaks when the fight comes.
    /// </summary>
    [Fact]
    public void ATalkWaitsForTheNextFightHoweverLateItComes()
    {
        Enter("middle");
        Guide.Execute(28000);
        host.Run(60);
        host.OpenModule(ModuleName.HandUp);
        host.RunUntil(() => ModelManager.GetModel<HandUpModel>().HandUpBattleListValue is not null);
        ModelManager.GetModel<HandUpModel>().DoHandUpBossBattle();
        var pupil = new Pupil(host);
        pupil.Follow();
        Assert.Contains(28003, pupil.Seen);
    }

    /// <summary>He has gone back to the list of chapters before it began.</summary>
    [Fact]
    public void TheTourOfTheCampaignFindsItsPlaceFromTheListToo()
    {
        Enter("begin");
        host.OpenModule(ModuleName.Dungeon);
        host.Run(1);
        Guide.Execute(20000);
        var pupil = new Pupil(host);
        pupil.Follow();
        Assert.Null(pupil.Complaint);
        // The first chapter has no stars to come back for.
        Assert.DoesNotContain(20026, pupil.Seen);
    }

    /// <summary>Only purple gear can be refined.</summary>
    [Fact]
    public void NobodyIsSentToRefineWhatCantBe()
    {
        Enter("begin");
        new Pupil(host).GrowTo(32);
        Guide.Execute(62001);
        // Looks is called at each new step before the pupil acts on it, so an alert raised by his
        // last tap is caught at the step that follows.
        var pupil = new Pupil(host) { Looks = _ => Assert.Null(host.Root.Find("LabelAlert(Clone)")) };
        pupil.Follow();
        Assert.Null(pupil.Complaint);
    }

    /// <summary>Who is refused goes on to the fight, past the second lesson.</summary>
    [Theory]
    [InlineData(false, 120023)]
    [InlineData(true, 120033)]
    public void TheLessonOfStrengtheningGoesOnAsTheServerAnswers(bool isRefused, int next)
    {
        Enter("middle");
        // Raised on the server without a Tell, so the client still offers the lesson and learns
        // only from the answer that a hero may not pass the player's level.
        if (isRefused)
            host.Do(static player => player.Things.Heroes.ForEach(hero => hero.hero_level = player.User.level));
        Guide.Execute(120017);
        // Refused, he goes from 120017 on to 120033; otherwise 120023 comes first. The pupil
        // throws if he is still on his way after 60 seconds.
        new Pupil(host).Follow(60, until: next);
    }

    /// <summary>What it would cost lies right below the talk.</summary>
    [Fact]
    public void WhoClicksATalkAwayPaysForNothingBelowIt()
    {
        Enter("middle");
        host.OpenModule(ModuleName.HandUp);
        host.Run(1);
        host.Tap("City/AnchorModule/HandUp/Foreground/Bottom/FastHangUp");
        host.Run(1);
        var gold = GlobalModel.GetUser().gold;
        Guide.Execute(160005);
        host.Run(0.5f);
        // Eight clicks at 0.2 seconds take 1.6 seconds: enough to click the talk away and hit the
        // same spot a few times more.
        for (var click = 0; click < 8; click++)
        {
            host.TapAt(new Vector2(440, 437));
            host.Run(0.2f);
        }

        Assert.Equal(gold, GlobalModel.GetUser().gold);
        // Who goes on for seconds means the button, however fast he clicks.
        for (var click = 0; click < 15; click++)
        {
            host.TapAt(new Vector2(440, 437));
            host.Run(0.2f);
        }

        // Fifteen more clicks, 3 seconds, must get through to the button, so the protection
        // doesn't last as long as somebody keeps clicking.
        Assert.True(GlobalModel.GetUser().gold < gold);
    }

    /// <summary>What comes up between a talk and the hand is answered at once.</summary>
    [Fact]
    public void WhatOpensAfterATalkCanBeClosed()
    {
        Enter("middle");
        Guide.Execute(100008);
        host.Run(0.5f);
        host.TapAt(new Vector2(320, 569));
        Assert.Equal(100010, Guide.Step);
        ExplainPopup.Show("有人送来一封信。");
        // Long enough for the hand of the next step to come up while the popup is open; the popup
        // must still take the tap.
        host.Run(1.2f);
        host.Tap("ExplainPopup(Clone)/BtnClose");
        host.Run(0.5f);
        Assert.Null(host.Root.Find("ExplainPopup(Clone)"));
    }

    /// <summary>The next leader waits for the tutorial, and that for him.</summary>
    [Fact]
    public void WhoLetsLeadersFallByThemselvesIsLedOnToo()
    {
        Enter("middle");
        host.OpenModule(ModuleName.HandUp);
        host.RunUntil(() => ModelManager.GetModel<HandUpModel>().HandUpBattleListValue is not null);
        // Leaders are now challenged without a tap, so the fight the guide waits for isn't started
        // by the pupil.
        ModelManager.GetModel<HandUpModel>().IsAutoChallenge = true;
        Guide.Execute(120032);
        new Pupil(host).Follow(20, until: 120200);
    }

    /// <summary>
    /// The road has a hand of its own besides the guide's arrow. It must hide while the guide
    /// points and come back when the guide is closed.
    /// </summary>
    [Fact]
    public void OneHandAtATimePointsAtTheRoad()
    {
        Enter("middle");
        host.OpenModule(ModuleName.HandUp);
        ModelManager.GetModel<HandUpModel>().NotifyAnObserver(HandUpEventType.ON_SHOW_GUIDE_HANDUP_FIGHT);
        host.Run(1);
        // Held on to for the whole test, since the same object is hidden and shown again rather
        // than replaced.
        var hand = GuideController.GetModuleObject("HandUp/Foreground/Bottom/GuideArrow(Clone)")!;
        Assert.True(hand.IsShown);
        Guide.Execute(110003);
        host.Run(1);
        Assert.True(host.Find("Guide/Arrow").IsShown);
        Assert.False(hand.IsShown);
        Guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        host.Run(0.5f);
        Assert.True(hand.IsShown);
    }

    /// <summary>
    /// The end of a fight would move the guide on, but the popup of the new level is open. The
    /// guide stays at 110001 until that is confirmed, and only then goes to 110002.
    /// </summary>
    [Fact]
    public void NobodyTalksOverANewLevel()
    {
        Enter("middle");
        Guide.Execute(110000);
        host.Run(0.5f);
        LevelupPopup.Show();
        ModelManager.GetModel<BattleModel>().NotifyAnObserver(BattleEventType.BATTLE_FINISH, BattleResult.Victory);
        host.Run(1);
        Assert.Equal(110001, Guide.Step);
        host.Tap("LevelupPopup(Clone)/Center/Confirm");
        host.Run(1);
        Assert.Equal(110002, Guide.Step);
    }

    /// <summary>Scripts may begin it.</summary>
    [Fact]
    public void AnotherRecruitFindsHisPlaceAndGrows()
    {
        Enter("begin");
        var pupil = new Pupil(host);
        pupil.GrowTo(10);
        Guide.Execute(16000);
        pupil.Follow(until: 19000);
        Assert.Null(pupil.Complaint);
        // Single requires somebody in the third place, and a level above 1 shows that he was also
        // trained there.
        Assert.True(ModelManager.GetModel<GlobalModel>().GetLineupHeroes().Single(static hero => hero.hpos == 3).hero_level > 1);
    }

    /// <summary>
    /// Checks on the server alone how reported steps become the point where a player resumes, and
    /// how entering again moves that point to fit what he has already achieved.
    /// </summary>
    [Fact]
    public void WhoComesBackGoesOnWhereThatMakesSense()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1) });
        using var client = new TestClient(server);
        client.Enter(server, "新来的");
        // This is the server's own player and not a copy, so the checks below read his state as it
        // is at that moment.
        var player = server.See(static player => player);
        // Reports are turned into the start of a stretch: 1005 gives 10000. The lower 1001 coming
        // after it changes nothing, so a late report can't throw the player back.
        foreach (var (point, step) in new[] { (1003, 9000), (1005, 10000), (1001, 10000), (1009, 12000) })
        {
            client.Ask(1, 4, new { step_id = point });
            Assert.Equal((step, 0), (player.User.step_point, player.User.is_newer));
        }

        // The step is worked out at entry, so the player has to enter again after each change
        // before it can be compared.
        void ComesBackAt(int step)
        {
            client.Enter(server, "新来的");
            Assert.Equal(step, player.User.step_point);
        }

        // The first boss has fallen, somebody has come, stands beside the player and has grown, and the second one has fallen.
        server.Do(static player => (player.Part<Road.State>().Stage, player.User.step_point) = (1, 10000));
        ComesBackAt(11000);
        // The purchase brings the hero whom the lines below look up as 11014.
        client.Ask(22, 2, new { shopid = 3101 });
        ComesBackAt(12000);
        server.Do(static player => player.Things.Heroes.Find(static hero => hero.hero_id == 11014)!.hpos = 2);
        ComesBackAt(13000);
        server.Do(static player => player.Things.Heroes.Find(static hero => hero.hero_id == 11014)!.hero_level = 2);
        ComesBackAt(13005);
        server.Do(static player => player.Part<Road.State>().Stage = 2);
        ComesBackAt(13014);

        // Reporting 1012 ends the tutorial for good, which the server keeps as is_newer 1.
        client.Ask(1, 4, new { step_id = 1012 });
        Assert.Equal(1, player.User.is_newer);
    }
}
