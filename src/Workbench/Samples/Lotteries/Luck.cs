/*
 * Opens events by their numeric ids and, where a sample asks for more, taps on to a later state.
 * Wheel and EarnedBoxes go through Open, which books a recharge for the player first, while the
 * rest call Events directly. Rules and Recruit start from Heroes, Draw and Gift from Draws, and
 * OpenedBoxes from LuckyBoxes, so changing one of those also changes what follows from it.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>Events in which luck decides, after a recharge.</summary>
static class Luck
{
    /// <summary>
    /// A constant, which is what lets the static lambda in Open use it without capturing anything.
    /// </summary>
    const int recharge = 420;

    [Sample("HeroPresents/HeroPresentsModule")]
    static void Recruits(ClientHost host) => Events.Open(host, 15);

    [Sample("BoxPresents/BoxPresentsModule")]
    static void Boxes(ClientHost host) => Events.Open(host, 16);

    [Sample("LuckyPlate/LuckyPlateModule")]
    static void Wheel(ClientHost host) => Open(host, 24);

    [Sample("BadGoldEgg/BadGoldEggModule")]
    static void EarnedBoxes(ClientHost host)
    {
        Open(host, 5601);
        host.Tap("Modules/MoreActivity/BadGoldEgg/DayRwardCanvas/Grid/Box1");
        host.Run(1);
        // Tapping the box brings up its reward. The popup is hidden after it has had time to
        // appear, so that the event itself is seen.
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Sample("BoxActivity/BoxActivityModule")]
    static void LuckyBoxes(ClientHost host) => Events.Show(host, 31);

    [Sample("BoxActivity/BoxActivityModule", "opened")]
    static void OpenedBoxes(ClientHost host)
    {
        LuckyBoxes(host);
        host.Tap("Modules/MoreActivity/BoxActivity/Boxes/Silver");
        host.Run(1);
    }

    [Sample("LimitHero/LimitHeroModule")]
    static void Heroes(ClientHost host) => Events.Open(host, 8);

    [Sample("LimitHero/LimitHeroModule", "the rules")]
    static void Rules(ClientHost host)
    {
        Heroes(host);
        host.Tap("Modules/MoreActivity/LimitHero/Description");
        host.Run(0.5f);
    }

    [Sample("LimitHero/LimitHeroModule", "a recruit")]
    static void Recruit(ClientHost host)
    {
        Heroes(host);
        host.Tap("Modules/MoreActivity/LimitHero/Gold");
        // Waits for the recruit's information to be shown and not for a fixed time, so the sample
        // holds however long the scene before it takes. The run after it lets the view settle.
        host.RunUntil(() => host.Find("Modules/MoreActivity/LimitHero/LimitHeroShow/Infomation").IsShown);
        host.Run(2);
    }

    [Sample("LuxuryDraw/LuxuryDrawModule")]
    static void Draws(ClientHost host)
    {
        Events.Open(host, 22);
        host.Tap("Modules/MoreActivity/LuxuryDraw/Tab/TabTwo");
        host.Run(0.5f);
    }

    [Sample("LuxuryDraw/LuxuryDrawModule", "a draw")]
    static void Draw(ClientHost host)
    {
        Draws(host);
        host.Tap("Modules/MoreActivity/LuxuryDraw/One/BtnDraw");
        host.Run(2);
    }

    [Sample("LuxuryDraw/LuxuryDrawModule", "the gift")]
    static void Gift(ClientHost host)
    {
        Draws(host);
        host.Tap("Modules/MoreActivity/LuxuryDraw/Bottom/BtnReward");
        host.Run(0.5f);
    }

    static void Open(ClientHost host, int id)
    {
        host.Enter();
        // The recharge is booked on the server's player before the event opens, so the event's
        // first data already counts it. Enter has to come before this, since Do works on the
        // entered player.
        host.Do(static player => Ledger.Recharge(player, recharge));
        Events.Open(host, id);
    }
}
