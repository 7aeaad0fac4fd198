/*
 * Plays the screens of the top fight by taps at chosen moments of its week. Each test has its own
 * host, enters at a given day and hour, and opens the screen through the two helpers at the top.
 * Most then move the clock past a turn of the week or cut an exchange, and check that what stands
 * open follows by itself.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class TopFightScreenTests : IDisposable
{
    const string Screen = "Modules/StrongestMatch/";
    /// <summary>
    /// Ends within a name: a number completes it, as in Cards + "1/Background".
    /// </summary>
    const string Cards = Screen + "ScrollView/Grid/StrongestMatch";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// For tests that start on the tournament's own screen; the one that starts in the city uses
    /// GoTo alone.
    /// </summary>
    void Enter(string time)
    {
        GoTo(time);
        host.OpenModule(ModuleName.StrongestMatch);
        host.Run(1);
    }

    /// <summary>
    /// Logs in and raises the level before the clock moves, so that the chosen moment finds the
    /// player already at level 60.
    /// </summary>
    void GoTo(string time)
    {
        host.Enter();
        host.Do(static player => player.User.level = 60);
        host.WaitUntil(time);
        host.Run(1);
    }

    [Fact]
    public void TheNextOpponentComesWhenAFightHasBeenSeen()
    {
        const string view = Screen + "StrongestMatchPreView(Clone)/";
        Enter("Tue 9:00");
        host.Tap(Cards + "1/Background");
        host.Run(1);
        for (var opponent = 1; opponent <= 15; opponent++)
        {
            // The label is read before each fight, so the number must have moved on by itself
            // after the last one was left.
            Assert.Equal($"第{opponent}个对手", host.Find(view + "ScrollView/CountLabel").Get<Label>()!.Text);
            host.Tap(view + "ScrollView/Fight");
            FinishedFight.Leave(host);
            host.Run(2);
        }

        Assert.True(host.Find(view + "ScrollView/FightEndLabel").IsShown);
        Assert.Equal(15, host.Find(view + "Top/Grid").Children.Count(static mark => mark.IsShown));
        host.Tap(view + "Top/GoBack");
        host.Run(1);
        Assert.Null(host.Root.Find(view));
    }

    [Fact]
    public void AGameOfTheFinalIsSeenAgain()
    {
        Enter("Sun 21:00");
        host.Tap(Cards + "3/Background");
        host.Run(1);
        host.Tap(Screen + "StrongestMatchTeamFightView(Clone)/Fight8/LineBg/Final/CheckFight");
        host.Run(1);
        host.Tap(host.Find("StrongestMatchReportPopup(Clone)/ScrollView/ListContent").Children.First(static row => row.IsShown).Find("Play")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // The popup is only hidden during the battle, not destroyed, and has to be back once the
        // fight is left.
        Assert.False(host.Find("StrongestMatchReportPopup(Clone)").IsShown);
        FinishedFight.Leave(host);
        host.Run(1);
        Assert.True(host.Find("StrongestMatchReportPopup(Clone)").IsShown);
    }

    /// <summary>On the tab that the player has chosen.</summary>
    [Theory]
    [InlineData("Thu 19:50", "Thu 20:00", "2", "LineBg/Final")]
    [InlineData("Sat 19:50", "Sat 20:00", "3", "Teams/Team1")]
    public void ABracketThatStandsOpenGoesOn(string before, string turn, string card, string match)
    {
        Enter(before);
        host.Tap(Cards + card + "/Background");
        host.Run(1);
        // Where the opened view lists groups, the first is tapped to reach its bracket; with no
        // group listed the bracket is looked for at once.
        if (host.Root.GetBelow<UIStrongestMatchElitesItemRenderer>(false) is [var group, ..])
            host.Tap(group.Object);
        host.Run(1);
        var bracket = host.Root.GetBelow<StrongestMatchTeamFightView>(false).Single().Object;
        host.Tap(bracket.Find("Top/Grid/Tab2")!);
        // Kept from before the turn: the last check reads this same object, so the open bracket
        // must be brought up to date in place and not merely built anew.
        var button = bracket.Find<Button>($"Fight8/{match}/CheckFight")!;
        Assert.Equal("jian", button.Normal);
        host.WaitUntil(turn);
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(2);
        // Before the turn the button wore "jian"; once the match is decided it must wear "check"
        // and be visible.
        Assert.Equal(("check", true), (button.Normal, button.Object.IsShown));
    }

    [Fact]
    public void TheCitysChampionsLeadBackToIt()
    {
        const string more = "City/AnchorBottom/SubNavigations/More/";
        GoTo("Mon 9:00");
        ModuleManager.Show(ModuleName.City);
        host.Run(2);
        host.Tap(more + "Other");
        host.Run(1);
        host.Tap(more + "OtherNavigations/Buttons/Grid/StrongestMatchRank");
        host.Run(2);
        // Held as an object, because it is opened from the city and sits under whatever module is
        // current.
        var champions = ModuleManager.Current!.Find("StrongestMatchShowView(Clone)")!;
        Assert.True(champions.Find("ScrollView/Top4/NameTab")!.IsShown);
        host.Tap(champions.Find("Top/GoBack")!);
        host.Run(1);
        Assert.Null(ModuleManager.Current.Live());
        Assert.True(host.Find("City").IsShown);
    }

    [Fact]
    public void AGuessWhoseAnswerIsLostCountsAndIsSeen()
    {
        const string view = Screen + "StrongestMatchGuessView(Clone)/";
        Enter("Fri 13:00");
        ClientHost.LogInAgain();
        host.Do(static player => (player.User.vip_lv, player.User.gold) = (5, 1000));
        host.Run(1);
        host.Tap(Cards + "3/Background/Guess");
        host.Run(1);
        host.Tap(host.Find(view + "ScrollView/ListContent").Children.First(static row => row.IsShown).Find("GuessBtn")!);
        host.Run(1);
        // The guess's exchange is cut. Even so the selection must close and the row must read as
        // guessed, so the client has to find out what the server has counted.
        host.Server.Switches.CutNext = true;
        host.Tap(view + "StrongestMatchGuessSelectView(Clone)/Popup/Grid/Guess1/GuessBtn");
        host.WaitFor(() => host.Root.Find(view + "StrongestMatchGuessSelectView(Clone)") is null);
        Assert.Equal("已竞猜", host.Find(view + "ScrollView/ListContent").Children.First(static row => row.IsShown).Find<Button>("GuessBtn")!.Text);
    }

    [Theory]
    [InlineData("Tue 23:20", "Wed 0:00", "1/Background", "StrongestMatchPreView(Clone)")]
    [InlineData("Fri 23:50", "Sat 0:00", "3/Background/Guess", "StrongestMatchGuessView(Clone)")]
    public void NothingIsOfferedAnyMoreWhenAStageEnds(string before, string end, string button, string view)
    {
        Enter(before);
        host.Tap(Cards + button);
        host.Run(1);
        Assert.True(host.Find(Screen + view).IsShown);
        host.WaitUntil(end);
        // No tap leads here: the view has to go by itself when the stage is over.
        host.RunUntil(() => host.Root.Find(Screen + view) is null);
    }

    [Fact]
    public void NobodyIsCalledToFightWhileTheGroupsAreRanked()
    {
        Enter("Tue 23:20");
        host.Tap(Cards + "1/Background");
        host.Run(1);
        var fight = host.Find(Screen + "StrongestMatchPreView(Clone)/ScrollView/Fight").Get<Button>()!;
        // The button and the sign that something waits for the player belong together: both are on
        // at 23:20 and both must be off after 23:30.
        Assert.Equal((true, true), (fight.Usable, Waiting.At(ModuleName.StrongestMatch)));
        host.WaitUntil("Tue 23:30");
        host.RunUntil(() => !fight.Usable);
        Assert.False(Waiting.At(ModuleName.StrongestMatch));
    }

    /// <summary>The ranking is kept for some minutes, in which heroes grow.</summary>
    [Fact]
    public void TheOwnLineTellsThePresentStrength()
    {
        const string view = Screen + "StrongestMatchRankView(Clone)/";
        Enter("Mon 9:00");
        // The first opening fetches the ranking; the second, below, comes while it is still kept.
        host.Tap(Screen + "Top/RankBtn");
        host.Run(1);
        host.Tap(view + "BtnClose");
        host.Run(1);
        // Changed only in the client's user, so the kept ranking can't know it. 万 is ten thousand:
        // 7,770,000 / 10,000 is shown as 777.00万.
        GlobalModel.GetUser().battle_num = 7_770_000;
        host.Tap(Screen + "Top/RankBtn");
        host.Run(1);
        Assert.Equal("777.00万", host.Find(view + "MyRank/Head/PowerValue").Get<Label>()!.Text);
    }
}
