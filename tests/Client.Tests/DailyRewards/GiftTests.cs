/*
 * Drives a client against the local server to check gifts for levels, payments, logins, time
 * online and absence. The constructor enters with the "begin" player, and since xUnit builds the
 * class anew for each test, no test sees what another has changed. A test sets the server's state
 * through Do or the clock, then acts by taps or by a direct Ask, and compares what the client
 * holds or the server answers. What reaches the client takes time, so RunUntil or Run has to stand
 * between a cause and its check.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Gifts that come with days, levels and waiting: each is had once, and the marks in the city follow.</summary>
public sealed class GiftTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "begin" });

    public GiftTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static UserValue User => GlobalModel.GetUser();

    static bool IsWaiting(string module) => ModelManager.GetModel<CityModel>().GetFlag(module);

    /// <summary>Taps the button of a row of the open screen, and closes what comes of it.</summary>
    void Claim(string list, string button = "Get")
    {
        host.Run(0.5f);
        // Takes the first row whose button has this name and can be pressed, so rows already had
        // or still closed are passed over; with none left, First throws and the test fails.
        host.Tap(host.Find(list).Children.SelectMany(static row => row.GetBelow<Button>()).First(found => found.Object.Name == button && found.Usable).Object);
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    void Grow(int level) => host.Do(player =>
    {
        // Reads max_exp anew on every pass, because what a level needs may change with the level.
        // A player who is already there learns nothing.
        while (player.User.level < level)
            player.Learn(player.User.max_exp);
    });

    [Fact]
    public void ALevelBringsAGiftOnce()
    {
        Grow(5);
        host.RunUntil(static () => User.level == 5);
        host.OpenModule(ModuleName.LevelGift);
        host.RunUntil(static () => IsWaiting(ModuleName.LevelGift));
        // Read once the mark is up and before the claim, so that the 30 gold below can come from
        // this gift alone.
        var gold = User.gold;
        Claim("Modules/LevelGift/ScrollView/ListContent");
        Assert.Equal((gold + 30, false), (User.gold, IsWaiting(ModuleName.LevelGift)));
        // Asks the server directly, past the screen: the second request for level 5 has to be
        // refused there too.
        Assert.Throws<InvalidOperationException>(() => host.Ask(24, 10, new ASObject { ["level"] = 5 }));

        // The next level leaves the list where it is read.
        var window = host.Find("Modules/LevelGift").GetBelow<ScrollView>()[0].Object;
        var place = window.Y;
        Grow(6);
        host.RunUntil(static () => User.level == 6);
        host.Run(2);
        Assert.Equal(place, window.Y);
    }

    [Fact]
    public void ASurpriseThatWaitsAtMidnightIsStillThere()
    {
        // Gives 0 while nothing waits and 1 while a surprise does: 0 at 21:00, 1 at 23:59, still 1
        // past midnight, and 0 again once command 4 has taken it.
        int State() => host.Ask(23, 3, []).Int("cget");
        host.WaitUntil("21:00");
        Assert.Equal(0, State());
        host.WaitUntil("23:59");
        Assert.Equal(1, State());
        host.WaitUntil("0:01");
        Assert.Equal(1, State());
        host.Ask(23, 4, []);
        Assert.Equal(0, State());
    }

    [Fact]
    public void ANewLevelOpensItsTasksUnderThePlayersEyes()
    {
        host.OpenModule(ModuleName.BecomeStrong);
        host.Run(1);
        var closed = host.Find("Modules/BecomeStrong").GetBelow<UIDailyTasksItemRenderer>().First(static row => !row.Object.Find("GoBtn")!.Get<Button>()!.Usable);
        // Grows to the very level the closed row's task asks for in the table. The module stays
        // open, so the same row object has to become usable.
        Grow(XmlModel.Get<XmlEveryday>(((List_taskValue)closed.Data!).id)!.level_limit);
        host.RunUntil(() => closed.Object.Find("GoBtn")!.Get<Button>()!.Usable, 3);
    }

    [Fact]
    public void WhoPaysGetsTheGiftOfTheDayAndTheNextOneOnTheNext()
    {
        // One digit for each day: 4 is still to come, 3 is open but unpaid, 2 is paid and ready, 1
        // is taken. Paying turns 3444444 into 2444444, and taking makes it 1444444.
        string Flags() => string.Join("", ObjectHelper.Get<List<ServiceGiftVO>>(host.Ask(24, 27, [])["dayAwardList"]).Select(static gift => gift.flag));
        Assert.Equal("3444444", Flags());
        host.Do(static player => Ledger.Recharge(player, 60));
        Assert.Equal("2444444", Flags());
        host.Ask(24, 28, new ASObject { ["day"] = 1 });
        Assert.Equal("1444444", Flags());
        host.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal("1344444", Flags());

        // Nobody looks before midnight.
        host.Do(static player => Ledger.Recharge(player, 60));
        host.Clock.Advance(TimeSpan.FromDays(1));
        // The second day was paid and never asked about before midnight, so it stays 2 while the
        // third day opens as 3.
        Assert.Equal("1234444", Flags());
    }

    [Fact]
    public void StayingIsRewardedStepByStep()
    {
        host.OpenModule(ModuleName.OnlineReward);
        host.Run(1);
        var (button, silver) = (host.Find("Modules/OnlineReward/Canvas/BtnReward").Get<Button>()!, User.silver);
        Assert.False(button.Usable);
        host.RunUntil(() => button.Usable, 70);
        host.Tap(button.Object);
        host.RunUntil(() => User.silver == silver + 2000 && !button.Usable);

        // The last one was taken, and nobody heard of it.
        host.Do(static player => player.Part<OnlineRewards.State>().Taken = XmlModel.GetAll<XmlOnlineReward>().Count);
        // The server's state was changed behind the client's back, so the client has to ask before
        // it can learn that no reward is left and drop the button.
        ModelManager.GetModel<OnlineRewardModel>().DoGetOnlineAwardListRequest();
        host.RunUntil(() => button.Object.IsDestroyed);
    }

    [Fact]
    public void AnAwardForTheAbsenceLastsNoLongerThanItsDay()
    {
        host.Do(static player => player.Part<Absence.State>().Returned = player.World.Today);
        // Moves the clock to 600 seconds before the end of the day, so the time left in the answer
        // may be no more than 600.
        host.Clock.Advance(TimeSpan.FromSeconds(host.See(static player => player.World.UntilEndOf(player.World.Today)) - 600));
        Assert.InRange(ObjectHelper.Get<List<int>>(host.Ask(23, 5, [])["listvo"])[2], 1, 600);
    }

    [Fact]
    public void WhoHasPaidReadsAndGetsThreeTimesAsMuchForHisAbsence()
    {
        host.Do(static player =>
        {
            // The return and the payment both stand before the module opens, so the page is read
            // in the paid state.
            player.Part<Absence.State>().Returned = player.World.Today;
            Ledger.Recharge(player, 60);
        });
        host.OpenModule(ModuleName.DayOfflineAward);
        host.Run(1);
        var silver = User.silver;
        host.Tap("Modules/DayOfflineAward/View/Get");
        host.RunUntil(() => User.silver > silver);
        var told = host.Find("Modules/DayOfflineAward/View/Reward").GetBelow<UIGoodsItemRenderer>()[0].Data;
        // What the row tells has to equal what was paid out, and the next line holds both to three
        // times the first reward in the table.
        Assert.Equal(User.silver - silver, Assert.IsType<ResourceValue>(told).num);
        Assert.Equal(3 * ResourceValue.ParseAll(XmlModel.Get<XmlOfflineReward>(1)!.reward)[0].num, User.silver - silver);
    }

    [Fact]
    public void TheFirstLoginsGiftNamesThePictureOfTheNextDay()
    {
        host.Ask(24, 6, new ASObject { ["day"] = 1 });
        Assert.Equal(2, User.GetMark(Marks.LoginPicture));
    }
}
