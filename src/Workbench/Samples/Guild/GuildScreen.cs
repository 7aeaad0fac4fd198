/*
 * Brings a client to the guild's pages, each sample by the path of taps that leads there. Many
 * start from Home, which makes the player leader of a guild in the local world, waits until the
 * client knows it, and opens the module. Go adds a row of button presses to Home, and Tap presses
 * one button under Place and lets the client run on. Several samples continue from where another
 * stops, so a change to Home, Teams, Mates, Warehouse or Allocation also moves the samples built
 * on it. List starts without Home, because it must not put the player in a guild.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The guild's screen of a player who leads one, and of one who looks for one.</summary>
static class GuildScreen
{
    /// <summary>
    /// Must stay a constant, since attribute arguments take nothing else.
    /// </summary>
    const string Module = "ArmyGroup/ArmyGroupModule";
    /// <summary>
    /// Ends in a slash because Tap joins the button's path straight to it: "Main/ZhuanPan" becomes
    /// "Modules/ArmyGroup/Main/ZhuanPan".
    /// </summary>
    const string Place = "Modules/ArmyGroup/";

    /// <summary>
    /// Does not prepare the player; callers that need him in a certain state see to that before the
    /// module opens.
    /// </summary>
    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.ArmyGroup);
        host.Run(2);
    }

    /// <summary>At home in a guild that he leads, whoever the player is.</summary>
    [Sample(Module)]
    [Sample("ArmyGroup/ArmyGroupMainWin")]
    static void Home(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            var world = player.World;
            // A player who has a guild keeps it, and the points, goods and applicants below are
            // not added again. The wait after this block then counts on him holding place 1
            // already.
            if (player.User.family_id != 0)
                return;
            // The world must hold a guild of this name; the rest of the block works on it without
            // a check for null.
            var guild = Guilds.Find(world, "半山茶社")!;
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
            guild.Points = 60000;
            player.Add(MajorType.Contribution, 1280);
            player.Add("6,12137,7");
            // Up to four people without a guild become applicants, which gives the applicants'
            // page something to show. If the world has fewer of them, Take gives those few and
            // does not fail.
            foreach (var person in world.People.Where(person => Guilds.Of(world, person.Id) is null).Take(4))
                guild.Applicants.Add(person.Id);
        });
        // The block above changes the server's world, while the screen reads the client's own
        // model. Opening before the new place has arrived would show the player as he was.
        host.RunUntil(static () => GlobalModel.GetUser().family_place == 1);
        host.Clock.Advance(TimeSpan.FromMinutes(2));
        Open(host);
    }

    [Sample("ArmyGroup/ArmyGroupMainWin", "with a title of the siege")]
    static void Titled(ClientHost host)
    {
        Home(host);
        // From here on the client's copy is changed and the server's guild is not, so the title
        // lasts as long as the client keeps this object.
        var guild = ModelManager.GetModel<ArmyGroupModel>().MyFamilyData;
        guild.familyInfo.huid = "7";
        // The window is open by now, so the altered data is handed to it once more.
        host.Find(Place + "Main").Get<ArmyGroupMainWin>()!.Data = guild;
        host.Run(0.5f);
    }

    [Sample(Module, "list")]
    [Sample("ArmyGroup/ArmyGroupListWin")]
    static void List(ClientHost host)
    {
        host.Enter();
        Open(host);
        // A member's module opens on his own guild, and one more tap leads to the list of others.
        // A player without a guild has an id of 0 and skips the tap.
        if (GlobalModel.GetUser().family_id > 0)
            Tap(host, "Main/OtherFamily");
    }

    /// <summary>
    /// Needs the list to be open, as its button lies inside it.
    /// </summary>
    [Sample(Module, "found one")]
    static void Found(ClientHost host)
    {
        List(host);
        Tap(host, "List/CreateFamilyBtn");
    }

    [Sample("ArmyGroup/ArmyMemberWin")]
    static void Members(ClientHost host) => Go(host, "Navigations/Buttons/Member");

    /// <summary>
    /// Go presses Member, lets the client run, and then presses Audit, which lies in the page that
    /// Member opens. The two cannot change places.
    /// </summary>
    [Sample("ArmyGroup/ArmyMemberWin", "applicants")]
    static void Applicants(ClientHost host) => Go(host, "Navigations/Buttons/Member", "Members/Tabs/Audit");

    [Sample("ArmyGroup/ArmyMemberWin", "invitation")]
    static void Invitation(ClientHost host) => Go(host, "Navigations/Buttons/Member", "Members/Tabs/Invite");

    [Sample("ArmyGroup/MilitaryAffairsPopup")]
    static void Affairs(ClientHost host)
    {
        Members(host);
        // Raises the row's event by hand instead of tapping a button. Handler and data are both
        // taken at index 2, so they belong to the same row, and the list needs at least three
        // rows.
        host.Root.GetBelow<UIFamilyMemberItemRenderer>().ElementAt(2).eventHandler!(ArmyGroupEventType.CLICK_MILITARY_AFFAIRS, host.Root.GetBelow<UIFamilyMemberItemRenderer>()[2].Data);
        host.Run(1);
    }

    [Sample("ArmyGroup/ManagementPopup")]
    static void Management(ClientHost host) => Go(host, "Navigations/Buttons/Manage");

    [Sample("ArmyGroup/ModifyManifestoPopup")]
    static void Manifesto(ClientHost host) => Go(host, "Navigations/Buttons/XuanYan");

    [Sample("ArmyGroup/ArmyDynamicWin")]
    static void News(ClientHost host) => Go(host, "Navigations/Buttons/Dynamic");

    [Sample("ArmyGroup/ArmyPatternDesignWin")]
    static void Banner(ClientHost host) => Go(host, "Navigations/Buttons/Pattern");

    [Sample("ArmyGroup/ArmyPatternDesignWin", "patterns")]
    static void BannerPatterns(ClientHost host) => Go(host, "Navigations/Buttons/Pattern", "Banner/Tabs/ToggleType2");

    [Sample("ArmyGroup/ArmyPatternDesignWin", "signs")]
    static void BannerSigns(ClientHost host) => Go(host, "Navigations/Buttons/Pattern", "Banner/Tabs/ToggleType3");

    [Sample("ArmyGroup/ArmyPatternDesignWin", "trims")]
    static void BannerTrims(ClientHost host) => Go(host, "Navigations/Buttons/Pattern", "Banner/Tabs/ToggleType4");

    [Sample("ArmyGroup/ArmyPatternDesignWin", "for a member")]
    static void OthersBanner(ClientHost host)
    {
        Home(host);
        // Hands the lead to the first of the guild's members. The wait that follows ends when the
        // player has become a plain member, so that first member must be somebody else.
        host.Do(static player => Guilds.Appoint(player.World, Guilds.Own(player), Guilds.Own(player).Members[0].Id, GuildMember.Leader));
        host.RunUntil(static () => GlobalModel.GetUser().family_place == GuildMember.Plain);
        // Gives the open screen time to take in the lost rank before the banner is pressed.
        host.Run(1);
        Tap(host, "Navigations/Buttons/Pattern");
    }

    [Sample("ArmyGroup/ArmyHallWin")]
    static void Hall(ClientHost host) => Go(host, "Main/200001/House");

    [Sample("ArmyGroup/ArmyTempleWin")]
    static void Temple(ClientHost host) => Go(host, "Main/200002/House");

    [Sample("ArmyGroup/ArmyTempleWin", "all salaries")]
    static void Salaries(ClientHost host) => Go(host, "Main/200002/House", "Temple/RewardBtn");

    [Sample("ArmyGroup/ArmyCopyWin")]
    static void Bosses(ClientHost host) => Go(host, "Main/200003/House");

    [Sample("ArmyGroup/ArmyCopyFightWin")]
    static void BossFight(ClientHost host)
    {
        Bosses(host);
        // The rows are found by their type, and false leaves out hidden ones, so index 0 is the
        // first row on show.
        host.Tap(host.Root.GetBelow<UIArmyCopyItemRenderer>(false)[0].Object);
        host.Run(1);
    }

    [Sample("ArmyGroup/ArmyCopyRewardWin")]
    static void BossRewards(ClientHost host) => Go(host, "Main/200003/House", "Copy/Reward");

    [Sample("ArmyGroup/ArmyCopyDangerPopup")]
    static void BossDamage(ClientHost host) => Go(host, "Main/200003/House", "Copy/HurtRank");

    [Sample("ArmyGroup/ArmyCopyRankWin")]
    [Sample("ArmyGroup/ArmyCopyBigTeamItemRenderer")]
    static void Teams(ClientHost host) => Go(host, "Main/200003/House", "Copy/Team");

    /// <summary>
    /// The longest chain here: Home, the bosses' building, the team window, a new team, the list of
    /// helpers, and at last an invitation.
    /// </summary>
    [Sample("ArmyGroup/ArmyCopyRankWin", "own")]
    [Sample("ArmyGroup/ArmyCopySmallTeamItemRenderer")]
    static void OwnTeam(ClientHost host)
    {
        Mates(host);
        // Popups hang at the root under their own names and not under Place, so they are tapped
        // through the host and the run after it is written out.
        host.Tap("ArmyGroupCopyInvitePopup(Clone)/ScrollView/ListContent/TreasureMapFriendRender(Clone)/Invite");
        host.Run(1);
    }

    /// <summary>
    /// The team is created before the helpers are called up, and OwnTeam goes on from the popup
    /// that this leaves open.
    /// </summary>
    [Sample("ArmyGroup/ArmyGroupCopyInvitePopup")]
    static void Mates(ClientHost host)
    {
        Teams(host);
        host.Tap("ArmyCopyRankWin(Clone)/Btns/CreateRankBtn");
        host.Run(1);
        host.Tap("ArmyCopyRankWin(Clone)/InviteHelper");
        host.Run(1);
    }

    [Sample("ArmyGroup/ArmyCopyExplainWin")]
    static void TeamRules(ClientHost host)
    {
        Teams(host);
        host.Tap("ArmyCopyRankWin(Clone)/ExplainBtn");
        host.Run(1);
    }

    [Sample("ArmyGroup/ArmyShopWin")]
    static void Shop(ClientHost host) => Go(host, "Main/200004/House");

    [Sample("ArmyGroup/ArmyShopWin", "plain goods")]
    static void PlainGoods(ClientHost host) => Go(host, "Main/200004/House", "Shop/Tabs/Common");

    [Sample("ArmyGroup/ArmyWarehouse")]
    static void Warehouse(ClientHost host)
    {
        Home(host);
        // Two days pass after the guild is set up and before the warehouse is pressed, so the page
        // opens on the later time. Moved below the tap, the page would already be open when the
        // days go by.
        host.Clock.Advance(TimeSpan.FromDays(2));
        Tap(host, "Navigations/Buttons/Cangku");
    }

    [Sample("ArmyGroup/ArmyWarehouse", "for a member")]
    static void Allocation(ClientHost host)
    {
        Warehouse(host);
        // Index 1 is the second member on show, so the list must have two.
        host.Tap(host.Root.GetBelow<UIWarehouseMemberItemRenderer>(false)[1].Object.Find("AllocationBtn")!);
        host.Run(1);
        // Leaves the window for the amount open; Given and Picked both carry on from there.
        host.Tap(host.Root.GetBelow<UIAllRewardItemRenderer>(false)[0].Object.Find("AddBtn")!);
        host.Run(1);
    }

    [Sample("ArmyGroup/ArmyWarehouse", "what was given")]
    static void Given(ClientHost host)
    {
        Allocation(host);
        // Settles the amount, then confirms the allocation, then opens the log. The log is last so
        // that it can hold what was just given.
        Tap(host, "Warehouse/AssignedAmountWin/Define");
        Tap(host, "Warehouse/AllocationCanvas/SureBtn");
        Tap(host, "Warehouse/WarehouseCanvas/AllocationLogBtn");
    }

    /// <summary>All of a thing has been picked.</summary>
    [Sample("ArmyGroup/ArmyWarehouse", "picked")]
    static void Picked(ClientHost host)
    {
        Allocation(host);
        // The amount is raised before it is settled. SureBtn is not pressed, so the sample ends
        // with the choice made and not yet confirmed.
        Tap(host, "Warehouse/AssignedAmountWin/Form/Increase10");
        Tap(host, "Warehouse/AssignedAmountWin/Define");
    }

    [Sample("ArmyGroupTurntable/ArmyGroupTurntableModule")]
    static void Wheel(ClientHost host)
    {
        Home(host);
        host.Do(static player =>
        {
            // A hundred turns go round the first 30 people: 100 is 3 times 30 and 10 over, so
            // people 0 to 9 turn four times and 10 to 29 three times. The world must have at least
            // 30 people. The turns are made before the page opens, so they are there when it
            // loads.
            for (var i = 0; i < 100; i++)
                GuildWheel.TurnFor(player.World, Guilds.Own(player), player.World.People[i % 30]);
        });
        Tap(host, "Main/ZhuanPan");
    }

    /// <summary>
    /// Open to the assembly because PearlRaid starts from this page.
    /// </summary>
    [Sample("ArmyGroup/ArmyActivityWin")]
    internal static void Activities(ClientHost host) => Go(host, "Main/200005/House");

    /// <summary>
    /// The same building as in Temple, but pressed on its title's button instead of the house.
    /// </summary>
    [Sample(Module, "building on")]
    static void Upgrade(ClientHost host) => Go(host, "Main/200002/Title/LvUp");

    /// <summary>
    /// The buttons are pressed in the order given, each needing what the one before it opened. With
    /// no buttons it would end where Home does.
    /// </summary>
    static void Go(ClientHost host, params string[] buttons)
    {
        Home(host);
        foreach (var button in buttons)
            Tap(host, button);
    }

    /// <summary>
    /// The run after the tap gives the opened page time to appear; without it the next path may not
    /// be there yet.
    /// </summary>
    static void Tap(ClientHost host, string button)
    {
        host.Tap(Place + button);
        host.Run(1.5f);
    }
}
