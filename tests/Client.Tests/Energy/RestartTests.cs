using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What orbs, fate, the workshop, the furnace and a run through the passes have come to is all there after the server's next start.</summary>
public sealed class RestartTests : IDisposable
{
    static readonly (int Module, int Command)[] questions = [(5, 1), (6, 1), (6, 4), (6, 6), (3, 46), (3, 37), (30, 16), (30, 20), (33, 1), (33, 10), (33, 15)];

    readonly string file = Path.Combine(Directory.CreateTempSubdirectory("sixfold").FullName, "world.db");
    readonly FakeClock clock = new();

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(file)!, true);

    [Fact]
    public void NothingIsForgotten()
    {
        var before = Play(client =>
        {
            client.Ask(6, 2, new { num = 30 });
            client.Ask(6, 11, new { });
            client.Ask(5, 2, new { });
            client.Ask(3, 39, new { });
            client.Ask(30, 18, new { type = 1, start = 1 });
            client.Ask(30, 17, new { });
            client.Ask(30, 22, new { });
            var goods = (ASObject)((object?[])client.Ask(3, 37, new { })["shopList"]!)[0]!;
            client.Ask(3, 38, new { sid = goods["sid"], id = goods["id"] });
            // Three fights, after which a bonus is to be chosen.
            client.Ask(33, 4, new { });
            client.Ask(33, 13, new { });
        });
        Assert.Equal(before, Play(static _ => { }));
    }

    /// <summary>What the server then says of all of it.</summary>
    string[] Play(Action<TestClient> play)
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", StateFile = file, Clock = clock, Random = new Random(1) });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player => player.User.level = 70);
        play(client);
        return [.. questions.Select(question => Json.Write(client.Ask(question.Module, question.Command, new { })))];
    }
}
