/*
 * Checks both hero races, the one for points and the one for ranks, through the client's windows
 * and directly by command. GoTo moves the world to noon on a weekday, which decides what race is
 * open, and Enter then opens that race and waits for its opponents. The tests prepare attempts,
 * wins or souls on the server, act in the client, and compare its model and labels with the
 * server's state. Other tests cross midnight or the end of the week to see what closes and what is
 * paid.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class HeroRankTests : IDisposable
{
    const string Race = "Modules/HeroRank/PointRaceView/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public HeroRankTests() => host.Enter();

    static HeroRankModel Model => ModelManager.GetModel<HeroRankModel>();

    public void Dispose() => host.Dispose();

    void GoTo(DayOfWeek day)
    {
        var world = host.Server.World;
        // Goes to the next such weekday and a week beyond. From Friday to Wednesday, (3 - 5 + 7) %
        // 7 gives 5 days, so 12 in all. The hours may be negative, as at 15:00 with 12 - 15 = -3;
        // the extra week keeps the whole step forward even when the day is today's. Minutes stay
        // as they are.
        world.Later(TimeSpan.FromDays(((int)day - (int)world.Today.DayOfWeek + 7) % 7) + TimeSpan.FromHours(12 - world.Clock.GetLocalNow().Hour + 24 * 7));
    }

    void Enter(string race)
    {
        host.OpenModule(ModuleName.HeroRank);
        host.Run(1);
        host.Tap($"Modules/HeroRank/ReadyView/Center/{race}/Background");
        // The window is there before its opponents are. Tests tap or read these rows, so at least
        // one must be shown.
        host.RunUntil(() => host.Find(Race + "ScrollView/ListContent").Children.Any(static row => row.IsShown));
        host.Run(1);
    }

    [Theory]
    [InlineData(DayOfWeek.Wednesday, "PointRaceRender", 1)]
    [InlineData(DayOfWeek.Saturday, "ChampionRaceRender", 2)]
    public void AFightIsSeenAndPaidInBothRaces(DayOfWeek day, string race, int type)
    {
        GoTo(day);
        Enter(race);
        Assert.Equal(type, Model.BattleType);
        // Only heroes with a place in the line-up are raised, so that the fight is won. It happens
        // after Enter, when the opponents have already been chosen.
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = hero.hpos > 0 ? 160 : hero.hero_level));
        var (money, rank) = (Model.Money, Model.SelfRank);
        host.Tap(host.Find(Race + "ScrollView/ListContent").Children.First(static row => row.IsShown).Find("Battle")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // His opponent was measured against what he is, which his client will still show as a gain.
        Assert.True(host.See(static player => player.User.battle_num) > GlobalModel.GetUser().battle_num);
        host.RunUntil(() => Model.Money > money);
        // One of the 15 attempts is used.
        Assert.Equal(14, Model.GetFightNum);
        // A win brings points in the one race and a better, that is smaller, rank in the other.
        Assert.True(type == 1 ? Model.Num > 0 : Model.SelfRank < rank);
    }

    [Fact]
    public void AnAttemptIsBoughtForTheChallengeThatWaits()
    {
        GoTo(DayOfWeek.Wednesday);
        host.Do(static player => HeroRank.Of(player).Fights = 0);
        Enter("PointRaceRender");
        var enemy = Model.OpenEnterArenaListValue!.arenalistvo[0];
        // No attempt is left, so this challenge can't start yet. The purchase that follows must
        // start it without a second tap.
        Model.DoFightHeroRank(enemy.accountid, enemy.serverid, 1, enemy.rank, false);
        Model.DoAddHeroRankTime(2, 1);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        Assert.Equal(1, Model.OpenEnterArenaListValue!.otherinfo.buy_fight_num);
        // The bought attempt has gone into the waiting challenge: 0 + 1 - 1.
        Assert.Equal(0, Model.GetFightNum);
    }

    [Fact]
    public void NobodyPaysForAttemptsThatMidnightHasBrought()
    {
        GoTo(DayOfWeek.Wednesday);
        host.Do(static player => HeroRank.Of(player).Fights = 0);
        Enter("PointRaceRender");
        Assert.Contains("购买挑战", host.Find(Race + "Bottom/Num").Get<Label>()!.Text);
        host.WaitUntil("Thu 0:00");
        News.Tell(new DayBegan());
        // The label offered a purchase before midnight; now it must show the new day's 15
        // attempts, or the player would pay for what he has.
        host.RunUntil(() => host.Find(Race + "Bottom/Num").Get<Label>()!.Text.EndsWith("15", StringComparison.Ordinal));
    }

    [Fact]
    public void AfterTheLastFreeRefreshThePriceStandsBehindAnIngot()
    {
        GoTo(DayOfWeek.Wednesday);
        // One refresh is left, which the tap below uses up.
        host.Do(static player => HeroRank.Of(player).Refreshes = 1);
        Enter("PointRaceRender");
        host.Tap(Race + "Bottom/Refresh");
        string Text() => host.Find(Race + "Bottom/RefreshTime").Get<Label>()!.Text;
        host.RunUntil(() => Text().StartsWith("购买刷新次数", StringComparison.Ordinal));
        Assert.DoesNotContain("daoju", Text(), StringComparison.Ordinal);
    }

    [Fact]
    public void NobodyCanBeChallengedWhenTheRaceIsOver()
    {
        GoTo(DayOfWeek.Friday);
        Enter("PointRaceRender");
        bool IsOffered() => host.Find(Race + "ScrollView/ListContent").Children.Any(static row => row.IsShown && row.Find("Battle")!.IsShown);
        // Checked first, so that the missing offer after midnight can only come from the end of
        // the race.
        Assert.True(IsOffered());
        host.WaitUntil("Sat 0:00");
        host.Run(2);
        Assert.False(IsOffered());
        // The server refuses as well, not just the window.
        Assert.Throws<InvalidOperationException>(() => host.Ask(14, 20, []));
    }

    [Fact]
    public void WhoReadsTheLogStaysThereWhenTheHalfHourBegins()
    {
        GoTo(DayOfWeek.Saturday);
        Enter("ChampionRaceRender");
        host.Tap(Race + "Toggle/Tab3");
        host.Run(1);
        News.Tell(new HalfHourBegan());
        host.Run(1);
        // The news renews the window, which must not throw the reader back to another tab.
        Assert.True(host.Find(Race + "Toggle/Tab3").Get<Toggle>()!.IsOn);
    }

    [Fact]
    public void ListsStayWhereOneHasFoughtOrBought()
    {
        GoTo(DayOfWeek.Wednesday);
        // Souls are what the store takes, and the purchase below needs enough of them.
        host.Do(static player => player.Add(MajorType.RaceSoul, 5000));
        Enter("PointRaceRender");
        StaysIn(Race + "ScrollView", static () => Model.DoOpenHeroRankBattle(HeroRankModel.PointRace, 1));
        host.Tap(Race + "Close");
        host.Run(1);
        host.Tap("Modules/HeroRank/ReadyView/Top/Store");
        host.Run(1);
        StaysIn("Modules/HeroRank/HeroRankStore(Clone)/ScrollView", static () => Model.DoBuyHeroRankStore(new ASObject { ["id"] = 7, ["num"] = 1 }));
    }

    void StaysIn(string list, Action change)
    {
        var view = host.Find(list);
        view.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        // Taken after scrolling, so the comparison is with where the list really stood before the
        // change.
        var place = view.Position;
        change();
        host.Run(1);
        Assert.Equal(place, view.Position);
    }

    [Fact]
    public void ATitleHasNothingMoreToTell()
    {
        GoTo(DayOfWeek.Saturday);
        Enter("ChampionRaceRender");
        host.Tap(Race + "Toggle/Tab2");
        host.Run(1);
        host.Tap(host.Find(Race + "ScrollView/ListContent").GetBelow<UIGoodsItemRenderer>().First(static cell => cell.Data is ResourceValue { id: GoodsLook.RankTitle }).Object);
        host.Run(1);
        Assert.Null(host.Root.Find("DirectPopup(Clone)"));
    }

    [Fact]
    public void WhoGetsNoRacesHearsWhy()
    {
        // Set on the server, which then has no races for him. The client must show a message
        // instead of an empty window.
        host.Do(static player => player.User.level = 1);
        host.OpenModule(ModuleName.HeroRank);
        host.RunUntil(() => host.Root.Find("LabelAlert(Clone)") is not null);
    }

    [Fact]
    public void AttemptsAreNotSoldWhenTheRaceIsOver()
    {
        host.WaitUntil("Sun 23:30");
        Assert.Throws<InvalidOperationException>(() => host.Ask(14, 21, new ASObject { ["type"] = RaceWeek.Ranks, ["f"] = 2 }));
    }

    [Fact]
    public void AnAttemptThatWasBoughtUnseenIsThere()
    {
        ClientHost.LogInAgain();
        GoTo(DayOfWeek.Wednesday);
        host.Do(static player => HeroRank.Of(player).Fights = 0);
        Enter("PointRaceRender");
        // The connection is cut at the purchase, so the client doesn't see its answer.
        host.Server.Switches.CutNext = true;
        Model.DoAddHeroRankTime(2, 0);
        // There were no attempts before, so the 1 is the bought one, learned after the reconnect.
        host.WaitFor(() => host.Find(Race + "Bottom/Num").Get<Label>()!.Text.EndsWith("]1", StringComparison.Ordinal));
    }

    [Fact]
    public void PeopleInTownTakeTheFirstRanksFromEachOther()
    {
        host.Server.World.Later(TimeSpan.FromDays(28));
        host.Do(static player => Assert.Equal(20, player.World.Part<RankRace.State>().Top.Count));
    }

    [Fact]
    public void WinsAreClaimedSoulsBuyGoodsAndBothRacesPayByLetter()
    {
        // The server's own player object, kept so that later lines can read his resources, grants
        // and letters as they change.
        var player = host.See(static player => player);
        GoTo(DayOfWeek.Wednesday);
        host.Do(static player =>
        {
            HeroRank.Of(player).Wins = 6;
            player.Part<PointRace.Score>().Points = 40;
            player.Add(MajorType.RaceSoul, 5000);
        });
        host.Ask(14, 13, new ASObject { ["type"] = RaceWeek.Points, ["id"] = 3 });
        // The same reward can't be claimed twice.
        Assert.Throws<InvalidOperationException>(() => host.Ask(14, 13, new ASObject { ["type"] = RaceWeek.Points, ["id"] = 3 }));
        var souls = player.Resource(MajorType.RaceSoul);
        host.Ask(14, 16, new ASObject { ["id"] = 1, ["num"] = 1 });
        Assert.True(player.Resource(MajorType.RaceSoul) < souls);

        host.WaitUntil("Sun 22:00");
        host.Do(static player =>
        {
            var order = player.World.Part<RankRace.State>().Order;
            // Removed before being inserted, so that he stands in the order only once.
            order.Remove(player.Id);
            order.Insert(0, player.Id);
        });
        // The first one has only those behind him to fight, and stays the first.
        var behind = host.See(static player => player.World.Part<RankRace.State>().Order[10]);
        host.Ask(14, 17, new ASObject { ["accountid"] = $"{behind}", ["type"] = RaceWeek.Ranks, ["rank"] = 11 });
        // The race for ranks has ended by now; titles, the hall of fame and the letters are
        // settled with it.
        host.WaitUntil("Sun 23:30");
        host.Ask(14, 10, []);
        Assert.Equal("1", GlobalModel.GetUser().cname);
        // All of the hall of fame wear it, people in town as well.
        Assert.All(host.See(static player => player.World.Part<RankRace.State>().Winners.ConvertAll(id => Town.Find(player.World, id)!.Title)), static title => Assert.Equal("1", title));
        host.Do(static player => Assert.NotEmpty(player.World.Part<RankRace.State>().Top));
        // What he has left on Wednesday.
        Assert.Equal(["9,99925,60|6,12061,2"], player.Part<RewardCenter.State>().Grants.Where(static grant => grant.Title == "将星榜").Select(static grant => grant.Reward));
        // One letter for each race, in the order in which the races end.
        Assert.Equal(["积分赛排名", "排位赛排名"], player.Part<Mailbox.State>().Letters.Where(static letter => letter.Sender == "将星榜").Select(static letter => letter.Title));
    }
}
