using System.Net;
using System.Net.Sockets;

namespace Sixfold.LocalServer;

/// <summary>The game server and its web side, for this machine only.</summary>
public sealed class Server : IDisposable
{
    readonly Socket listener;

    /// <summary>Of the server in the list that is being looked after: it answers, and lets nobody in.</summary>
    readonly Socket closedListener;
    readonly HashSet<Connection> connections = [];
    readonly WebHost web;
    readonly ITimer seconds;

    public Server(WorldOptions options)
    {
        World = new World(options);
        (listener, GamePort) = Listen(options.GamePort);
        (closedListener, ClosedPort) = Listen(0);
        web = new WebHost(this);
        seconds = options.Clock.CreateTimer(_ => World.RunEverySecond(), null, TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(1));
        _ = Task.Run(() => AcceptAll(listener));
        _ = Task.Run(() => AcceptAll(closedListener));
    }

    public World World { get; }

    public Switches Switches { get; } = new();

    public int GamePort { get; }

    public int ClosedPort { get; }

    public int WebPort => web.Port;

    /// <summary>Whether the server has noticed all that clients have sent, and that they have gone.</summary>
    public bool IsUpToDate
    {
        get
        {
            lock (connections)
                return !connections.Any(static connection => connection.HasNews);
        }
    }

    static (Socket Listener, int Port) Listen(int port)
    {
        var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        listener.Bind(new IPEndPoint(IPAddress.Loopback, port));
        listener.Listen();
        return (listener, ((IPEndPoint)listener.LocalEndPoint!).Port);
    }

    async Task AcceptAll(Socket listener)
    {
        try
        {
            while (true)
                _ = Serve(await listener.AcceptAsync(), listener == closedListener);
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // Disposed.
        }
    }

    async Task Serve(Socket socket, bool isClosed)
    {
        socket.NoDelay = true;
        var connection = new Connection(socket, World, Switches, isClosed);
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
        closedListener.Dispose();
        DropConnections();
        web.Dispose();
        World.Close();
    }
}
