/*
 * Follows a recruit from the tap to the hero's entrance, the points below him and the page behind.
 * The constructor enters as a player in mid-game, calls up the activity on the server, opens its
 * page and taps the gold recruit. Each test therefore starts with that show under way and must
 * close it before it can use the page.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Whoever is recruited makes an entrance, and what stands below him is true.</summary>
public sealed class LimitHeroTests : IDisposable
{
    const string page = "Modules/MoreActivity/LimitHero";
    const string show = page + "/LimitHeroShow";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public LimitHeroTests()
    {
        host.Enter();
        // Comes before the window opens, so that the page finds the activity running.
        host.Do(static player => Calendar.Call(player.World, 8));
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.LimitHero;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
        host.Tap($"{page}/Gold");
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void HeComesOutOfTheLightWithAnEchoAndHisStarsLandOneByOne()
    {
        host.RunUntil(() => host.Find($"{show}/Animation1").IsShown);
        Assert.False(host.Find($"{show}/Hero").IsShown);
        // The second child named Hero is the echo. It must be gone again at the end, where a
        // single one is left.
        host.RunUntil(() => host.Find(show).Children.Count(static child => child.Name == "Hero") == 2);
        host.RunUntil(() => host.Find($"{show}/Infomation").IsShown);
        var stars = host.Find($"{show}/Infomation/Quality/Stars").Children.Where(static star => star.Active).ToList();
        // Caught in the middle: the first star has begun to grow while the last is still at zero.
        Assert.True(stars[0].Scale.X > 0 && stars[^1].Scale.X == 0);
        host.Run(2);
        Assert.All(stars, static star => Assert.Equal(1, star.Scale.X));
        Assert.Single(host.Find(show).Children, static child => child.Name == "Hero");
    }

    [Fact]
    public void TheRankingStaysWhereOneReadsAfterARecruit()
    {
        var window = host.Find($"{page}/ScrollView");
        // Two days on, the ranking has more than ten rows, enough to scroll.
        host.Clock.Advance(TimeSpan.FromDays(2));
        host.RunUntil(() => window.Find<UIListContent>("ListContent")!.DataProvider!.Count > 10);
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 100));
        var place = window.Position;
        // A second recruit takes the points from 10 to 20, which shows that the page was updated
        // before the place is compared.
        ModelManager.GetModel<LimitHeroModel>().DoBuy(2);
        host.RunUntil(() => host.Find($"{page}/Point").Get<Label>()!.Text.EndsWith(" 20", StringComparison.Ordinal));
        Assert.Equal(place, window.Position);
    }

    [Fact]
    public void ARecruitWhoseAnswerIsLostCountsBelowTheLastOne()
    {
        host.RunUntil(() => host.Find($"{show}/Infomation").IsShown);
        Assert.EndsWith(" 10", host.Find($"{show}/Infomation/Point").Get<Label>()!.Text, StringComparison.Ordinal);
        ClientHost.LogInAgain();
        // Set right before the tap, so that it strikes this purchase. The points must still rise
        // from 10 to 20 once the client is back.
        host.Server.Switches.CutNext = true;
        host.Tap($"{show}/Infomation/Buy");
        host.RunUntil(() => host.Find($"{show}/Infomation/Point").Get<Label>()!.Text.EndsWith(" 20", StringComparison.Ordinal));
    }

    [Fact]
    public void TheFreeRecruitIsGreyUntilTheNextOne()
    {
        host.RunUntil(() => host.Find($"{show}/Infomation").IsShown);
        host.Tap($"{show}/Infomation/Close");
        var free = host.Find($"{page}/Free").Get<Button>()!;
        // The gold recruit of the constructor has not used up the free one.
        Assert.False(free.IsDim);
        host.Tap($"{page}/Free");
        host.RunUntil(() => free.IsDim);
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => !free.IsDim);
    }

    /// <summary>One whom the client doesn't know yet leaves no gap.</summary>
    [Fact]
    public void BelowTheRowStandsWhoIsInItsMiddle()
    {
        host.RunUntil(() => host.Find($"{show}/Infomation").IsShown);
        host.Tap($"{show}/Infomation/Close");
        var model = ModelManager.GetModel<LimitHeroModel>();
        var heroes = model.Data!.newHeroVO;
        // The unknown hero takes index 1, between the first and the one that was second. The row
        // skips him, so one step to the left brings index 2 to the middle, and the name must be
        // his.
        heroes.Insert(1, new LimitRewardValue { heroid = 1 });
        model.NotifyAnObserver(LimitHeroEventType.UPDATE);
        host.Drag($"{page}/Heroes/Grid/Hero1", -100, 0);
        host.Run(1);
        Assert.Contains(XmlModel.Get<XmlHero>(heroes[2].heroid)!.name, host.Find($"{page}/HeroName").Get<Label>()!.Text);
    }
}
