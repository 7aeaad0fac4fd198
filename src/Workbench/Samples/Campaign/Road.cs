/*
 * Shows the home screen and the popups around it. Walk opens the module and waits for its list of
 * battles; samples that tap something on the screen start from it. The popups that can be shown by
 * a call of their own only enter first. Absence supplies the gains of a time away, and Finish
 * builds the end of a fight for both results.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The home screen and its popups.</summary>
static class Road
{
    const string Screen = "Modules/HandUp/Foreground/";

    static HandUpModel Model => ModelManager.GetModel<HandUpModel>();

    [Sample("HandUp/HandUpModule")]
    static void Walk(ClientHost host)
    {
        host.OpenModule(ModuleName.HandUp);
        // The model has no list right after opening, so the samples wait here before they tap.
        host.RunUntil(() => Model.HandUpBattleListValue is not null);
        host.Run(1);
    }

    /// <summary>With everything that may ever stand at its edges.</summary>
    [Sample("HandUp/HandUpModule", "crowded")]
    static void Crowd(ClientHost host)
    {
        Walk(host);
        foreach (var side in (string[])["Left", "Right"])
        {
            var grid = host.Find(Screen + "Top/" + side);
            foreach (var button in grid.Children)
            {
                // Three buttons are switched off by name and each other child of the grid is
                // switched on, so a button added to the grid appears here by itself.
                button.Active = button.Name is not ("ChargeAgain" or "TwoCharge" or "HeroActivity");
                RedDot.Show(button, true);
            }

            // The buttons are laid out again only after the loop, when it is settled which of them
            // are shown.
            grid.Get<Grid>()!.Place();
        }
    }

    [Sample("HandUp/HandUpModule", "leader")]
    static void Leader(ClientHost host)
    {
        Walk(host);
        host.Tap(Screen + "Bottom/StartBoss");
        host.Run(0.5f);
    }

    [Sample("HandUp/HandUpBoxRewardPopup")]
    static void Box(ClientHost host)
    {
        Walk(host);
        host.Tap(Screen + "Center/Box");
    }

    [Sample("HandUp/HandUpMopupPopup")]
    static void Sweep(ClientHost host)
    {
        host.Enter();
        HandUpMopupPopup.Show(null);
    }

    [Sample("HandUp/HandUpFastHangUpPopup")]
    static void Jump(ClientHost host)
    {
        Walk(host);
        host.Tap(Screen + "Bottom/FastHangUp");
    }

    [Sample("HandUp/HangUpFastRewardPopup")]
    static void Report(ClientHost host)
    {
        host.Enter();
        // The list comes from Absence, but the text is fixed: its 7 hours and 42 minutes agree
        // with an mtime of 27,720 seconds (7 x 3600 + 42 x 60). Change both together.
        HangUpFastRewardPopup.Show(HandUpController.GetOutLineRewardList(Absence), null, "您离线挂机了[00ff00] 0天7时42分 [-]\n在 [00ff00]第82关[-] 完成 [00ff00]462[-] 次事件，其中 [00ff00]46[-] 次为特殊事件", "离线挂机报告", 95, 0, "确 定");
    }

    [Sample("HandUp/HandUpBattleRewardPopup")]
    static void Rewards(ClientHost host)
    {
        host.Enter();
        HandUpBattleRewardPopup.Show(Absence, null, host.ModulePlace);
    }

    [Sample("HandUp/HandUpBattleFinish", "won")]
    static void Won(ClientHost host) => Finish(host, BattleResult.Victory);

    [Sample("HandUp/HandUpBattleFinish", "lost")]
    static void Lost(ClientHost host) => Finish(host, BattleResult.Defeat);

    /// <summary>
    /// Makes a new value at each use, so one popup cannot change what another gets. The 41,000 and
    /// 900 are given twice, as silver and uexp and again within reward.
    /// </summary>
    static HandUpLeaveValue Absence => new()
    {
        mtime = 27_720, silver = 41_000, uexp = 900, gid = 661082, reward = "9,99901,41000|9,99911,900|6,12031,14|6,12061,9|3,33002,5|3,33003,2|6,12011,6",
    };

    static void Finish(ClientHost host, BattleResult result)
    {
        Walk(host);
        // Made as a child of the open module, so Walk has to come first. The same rewards are
        // given for a victory and a defeat; only the result differs.
        var finish = AssetManager.Instace.LoadAtModule("HandUpBattleFinish", ModuleName.HandUp)!.Make(host.Find("Modules/HandUp")).Get<HandUpBattleFinish>()!;
        finish.Object.Position = new Vector2(0, -615);
        finish.Data = new BattleRewardValue { result = result, rewards = ResourceValue.ParseAll("9,99901,118|9,99911,3|6,12031,1") };
        host.Run(0.9f);
    }
}
