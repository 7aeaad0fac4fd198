namespace Sixfold;

/// <summary>The game's single entry to the game server.</summary>
[ForScripts]
public sealed class SocketManager
{
    /// <summary>Told about the requests of pairs that the scripts own: (request key, arguments).</summary>
    public static IScriptFunction? onRequest;

    /// <summary>Gets what is delivered to the scripts: (request number, pair key, payload, 1 JSON text or 2 bytes).</summary>
    public static IScriptFunction? onMessage;

    /// <summary>Told when the connection is stopped.</summary>
    public static IScriptFunction? onStop;

    static SocketManager? mInstance;

    public bool IsConnected => false;

    public static SocketManager GetInstance() => mInstance ??= new();

    public static void DisposeInstance() => mInstance = null;

    public static string CreateKey(int dest, int cmd) => $"{dest}-{cmd}";

    public static string CreateSnKey(int sn, int dest, int cmd) => $"{sn}-{dest}-{cmd}";

    public void Start()
    {
    }

    public void Start(string host, int port)
    {
    }

    public void Stop(bool reconnect = false)
    {
    }

    /// <summary>Every frame: hands out at most one reply or report.</summary>
    public void Update(float deltaTime)
    {
    }

    public void RegisterCallback(int dest, int cmd, SocketCallback callback, bool isShowConnecting = false)
    {
    }

    public void RemoveCallback(int dest, int cmd, SocketCallback callback)
    {
    }

    /// <summary>The message class in which the replies of a pair arrive, under the key "data".</summary>
    public void RegisterProtocol(int dest, int cmd, Type type)
    {
    }

    /// <summary>Sends now, or as soon as the connection stands. Number 0 takes the next one.</summary>
    public void PushMessage(int dest, int cmd, ASObject? args = null, int sn = 0)
    {
    }

    public void LuaPushMessage(int sn, int dest, int cmd, IScriptTable table)
    {
    }

    /// <summary>Takes over the scripts' table of the pairs they own.</summary>
    public void InitLuaNetwork(IScriptTable table)
    {
    }
}
