/*
 * Shows the contest at chosen moments of its week. OpenAt enters, waits until a weekday and time,
 * and then opens the module through Open, while SignedUp sends a sign-up before doing the same.
 * Press taps a button by its path below Module and lets the result appear.
 */
namespace Sixfold.Workbench.Samples;

static class SaturdayContests
{
    const string Module = "Modules/MatchMagical/";

    [Sample("MatchMagical/MatchMagicalModule")]
    static void SignUp(ClientHost host) => Open(host);

    /// <summary>
    /// In the order of the day the Saturday samples are 9:00 after the groups, 11:00 before the
    /// quarterfinals, 13:00 between rounds, 15:00 before the final and 21:00 for the player's own
    /// matches.
    /// </summary>
    [Sample("MatchMagical/MatchMagicalModule", "saturday")]
    static void BetweenRounds(ClientHost host) => OpenAt(host, "Sat 13:00");

    [Sample("MatchMagical/MatchMagicalModule", "groups")]
    static void AfterTheGroups(ClientHost host) => OpenAt(host, "Sat 9:00");

    [Sample("MatchMagical/MatchMagicalModule", "final")]
    static void BeforeTheFinal(ClientHost host) => OpenAt(host, "Sat 15:00");

    [Sample("MatchMagical/MatchMagicalModule", "wednesday")]
    static void LastContest(ClientHost host)
    {
        Open(host);
        Press(host, "Tab/Situation");
    }

    [Sample("MatchMagical/MatchMagicalModule", "quarterfinals")]
    static void BeforeTheQuarterfinals(ClientHost host) => OpenAt(host, "Sat 11:00");

    [Sample("MatchMagical/MatchMagicalModule", "own")]
    static void OwnMatches(ClientHost host)
    {
        SignedUp(host, "Sat 21:00");
        Press(host, "Tab/MyGame");
    }

    [Sample("MatchMagical/MatchMagicalExplain")]
    static void Rules(ClientHost host)
    {
        // The explanation is shown without entering, so the tables have to be loaded by hand.
        host.LoadTables();
        MatchMagicalExplain.Show();
    }

    [Sample("MatchMagical/MatchMagicReward")]
    static void Rewards(ClientHost host)
    {
        Open(host);
        Press(host, "MatchMagicalPanel/BtnAward");
    }

    [Sample("MatchMagical/MatchMagicalWorshipPopup")]
    static void Worship(ClientHost host)
    {
        Open(host);
        Press(host, "MatchMagicalPanel/Bottom/BtnWorship");
    }

    [Sample("MatchMagical/MatchMagicCheerPopup")]
    static void Cheer(ClientHost host)
    {
        // The same moment as the quarterfinals sample, when the match to be tapped has not yet
        // been fought.
        OpenAt(host, "Sat 11:00");
        Press(host, "MagicBattleRevise/RevisePnl/Grid/Grid8/Match/ImgClick");
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.MatchMagical);
        host.Run(1);
    }

    /// <summary>
    /// The time is reached before the module opens, so its first data is already that of the chosen
    /// moment.
    /// </summary>
    static void OpenAt(ClientHost host, string time)
    {
        host.Enter();
        host.WaitUntil(time);
        Open(host);
    }

    /// <summary>
    /// The request goes out before the clock moves, while signing up is still possible, and the run
    /// gives it time to be answered. OpenAt enters again, so Enter is reached twice on this path.
    /// </summary>
    static void SignedUp(ClientHost host, string time)
    {
        host.Enter();
        ModelManager.GetModel<MatchMagicalModel>().DoMagicSginUpRequest();
        host.Run(1);
        OpenAt(host, time);
    }

    static void Press(ClientHost host, string button)
    {
        host.Tap(Module + button);
        host.Run(1);
    }
}
