/*
 * Lets a new level come while the player is offline, quietly on the road or in a fight, and checks
 * that its popup leads to the tour of the feature it opens. The constructor brings a client for
 * the player "middle" into the city before each test. A test calls GrowTo to put him one point
 * short of a level, lets the level come in its own way, confirms the popup and ends with
 * FollowTourOf. Changes made through host.Do happen on the server, so the client is run until it
 * shows them.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Every new level brings its tour, whenever it has come.</summary>
public sealed class LevelTourTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public LevelTourTests()
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.5f);
    }

    static GuideModel Guide => ModelManager.GetModel<GuideModel>();

    public void Dispose() => host.Dispose();

    /// <summary>With one more point of experience the player has the next level.</summary>
    void GrowTo(int level)
    {
        new Pupil(host).GrowTo(level);
        // The next call reads max_exp, so it is set first. If the curve said 1000, exp would go
        // from 0 to 999, and Learn(1) would complete the level.
        host.Do(player => (player.User.max_exp, player.User.exp) = ((int)player.World.Tables.Curve("experience", level), 0));
        host.Do(static player => player.Learn(player.User.max_exp - 1));
        // As it is for whoever has come in at this level.
        ModelManager.RemoveModel<LevelTours>();
        _ = ModelManager.GetModel<LevelTours>();
    }

    void FollowTourOf(string feature)
    {
        host.RunUntil(static () => Guide.Step != 0);
        // Compared before the pupil follows, because following takes the tour to its end.
        Assert.Equal(feature, Guide.Open!.id);
        var pupil = new Pupil(host);
        pupil.Follow();
        Assert.Null(pupil.Complaint);
    }

    void Tap(string path)
    {
        host.RunUntil(() => host.Root.Find(path) is { IsShown: true });
        host.Run(1);
        host.Tap(path);
    }

    [Fact]
    public void LevelsThatCameOvernightAreCelebratedAndTouredOneAfterTheOther()
    {
        ClientHost.LogInAgain();
        GrowTo(17);
        // Once a minute the server writes down where he stands.
        host.Run(61);
        host.Server.DropConnections();
        Assert.True(SpinWait.SpinUntil(() => host.See(static player => !player.IsOnline), FakeClock.Patience));
        host.Do(static player =>
        {
            player.Learn(1);
            // Here max_exp is read anew, after the first point has made level 18, so this fills
            // that level too and brings 19.
            player.Learn(player.User.max_exp);
        });
        host.Clock.Advance(TimeSpan.FromHours(12));
        host.WaitFor(static () => GlobalModel.GetUser().level == 19);
        host.Run(1);
        host.Tap("City/AnchorBottom/SubNavigations/HangUp");
        // The fights behind the report leave it to whoever reads slowly.
        host.Run(80);
        Tap("HangUpFastRewardPopup(Clone)/Popup/Confirm");
        Tap("LevelupPopup(Clone)/Center/Confirm");
        FollowTourOf("Fighting");
        FollowTourOf("ArmyGroup");
    }

    [Fact]
    public void ALevelThatCameQuietlyIsToldOnTheRoadEvenAfterANewEntry()
    {
        GrowTo(17);
        host.Do(static player => player.Learn(1));
        host.WaitFor(static () => GlobalModel.GetUser().level == 18);
        // Whatever the model itself remembered of level 18 is lost here, and the popup must come
        // all the same.
        ModelManager.RemoveModel<LevelTours>();
        Tap("City/AnchorBottom/SubNavigations/HangUp");
        Tap("LevelupPopup(Clone)/Center/Confirm");
        FollowTourOf("Fighting");
        Assert.False(ModelManager.GetModel<LevelTours>().HasMissed);
    }

    [Fact]
    public void ALevelWonInAFightIsTouredAtOnce()
    {
        GrowTo(17);
        host.OpenModule(ModuleName.Arena);
        var rows = "City/AnchorModule/Arena/ScrollView/ListContent";
        host.RunUntil(() => host.Find(rows).Children.Any(static row => row.IsShown));
        host.Run(1);
        // Heroes with a place are raised so that the fight is won; those on the bench keep their
        // level.
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = hero.hpos > 0 ? 160 : hero.hero_level));
        // The opponent stands one rank above: at rank 5 he is the row with order_num 4.
        var own = ModelManager.GetModel<ArenaModel>().athleticsVal!.order_num;
        host.Tap(host.Find(rows).Children.First(row => row.IsShown && row.Get<UIArenaItemRenderer>()!.Data is ArenaDefianterInfoValue somebody && somebody.order_num == own - 1).Find("dareBtn")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.RunUntil(static () => LevelupPopup.IsOpen, 300);
        Tap("LevelupPopup(Clone)/Center/Confirm");
        host.Run(0.5f);
        Assert.Null(host.Root.Find("Battle"));
        FollowTourOf("Fighting");
        Assert.False(ModelManager.GetModel<LevelTours>().AreDue);
    }
}
