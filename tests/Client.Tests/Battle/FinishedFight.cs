using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>For tests of what fights lead to.</summary>
static class FinishedFight
{
    /// <summary>Waits for the screen of a fight, and leaves it as somebody does who has seen the end.</summary>
    public static void Leave(ClientHost host)
    {
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(0.5f);
        host.Find("Battle").Get<BattleController>()!.FinishBattle(false);
        host.Run(0.5f);
    }
}
