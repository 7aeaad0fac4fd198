/*
 * Opens the daily duels and joins them, then goes on to the battles and notes windows. Begin waits
 * for the server's information, Joined adds the hour and the joining, and the two windows start
 * from Joined.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The daily duels before and after joining.</summary>
static class DailyDuelSamples
{
    static FightingModel Model => ModelManager.GetModel<FightingModel>();

    [Sample("Fighting/FightingModule", "begin")]
    static void Begin(ClientHost host)
    {
        host.OpenModule(ModuleName.Fighting);
        host.RunUntil(() => Model.mFightingInfoVO is not null);
        host.Run(0.5f);
    }

    [Sample("Fighting/FightingModule")]
    static void Joined(ClientHost host)
    {
        host.Enter();
        // The hour is set before Begin, so the module opens at a time when the duel can be joined.
        host.WaitUntil("19:20");
        Begin(host);
        host.Tap("Modules/Fighting/BackgroundOne/FightButton");
        // Waits for the server to confirm the joining, because the next tap is on the background
        // that belongs to those who have joined.
        host.RunUntil(() => Model.mFightingInfoVO!.action == 1);
        host.Run(0.3f);
        host.Tap("Modules/Fighting/BackgroundTwo/GetFightAdd");
        host.Run(0.5f);
    }

    [Sample("Fighting/FightingTodayInfoWin")]
    [Sample("Fighting/FightingInfoItemRenderer")]
    static void Battles(ClientHost host)
    {
        Joined(host);
        host.Tap("Modules/Fighting/BackgroundTwo/LootButton");
        host.Run(0.5f);
    }

    [Sample("Fighting/FightingTodayDescWin")]
    [Sample("Fighting/FightingDescItemRenderer")]
    static void Notes(ClientHost host)
    {
        Joined(host);
        host.Tap("Modules/Fighting/BackgroundTwo/NotesButton");
        // The notes come by a reply, so the window is left to run until at least one is in the
        // list.
        host.RunUntil(() => Model.mFightingMailInfoListContent.Count > 0);
        host.Run(0.5f);
    }
}
