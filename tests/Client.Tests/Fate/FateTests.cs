/*
 * Plays the fate screen of a simulated client by taps and compares what the client's models show
 * with what the server holds for the player. The constructor enters the game, and xUnit builds a
 * new instance for each test, so no test inherits the host of another. A test calls Open first,
 * which sets level, stars and silver on the server and waits until the client has them. Light then
 * taps the middle ball and waits for the level to rise.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The ladder of fate, by taps.</summary>
public sealed class FateTests : IDisposable
{
    const string Screen = "Modules/Fate/";
    /// <summary>
    /// The level from which the next tap makes the lord rise. Tests open here or just below: 6119
    /// becomes 6120 by one tap, and 6121 by the one that changes his figure.
    /// </summary>
    const int LordsFifthStar = 6120;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    readonly Player player;

    public FateTests()
    {
        host.Enter();
        player = host.See(static player => player);
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    static FateModel Model => ModelManager.GetModel<FateModel>();

    public void Dispose() => host.Dispose();

    /// <summary>Every level is for all heroes, paid with stars and silver; the marked one also gives the lord a star, which both sides then know.</summary>
    [Fact]
    public void TheLordRisesAtHisLevel()
    {
        Open(LordsFifthStar - 1, 9);
        // One hero from the second position and one from the backups, as the gain has to reach
        // those who don't fight too. Their defence is copied before lighting, to have something to
        // compare with.
        HeroValue[] others = [Store.GetHeroByHPos(2)!, Store.GetBackupHeroes()[0]];
        var (lord, defences) = (Store.GetMainHero()!, Array.ConvertAll(others, Defence));
        // Copied now, because lord is read again after the rise and then gives the new hero_id.
        var figure = lord.hero_id;
        Light();
        Assert.All(others.Zip(defences), static other => Assert.True(Defence(other.First) > other.Second));
        // The level costs 2 stars: 9 before, 7 after.
        Assert.Equal((LordsFifthStar, 7), (player.User.fate_lv, Model.fateValue!.star));
        Light();
        host.Run(2);

        Assert.NotNull(host.Root.Find("HeroReliveSuccPopup(Clone)"));
        Assert.Equal((figure + 2, 5), (lord.hero_id, lord.qua));
        var kept = player.Things.Heroes.Find(static hero => hero.is_on == 1)!;
        Assert.Equal((lord.hero_id, lord.qua, lord.rageskill_id), (kept.hero_id, kept.qua, kept.rageskill_id));
        Assert.Equal((figure + 2, LordsFifthStar + 1), (GlobalModel.GetUser().hero_id, GlobalModel.GetUser().fate_lv));
    }

    /// <summary>One star short: the way to more is offered, up to the button, and nothing is lit. With the last level lit there is nothing left to touch.</summary>
    [Fact]
    public void WithoutStarsNothingIsLit()
    {
        // This level takes 2 stars, as the test above shows, so 1 is one short.
        Open(LordsFifthStar - 1, 1);
        host.Tap(Middle);
        host.Run(0.5f);
        Assert.NotNull(host.Root.Find("Alert(Clone)"));
        host.Tap("Alert(Clone)/ButtonGrid/No");
        Assert.Equal(LordsFifthStar - 1, player.User.fate_lv);
        host.Tap(Middle);
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
        Assert.NotNull(host.Find("Modules/HandUp/Foreground/Bottom").Find("GuideArrow(Clone)"));

        // Lighting the last listed level leads to a number beyond the list, last + 1. The tap
        // after that must leave it there.
        var last = XmlModel.GetAll<XmlFate>()[^1].fate_level;
        Open(last, 99);
        Light();
        host.Run(2);
        Assert.Equal("已点亮全部天命", host.Find(Screen + "FatePanel/FateMain/AttributeBackground/AddAttribute").Get<Label>()!.Text);
        host.Tap(Middle);
        host.Run(1);
        Assert.Equal(last + 1, player.User.fate_lv);
    }

    /// <summary>Without a costume, which looks the same on everybody.</summary>
    [Fact]
    public void ALordWhoHasRisenUnseenIsShown()
    {
        ClientHost.LogInAgain();
        host.Do(static player => player.Things.Dresses.Clear());
        Store.EquipDresses.Clear();
        Open(LordsFifthStar, 9);
        var figure = host.Find(Screen + "FatePanel/FateMain/Player").Get<Picture>()!;
        var former = figure.Image;
        // Set only after Open has had its answers, so that it falls on the request of the tap.
        host.Server.Switches.CutNext = true;
        host.Tap(Middle);
        host.WaitFor(() => figure.Image != former);
    }

    /// <summary>The wheel turns once, also when the server is asked again meanwhile.</summary>
    [Fact]
    public void TheNextLevelStandsInTheMiddle()
    {
        Open(LordsFifthStar - 3, 9);
        host.Tap(Middle);
        // Asks again as soon as the new level is known and the wheel may still be turning. From
        // 6117 the middle must end at 6118; a second turn would carry it further.
        host.RunUntil(static () => Model.fateValue!.fate_level == LordsFifthStar - 2);
        Questions.AskAgain(Model.DoGetFateList);
        host.Run(3);
        Assert.Equal(LordsFifthStar - 2, Middle.Get<UIFateBallItemRenderer>()!.Value.ball_id);
    }

    static float Defence(HeroValue hero) => HeroHelper.CalculateAttribute(hero).magDefend;

    /// <summary>
    /// Looks for the ball by its ball_pos and not by its order among the children, since the balls
    /// change places when the wheel turns.
    /// </summary>
    static SceneObject Ball(ClientHost host, int place) =>
        host.Find(Screen + "FatePanel/FateMain/FateBall").Children.First(ball => ball.Get<UIFateBallItemRenderer>()!.Value.ball_pos == place);

    SceneObject Middle => Ball(host, FateArc.Middle);

    void Light()
    {
        // Read before the tap, so that the wait ends only with a real rise. The time after it lets
        // the wheel settle before the next tap.
        var level = Model.fateValue!.fate_level;
        host.Tap(Middle);
        host.RunUntil(() => Model.fateValue!.fate_level > level);
        host.Run(1.5f);
    }

    /// <summary>
    /// Clears fateValue while the module is hidden, so that the wait can't end on the value of an
    /// earlier Open. Silver is matched as well, since it reaches the client's user and not
    /// fateValue.
    /// </summary>
    void Open(int level, int stars)
    {
        host.Do(player => (player.User.fate_lv, player.Things.Resources[MajorType.Star], player.User.silver) = (level, stars, 90_000_000));
        ModuleManager.Hide();
        Model.fateValue = null;
        host.OpenModule(ModuleName.Fate);
        host.RunUntil(() => Model.fateValue is not null && GlobalModel.GetUser().silver == 90_000_000);
        host.Run(0.5f);
    }
}
