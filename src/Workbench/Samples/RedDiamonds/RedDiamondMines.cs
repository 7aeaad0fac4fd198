/*
 * Walks through the red diamond mines from the podium to a lost fight. The samples form a chain:
 * Open shows the podium, Enter drives in and closes the reward, WalkIn presses start, Begin waits
 * for the mines, and Dig, Fight and End each go on from the one before. Waits on objects in the
 * scene hold the chain together where the time needed is not fixed. Several samples differ only in
 * how long they run or in the hour set beforehand.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class RedDiamondMines
{
    const string Place = "Modules/DiamondBattle/";

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.DiamondBattle);
        // The module is open before its canvas is, and a tap on the drive button would find
        // nothing until then.
        host.RunUntil(() => host.Find(Place + "DriveCanvas").Active);
        host.Run(2);
    }

    /// <summary>
    /// Not the same as host.Enter, which samples that set the clock call first; this one goes from
    /// the podium into the mine's hall.
    /// </summary>
    static void Enter(ClientHost host)
    {
        Open(host);
        host.Tap(Place + "DriveCanvas/BtnDrive");
        // Driving in brings a reward popup, which has to be confirmed or it would cover the
        // buttons tapped next.
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "way in")]
    static void WalkIn(ClientHost host)
    {
        Enter(host);
        host.Tap(Place + "Background/DescCanvas/BtnStart");
    }

    static void Begin(ClientHost host)
    {
        WalkIn(host);
        // Waits for a second child, since one alone does not yet mean that the mines have been
        // laid out.
        host.RunUntil(() => host.Find(Place + "BattleCanvas/Canvas/Mines").Children.Count > 1);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "podium")]
    static void Podium(ClientHost host) => Open(host);

    [Sample("DiamondBattle/DiamondBattleModule")]
    static void Gate(ClientHost host)
    {
        host.Enter();
        host.WaitUntil("22:00");
        Enter(host);
        host.Run(3);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "closed")]
    static void Closed(ClientHost host)
    {
        host.Enter();
        // The player's own hour is set before the clock and before going in, so that the hall is
        // already closed on arrival.
        host.Do(static player => player.Part<RedDiamonds.State>().OwnHour = 1);
        host.WaitUntil("12:00");
        Enter(host);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "ranking")]
    static void Ranking(ClientHost host)
    {
        host.Enter();
        host.WaitUntil("22:00");
        Enter(host);
        host.Tap(Place + "Background/BtnCanvas/BtnRank");
        host.Run(1);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "gains")]
    static void Gains(ClientHost host)
    {
        Enter(host);
        host.Tap(Place + "Background/BtnCanvas/BtnReward");
        host.Run(1);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "offer")]
    static void Offer(ClientHost host)
    {
        Begin(host);
        // A fifth of a second after the mines appear the offer is still up; Choice runs 6.5
        // seconds to get past it.
        host.Run(0.2f);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "choice")]
    static void Choice(ClientHost host)
    {
        Begin(host);
        host.Run(6.5f);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "dig")]
    static void Dig(ClientHost host)
    {
        Begin(host);
        host.Run(6.5f);
        // Index 3 is the fourth child, and it can be tapped only after the same 6.5 seconds that
        // Choice waits.
        host.Tap(host.Find(Place + "BattleCanvas/Canvas/Mines").Children[3]);
        host.Run(4);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "robbed")]
    static void Fight(ClientHost host)
    {
        Dig(host);
        // Present is there only during a dig, which is why this starts from Dig. Meeting is set on
        // the server, and the wait below ends when the battle appears on the client.
        host.Do(static player => player.Part<Digs.State>().Present!.Meeting = 1);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(6);
    }

    [Sample("DiamondBattle/DiamondBattleModule", "taken")]
    static void End(ClientHost host)
    {
        Fight(host);
        // A fight may last long, so this wait is given a limit of its own, 200.
        host.RunUntil(() => host.Root.Find("Battle")!.GetBelow<BattleDiamondFinishController>().Count > 0, 200);
        host.Run(1);
    }

    [Sample("DiamondBattleStore/DiamondBattleStoreModule")]
    static void Store(ClientHost host)
    {
        host.OpenModule(ModuleName.DiamondBattleStore);
        host.Run(2);
    }
}
