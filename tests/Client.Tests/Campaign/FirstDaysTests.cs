using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The pace that the world's arithmetic promises, played through the server.</summary>
public sealed class FirstDaysTests : IDisposable
{
    const int Sessions = 5;
    const int HoursBetween = 4;

    readonly FakeClock clock = new();
    readonly Server server;
    readonly TestClient client;

    public FirstDaysTests()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(9) });
        client = new TestClient(server);
        client.Stop();
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ADayReachesLevelTenAndTenDaysReachThirty()
    {
        var player = new SensiblePlayer(server, client);
        List<string> diary = [];
        List<int> levels = [];
        for (var day = 1; day <= 10; day++)
        {
            for (var session = 0; session < Sessions; session++)
            {
                client.Connect();
                client.Enter(server, "墨白");
                client.Received.Clear();
                if (session == 0)
                    player.BeginDay();
                player.Play(session == Sessions - 1);
                client.Stop();
                Assert.True(SpinWait.SpinUntil(IsNobodyOnline, FakeClock.Patience));
                clock.Advance(TimeSpan.FromHours(session < Sessions - 1 ? HoursBetween : 24 - HoursBetween * (Sessions - 1)));
            }

            levels.Add(player.Level);
            diary.Add($"day {day}: {player.Report}");
        }

        // Chance moves them between 31 and 32, 1.57 and 1.93.
        Assert.True(levels[0] is >= 10 and <= 13 && levels[9] is >= 29 and <= 33 && player.Lead is >= 1.2 and <= 2, string.Join('\n', diary));
    }

    bool IsNobodyOnline()
    {
        var isAnyone = true;
        server.World.Do(() => isAnyone = server.World.Online.Any());
        return !isAnyone;
    }
}
