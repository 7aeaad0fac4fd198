/*
 * Checks pearl raids through the client's own windows, run by a host together with the local
 * server. Each test starts as a member of 半山茶社; Open taps its way to the list of guilds that can
 * be raided, and Go sends a team against the first of them. Run lets the client go on for a while
 * and RunUntil does so until something has happened, which is needed after each step that the
 * server answers. Results are then compared between the screen, the client's models and the
 * server's world.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Raids on other guilds for their pearls.</summary>
public sealed class PearlGrabTests : IDisposable
{
    /// <summary>
    /// The first kind of pearl; the others are counted up from it, so kind 1 is 99914.
    /// </summary>
    const int Pearl = 99913;
    const string Place = "Modules/ArmyGroup/";
    const string Raid = Place + "GrabPearl/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public PearlGrabTests()
    {
        host.Enter();
        host.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, "半山茶社")!, player.Id));
        // The player joined on the server only. The client must have heard of it before a test
        // opens the guild's window.
        host.RunUntil(static () => GlobalModel.GetUser().family_id > 0);
        // The town first lives through last week.
        host.Run(2);
    }

    public void Dispose() => host.Dispose();

    int Pearls(string guild)
    {
        // A guild that has none of this pearl counts as 0.
        var count = host.See(player => GuildPearls.Of(player.World, Guilds.Find(player.World, guild)!).GetValueOrDefault(Pearl));
        return count;
    }

    /// <summary>
    /// The newest raid comes first, which the tests rely on when they read entry 0 or compare
    /// neighbours.
    /// </summary>
    List<GrabLogValue> Log() => ObjectHelper.Get<List<GrabLogValue>>(host.Ask(9, 48, [])["log_list"]);

    void Open()
    {
        host.OpenModule(ModuleName.ArmyGroup);
        host.RunUntil(() => host.Root.Find(Place + "Main") is { IsShown: true });
        host.Run(1);
        host.Tap(Place + "Main/200005/House");
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIArmyActivityBtnItemRenderer>(false)[1].Object.Find("ActivityIcon")!);
        // The rows appear only when the server has answered, and a tap before that would find
        // nothing.
        host.RunUntil(() => host.Root.GetBelow<UIMountainsItemRenderer>(false).Count > 0);
        host.Run(1);
    }

    /// <summary>To whoever has most, with the two who are proposed.</summary>
    void Go()
    {
        host.Tap(host.Root.GetBelow<UIMountainsItemRenderer>(false)[0].Object);
        host.Run(1);
        host.Tap(Raid + "SnatchWin/Snatch");
        host.Run(1);
        host.Tap(Raid + "GrabTeamWin/Play");
        host.Run(1);
        // The raid is sent only after this confirmation. The method doesn't wait for the outcome,
        // so each caller decides what happens next.
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
    }

    [Fact]
    public void ThreeGoForAPearlAndTheMatesCostCopperTheNextTime()
    {
        // The weakest of all guilds has most.
        var (name, own) = ("", "半山茶社");
        host.Do(player =>
        {
            var world = player.World;
            // A guild's strength is the sum of its three strongest members: powers of 5, 9, 7 and
            // 1 make 21. The player's guild is left out, as it can't be its own target.
            var weakest = Guilds.All(world).Concat(OldGuilds.OfNeighbours(world)).Where(guild => guild.Name != own)
                .MinBy(guild => guild.Members.Select(member => Town.Find(world, member.Id)!.Power).OrderDescending().Take(3).Sum())!;
            // With 40 pearls it stands first in the list, which is the row that Go taps.
            GuildPearls.Of(world, weakest)[Pearl] = 40;
            name = weakest.Name;
        });
        var before = Pearls(own);
        Open();
        // To the second kind and back again, so that the list shown at the end is that of Pearl
        // once more.
        foreach (var kind in (int[])[1, 0])
        {
            host.Tap(host.Root.GetBelow<UIPearlItemRenderer>(false)[kind].Object);
            host.RunUntil(() => GrabPearlModel.dragon_type == Pearl + kind);
            host.Run(1);
        }

        Go();
        host.RunUntil(() => host.Root.Find("BattleTeam") is not null);
        // They are not sure to win.
        var won = ModelManager.GetModel<BattleTeamModel>().RewardValue!.result == BattleResult.Victory ? 1 : 0;
        // Exactly one pearl changes hands after a victory, 40 becoming 39, and none after a
        // defeat.
        Assert.Equal((before + won, 40 - won), (Pearls(own), Pearls(name)));
        host.RunUntil(() => host.Find("BattleTeam").GetBelow<BattleTeamNormalFinishController>().Count > 0, 120);
        host.Run(1);
        // The reward window stands before the closing one, but only after a victory.
        if (won == 1)
            host.Tap("BattleTeam/BattleTeamDragonReward(Clone)/Confirm");
        host.Run(1);
        host.Tap("BattleTeam/BattleTeamNormalFinish(Clone)/Confirm");
        host.RunUntil(() => host.Root.Find("BattleTeam") is null);
        host.Run(1);
        host.Picture("guild/raid");
        Assert.True(host.Find(Raid + "Kinds").IsShown);
        // After a defeat the newest entry must not be a raid of ours on this guild.
        Assert.Equal(won == 1, Log()[0] is { fight_side: "ak" } raid && raid.enemy_family_name == name);

        var info = ObjectHelper.Get<GrabPearlValue>(host.Ask(9, 37, new ASObject { ["dragon_type"] = Pearl }));
        Assert.Equal(9, info.grab_num);
        // One of ten attempts is used, and the next comes back within the hour.
        Assert.InRange(info.recover_time, 3000, 3600);
        var called = info.crew_list.FindAll(static member => member.have_call);
        Assert.Equal(2, called.Count);
        var silver = GlobalModel.GetUser().silver;
        host.Ask(9, 61, new ASObject { ["cuser_id"] = called[0].user_id });
        host.RunUntil(() => GlobalModel.GetUser().silver < silver);
        // A twentieth of the mate's strength, rounded up: 1000 costs 50 and 1001 costs 51.
        Assert.Equal((called[0].battle_num + 19) / 20, silver - GlobalModel.GetUser().silver);
        // A mate who has been paid for can't be paid for again.
        Assert.Throws<InvalidOperationException>(() => host.Ask(9, 61, new ASObject { ["cuser_id"] = called[0].user_id }));
    }

    /// <summary>It may have been made, and then nobody goes along twice for nothing.</summary>
    [Fact]
    public void ARaidWhoseAnswerWasLostIsCounted()
    {
        ClientHost.LogInAgain();
        Open();
        host.Server.Switches.Lost.Add((9, 38));
        Go();
        host.Run(0.2f);
        // Turns to page two while the answer is still out. The reconnect must keep that page and
        // still bring the new count.
        host.Find(Raid.TrimEnd('/')).Get<GrabPearlController>()!.OnNext();
        host.Server.DropConnections();
        host.WaitFor(() => host.Find(Raid + "SurplusLabel").Get<Label>()!.Text.EndsWith(":9", StringComparison.Ordinal));
        host.Run(1);
        // The two who went along now have to be bought, although the client never saw the raid's
        // answer.
        Assert.Equal(2, host.Root.GetBelow<UIGtMemberItemRenderer>(false).Count(static row => row.Object.Find("BtnBuy")!.Active));
        // The player reads on where he was.
        Assert.StartsWith("2/", host.Find(Raid + "PageLabel").Get<Label>()!.Text);
    }

    /// <summary>As they do after each raid.</summary>
    [Fact]
    public void NewsOfTheRaidsLeaveThePageOpen()
    {
        // Nine attempts, counted from now, so that the hour below brings exactly the tenth.
        host.Do(static player => (player.Part<PearlGrab.Attempts>().Left, player.Part<PearlGrab.Attempts>().Since) = (9, player.World.Now));
        Open();
        host.Tap(Raid + "NextBtn");
        host.Run(1);
        host.Clock.Advance(TimeSpan.FromHours(1));
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.RunUntil(() => host.Find(Raid + "SurplusLabel").Get<Label>()!.Text.EndsWith(":10", StringComparison.Ordinal));
        Assert.StartsWith("2/", host.Find(Raid + "PageLabel").Get<Label>()!.Text);
        host.Tap(host.Root.GetBelow<UIPearlItemRenderer>(false)[1].Object);
        // Another kind of pearl has another list, and that one does begin at its first page.
        host.RunUntil(() => host.Find(Raid + "PageLabel").Get<Label>()!.Text.StartsWith("1/", StringComparison.Ordinal));
    }

    /// <summary>Whoever went along may do so again then.</summary>
    [Fact]
    public void ANewDayLeavesTheTeamAsItWasChosen()
    {
        Open();
        host.Tap(host.Root.GetBelow<UIMountainsItemRenderer>(false)[0].Object);
        host.Run(1);
        host.Tap(Raid + "SnatchWin/Snatch");
        host.Run(1);
        // Changes the team from the proposed one. Otherwise a window that simply proposed again
        // would pass unnoticed.
        foreach (var row in (int[])[0, 2])
            host.Tap(host.Root.GetBelow<UIGtMemberItemRenderer>(false)[row].Object.Find("CheckToggle")!);
        int[] Team() => [.. host.Root.GetBelow<UIPlayCanvasItemRenderer>(false).Select(static place => ((MyCrewInfoValue)place.Data!).user_id).Order()];
        var (chosen, info) = (Team(), host.Root.GetBelow<GrabTeamWin>(false)[0].Data);
        host.WaitUntil("0:00");
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        // Waits for another data object, the sign that the new day's answer has arrived. Comparing
        // earlier would only look at the old window.
        host.RunUntil(() => host.Root.GetBelow<GrabTeamWin>(false)[0].Data != info);
        Assert.Equal(chosen, Team());
    }

    [Fact]
    public void TheGuildIsRaidedAtMostOnceADay()
    {
        host.Clock.Advance(TimeSpan.FromDays(6));
        host.Run(2);
        var suffered = Log().FindAll(static raid => raid.fight_side != "ak").ConvertAll(static raid => raid.time);
        // Without a single raid the next check would have nothing to compare and would pass.
        Assert.NotEmpty(suffered);
        // Pairs each raid with the one before it: the list is newest first, so the difference is
        // positive and must be at least 86400 seconds.
        Assert.All(suffered.Zip(suffered.Skip(1)), static pair => Assert.True(pair.First - pair.Second >= 24 * 60 * 60));
    }
}
