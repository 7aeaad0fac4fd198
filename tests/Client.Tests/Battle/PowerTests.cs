using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PowerTests
{
    /// <summary>Only who stays weaker for a whole day is measured anew.</summary>
    [Fact]
    public void TakingEverythingOffForAMomentMakesNobodyElseWeaker()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var player = server.See(static player => player);
        long StrongestGuard()
        {
            client.Ask(2, 12);
            player.Part<Expedition.State>().Guards.Clear();
            client.Ask(4, 22);
            return player.Part<Expedition.State>().Guards[^1].Power;
        }

        var before = StrongestGuard();
        server.Do(static player => player.Things.Equips.ForEach(static piece => piece.hpos = 0));
        Assert.Equal(before, StrongestGuard());
        Assert.True(player.User.battle_num < before);
        clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(before, StrongestGuard());
        clock.Advance(TimeSpan.FromDays(1));
        Assert.True(StrongestGuard() < player.User.battle_num);
    }
}
