using System.Net;
using System.Net.Sockets;

namespace Sixfold.LocalServer;

/// <summary>The game server and its web side, for this machine only.</summary>
public sealed class Server : IDisposable
{
    readonly Socket listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly HashSet<Connection> connections = [];
    readonly WebHost web;
    readonly ITimer seconds;

    public Server(WorldOptions options)
    {
        World = new World(options);
        listener.Bind(new IPEndPoint(IPAddress.Loopback, options.GamePort));
        listener.Listen();
        GamePort = ((IPEndPoint)listener.LocalEndPoint!).Port;
        web = new WebHost(this);
        seconds = options.Clock.CreateTimer(_ => World.RunEverySecond(), null, TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(1));
        _ = Task.Run(AcceptAll);
    }

    public World World { get; }

    public Switches Switches { get; } = new();

    public int GamePort { get; }

    public int WebPort => web.Port;

    async Task AcceptAll()
    {
        try
        {
            while (true)
                _ = Serve(await listener.AcceptAsync());
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // Disposed.
        }
    }

    async Task Serve(Socket socket)
    {
        socket.NoDelay = true;
        var connection = new Connection(socket, World, Switches);
        lock (connections)
            connections.Add(connection);
        await connection.Run();
        lock (connections)
            connections.Remove(connection);
    }

    /// <summary>Ends all connections as a lost network does; new ones are welcome.</summary>
    public void DropConnections()
    {
        lock (connections)
            foreach (var connection in connections)
                connection.Close();
    }

    public void Dispose()
    {
        seconds.Dispose();
        listener.Dispose();
        DropConnections();
        web.Dispose();
        World.Close();
    }
}
