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

    /// <summary>One strong hero beats more than the number of his side, so beginners beside him would win every duel.</summary>
    [Fact]
    public void WhoWeakensHisLineUpMeetsTheSameDuellists()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock() });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        object? PowerOfFoe()
        {
            client.Ask(2, 12);
            return new[] { "info", "dfinfo", "info", "power" }.Aggregate((object?)client.Ask(34, 1), static (part, name) => ((ASObject)part!)[name]);
        }

        var before = PowerOfFoe();
        server.Do(static player => player.Things.Heroes.RemoveAll(static hero => hero.hpos is > 1 and <= 6));
        Assert.Equal(before, PowerOfFoe());
    }
}
