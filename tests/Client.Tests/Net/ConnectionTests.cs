/*
 * Puts a TestClient through starts, cuts and losses of a loopback server. Reports holds the
 * client's notices in order and Status its present state; after a loss, the tests call Stop before
 * Connect opens the next connection. The server's Switches and DropConnections cause the trouble
 * on purpose.
 */
using System.Net;
using System.Net.Sockets;
using Sixfold.LocalServer;

namespace Sixfold.Tests;

/// <summary>The connection through everything that happens to connections.</summary>
public class ConnectionTests
{
    /// <summary>
    /// Port 0 lets the system pick a free one, which GamePort then tells; a fixed port brings a new
    /// server up where the client already looks.
    /// </summary>
    static Server NewServer(int port = 0) => new(new WorldOptions { GamePort = port });

    [Fact]
    public void RequestsWaitForTheConnectionAndKeepTheirOrder()
    {
        using var server = NewServer();
        using var client = new TestClient(server);
        // Sent without waiting for the connection; the number in each command lets the order be
        // checked.
        for (var i = 0; i < 50; i++)
            client.Send(77, i);
        client.WaitFor(() => client.Received.Count == 50);
        Assert.Equal(Enumerable.Range(0, 50), client.Received.Select(record => record.Cmd));
        Assert.Equal(["connected"], client.Reports);
    }

    [Fact]
    public void AServerThatEndsAtAnyTimeIsReportedAndTheNextOneServes()
    {
        var server = NewServer();
        using var client = new TestClient(server);
        client.Ask(77, 1);

        // While a request waits.
        server.Switches.Lost.Add((77, 2));
        // The pair was put among the lost ones, so its request is still open when the server ends.
        client.Send(77, 2);
        server.Dispose();
        client.WaitFor(() => client.Reports.Contains("disconnected"));
        Assert.Equal(ENetStatus.Disconnected, client.Status);

        // While nobody is there.
        client.Stop();
        client.Connect();
        client.WaitFor(() => client.Reports[^1] == "connect -1");
        Assert.Equal(ENetStatus.ConnectFailed, client.Status);

        client.Stop();
        server = NewServer(server.GamePort);
        client.Connect();
        Assert.Equal(2, client.Ask(77, 1)["result"]);

        // While much is being sent, and once more right afterwards.
        for (var round = 0; round < 5; round++)
        {
            // 200 texts of 60,000 characters, 12 million in all, so the drop comes while some are
            // still on their way.
            for (var i = 0; i < 200; i++)
                client.Send(77, 3, new { text = new string('x', 60_000) });
            server.DropConnections();
            client.WaitFor(() => client.Status == ENetStatus.Disconnected);
            client.Stop();
            client.Connect();
            client.Ask(77, 1);
        }

        server.Dispose();
    }

    [Fact]
    public void AReplyThatBreaksOffEndsTheConnection()
    {
        using var server = NewServer();
        using var client = new TestClient(server);
        client.Ask(77, 1);
        server.Switches.CutNext = true;
        client.Send(77, 2);
        client.WaitFor(() => client.Reports.Contains("disconnected"));
        Assert.DoesNotContain(client.Received, record => record.Cmd == 2);
    }

    [Fact]
    public void AServerThatNeverStopsTalkingIsNotHeardOutAtOnce()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new TestClient(((IPEndPoint)listener.LocalEndpoint).Port);
        using var server = listener.AcceptTcpClient();
        // If the client stops reading, the buffers fill, a write stalls, and after one second it
        // fails with the IOException awaited below.
        server.SendTimeout = 1000;
        var replies = Enumerable.Repeat(Frame.Write(0, 77, 1, 0, PayloadType.Bytes, []), 10_000).SelectMany(frame => frame).ToArray();
        Assert.Throws<IOException>(() =>
        {
            for (var i = 0; i < 300; i++)
                server.GetStream().Write(replies);
        });
    }
}
