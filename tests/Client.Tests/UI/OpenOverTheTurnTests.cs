/*
 * Checks that an open screen keeps up with the clock. Each case opens a screen shortly before
 * something begins or ends, waits past that moment, writes down what is shown, then opens the
 * screen anew and compares the two. Prepare brings the local server's player into a state where
 * the turn changes something, Open chooses the page and shows the module, and Seen turns the
 * screen into text. Another test checks the reverse: an update that changes nothing may not move
 * the player from where he has scrolled.
 */
using System.Text.RegularExpressions;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A screen that stays open while something begins or ends shows the same as one that is opened afterwards.</summary>
public sealed partial class OpenOverTheTurnTests : IDisposable
{
    const int sprint = 5901;
    const int daysOfSprint = 7;

    readonly ClientHost host = new(new HostOptions { Player = "top" });

    public void Dispose()
    {
        // The fields set below are static and would outlive this host, so the next test would open
        // the guild on the wrong page.
        host.Dispose();
        // Only the guild's window sets it back by itself.
        (ArmyGroupModel.ShowType, ArmyGroupModel.activity_type) = (0, "");
    }

    /// <summary>
    /// Each row names the module, the page within it, a time shortly before the turn and the time
    /// of the turn. An empty page means that the module is opened as it is.
    /// </summary>
    [Theory]
    [InlineData(ModuleName.StrongestMatch, "", "Thu 20:00", "Thu 20:30")]
    [InlineData(ModuleName.WarFamily, "", "Sun 23:50", "Mon 0:00")]
    [InlineData(ModuleName.ServerLeader, "", "Mon 19:50", "Mon 20:00")]
    [InlineData(ModuleName.DiamondBattle, "", "Mon 22:20", "Mon 22:30")]
    [InlineData(ModuleName.Activity, "", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.MoreActivity, "EatFruit", "Mon 13:50", "Mon 14:00")]
    [InlineData(ModuleName.MoreActivity, "LuckyPlate", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.MoreActivity, "AccPayGift", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.MoreActivity, "ServerSprint", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.MoreActivity, "RechargeRelax", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.ArmyGroup, "Temple", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.ArmyGroup, "Copy", "Mon 23:50", "Tue 0:00")]
    [InlineData(ModuleName.ArmyGroup, "NewDragonBossBattle", "Mon 14:50", "Mon 15:00")]
    [InlineData(ModuleName.ArmyGroup, "GroupWar", "Tue 21:50", "Tue 22:00")]
    public void ItFollowsTheClock(string module, string page, string before, string turn)
    {
        host.Enter();
        host.WaitUntil(before);
        // Done on the server after the wait, since the daily counts and the dates of events depend
        // on the day that has been reached. The second that follows lets the client hear of it.
        host.Do(player => Prepare(player, page));
        host.Run(1);
        var old = Open(module, page);
        host.WaitUntil(turn);
        // The client learns the time from what it hears.
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(4);
        var stayed = Seen();
        ModuleManager.Hide(ModuleManager.Current!, true);
        host.Run(1);
        // The sprint is over after the turn, so its page can't be asked for any more; the hub is
        // opened without a page instead.
        Assert.Equal(Open(module, page == "ServerSprint" ? "" : page), stayed);
        // Without this, a turn that changed nothing would pass unnoticed and the comparison above
        // would prove little.
        Assert.NotEqual(old, stayed);
    }

    /// <summary>He asks before midnight, the answers set his clock back, and the next thing he hears is that the day has begun.</summary>
    [Fact]
    public void WhoseClockIsAheadSeesTheNewDay()
    {
        const string page = "RechargeRelax";
        host.Enter();
        host.WaitUntil("Mon 23:59");
        host.Do(static player => Prepare(player, page));
        host.Run(1);
        Open(ModuleName.MoreActivity, page);
        var hasAsked = false;
        // Registered before the clock is moved, because the request follows from that and its
        // answer would otherwise be missed.
        SocketManager.GetInstance().RegisterCallback(24, 12, (_, _) => hasAsked = true);
        // Only the client's clock jumps to midnight; the server's world is still in the minute
        // before.
        TimeHelper.ServerTime = host.Server.World.Next("0:00");
        host.RunUntil(() => hasAsked);
        // Now the server reaches midnight too, and the client must ask again although it has
        // already done so once.
        host.WaitUntil("0:00");
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(4);
        var stayed = Seen();
        ModuleManager.Hide(ModuleManager.Current!, true);
        host.Run(1);
        Assert.Equal(Open(ModuleName.MoreActivity, page), stayed);
    }

    [Theory]
    [InlineData(ModuleName.BecomeStrong)]
    [InlineData(ModuleName.LevelGift)]
    [InlineData(ModuleName.Genuine)]
    [InlineData(ModuleName.LockDemonTower)]
    public void NobodyLosesHisPlaceByIt(string module)
    {
        host.Enter();
        host.WaitUntil("Mon 12:20");
        foreach (var level in new[] { 5, 10, 15 })
            host.Ask(24, 10, new ASObject { ["level"] = level });
        ModelManager.GetModel<GenuineModel>().OpenType = 1;
        Open(module, "");
        var start = Look();
        // The tower is moved by its button, the others by dragging the fourth row of their first
        // visible list.
        if (module == ModuleName.LockDemonTower)
            host.Tap("Modules/LockDemonTower/LastFloorButton");
        else
            host.Drag(ModuleManager.Current!.GetBelow<UIListContent>(false)[0].Object.Children[3], 0, 300);
        host.Run(3);
        var place = Look();
        // Makes sure that the place really changed, as otherwise keeping it would be no
        // achievement.
        Assert.NotEqual(start, place);
        host.WaitUntil("Mon 12:30");
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(2);
        Assert.Equal(place, Look());
    }

    /// <summary>
    /// Adds the position of every visible scroll view to the text, since a list can move without
    /// any label changing.
    /// </summary>
    static string Look() => string.Join('\n', ModuleManager.Current!.GetBelow<ScrollView>(false).Select(static view => $"{view.Object.Y}").Append(Seen()));

    /// <summary>Has used up what there is each day.</summary>
    static void Prepare(LocalServer.Player player, string page)
    {
        var world = player.World;
        player.Part<GuildTemple.State>().HasWorshipped = true;
        player.Part<GuildCopy.Today>().Fought = 3;
        player.Part<NightHunt.State>().Catches = 5;
        Guilds.Own(player).Pearls[GuildPearls.Kinds[0]] = 30;
        Ledger.Recharge(player, 700);
        // Calls up the events of the page that aren't running, so the page is there to be opened.
        // An event that runs already is left with its own dates.
        foreach (var row in world.Tables.List("events").Where(row => (string?)row.Attribute("module") == page && !Calendar.IsRunning(world, (int)row.Attribute("id")!)))
            Calendar.Call(world, (int)row.Attribute("id")!);
        // Puts the start six days back, 1 - 7, so that today is the seventh and last day and the
        // sprint ends at midnight. It comes after the loop so that this date is the one that
        // stands.
        if (page == "ServerSprint")
            world.Part<Calendar.State>().Called[sprint] = world.Today.AddDays(1 - daysOfSprint);
    }

    string Open(string module, string page)
    {
        // The pages of both hubs are set before every opening, whichever module it is, so nothing
        // is left from an earlier one. Temple, Copy and GroupWar have numbers of their own; any
        // other page goes to type 5 with its name as activity_type.
        var hub = ModelManager.GetModel<MoreActivityModel>();
        (hub.defaultModule, hub.defaultId) = (page.Length > 0 ? page : null, 0);
        (ArmyGroupModel.ShowType, ArmyGroupModel.activity_type) = page switch { "Temple" => (2, ""), "Copy" => (3, ""), "GroupWar" => (6, ""), _ => (5, page) };
        host.OpenModule(module);
        // Gives the screen time to open and to get its answers before it is read.
        host.Run(3);
        return Seen();
    }

    /// <summary>All that stands there, but for the news, and for times that run.</summary>
    static string Seen()
    {
        var screen = ModuleManager.Current!;
        // Hidden and empty labels are left out, so only what the player can read is compared.
        var labels = screen.GetBelow<Label>(false).Where(static label => label.Object is { Name: not "TextList", Parent.Name: not "SubUserInfo" } && label.Text.Length > 0);
        // Running times become a star and dots are removed, so two readings seconds apart can be
        // equal. Usable buttons are listed by name after the labels, so a button that becomes
        // usable counts as a difference too.
        return string.Join('\n', labels.Select(static label => $"{label.Object.Parent!.Name}/{label.Object.Name}: {Time().Replace(label.Text, "*").Replace(".", "")}")
            .Concat(screen.GetBelow<Button>(false).Where(static button => button.Usable).Select(static button => $"{button.Object.Parent!.Name}/{button.Object.Name}")));
    }

    /// <summary>
    /// Matches 01:00:10 with or without days before it, as in 1天01:00:10, and the form with 时, 分
    /// and 秒. A time without seconds, such as 12:30, doesn't match and is compared as it stands.
    /// </summary>
    [GeneratedRegex(@"(\d+天)?(\d\d:\d\d:\d\d|\d+时\d+分\d+秒)")]
    private static partial Regex Time();
}
