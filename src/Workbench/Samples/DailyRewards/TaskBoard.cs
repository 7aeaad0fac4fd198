/*
 * Shows the daily tasks, the achievements and the suggestions. Daily records deeds on the server
 * and opens the module; the other two scenes switch tabs from there.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class TaskBoard
{
    [Sample("BecomeStrong/BecomeStrongModule", "tasks")]
    static void Daily(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // A repeated name counts again, so campaign and teach end up at 2. Reinforce is listed
            // once but counts 3, and the rest count 1.
            foreach (var deed in new[] { "recruit", "campaign", "campaign", "reinforce", "teach", "teach", "give-strength", "secret-store" })
                Deeds.Count(player, deed, deed == "reinforce" ? 3 : 1);
            // Replaces the claimed list, so just these three tasks show as claimed.
            player.Part<Tasks.State>().Claimed = [7, 8, 5];
        });
        host.OpenModule(ModuleName.BecomeStrong);
        host.Run(1.5f);
    }

    [Sample("BecomeStrong/BecomeStrongModule", "achievements")]
    static void Achievements(ClientHost host)
    {
        Daily(host);
        host.Tap("Modules/BecomeStrong/Canvas/Top/Tab/Achievement");
        host.Run(1.5f);
    }

    [Sample("BecomeStrong/BecomeStrongModule", "suggestions")]
    static void Suggestions(ClientHost host)
    {
        Daily(host);
        host.Tap("Modules/BecomeStrong/Canvas/Top/Tab/Strong");
        host.Run(1.5f);
    }
}
