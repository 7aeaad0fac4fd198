/*
 * Plays the guild's screen on a client host, from the list of guilds to members, shop, stock and
 * banner. The constructor stops at the open list with a player who has no guild. Tests that need
 * one join him on the server with host.Do and wait for Main, which the client shows by itself once
 * it has heard. From there a test either presses buttons and reads the result with host.See, or
 * changes the server's world and waits with host.RunUntil for the screen to follow. Several also
 * compare a list's scroll offset before and after an action.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What a player can do in the guild's screen, by its buttons.</summary>
public sealed class GuildScreenTests : IDisposable
{
    /// <summary>
    /// Windows of the module are named relative to this. Popups and alerts hang elsewhere and are
    /// found from the root.
    /// </summary>
    const string Place = "Modules/ArmyGroup/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public GuildScreenTests()
    {
        host.Enter();
        host.OpenModule(ModuleName.ArmyGroup);
        // The list is what a player without a guild gets to see, so this also confirms the
        // starting state.
        host.RunUntil(() => IsShown("List"));
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static UserValue User => GlobalModel.GetUser();

    /// <summary>
    /// False both for a window that is hidden and for one that doesn't exist yet, so it can be
    /// waited on from the start.
    /// </summary>
    bool IsShown(string window) => host.Root.Find(Place + window) is { IsShown: true };

    /// <summary>
    /// The pause afterwards gives the window time to react before the next press.
    /// </summary>
    void Tap(string button)
    {
        host.Tap(Place + button);
        host.Run(0.5f);
    }

    /// <summary>
    /// Waits for a question to appear, lets it open and answers yes. It takes the first alert
    /// found, so a test should have just one open.
    /// </summary>
    void Agree()
    {
        host.RunUntil(() => host.Root.GetBelow<Alert>(false).Count > 0);
        host.Run(0.5f);
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
        host.Run(0.5f);
    }

    /// <summary>
    /// Searches the shown rows anew at each call, since a refreshed list may put other data into
    /// them. If the guild isn't shown the result is null, and the caller fails on it.
    /// </summary>
    UIArmyGroupItemRenderer Row(string guild) =>
        host.Root.GetBelow<UIArmyGroupItemRenderer>(false).Find(row => (row.Data as FamilyListValue)?.family_name == guild)!;

    /// <summary>
    /// Follows a player through applying, being taken in and leaving again, with the two views
    /// changing places both times.
    /// </summary>
    [Fact]
    public void WhoIsTakenInComesHomeAndWhoLeavesSeesTheListAgain()
    {
        // The search field is still empty, so the press only brings a hint to enter a name.
        Tap("List/SearchBtn");
        Assert.Equal("请输入搜索的名字", host.Root.Find<Label>("LabelAlert(Clone)/Text")?.Text);
        host.Tap(Row("星河旧友").Object.Find("Guild/ApplyBtn")!);
        Agree();
        host.RunUntil(() => (Row("星河旧友").Data as FamilyListValue)!.have_apply == 1);
        // Applying refreshes the entry but must not lose its number in the list.
        Assert.Equal(1, (Row("星河旧友").Data as FamilyListValue)!.index);
        // The application is answered by the server's own people after a while, so time is moved
        // on instead of sending a reply.
        host.Clock.Advance(TimeSpan.FromSeconds(25));
        host.RunUntil(() => IsShown("Main") && IsShown("Navigations"));
        host.Run(1);
        Assert.Equal("星河旧友", User.family_name);
        Tap("Navigations/Buttons/Manage");
        // An ordinary member has nothing to manage, so the button opens no popup.
        Assert.Null(host.Root.Find("ManagementPopup(Clone)"));

        Tap("Navigations/Buttons/Member");
        host.RunUntil(() => host.Root.GetBelow<UIFamilyMemberItemRenderer>(false).Count == 6);
        host.Tap(host.Root.GetBelow<UIFamilyMemberItemRenderer>(false)[0].Object.Find("Affairs")!);
        host.Run(0.5f);
        // Single also checks that this row's menu offers exactly one action, which here is
        // leaving.
        host.Tap(host.Root.GetBelow<UIButtonItemRenderer>(false).Single().Object);
        Agree();
        host.RunUntil(() => IsShown("List") && !IsShown("Navigations"));
        Assert.Equal(0, User.family_id);
    }

    [Fact]
    public void WhoIsTurnedAwayCanAskAgain()
    {
        // A second client leads the guild, so the refusal comes from a real request and at a
        // moment the test chooses.
        using var leader = new TestClient(host.Server);
        leader.Enter(host.Server, "青禾");
        host.Do(static player =>
        {
            var (world, guild) = (player.World, Guilds.Find(player.World, "不熬夜")!);
            var other = world.Players.Single(static one => one.User.nickname == "青禾");
            Guilds.Join(world, guild, other.Id);
            Guilds.Appoint(world, guild, other.Id, GuildMember.Leader);
        });
        bool IsAsked() => (Row("不熬夜").Data as FamilyListValue)!.have_apply == 1;
        host.Tap(Row("不熬夜").Object.Find("Guild/ApplyBtn")!);
        Agree();
        host.RunUntil(IsAsked);
        // What he has looked for stays.
        ModelManager.GetModel<ArmyGroupModel>().OnSearchFamily("不熬夜");
        int Count() => host.Root.GetBelow<UIArmyGroupItemRenderer>(false).Count;
        host.RunUntil(() => Count() == 1);
        // Command 8 turns down one applicant, with is_batch at 0. The first player's client has to
        // hear of it without asking.
        leader.Ask(9, 8, new { apply_id = User.id, is_batch = 0 });
        host.RunUntil(() => !IsAsked());
        // The refusal refreshes the entry inside the search result. Were the full list loaded in
        // its place, there would be more than one row.
        Assert.Equal(1, Count());
    }

    [Fact]
    public void AFoundedGuildIsBuiltAndGrows()
    {
        Tap("List/CreateFamilyBtn");
        host.Find(Place + "List/CreateWin/Input").Get<Input>()!.Text = "灯火阑珊";
        Tap("List/CreateWin/Gold");
        Agree();
        host.RunUntil(() => IsShown("Main"));
        // A second question follows the founding and would lie over the screen if left open.
        Agree();
        // Half a minute brings the first applicant to the new guild, which the number on the
        // member button reports.
        host.Clock.Advance(TimeSpan.FromSeconds(31));
        host.RunUntil(() => host.Root.Find(Place + "Navigations/Buttons/Member/NumberFlag") is { Active: true });
        Tap("Navigations/Buttons/Member");
        Tap("Members/Tabs/Audit");
        host.RunUntil(() => host.Root.GetBelow<UIFamilyAuditItemRenderer>(false).Count == 1);
        host.Tap(host.Root.GetBelow<UIFamilyAuditItemRenderer>(false)[0].Object.Find("AgreeButton")!);
        // Once he is agreed to, he has to vanish from the applicants.
        host.RunUntil(() => host.Root.GetBelow<UIFamilyAuditItemRenderer>(false).Count == 0);
        Tap("Navigations/Buttons/Return");

        // The dearest gift is enough for the first level of the temple.
        Tap("Main/200001/House");
        host.RunUntil(() => IsShown("Hall"));
        host.Run(0.5f);
        Tap("Hall/Gifts/Gift3/Give");
        // A gift can be given once, so the button going dead is the sign that the server has
        // accepted it.
        host.RunUntil(() => !host.Find(Place + "Hall/Gifts/Gift3/Give").Get<Button>()!.Usable);
        Tap("Hall/Close");
        // The sign for the next level appears when the guild has enough points, which the gift has
        // just brought.
        host.RunUntil(() => host.Root.Find(Place + "Main/200002/Title/LvUp") is { IsShown: true });
        Tap("Main/200002/Title/LvUp");
        Tap("Main/UpgradeBuildWin/Yes");
        host.RunUntil(() => ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.teachInfo[1].lv == 1);

        // What the player gave pays for the salary, which is there once a day.
        var silver = User.silver;
        Tap("Main/200002/House");
        Tap("Temple/TempleBtn");
        // Silver is compared with its value from before the press, as the amount depends on what
        // was given.
        host.RunUntil(() => User.silver > silver);
        RewardPopup.Hide();
        host.Run(0.5f);
        Assert.False(host.Find(Place + "Temple/TempleBtn").Get<Button>()!.Usable);
        Assert.Equal(1, User.GetMark(Marks.GuildWorship));

        // Others may build on meanwhile.
        host.Do(static player => Guilds.Own(player).Buildings[1] = 2);
        host.Clock.Advance(TimeSpan.FromMinutes(30));
        // The level was changed on the server without any press, so the open window has to pick it
        // up as time passes.
        host.RunUntil(() => host.Find(Place + "Temple/Info").Get<Label>()!.Text.Contains("神殿级别：[-]2", StringComparison.Ordinal));
    }

    [Fact]
    public void TheShopSellsWhatItShows()
    {
        // Enough contribution for purchases in both tabs and for a third one further down the
        // list.
        host.Do(static player =>
        {
            Guilds.Join(player.World, Guilds.Find(player.World, "不熬夜")!, player.Id);
            player.Add(MajorType.Contribution, 10_000);
        });
        host.RunUntil(() => IsShown("Main"));
        Tap("Main/200004/House");
        foreach (var tab in (string[])["Fine", "Common"])
        {
            Tap("Shop/Tabs/" + tab);
            var contribution = host.See(static player => player.Resource(MajorType.Contribution));
            host.Tap(host.Root.GetBelow<UIArmyShopItemRenderer>(false)[0].Object.Find("Buy")!);
            // The popup with the goods shows that the purchase went through. It is hidden before
            // the next tab, so that the following wait doesn't find the old one.
            host.RunUntil(() => host.Root.GetBelow<RewardPopup>(false).Count == 1);
            RewardPopup.Hide();
            host.Run(0.5f);
            var left = host.See(static player => player.Resource(MajorType.Contribution));
            Assert.True(left < contribution);
            // It decides which prices are red.
            Assert.Equal(left, ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.pcon);
        }

        var window = host.Find(Place + "Shop/ScrollView");
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        host.Run(1);
        var place = window.Y;
        // The entry is taken from the data and its row found by reference, so the test doesn't
        // depend on the order in which rows hang in the tree.
        var goods = window.Find<UIListLayoutVertical>("ListContent")!.DataProvider![4];
        host.Tap(host.Root.GetBelow<UIArmyShopItemRenderer>(false).Find(row => row.Data == goods)!.Object.Find("Buy")!);
        host.RunUntil(() => host.Root.GetBelow<RewardPopup>(false).Count == 1);
        host.Run(1);
        // Buying refreshes the goods, yet the list has to stay where it was scrolled to.
        Assert.Equal(place, window.Y, 0.01f);
    }

    /// <summary>The player leads the guild.</summary>
    void OpenStockOfOneThing()
    {
        // The stock is emptied and given one piece of one kind. The tests rely on it: one finds
        // the thing with Single, the other expects a count of 1.
        host.Do(static player =>
        {
            var guild = Guilds.Find(player.World, "长明社")!;
            Guilds.Join(player.World, guild, player.Id);
            Guilds.Appoint(player.World, guild, player.Id, GuildMember.Leader);
            guild.Stock.Clear();
            guild.Stock[12071] = 1;
        });
        host.RunUntil(() => IsShown("Main"));
        Tap("Navigations/Buttons/Cangku");
        host.RunUntil(() => host.Root.GetBelow<UIWarehouseMemberItemRenderer>(false).Count > 0);
    }

    [Fact]
    public void WhatIsAllPickedSaysSoAndWhoHasGivenItStaysWhereHeReads()
    {
        OpenStockOfOneThing();
        var members = host.Find(Place + "Warehouse/WarehouseCanvas/ScrollView");
        members.Get<ScrollView>()!.ScrollBy(new Vector2(0, 100));
        var place = members.Y;
        host.Tap(host.Root.GetBelow<UIWarehouseMemberItemRenderer>(false)[2].Object.Find("AllocationBtn")!);
        host.Run(0.5f);
        // Kept for two taps. The first opens the window for the amount, and Define picks the one
        // piece there is.
        var thing = host.Root.GetBelow<UIAllRewardItemRenderer>(false).Single().Object.Find("AddBtn")!;
        host.Tap(thing);
        host.Run(0.5f);
        Tap("Warehouse/AssignedAmountWin/Define");
        // Nothing is left to pick now, so this tap brings the alert that everything has been
        // chosen.
        host.Tap(thing);
        Assert.Equal("已经全部选上了", host.Root.Find<Label>("LabelAlert(Clone)/Text")?.Text);
        Tap("Warehouse/AllocationCanvas/SureBtn");
        // The members' list is hidden while goods are handed out. Its offset can be compared once
        // it is shown again.
        host.RunUntil(() => members.IsShown);
        host.Run(1);
        Assert.Equal(place, members.Y);
    }

    /// <summary>Nor does the morning put back what the leader is picking just then.</summary>
    [Fact]
    public void WhatTheMorningBringsIsSeenAtOnce()
    {
        OpenStockOfOneThing();
        var stock = host.Find(Place + "Warehouse/WarehouseCanvas/Stock/ListContent").Get<UIListLayoutTiled>()!;
        Assert.Equal(1, stock.DataProvider!.Count);
        // The morning's goods come at five, and the open warehouse has to show them without being
        // opened anew.
        host.WaitUntil("5:00");
        host.RunUntil(() => stock.DataProvider.Count > 1);
        host.Tap(host.Root.GetBelow<UIWarehouseMemberItemRenderer>(false)[2].Object.Find("AllocationBtn")!);
        // This is five o'clock on the following day. New goods arrive while the leader is picking,
        // and the view he is in must stay open.
        host.WaitUntil("5:00");
        host.Run(2);
        Assert.True(IsShown("Warehouse/AllocationCanvas"));
    }

    [Fact]
    public void TheLogShowsAllThatAMemberWasGivenAtOnce()
    {
        host.Do(static player =>
        {
            var (world, guild) = (player.World, Guilds.Find(player.World, "不熬夜")!);
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
            // One piece of each kind that the guild table can put into stock. Writing by key makes
            // a kind that is listed twice count once.
            guild.Stock.Clear();
            foreach (var row in world.Tables.List("guild").Where(static row => row.Name == "stock"))
                guild.Stock[Goods.Read(row.Text("what")).Single().id] = 1;
        });
        host.RunUntil(() => IsShown("Main"));
        var stock = host.See(static player => Guilds.Own(player).Stock.Keys.ToList());
        // Builds one order out of the whole stock in the form "12071:1,12061:1", with the player
        // himself as the receiver.
        ModelManager.GetModel<ArmyGroupModel>().OnGiveItemPlayer(new ASObject { ["to_userid"] = User.id, ["reward_str"] = string.Join(',', stock.Select(static thing => $"{thing}:1")) });
        host.RunUntil(() => IsShown("Warehouse"));
        host.Run(0.5f);
        Tap("Warehouse/WarehouseCanvas/AllocationLogBtn");
        var gifts = host.Root.GetBelow<UIAllocationLogItemRenderer>(false)[0].Object.GetBelow<UIGoodsItemRenderer>(false);
        // A single log entry has to hold as many goods as the order had kinds, however many that
        // is.
        Assert.Equal(stock.Count, gifts.Count);
        host.Tap(gifts[^1].Object);
    }

    /// <summary>
    /// Closing an activity must lead to the view it was opened from: the activities for the dragon,
    /// the main view for the wheel.
    /// </summary>
    [Fact]
    public void AnActivityLeadsBackToItsBuilding()
    {
        host.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, "不熬夜")!, player.Id));
        host.RunUntil(() => IsShown("Main"));
        host.Run(0.5f);
        Tap("Main/200005/House");
        host.RunUntil(() => IsShown("Activities"));
        host.Run(0.5f);
        Tap("Activities/Buttons/Activity3/ActivityIcon");
        host.RunUntil(() => host.Root.GetBelow<NewDragonBossBattleController>(false).Count > 0);
        host.Run(0.5f);
        host.Root.GetBelow<NewDragonBossBattleController>(false)[0].OnClose();
        host.Run(0.5f);
        Assert.True(IsShown("Activities"));
        Assert.Empty(host.Root.GetBelow<NewDragonBossBattleController>());

        // The wheel is turned at home, too.
        Tap("Navigations/Buttons/Return");
        Tap("Main/ZhuanPan");
        host.RunUntil(() => host.Root.GetBelow<ArmyGroupTurntableController>(false).Count > 0);
        host.Run(0.5f);
        host.Root.GetBelow<ArmyGroupTurntableController>(false)[0].OnClose();
        host.Run(0.5f);
        Assert.True(IsShown("Main"));
    }

    /// <summary>
    /// CutNext lets a request count on the server while its answer is lost. The client must find
    /// out by itself what became of it, first for an application and then for a gift.
    /// </summary>
    [Fact]
    public void WhatCountedWithoutAnAnswerIsSeen()
    {
        ClientHost.LogInAgain();
        host.Server.Switches.CutNext = true;
        host.Tap(Row("星河旧友").Object.Find("Guild/ApplyBtn")!);
        host.RunUntil(() => (Row("星河旧友").Data as FamilyListValue)!.have_apply == 1);

        host.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, "星河旧友")!, player.Id));
        host.RunUntil(() => IsShown("Main"));
        Tap("Main/200001/House");
        host.RunUntil(() => IsShown("Hall"));
        host.Run(0.5f);
        // Set directly before the tap, because it applies to the next request and another one in
        // between would use it up.
        host.Server.Switches.CutNext = true;
        host.Tap(Place + "Hall/Gifts/Gift3/Give");
        host.RunUntil(() => !host.Find(Place + "Hall/Gifts/Gift3/Give").Get<Button>()!.Usable);
        var points = host.See(static player => Guilds.Own(player).Points);
        // Compared with the server's own points, so a gift that was shown but not counted, or
        // counted twice, would be noticed.
        Assert.Contains($"总建设度：[-]{StringHelper.Short(points)}", host.Find(Place + "Hall/Info").Get<Label>()!.Text, StringComparison.Ordinal);
    }

    [Fact]
    public void WhoLeadsReadsOnWherePeopleComeAndGo()
    {
        host.Do(static player =>
        {
            var (world, guild) = (player.World, Guilds.Find(player.World, "不熬夜")!);
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
            // The ten are settled with ToList before the first joins, since the filter looks at
            // the same guild that the loop changes.
            foreach (var person in world.People.Where(person => guild.Find(person.Id) is null).Take(10).ToList())
                Guilds.Join(world, guild, person.Id);
        });
        host.RunUntil(() => IsShown("Main"));
        Tap("Navigations/Buttons/Member");
        var window = host.Find(Place + "Members/MemberCanvas/ScrollView");
        // The offset before scrolling. The later check expects it 300 further on, with a tolerance
        // of 1.
        var top = window.Y;
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        // The last member is sent away, so the list gets shorter at its end and not above the
        // reader.
        var last = host.See(static player => Guilds.Own(player).Members[^1].Id);
        ModelManager.GetModel<ArmyGroupModel>().OnForceOutFamily(last);
        host.Run(1);
        Assert.Null(host.See(player => Guilds.Own(player).Find(last)));
        Assert.Equal(top + 300, window.Y, 1f);

        // Who has left by himself is refused, and no longer shown.
        var gone = host.See(static player => Guilds.Own(player).Members[^1].Id);
        // Looks into the list's data and not its rows, because someone further down may have no
        // visible row.
        bool IsListed() => window.Find<UIListContent>("ListContent")!.DataProvider!.Cast<FamilyMemberInfoValue>().Any(member => member.user_id == gone);
        host.Do(player => Guilds.Leave(player.World, gone));
        // No time has run since he left, so the client still lists him. That stale entry is what
        // the next call needs.
        Assert.True(IsListed());
        // Naming him leader is refused as he is no longer a member, and the refusal has to bring
        // the list up to date.
        ModelManager.GetModel<ArmyGroupModel>().OnChangeLeader(gone);
        host.Run(1);
        Assert.False(IsListed());

        Tap("Members/Tabs/Audit");
        // The one sent away before now applies, and has to appear while the tab is already open.
        host.Do(player => GuildLife.Apply(player.World, Guilds.Own(player), last));
        host.RunUntil(() => host.Root.GetBelow<UIFamilyAuditItemRenderer>(false).Count == 1);
    }

    [Fact]
    public void ApplicantsKeepTheirOrderAndWaitForWhoIsInCharge()
    {
        // User ids in the order in which the rows are found, which is what the comparison below is
        // about.
        int[] Shown() => [.. host.Root.GetBelow<UIFamilyAuditItemRenderer>(false).Select(static row => ((FamilyAuditValue)row.Data!).user_id)];
        void Apply(int count) => host.Do(player =>
        {
            var guild = Guilds.Own(player);
            // Skips members and those already waiting, so count is the number of new applicants.
            // ToList ends the search before Apply changes the list that the filter reads.
            foreach (var person in player.World.People.Where(person => guild.Find(person.Id) is null && !guild.Applicants.Contains(person.Id)).Take(count).ToList())
                GuildLife.Apply(player.World, guild, person.Id);
        });
        host.Do(static player =>
        {
            var (world, guild) = (player.World, Guilds.Find(player.World, "不熬夜")!);
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
        });
        host.RunUntil(() => IsShown("Main"));
        Apply(3);
        Tap("Navigations/Buttons/Member");
        Tap("Members/Tabs/Audit");
        Tap("Members/AuditCanvas/TimeSortBtn");
        var first = Shown();
        Apply(1);
        host.RunUntil(() => Shown().Length == 4);
        // The newcomer may not push in: the first three ids stay as they were, and he is the
        // fourth.
        Assert.Equal(first, Shown()[..3]);

        // Gives the lead to another member. The four applicants still wait, but the player may no
        // longer decide on them, so both the tab and the number have to go.
        ModelManager.GetModel<ArmyGroupModel>().OnChangeLeader(host.See(static player => Guilds.Own(player).Members[0].Id));
        host.RunUntil(() => !IsShown("Members/Tabs/Audit"));
        Assert.False(IsShown("Navigations/Buttons/Member/NumberFlag"));
    }

    [Fact]
    public void TheBannerIsPutTogetherFromItsParts()
    {
        host.Do(static player =>
        {
            var world = player.World;
            var guild = Guilds.Find(world, "不熬夜")!;
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
        });
        host.RunUntil(() => IsShown("Main"));
        Tap("Navigations/Buttons/Pattern");
        // The first tab offers eight parts, and their number tells that the view is complete.
        host.RunUntil(() => host.Root.GetBelow<UIArmyPatternPartItemRenderer>(false).Count == 8);
        Tap("Banner/Tabs/ToggleType3");
        // Changes one part of the banner; the others stay as they were.
        host.Tap(host.Root.GetBelow<UIArmyPatternPartItemRenderer>(false)[0].Object);
        host.Run(0.5f);
        Tap("Banner/Confirm");
        Agree();
        host.RunUntil(() => ModelManager.GetModel<ArmyGroupModel>().ArmyPatternInitValue().pattern == "8,16,17,28");
        host.Run(0.5f);
        // The model has the new pattern from the answer above. This checks that the banner on show
        // was given the same one.
        Assert.Equal("8,16,17,28", host.Find(Place + "Banner/Now/Banner").Get<UIPatternItemRenderer>()!.Data);
    }

    [Fact]
    public void ScriptsLeaveBannersOut()
    {
        // A static switch, so it outlives this test. It is set back before the assertion, so that
        // a failure there doesn't leave banners off for the tests that follow.
        Config.Pattern = false;
        var banner = AssetManager.Instace.LoadAtModule("PatternItemRenderer", "Controls")!.Make(host.ModulePlace, "Banner").Get<UIPatternItemRenderer>()!;
        banner.Data = "8,16,17,28";
        host.Run(0.1f);
        Config.Pattern = true;
        // The pattern was set while banners were off, so no layer of it may be active.
        Assert.DoesNotContain(banner.Object.Children, static layer => layer.Active);
    }
}
