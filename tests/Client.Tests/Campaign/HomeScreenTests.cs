using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The home screen, by taps from the city.</summary>
public sealed class HomeScreenTests : IDisposable
{
    const string Screen = "City/AnchorModule/HandUp/Foreground/";

    ClientHost host = null!;

    static HandUpModel Road => ModelManager.GetModel<HandUpModel>();

    static UserValue User => GlobalModel.GetUser();

    public void Dispose() => host.Dispose();

    void Enter(string player)
    {
        host = new ClientHost(new HostOptions { Player = player });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(1);
        Open();
    }

    [Fact]
    public void TheLineUpFightsWhileThePlayerStandsInTheCity()
    {
        host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        var silver = User.silver;
        host.RunUntil(() => User.silver > silver, 90);
    }

    void Open()
    {
        host.Tap("City/AnchorBottom/SubNavigations/HangUp");
        host.RunUntil(() => Road.HandUpBattleListValue is not null);
        host.Run(0.5f);
    }

    /// <summary>The first leaders lead to talks, which end here at once.</summary>
    static bool IsLeftAlone()
    {
        var guide = ModelManager.GetModel<GuideModel>();
        if (guide.IsLeading)
            guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        return !guide.IsLeading;
    }

    string Written(string name) => host.Find($"{Screen}Top/{name}/Label").Get<Label>()!.Text;

    long Counter(string name) => long.Parse(Written(name));

    void Confirm(string popup, string button)
    {
        host.RunUntil(() => host.Root.Find(popup + "(Clone)") is not null);
        host.Run(1);
        host.Tap($"{popup}(Clone)/{button}");
        host.Run(0.5f);
    }

    [Fact]
    public void LeadersFallOneAfterTheOtherUntilOneWins()
    {
        Enter("begin");
        host.Tap(Screen + "Center/Auto");
        host.RunUntil(() => IsLeftAlone() && !Road.IsAutoChallenge && host.Root.Find("Battle") is null, 3000);
        host.Run(1);
        Assert.InRange(Road.GetCurStarCount(), 3, 30);
        Assert.False(host.Find(Screen + "Center/Auto/Check").Active);

        // What was earned meanwhile is in the purse, and still told to who goes and comes back.
        host.RunUntil(() => !Road.IsInBattle, 200);
        var (silver, earned) = (User.silver, Counter("Silver"));
        host.RunUntil(() => Counter("Silver") > earned && Counter("Silver") - earned == User.silver - silver, 200);
        earned = Counter("Silver");
        host.Do(static player => player.Add(ResourceType.ResourceBid, MajorType.Experience, 1000));
        host.WaitFor(static () => User.level >= 5);
        host.Run(1);
        host.Tap(Screen + "GoBack");
        host.Run(0.5f);
        Assert.False(host.Find("City/AnchorBottom/SubNavigations/Equip/Locker").Active);
        Open();
        Assert.Equal(earned, Counter("Silver"));
    }

    [Theory]
    [InlineData("Top/Left/CollectStarButton", "City/AnchorModule/HandUp/DungeonCollectStar(Clone)")]
    [InlineData("Center/Box", "HandUpBoxRewardPopup(Clone)")]
    public void TheNextLeaderWaitsForWhoReadsAPopup(string button, string popup)
    {
        Enter("middle");
        host.Tap(Screen + "Center/Auto");
        var battle = ModelManager.GetModel<BattleModel>();
        host.RunUntil(() => !battle.IsBattle && host.Find(Screen + "Center/CountDown").Get<Label>()!.Text.Length > 0, 900);
        host.Tap(Screen + button);
        host.Run(5);
        Assert.False(battle.IsBattle);
        host.Tap(popup + "/Background/Close");
        host.RunUntil(() => battle.IsBattle);
    }

    /// <summary>Every fight is hurried through while leaders fall by themselves.</summary>
    [Fact]
    public void LeadersFallByThemselvesOnlyAsLongAsTheRoadIsOpen()
    {
        Enter("middle");
        host.Tap(Screen + "Center/Auto");
        var battle = ModelManager.GetModel<BattleModel>();
        host.RunUntil(() => !battle.IsBattle && host.Find(Screen + "Center/CountDown").Get<Label>()!.Text.Length > 0, 900);
        host.Tap(Screen + "Top/Left/BecomeStrong");
        host.Run(0.5f);
        Assert.False(Road.IsAutoChallenge);
        // Who only went to grow in between goes on.
        ModuleManager.Back(ModuleManager.Current!);
        host.RunUntil(() => battle.IsBattle);
        host.RunUntil(() => !battle.IsBattle && host.Find(Screen + "Center/CountDown").Get<Label>()!.Text.Length > 0, 900);
        host.Tap(Screen + "GoBack");
        host.Run(0.5f);
        Open();
        Assert.False(Road.IsAutoChallenge);
    }

    /// <summary>The festival has more than its gifts; once all gifts for levels are taken, nothing is left of them.</summary>
    [Fact]
    public void ButtonsStandAsLongAsSomethingIsBehindThem()
    {
        Enter("middle");
        const string left = Screen + "Top/Left/";
        Assert.True(host.Find(left + "LevelGift").Active);
        host.Do(static player =>
        {
            player.Mark(Marks.Festival, 0);
            player.Part<LevelGifts.State>().Taken.UnionWith(player.World.Tables.All<XmlLevelRewards>().Select(static row => row.need_level));
        });
        host.WaitFor(static () => User.GetMark(Marks.Festival) == 0);
        host.Tap(left + "LevelGift");
        host.Run(1);
        host.Find("City/AnchorModule/LevelGift").Get<LevelGiftController>()!.OnClickClose();
        host.Run(1);
        Assert.True(host.Find(left + "HandupFestivalActivity").Active);
        Assert.False(host.Find(left + "LevelGift").Active);
    }

    [Fact]
    public void LeadersOfTheRoadHaveNoDifficulty()
    {
        Enter("begin");
        var battle = ModelManager.GetModel<BattleModel>();
        battle.StartBattle(new BattleDungeonValue { npcID = 661001, armyType = 3 });
        battle.FinishBattle();
        Road.DoHandUpBossBattle();
        host.WaitFor(() => battle.RewardValue is not null);
        Assert.Equal(0, battle.RewardValue!.difficulty);
    }

    [Fact]
    public void BoxesSweepsAndHoursAtOnceTakeAndGiveWhatTheySay()
    {
        Enter("middle");
        var last = Road.HandUpBattleListValue!.hgbox;
        host.Tap(Screen + "Center/Box");
        host.Run(0.5f);
        host.Tap("HandUpBoxRewardPopup(Clone)/Bottom/GetReward");
        Confirm("RewardPopup", "Popup/Background/Confirm");
        Assert.Equal(last + 5, Road.HandUpBattleListValue.hgbox);

        var orders = User.orders;
        foreach (var button in (string[])["MopupOne", "MopupFive"])
        {
            host.Tap(Screen + "Center/Mopup");
            host.Run(0.5f);
            host.Tap("HandUpMopupPopup(Clone)/Bottom/" + button);
            Confirm("RewardPopup", "Popup/Background/Confirm");
        }

        Assert.Equal(orders - 24, User.orders);

        host.Do(player => player.Learn(player.User.max_exp - player.User.exp - 1));
        var gold = User.gold;
        host.Tap(Screen + "Bottom/FastHangUp");
        host.Run(0.5f);
        Assert.Contains("50元宝", host.Find("HandUpFastHangUpPopup(Clone)/Desc").Get<Label>()!.Text);
        host.Tap("HandUpFastHangUpPopup(Clone)/Bottom/Confirm");
        Confirm("HangUpFastRewardPopup", "Popup/Confirm");
        Assert.Equal((gold - 50, orders - 24 + 18, 1), (User.gold, User.orders, Road.HandUpBattleListValue.qjump));
        Assert.True(LevelupPopup.IsOpen);
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(static () => Road.HandUpBattleListValue!.qjump == 0);
    }

    /// <summary>It stays open while the player pays for another VIP level, and over midnight.</summary>
    [Fact]
    public void HoursAtOnceSayWhatTheNextOnesCost()
    {
        Enter("middle");
        host.Do(static player => player.Part<LocalServer.Features.Road.State>().Jumps = 6);
        Road.DoHandUpBattleList();
        host.RunUntil(static () => Road.HandUpBattleListValue!.qjump == 6);
        host.Run(0.5f);
        host.Tap(Screen + "Bottom/FastHangUp");
        host.Run(0.5f);
        string Question() => host.Find("HandUpFastHangUpPopup(Clone)/Desc").Get<Label>()!.Text;
        Assert.Contains("0/6", Question());
        host.Do(static player => player.User.vip_lv++);
        host.RunUntil(() => Question().Contains("350元宝") && Question().Contains("1/7"));
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => Question().Contains("7/7"));
    }

    [Fact]
    public void TheLastBoxShowsWhatLiesInIt()
    {
        Enter("middle");
        host.Do(static player => (player.Part<LocalServer.Features.Road.State>().Stage, player.Part<LocalServer.Features.Road.State>().LastBox) = (400, 661395));
        Road.DoHandUpBattleList();
        Assert.Equal("第400关奖励", Look());
        host.Tap("HandUpBoxRewardPopup(Clone)/Bottom/GetReward");
        Confirm("RewardPopup", "Popup/Background/Confirm");
        Assert.Equal("已领取所有关卡奖励", Look());

        string Look()
        {
            host.Run(0.5f);
            host.Tap(Screen + "Center/Box");
            host.Run(0.5f);
            return host.Find("HandUpBoxRewardPopup(Clone)/Tips").Get<Label>()!.Text;
        }
    }

    [Fact]
    public void AGiftThatWasTakenUnseenIsOfferedNoMore()
    {
        Enter("middle");
        ClientHost.LogInAgain();
        host.Tap(Screen + "Top/Left/CollectStarButton");
        host.Run(0.5f);
        const string gifts = "City/AnchorModule/HandUp/DungeonCollectStar(Clone)/Background/DescBackground/";
        host.Tap(gifts + "NormalReward/NormalGetButton");
        host.Server.Switches.CutNext = true;
        host.Tap(gifts + "HasUpdateReward/GiveButton");
        host.WaitFor(() => host.Find(gifts + "NormalReward/StarProgress/ProgressLabel").Get<Label>()!.Text == "82/90");
    }

    [Fact]
    public void WhoComesBackIsToldOnceWhatTheRoadHasBrought()
    {
        Enter("middle");
        ClientHost.LogInAgain();
        var before = User.silver - Counter("Silver");
        host.Server.DropConnections();
        Assert.True(SpinWait.SpinUntil(() => host.See(static player => !player.IsOnline), FakeClock.Patience));
        host.Clock.Advance(TimeSpan.FromHours(8));
        host.WaitFor(() => host.Root.Find("HangUpFastRewardPopup(Clone)") is not null);
        host.Run(1);
        host.Picture("home/report");
        // The counter runs behind a fight that is being shown.
        host.RunUntil(() => Written("Silver") == StringHelper.Short(User.silver - before), 120);
        host.Tap("HangUpFastRewardPopup(Clone)/Popup/Confirm");
        host.Run(0.5f);
        host.Tap("VipLimitPopup(Clone)/Background/TitleBg/BtnClose");
        host.Tap(Screen + "GoBack");
        host.Run(0.5f);
        Open();
        host.Run(1);
        Assert.Null(host.Root.Find("HangUpFastRewardPopup(Clone)"));
    }

    [Fact]
    public void ALevelWonOnTheRoadIsCelebratedAtTheEndOfItsFight()
    {
        Enter("middle");
        host.RunUntil(() => Road.IsInBattle, 80);
        host.RunUntil(() => !Road.IsInBattle, 200);
        host.Do(static player => player.Add(ResourceType.ResourceBid, MajorType.Experience, player.User.max_exp - player.User.exp - 1));
        var level = User.level;
        host.RunUntil(() => Road.IsInBattle, 80);
        Assert.Equal(level + 1, User.level);
        Assert.Null(host.Root.Find("LevelupPopup(Clone)"));
        host.RunUntil(() => host.Root.Find("LevelupPopup(Clone)") is not null, 200);
    }

    [Fact]
    public void TheGameBeginsWithWhatWasEarnedMeanwhile()
    {
        host = new ClientHost();
        host.Enter();
        User.gj = new HandUpLeaveValue { mtime = 7200, silver = 500, gid = 661010, reward = "9,99901,500|6,12020,1" };
        ModuleManager.Show(ModuleName.City);
        Confirm("HangUpFastRewardPopup", "Popup/Confirm");
        Assert.Equal(1, Counter("Spoils"));
    }
}
