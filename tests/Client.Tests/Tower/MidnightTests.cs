/*
 * Checks what a new day does to the tower's resets, by moving a fake clock forward. The first test
 * watches the client's own tower model through a full ClientHost, while the other two work on a
 * Server directly, sending commands through a TestClient and reading the player's state with See.
 * Each test builds and disposes its own host or server, so no state passes between them.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class MidnightTests
{
    [Fact]
    public void ATowerThatIsLeftOpenLearnsOfTheNewDay()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.LockDemonTower);
        var tower = ModelManager.GetModel<LockDemonTowerModel>();
        host.RunUntil(() => tower.mLockDemonTowerData.reset_num > 0);
        tower.DoWipeOutTower(1);
        host.RunUntil(() => tower.mLockDemonTowerData.num < 5);
        tower.DoResetTower();
        // The reset has brought reset_num down to zero, so the rise awaited at the end starts from
        // a known zero.
        host.RunUntil(() => tower.mLockDemonTowerData.reset_num == 0);
        // The client looks at the clock once a second.
        host.Run(2);
        host.Clock.Advance(TimeSpan.FromDays(1));
        // Any answer tells what time it is.
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.WaitFor(() => tower.mLockDemonTowerData.reset_num > 0);
    }

    [Fact]
    public void NobodyPaysForWhatIsFreeAgain()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", Clock = clock });
        using var client = new TestClient(server);
        client.Enter(server, "小满满");
        long Gold() => server.See(static player => player.User.gold);
        var before = Gold();
        client.Ask(8, 4, new { cur = 1 });
        client.Ask(8, 2);
        client.Ask(8, 4, new { cur = 1 });
        Assert.Equal(1, client.Ask(8, 9)["result"]);
        Assert.True(Gold() < before);
        clock.Advance(TimeSpan.FromDays(1));
        // Gold is read again after the clock has moved; otherwise the second comparison would
        // still include yesterday's price. The same request answers 1 on both days, but only the
        // first one costs anything.
        before = Gold();
        Assert.Equal(1, client.Ask(8, 9)["result"]);
        Assert.Equal(before, Gold());
    }

    /// <summary>Before anybody has looked at the tower or its card.</summary>
    [Fact]
    public void TheTowerCallsFromTheEntryOn()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock() });
        using var client = new TestClient(server);
        client.Enter(server, "小满满");
        Assert.Equal(1, server.See(static player => player.User.GetMark(Marks.TowerResets)));
    }
}
