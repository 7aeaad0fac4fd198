/*
 * Plays the siege through the real windows of a hosted client, with taps, drags and label texts,
 * against a server whose clock the tests move. The constructor enters and waits until the user's
 * data show a siege, and Open leads to the siege's window through the guild's module. After each
 * action the tests run the host until the window or the model shows the result, since answers
 * arrive only while it runs. Some tests also change the server's state or cut its connections, to
 * see whether the window follows.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The siege as a player meets it, from the guild's screen.</summary>
public sealed class SiegeWindowTests : IDisposable
{
    const string Window = "Modules/ArmyGroup/GroupWar/";

    readonly ClientHost host = new(new HostOptions { Player = "top" });

    public SiegeWindowTests()
    {
        host.Enter();
        // The windows depend on the user's data, so no test may start before the siege is known
        // there.
        host.RunUntil(static () => GlobalModel.GetUser() is { fsiege: 1 });
    }

    public void Dispose() => host.Dispose();

    void Open()
    {
        // Has to be set before the module opens, as it chooses the page to show. The second at the
        // end lets the window settle before anything is tapped.
        ArmyGroupModel.ShowType = 6;
        host.OpenModule(ModuleName.ArmyGroup);
        host.RunUntil(() => host.Root.GetBelow<GroupWarController>(false).Count > 0);
        host.Run(1);
    }

    string Text(string path) => host.Find(Window + path).Get<Label>()!.Text;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLeaderSignsHisGuildUp(bool isAnswerLost)
    {
        host.WaitUntil("Mon 7:00");
        // Moving the clock isn't enough: the client has to have learned that signing up is
        // possible before the window opens.
        host.RunUntil(static () => GlobalModel.GetUser() is { fsign: 1 });
        Open();
        Assert.Contains("报名截至", Text("Bottom/StartTime"), StringComparison.Ordinal);
        if (isAnswerLost)
        {
            ClientHost.LogInAgain();
            // Module 40, command 3 is the sign-up. The server carries it out, but its answer
            // doesn't arrive.
            host.Server.Switches.Lost.Add((40, 3));
        }

        host.Tap(Window + "Bottom/Register");
        // Long enough for the request to leave before the connection is dropped.
        host.Run(0.2f);
        if (isAnswerLost)
        {
            host.Server.DropConnections();
            host.WaitFor(() => host.Root.Find("ConnectAlert(Clone)") is not { IsShown: true });
        }

        // Must hold in both cases: after a lost answer the client has to find out on its own that
        // the guild is signed up.
        host.RunUntil(() => !host.Find(Window + "Bottom/Register").Get<Button>()!.Usable);
        host.RunUntil(static () => GlobalModel.GetUser() is { fsign: 0 });
        host.Run(1);
        // An alert that is still there could take the next tap.
        host.RunUntil(() => host.Root.GetBelow<ConnectAlert>(false).Count == 0);
        Assert.Contains("下一场比赛", Text("Bottom/StartTime"), StringComparison.Ordinal);
        host.Tap(Window + "Bottom/SignList");
        host.RunUntil(() => host.Root.GetBelow<UIGroupWarSignRender>(false).Count > 0);
    }

    [Fact]
    public void WhomSomebodyElseHasSignedUpSeesItAtOnce()
    {
        host.WaitUntil("Mon 7:00");
        host.RunUntil(static () => GlobalModel.GetUser() is { fsign: 1 });
        Open();
        // Written straight into the server's state, with no tap in this window, which has to
        // change its button by itself.
        host.Do(static player => Siege.Now(player.World).Signed.Add(player.User.family_id));
        host.RunUntil(() => host.Find(Window + "Bottom/Register").Get<Button>()!.Text == "已报名");
    }

    [Fact]
    public void ANewWeekBeginsBeforeTheEyesOfThePlayer()
    {
        host.WaitUntil("Sun 23:59");
        Open();
        var day = host.Find(Window + "Center/Preliminary2");
        Assert.Equal((true, "已\n结\n束"), (day.Get<Button>()!.Usable, Label.Strip(Text("Center/Preliminary2/Label"))));
        // From Sunday 23:59 this reaches Monday 0:00, where Tuesday's button is no longer usable
        // and names its day again. One day more is Tuesday 0:00, and it opens.
        host.Clock.Advance(TimeSpan.FromMinutes(1));
        host.RunUntil(() => !day.Get<Button>()!.Usable);
        Assert.Equal("周\n二", Text("Center/Preliminary2/Label"));
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => day.Get<Button>()!.Usable);
    }

    [Fact]
    public void ResultsThatAreOutAreNotPromisedAnyMore()
    {
        host.WaitUntil("Mon 21:59");
        Open();
        host.Tap(Window + "Center/Preliminary1");
        // The pattern asks for exactly one such window, with its hint still visible at 21:59. At
        // 22:00 the hint has to vanish while the window stays open.
        host.RunUntil(() => host.Root.GetBelow<GroupWarPreliminary>(false) is [var evening] && evening.Object.Find("Tips")!.Active);
        host.Clock.Advance(TimeSpan.FromMinutes(1));
        host.RunUntil(() => !host.Root.GetBelow<GroupWarPreliminary>(false)[0].Object.Find("Tips")!.Active);
    }

    [Fact]
    public void ItsCrossLeadsBackToTheGuild()
    {
        Open();
        host.Tap(Window + "Close");
        host.RunUntil(() => host.Root.GetBelow<ArmyGroupMainWin>(false).Count == 1);
        Assert.Empty(host.Root.GetBelow<GroupWarController>(false));
    }

    /// <summary>All of them can be reached by scrolling, also those after the first pages, and only those that were asked for last.</summary>
    [Fact]
    public void EveryDuelIsFoundAgain()
    {
        Open();
        var model = ModelManager.GetModel<GroupWarModel>();
        // Set before the list of records is opened, which shows the duels of this day.
        model.Day = 2;
        host.Root.GetBelow<GroupWarController>(false)[0].Host<GroupWarRecord>("GroupWarRecord", ModuleName.GroupWar)!.Object.Position = default;
        var records = host.Find(Window + "GroupWarRecord(Clone)");
        var list = host.Root.GetBelow<GroupWarRecord>(false)[0].Object.Find<UIListLayoutVertical>("ScrollView/Layout")!;
        host.RunUntil(() => list.DataProvider?.Count >= 3);
        host.Run(1);
        // Pages are loaded as the list is scrolled. It stops at page 10, or after 40 drags, so
        // that a list that no longer loads can't hold the test up forever.
        for (var drag = 0; drag < 40 && model.RecordPage < 10; drag++)
        {
            // Takes hold of a row in the lower part of the visible list, to have room for moving
            // it up by 500.
            host.Drag(host.Root.GetBelow<UIGroupWarRecordRender>(false).First(row => row.Object.PointIn(records, default).Y is > -800 and < -600).Object.Find("Play")!, 0, 500);
            host.Run(0.5f);
        }

        var duels = list.DataProvider!.Cast<List<GroupWarReportValue>>().SelectMany(static page => page).ToList();
        Assert.InRange(duels.Count, 37, 80);
        // A page that was loaded twice would show up here as a repeated key.
        Assert.Equal(duels.Count, duels.Select(static duel => duel.bkey).Distinct().Count());

        // What the former list still brings doesn't mix with the next one.
        var name = duels[0].akinfo.name;
        // Asks for one more page of the old list just before the search, so that its answer may
        // arrive after the search has begun. Not one of its rows may turn up among the results.
        model.DoGetPreliminary(2, 2, model.RecordPage + 1, "");
        host.Find(Window + "GroupWarRecord(Clone)/Search/Input").Get<Input>()!.Text = name;
        records.Get<GroupWarRecord>()!.OnSearch();
        host.RunUntil(() => list.DataProvider!.Count > 0);
        host.Run(1);
        Assert.All(list.DataProvider!.Cast<List<GroupWarReportValue>>().SelectMany(static page => page), duel => Assert.Contains(name, (string[])[duel.akinfo.name, duel.dfinfo.name]));
        // Watching a duel leaves the window. Afterwards there must be one list of records again,
        // not two.
        host.Tap(host.Root.GetBelow<UIGroupWarRecordRender>(false)[0].Object.Find("Play")!);
        FinishedFight.Leave(host);
        host.RunUntil(() => host.Root.GetBelow<GroupWarRecord>(false).Count == 1);
        host.Run(1);
        // And the tab that was open leads back to all of them.
        host.Tap(Window + "GroupWarRecord(Clone)/Tabs/TabAll");
        host.RunUntil(() => list.DataProvider!.Count >= 3);
    }
}
