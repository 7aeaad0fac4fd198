/*
 * Drives the city's screen as a player would and checks its buttons, marks, popups, reminders and
 * moving people. Most tests call Open, which enters, shows the city and lets it settle, and then
 * change something on the server, in the client's models or on the clock. Marks are read either
 * from the red flag on a button or from the flag in the city's model. The helpers Notify, Visit
 * and Press each let time run before they return, so that a test can look at the result directly.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class CityScreenTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "begin" });

    public void Dispose()
    {
        // Reminders are held outside the host's scene, so they are cleared first, while the host
        // is still there.
        NotificationHelper.CleanNotification();
        host.Dispose();
    }

    CityModel Open()
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(2);
        return ModelManager.GetModel<CityModel>();
    }

    /// <summary>A notice of the server, as it comes when something has happened.</summary>
    void Notify(string type)
    {
        // A callback of the test's own on the same command tells when the notice has come in. It
        // is taken off again afterwards, and the short run that follows lets the screen react.
        var isHeard = false;
        void Hear(ASObject? notice, ASObject? request) => isHeard = true;
        SocketManager.GetInstance().RegisterCallback(100, 102, Hear);
        host.Do(player => player.Push(100, 102, new { type }));
        host.WaitFor(() => isHeard);
        SocketManager.GetInstance().RemoveCallback(100, 102, Hear);
        host.Run(0.1f);
    }

    /// <summary>
    /// First throws when there is no such button, so a wrong name fails here and not in a later
    /// comparison.
    /// </summary>
    SceneObject Button(string name) => Buttons().First(button => button.Name == name);

    IEnumerable<SceneObject> Buttons() => host.Find("City").GetBelow<Button>().Select(button => button.Object);

    /// <summary>
    /// The run gives a fresh mark time to appear or go. A button that has no flag object and one
    /// whose flag is hidden both count as unmarked.
    /// </summary>
    bool IsMarked(string button)
    {
        host.Run(0.3f);
        return Button(button).Find("NumberFlag") is { Active: true };
    }

    /// <summary>
    /// The sign goes into the arrow and the colour and not into the text: -1520 is shown as "1520"
    /// with the arrow down, in red.
    /// </summary>
    [Theory]
    [InlineData(35, "35", "up_arrow")]
    [InlineData(-1520, "1520", "down_arrow")]
    public void AChangeOfPowerShowsHowFarAndWhichWay(long change, string text, string arrow)
    {
        host.LoadTables();
        CityGetPowerAlert.Show(change);
        var label = host.Find("CityGetPowerAlert(Clone)/Label").Get<Label>()!;
        Assert.Equal((text, arrow, change > 0 ? ColorConfig.Green : ColorConfig.Red), (label.Text, label.Object.Find<Sprite>("Sprite")!.Picture, label.Tint));
    }

    /// <summary>News that come while the game still loads wake up models that find no tables yet.</summary>
    [Fact]
    public void EarlyNewsLeaveNoRewardsOut()
    {
        // The global model is created here so that somebody hears the notice, which is delivered
        // before the entry has loaded any tables. The rewards must be there afterwards all the
        // same.
        ModelManager.GetModel<GlobalModel>();
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol { Dest = 100, Cmd = 102, Response = new ASObject { ["type"] = "mail" } });
        host.Enter();
        Assert.NotEmpty(ModelManager.GetModel<ArmyGroupModel>().FamilyBpRewardList);
    }

    [Fact]
    public void MarksComeWithWhatHappensBeforeAndAfterTheEntry()
    {
        host.Enter();
        // Both notices arrive before the city is shown, so its buttons have to take their marks
        // from what the models remember.
        Notify("mail");
        Notify("award_center");
        var city = Open();
        Assert.True(IsMarked(ModuleName.Mail));
        Assert.True(Button(ModuleName.RewardCenter).Active);

        city.UpdateNewFlag(ModuleName.Bag, true);
        Assert.NotNull(Button(ModuleName.Bag).Find("NewFlag"));
        // The number takes the place of the flag for news. The label keeps 5, the first count,
        // although 7 follows while the mark is up.
        city.UpdateFlag(ModuleName.Bag, true, 5);
        city.UpdateFlag(ModuleName.Bag, true, 7);
        Assert.True(IsMarked(ModuleName.Bag));
        Assert.False(Button(ModuleName.Bag).Find("NewFlag")!.Active);
        Assert.Equal("5", Button(ModuleName.Bag).Find("NumberFlag/Label")!.Get<Label>()!.Text);
        NavigationHelper.RemoveFlag(ModuleName.Bag);
        Assert.False(IsMarked(ModuleName.Bag));

        // What is folded away calls through the button that unfolds it.
        foreach (var button in host.Find("City/AnchorBottom/SubNavigations/More/OtherNavigations/Buttons/Grid").Children)
            NavigationHelper.RemoveFlag(button.Name);
        Assert.False(IsMarked("Other"));
        // A count of 0 takes nothing away: the flag alone decides, and the button that unfolds the
        // rest passes it on.
        city.UpdateFlag("Setting", true, 0);
        Assert.True(IsMarked("Other"));
    }

    /// <summary>A hub calls as long as something waits in it, and nothing waits behind a closed door.</summary>
    [Theory]
    [InlineData(100, Marks.TowerResets, ModuleName.Activity, true)]
    [InlineData(100, Marks.Expedition, ModuleName.Training, true)]
    [InlineData(2, Marks.Expedition, ModuleName.Training, false)]
    public void AHubCallsForWhatStandsInIt(int level, int mark, string hub, bool isMarked)
    {
        Open();
        GlobalModel.GetUser().level = level;
        // With the other marks at 0, the hub can be lit by the row's mark alone. The same mark
        // that lights Training at level 100 leaves it dark at level 2.
        for (var other = 0; other < Marks.Count; other++)
            GlobalModel.GetUser().SetMark(other, 0);
        GlobalModel.GetUser().SetMark(mark, 1);
        Assert.Equal(isMarked, IsMarked(hub));
    }

    /// <summary>To the day's free attempts, too, and not only from the next entry on.</summary>
    [Fact]
    public void ANewLevelCallsToWhatItOpens()
    {
        Open();
        // The levels are learned on the server while the city is already open, so the marks must
        // follow the news and can't come from the entry.
        host.Do(static player =>
        {
            while (player.User.level < 18)
                player.Learn(player.User.max_exp);
        });
        host.Run(2);
        Assert.Equal([true, true, false], [IsMarked(ModuleName.Training), IsMarked(ModuleName.MoreActivity), IsMarked(ModuleName.HeroShowActivity)]);
    }

    /// <summary>The client is left open for days, and each night brings new gifts.</summary>
    [Fact]
    public void WhatWaitsIsAskedForAnewEveryNight()
    {
        Open();
        var answers = 0;
        // The wait below asks for equality, so each night has to add one answer. A night without a
        // question would leave the count behind, and one with two would overshoot it.
        SocketManager.GetInstance().RegisterCallback(24, 3, (_, _) => answers++);
        for (var night = 1; night <= 3; night++)
        {
            host.Clock.Advance(TimeSpan.FromDays(1));
            // Any answer tells what time it is.
            ModelManager.GetModel<GlobalModel>().DoUpdatePower();
            host.WaitFor(() => answers == night);
        }
    }

    [Fact]
    public void NobodyWaitsForWhatTheGameAsksByItself()
    {
        var city = Open();
        // The server now leaves this command unanswered. The client asks it without the player's
        // doing, so the missing answer must not bring up the alert about the connection.
        host.Server.Switches.Lost.Add((24, 3));
        city.CheckRedDot();
        host.Run(2);
        // The pattern accepts an alert that was never made as well as one that is hidden.
        Assert.False(host.Root.Find("ConnectAlert(Clone)") is { Active: true });
        // The stage and the formations, too, when a new level opens them.
        host.Server.Switches.Lost.UnionWith([(23, 3), (31, 1)]);
        // The level is read from the table of conditions, so it is the very one that opens the
        // tactics.
        host.Do(static player => player.User.level = XmlModel.Get<XmlOpenConditions>(ModuleName.Tactics)!.open_point);
        host.Run(2);
        Assert.False(host.Root.Find("ConnectAlert(Clone)") is { Active: true });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheFirstPaymentTakesItsOffersAway(bool isNewsLost)
    {
        Open();
        host.Do(static player => player.User.level = 12);
        host.RunUntil(() => Button("FirstGift").Active);
        string[] offers = [ModuleName.FirstCharge, "FirstGift"];
        // Both offers must first be there and unlocked, or their going away later would prove
        // nothing.
        Assert.All(offers, name => Assert.True(Button(name) is { Active: true } offer && !offer.Find("Locker")!.Active, name));
        if (isNewsLost)
        {
            // Here the connections are dropped right after the payment is entered, so the offers
            // have to go by what the client learns when it is connected again.
            ClientHost.LogInAgain();
            host.See(static player => player.User.haspay = 1);
            host.Server.DropConnections();
        }
        else
            host.Do(static player => player.User.haspay = 1);
        host.RunUntil(() => Array.TrueForAll(offers, name => !Button(name).Active));
    }

    /// <summary>Told by the server in the middle of the game: a friend's gift, and the boss at its hour.</summary>
    [Fact]
    public void TheServersMarksComeAtOnce()
    {
        Open();
        GlobalModel.GetUser().level = 50;
        host.Do(static player =>
        {
            player.User.level = 50;
            player.Mark(Marks.FriendGifts, 1);
        });
        host.WaitFor(() => IsMarked(ModuleName.Friend));
        // The clock is moved to 12:06 of the same day, since 12.1 hours are 12 hours and 6
        // minutes. From four in the morning that is 8.1 hours ahead; the time must still be before
        // 12:06, or the step would be negative.
        host.Clock.Advance(TimeSpan.FromHours(12.1) - host.Clock.GetLocalNow().TimeOfDay);
        host.WaitFor(() => Waiting.At(ModuleName.BossBattle));
    }

    [Fact]
    public void AnEmptyPlaceInTheLineupIsMarkedAtTheEntry()
    {
        host.Enter();
        // The level is set before the city is shown, so the mark has to be worked out as the city
        // opens, without any event to call for it.
        GlobalModel.GetUser().level = 7;
        ModuleManager.Show(ModuleName.City);
        host.Run(2);
        Assert.True(IsMarked(ModuleName.Formation));
    }

    [Fact]
    public void TheLineupIsMarkedUntilWhatWasFoundIsWorn()
    {
        var city = Open();
        var player = ModelManager.GetModel<GlobalModel>();
        host.Do(static owner =>
        {
            owner.Learn(1000);
            owner.Add("1,22001,1");
        });
        // Experience and equipment are given on the server, and the client's model has to catch up
        // before its lists are changed by hand.
        host.WaitFor(() => player.User.level >= 5 && player.Equips.Count == 2);
        // Heroes at hpos 0 have no place in the lineup and would be a reason for the mark
        // themselves. Without them the found piece alone decides.
        player.Heroes.RemoveAll(static hero => hero.hpos == 0);
        Visit(ModuleName.Formation);
        Assert.True(city.GetFlag(ModuleName.Formation));

        var found = player.Equips.Find(static piece => piece.hpos == 0)!;
        ModelManager.GetModel<FormationModel>().DoSetupItem(1, found.etid, XmlModel.Get<XmlItemArm>(found.item_id)!.minor_type);
        host.WaitFor(() => found.hpos == 1);
        Visit(ModuleName.Formation);
        Assert.False(city.GetFlag(ModuleName.Formation));
        // The piece is taken off in the client's model alone. The visit that follows goes to the
        // bag, which shows that leaving another screen refreshes the lineup's mark as well.
        found.hpos = 0;
        Visit(ModuleName.Bag);
        Assert.True(city.GetFlag(ModuleName.Formation));
    }

    /// <summary>
    /// The mark is worked out anew on the way through a screen, so a module is shown and hidden
    /// again with time to settle after both.
    /// </summary>
    void Visit(string module)
    {
        ModuleManager.Show(module);
        host.Run(0.5f);
        ModuleManager.Hide();
        host.Run(0.5f);
    }

    [Fact]
    public void EveryButtonAnswers()
    {
        Open();
        // The list is copied before the first press, because pressing opens and destroys objects
        // below the city while the loop goes on.
        foreach (var button in Buttons().Where(static button => button.IsShown).ToList())
            Press(button);
        var more = host.Find("City/AnchorBottom/SubNavigations/More");
        foreach (var button in more.Find("OtherNavigations/Buttons/Grid")!.Children.Where(static button => button.Active).ToArray())
        {
            // Press folds the extra buttons away at its end, so they are unfolded anew for each
            // one.
            host.Tap(more.Find("Other")!);
            host.Run(0.3f);
            Press(button);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnInvitationAndTheSiegeStandSideBySide(bool isInvitedFirst)
    {
        var city = Open();
        if (isInvitedFirst)
            city.NotifyAnObserver(CityEventType.SHOW_INVITE);
        // The sign is set in the client's user, and the event makes the city look at it and bring
        // up the siege's button.
        GlobalModel.GetUser().fsign = 1;
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
        if (!isInvitedFirst)
            city.NotifyAnObserver(CityEventType.SHOW_INVITE);
        var (invite, siege) = (Button("InviteButton"), Button("GroupWarSignButton"));
        Assert.True(invite.IsShown && siege.IsShown);
        // Two buttons don't overlap when their centres are at least half of both widths apart:
        // widths of 80 and 100 need a distance of 90.
        Assert.True(Vector2.Distance(invite.Position, siege.Position) >= (invite.Get<Widget>()!.Size.X + siege.Get<Widget>()!.Size.X) / 2);
    }

    [Fact]
    public void TheChatCountsUpToNinetyNine()
    {
        Open();
        // The hundredth message is the first that no longer fits into two digits, and the label
        // changes to "99+".
        for (var i = 0; i < 100; i++)
            ModelManager.GetModel<ChatModel>().NotifyAnObserver(ChatEventType.RECV_SUCCEED, new ChatMessageValue { channelId = ChatChannelType.WORLD, msg = "在吗" });
        Assert.Equal("99+", host.Find("City/AnchorBottom/SubNavigations/Chat/MessageNumber/Label").Get<Label>()!.Text);
    }

    /// <summary>A screen, a popup or a toast must come of it.</summary>
    void Press(SceneObject button)
    {
        // What is open already is noted first, so that only something new counts as the button's
        // answer.
        var before = Shown().ToHashSet();
        host.Tap(button);
        host.Run(0.2f);
        Assert.True(Shown().Any(shown => !before.Contains(shown)), $"Nothing comes of {button}");
        // The city itself must stay open for the next button, so any other module is hidden.
        if (ModuleManager.Current.Live() is { Name: not ModuleName.City })
            ModuleManager.Hide();
        // Popups are destroyed, but the panel of extra buttons belongs to the city and is merely
        // folded, as later presses need it.
        foreach (var popup in Shown().Where(static popup => popup.Name != ModuleName.City).ToList())
        {
            if (popup.Name == "OtherNavigations")
                popup.Active = false;
            else
                popup.Destroy();
        }

        host.Run(0.2f);
    }

    /// <summary>
    /// Names that begin with Click are left out, or such an object could pass for a button's
    /// answer. The children are copied, as callers destroy some of them while they go through the
    /// result.
    /// </summary>
    IEnumerable<SceneObject> Shown() => host.Root.Children.ToArray()
        .Where(static popup => !popup.Name.StartsWith("Click", StringComparison.Ordinal))
        .Concat(host.Find("City/AnchorModule").Children.ToArray())
        .Append(host.Find("City/AnchorBottom/SubNavigations/More/OtherNavigations")).Where(static place => place.Active);

    [Fact]
    public void NothingPilesUpInTheCityOrStaysBehind()
    {
        (int, int) Count()
        {
            // Who has more waiting for him has more dots.
            foreach (var dot in host.Find("City").GetBelow<RedDot>())
                RedDot.Show(dot.Object, true);
            var count = host.Count();
            // What was said last may have faces in it.
            return (count.Objects - host.Find("City/AnchorBottom/SubNavigations/Chat/MessageRender/Label").Children.Count, count.Handlers);
        }

        Open();
        // The first count is taken after 20 seconds, when the city has filled up. Another 30
        // seconds must add neither objects nor handlers.
        host.Run(20);
        var first = Count();
        host.Run(30);
        Assert.Equal(first, Count());

        // The second half leaves for the login and enters as somebody else. Whatever the first
        // city had left behind would show in the last count.
        GameManager.GetInstance().RetrunLogin();
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Login);
        host.Run(1);
        Assert.True(ModuleManager.City == null);
        host.Enter("第二位");
        // This time the scripts run, which bring the notices.
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.BulletinBoard);
        ModuleManager.Hide();
        host.Run(20);
        Assert.Equal(first, Count());
    }

    /// <summary>It is Wednesday, four in the morning. The rows are a time and a day of the week, 0 for each day.</summary>
    [Theory]
    [InlineData("20:30", 3, 16.5)]
    [InlineData("03:30", 3, 167.5)]
    [InlineData("04:00", 3, 168)]
    [InlineData("04:00", 1, 120)]
    [InlineData("12:00", 0, 8)]
    public void ThePauseBringsReminders(string time, int day, double hours)
    {
        // At 04:00 on Wednesday, 20:30 is 16.5 hours away. 03:30 has passed, so it waits for next
        // week: 7 * 24 - 0.5 = 167.5. 04:00 itself is taken as passed, which gives 168. Monday at
        // the same hour is five days off, 120 hours, and noon of each day is 8 hours away.
        Open();
        TimeHelper.StartServerTimer(host.Clock.GetUtcNow().ToUnixTimeSeconds());
        // The game's own table is replaced by a single row, so that Single below can expect one
        // reminder.
        XmlModel.GetInstance().RemoveXml(nameof(XmlNotification));
        XmlModel.GetInstance().AddXml(nameof(XmlNotification), new() { ["1"] = new XmlNotification { id = 1, push_rule = 1, push_time = time, push_everyday = day, push_desc = "包子" } });
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.PAUSE, true);
        var (_, delay, every) = Assert.Single(host.Desktop.Notifications.Values);
        Assert.Equal(hours, delay.TotalHours, 0.01);
        // Day 0 repeats; a reminder for one day of the week is set once. Coming back from the
        // pause clears them.
        Assert.Equal(day == 0, every is not null);
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.PAUSE, false);
        Assert.Empty(host.Desktop.Notifications);
    }

    /// <summary>Lamps, people and birds go on from where they were.</summary>
    [Fact]
    public void TheCityRestsBehindAPopup()
    {
        Open();
        var people = host.Find("City").GetBelow<CityPerson>();
        // The places are rounded to whole units, so that two moments can be compared as text.
        string Places() => string.Join(' ', people.Select(static person => MathF.Round(person.Object.X)));
        var before = Places();
        host.Run(3);
        var shown = Places();
        Assert.NotEqual(before, shown);

        Alert.Show("歇一会儿");
        host.Run(60);
        Assert.Equal(shown, Places());
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.1f);
        // Shortly after the popup closes each person may be at most 4 units from where he stood.
        // Catching up on the 60 seconds of rest would carry them further.
        Assert.All(people.Zip(shown.Split(' ')), static pair => Assert.Equal(float.Parse(pair.Second), pair.First.Object.X, 4f));
        host.Run(3);
        Assert.NotEqual(shown, Places());
    }
}
