using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PowerTests : IDisposable
{
    readonly FakeClock clock = new();
    readonly Server server;
    readonly TestClient client;
    readonly Player player;

    public PowerTests()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock, Random = new Random(1) });
        client = new TestClient(server);
        client.Enter(server, "墨白");
        player = server.See(static player => player);
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>Only who stays weaker for a whole day is measured anew.</summary>
    [Fact]
    public void TakingEverythingOffForAMomentMakesNobodyElseWeaker()
    {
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

    /// <summary>Two heroes among beginners strike until the end, and would beat most of those whose powers come to the same sum.</summary>
    [Fact]
    public void FewStrongHeroesMeetTheirMatch()
    {
        server.Do(static player =>
        {
            player.Things.Heroes.FindAll(static hero => hero.hpos > 2).ForEach(static hero => (hero.hero_level, hero.relive_level) = (1, 0));
            player.Things.Equips.ForEach(static piece => piece.hpos = piece.hpos > 2 ? 0 : piece.hpos);
        });
        client.Ask(2, 12);
        var wins = server.See(static player => player.World.People.Where(static person => person.IsComplete).OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(30)
            .Count(person => Fight.Play(player.World, Sides.Of(player), Sides.Of(player.World, Citizen.Of(person, player.World), (long)(1.1 * Power.ToMatch(player)))).IsWon));
        Assert.InRange(wins, 0, 15);
    }
}
