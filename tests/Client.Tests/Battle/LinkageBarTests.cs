/*
 * Starts a fight as a player who is still at the beginning and taps the lock on his linkage bar,
 * which has to answer with the level that opens it.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class LinkageBarTests
{
    [Fact]
    public void WhoCantLinkSkillsYetLearnsWhenHeCan()
    {
        using var host = new ClientHost(new HostOptions { Player = "begin" });
        host.Enter();
        ModelManager.GetModel<BattleModel>().StartFriendBattle("900034");
        host.RunUntil(() => host.Root.Find("Battle/Foreground/OwnerBar/BattleLinkage(Clone)/Locker") is { IsShown: true });
        host.Run(0.1f);
        host.Tap("Battle/Foreground/OwnerBar/BattleLinkage(Clone)/Locker");
        host.Run(0.1f);
        Assert.Contains("合击26级开放", host.Find("LabelAlert(Clone)").GetBelow<Label>().Select(static label => label.Text));
    }
}
