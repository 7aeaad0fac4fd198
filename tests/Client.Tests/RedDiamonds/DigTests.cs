/*
 * Plays digs against a server of its own by sending numbered requests through a test client,
 * without a screen. A fake clock moves only when a test advances it, so the 30 seconds of a dig
 * pass at once. Begin picks a mine and then decides on the server whether somebody comes by. Leave
 * and Return swap the client while the same server and clock go on, which is how an absence is
 * played.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server makes of a dig, whatever the player does meanwhile.</summary>
public sealed class DigTests : IDisposable
{
    readonly FakeClock clock = new();
    readonly Server server;
    TestClient client;

    public DigTests()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock, Random = new Random(1) });
        client = new TestClient(server);
        client.Enter(server, "小满满");
    }

    long Diamonds => server.See(static player => player.Count(ResourceType.DirectBid, RedDiamonds.Item));

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    int Offer() => client.Ask(39, 2, new { is_cross = 0 }).Int("mine_id");

    /// <param name="meeting">Seconds until somebody comes by; 0 for nobody.</param>
    void Begin(int meeting = 0)
    {
        Offer();
        Assert.Equal(1, client.Ask(39, 32, new { is_cross = 0, server_id = 1, pos = 3 })["result"]);
        // Replaces whatever meeting the server had chosen, so that the test decides it. This has
        // to follow the accepted pick, since Present holds the running dig.
        server.See(player => player.Part<Digs.State>().Present!.Meeting = meeting > 0 ? server.World.Now + meeting : 0);
    }

    void Leave()
    {
        client.Dispose();
        // The server learns of the closed connection in its own time. Without this wait the clock
        // could move on while the player still counts as online.
        while (server.See(static player => player.IsOnline))
            Thread.Sleep(1);
    }

    ASObject Return()
    {
        // The field is replaced so that later requests, and Dispose at the end, reach the newest
        // client.
        client = new TestClient(server);
        return (ASObject)client.Enter(server, "小满满")["playerVO"]!;
    }

    [Fact]
    public void TheFirstHourIsOnesOwnAndHasFiveDigsTheNextOneIsInTheEvening()
    {
        for (var dig = 1; dig <= RedDiamonds.MostDigs; dig++)
        {
            var before = Diamonds;
            Begin();
            Assert.Equal(0, client.Ask(39, 2)["result"]);
            clock.Advance(TimeSpan.FromSeconds(30));
            Assert.InRange(Diamonds - before, 8, 22);
        }

        Assert.Equal([0, 0], [client.Ask(39, 2)["result"], client.Ask(39, 1)["times"]]);
        clock.Advance(TimeSpan.FromDays(1));
        // A day later the five digs are back, yet stat is 0 and an offer is refused until 21:30.
        Assert.Equal([0, 5], [client.Ask(39, 1)["stat"], client.Ask(39, 1)["times"]]);
        Assert.Equal(0, client.Ask(39, 2)["result"]);
        clock.Advance(TimeSpan.FromSeconds(server.World.Next("21:30") - server.World.Now));
        Assert.Equal(1, client.Ask(39, 2)["result"]);
    }

    [Fact]
    public void MinesStayTheSameUntilOneWasPicked()
    {
        var first = Offer();
        var mines = server.See(static player => string.Join(',', player.Part<Digs.State>().Offer));
        Assert.Equal((first, mines), (Offer(), server.See(static player => string.Join(',', player.Part<Digs.State>().Offer))));
        Assert.Equal(0, client.Ask(39, 32, new { pos = 11 })["result"]);
        Begin();
        clock.Advance(TimeSpan.FromSeconds(30));
        // The offers before the pick share one id, also the one inside Begin; only the finished
        // dig raises it by one.
        Assert.Equal(first + 1, Offer());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void WhoLeavesDuringADigLosesNothing(int meeting)
    {
        Begin(meeting);
        Leave();
        clock.Advance(TimeSpan.FromSeconds(5));
        var dig = (ASObject)Return()["diamond"]!;
        Assert.Equal(3, dig["pos"]);
        Assert.InRange(dig.Int("ctime"), 1, 25);

        // A meeting after 8 seconds falls into this second absence, because only 5 had passed
        // before the return.
        Leave();
        clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Null(Return()["diamond"]);
        Assert.Equal(0, Diamonds);
        var letter = server.See(static player => player.Part<Mailbox.State>().Letters.Single(static letter => letter.Sender == "红钻矿"));
        Assert.Equal(meeting > 0, letter.Battle.Length > 0);
        client.Ask(12, 2);
        // One range serves both cases; it is wider than the 8 to 22 of a dig that nobody disturbs.
        Assert.InRange(Diamonds, 4, 33);
        Assert.Equal(1, client.Ask(39, 2)["result"]);
    }
}
