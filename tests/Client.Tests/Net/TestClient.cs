/*
 * Drives a real SocketClient against a local server and keeps what its callbacks report in
 * Received and Reports. Send numbers a request, and Ask then waits until a record with that number
 * has come. The socket is updated only inside WaitFor, on the thread of the test, so a test that
 * expects a push has to wait for it there.
 */
using System.Diagnostics;
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Speaks to a local server the way the game does, and waits for the answers.</summary>
sealed class TestClient : ISocketListener, IDisposable
{
    readonly SocketClient socket;
    readonly int port;
    /// <summary>
    /// The Sn of the latest request. Ask compares with this field, so nothing else may be sent
    /// while it waits.
    /// </summary>
    int number;

    public TestClient(int port)
    {
        this.port = port;
        socket = new SocketClient(this);
        // Message types are registered before connecting, so that the first reply can already be
        // decoded.
        foreach (var (module, command) in Handlers.Pairs)
            socket.RegisterProtocol(SocketManager.CreateKey(module, command), Handlers.MessageOf(module, command));
        Connect();
    }

    public TestClient(Server server) : this(server.GamePort)
    {
    }

    public ENetStatus Status => socket.Status;

    /// <summary>Everything that came, pushes included.</summary>
    public List<SocketProtocol> Received { get; } = [];

    /// <summary>Reports other than replies: "connected", "disconnected", "connect -1", "receive -1".</summary>
    public List<string> Reports { get; } = [];

    public void Connect() => socket.Start("127.0.0.1", port);

    public void Stop() => socket.Stop();

    public void Send(int module, int command, object? content = null) => socket.PushMessage(new SocketProtocol
    {
        Sn = ++number,
        Dest = module,
        Cmd = command,
        Request = AMFCoder.Encode(Wire.WriteObject(content ?? new ASObject())),
    });

    /// <summary>The reply's content.</summary>
    public ASObject Ask(int module, int command, object? content = null)
    {
        Send(module, command, content);
        WaitFor(() => Received.Exists(record => record.Sn == number));
        return (ASObject)Received.Find(record => record.Sn == number)!.Response!;
    }

    /// <summary>The reply's message.</summary>
    public T Ask<T>(int module, int command, object? content = null) => (T)Ask(module, command, content)["data"]!;

    /// <summary>
    /// The condition is tested before the first update, so one that already holds returns at once.
    /// Patience is measured in real time, as a FakeClock may stand still.
    /// </summary>
    public void WaitFor(Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        for (var spin = new SpinWait(); !condition(); spin.SpinOnce())
        {
            if (watch.Elapsed > FakeClock.Patience)
                throw new TimeoutException($"waited in vain; reports: {string.Join(", ", Reports)}");
            socket.Update(0.001f);
        }
    }

    /// <summary>Registers, logs in, makes a character when there is none, and enters.</summary>
    public ASObject Enter(Server server, string name)
    {
        // The result is ignored: for a name that is already registered the login below decides.
        server.World.HandleForm("/api/tn_dev/register.php", new ASObject { ["username"] = name, ["password"] = "secret1", ["repassword"] = "secret1" });
        var login = (ASObject)Ask(99, 1, new { userName = name, passWord = "secret1" })["info"]!;
        var identity = new { user_id = login["user_id"], sign = login["check_key"], userName = name, sex_id = 1 };
        // Status 1 means that the account has no character yet. The check_key of the login serves
        // as sign in both requests.
        if (Equals(login["status"], 1))
            Assert.Equal(1, Ask(1, 1, identity)["result"]);
        return Ask(1, 2, identity);
    }

    public void Dispose() => socket.Stop();

    void ISocketListener.OnConnected() => Reports.Add("connected");

    void ISocketListener.OnDisconnected() => Reports.Add("disconnected");

    void ISocketListener.OnSend(SocketProtocol message)
    {
    }

    void ISocketListener.OnReceive(SocketProtocol message) => Received.Add(message);

    void ISocketListener.OnConnectFailed(int error) => Reports.Add($"connect {error}");

    void ISocketListener.OnReceiveFailed(int error) => Reports.Add($"receive {error}");

    void ISocketListener.OnLog(string msg)
    {
    }
}
