namespace Sixfold;

/// <summary>
/// The game's single entry to the game server: numbers requests, hands every reply to all who registered for its pair,
/// shows the waiting overlay, and decides what a lost connection means for the player. Main thread only.
/// </summary>
[ForScripts]
public sealed partial class SocketManager : ISocketListener
{
    const int JsonText = 1;
    const int RawBytes = 2;

    /// <summary>Told about the requests of pairs that the scripts own: (request key, arguments).</summary>
    public static ScriptFunction? onRequest;

    /// <summary>Gets what is delivered to the scripts: (request number, pair key, payload, 1 JSON text or 2 bytes).</summary>
    public static ScriptFunction? onMessage;

    /// <summary>Told when the connection is stopped.</summary>
    public static ScriptFunction? onStop;

    static SocketManager? mInstance;

    readonly SocketClient mSocketClient;
    readonly Dictionary<string, SocketCallback> mCallbackDelegates = [];

    /// <summary>Those without an answer, in the order in which they were sent.</summary>
    readonly OrderedDictionary<string, SocketRequest> mRequests = [];

    /// <summary>Whether the requests of a pair show the waiting overlay.</summary>
    readonly Dictionary<string, bool> mConnectPolicy = [];

    /// <summary>How the replies of a pair reach the scripts, and whether the client's own callbacks are passed over.</summary>
    readonly Dictionary<string, (int Delivery, bool IsSkipping)> mCallbackLua = [];
    readonly ASObject mDefaultArg = [];
    string mHost = "";
    int mPort;
    int mSN;

    /// <summary>A request that the player has to wait for goes out as soon as the connection stands.</summary>
    bool mIsAwaited;
    bool mIsQuiet;

    SocketManager() => mSocketClient = new SocketClient(this);

    /// <summary>From the report that the connection stands until it is stopped.</summary>
    public bool IsConnected { get; private set; }

    /// <summary>Whether an answer is just being taken that the game wanted and not the player: it changes what he sees, and not where he is.</summary>
    internal static bool IsUnasked { get; private set; }

    /// <summary>Whether it has noticed all that the server has sent.</summary>
    internal static bool IsUpToDate => mInstance?.mSocketClient.IsUpToDate != false;

    public static SocketManager GetInstance() => mInstance ??= new();

    /// <summary>Ends the connection and forgets everyone who registered; the next call of <see cref="GetInstance"/> begins anew.</summary>
    public static void DisposeInstance()
    {
        mInstance?.Destroy();
        mInstance = null;
        onRequest = onMessage = onStop = null;
    }

    public void Destroy()
    {
        IsConnected = false;
        mSocketClient.Stop();
        mCallbackDelegates.Clear();
        mRequests.Clear();
        mConnectPolicy.Clear();
        mCallbackLua.Clear();
    }

    public static string CreateKey(int dest, int cmd) => $"{dest}-{cmd}";

    public static string CreateSnKey(int sn, int dest, int cmd) => $"{sn}-{dest}-{cmd}";

    /// <summary>Every frame: hands out at most one reply or report.</summary>
    public void Update(float deltaTime)
    {
        mSinceLoss += deltaTime;
        mSocketClient.Update(deltaTime);
    }

    /// <summary>Several callbacks of one pair are called in the order in which they came.</summary>
    public void RegisterCallback(int dest, int cmd, SocketCallback callback, bool isShowConnecting = false)
    {
        var key = CreateKey(dest, cmd);
        mCallbackDelegates.Append(key, callback);
        mConnectPolicy[key] = isShowConnecting;
    }

    public void RemoveCallback(int dest, int cmd, SocketCallback callback) => mCallbackDelegates.TakeOut(CreateKey(dest, cmd), callback);

    /// <summary>The message class in which the replies of a pair arrive, under the key "data".</summary>
    public void RegisterProtocol(int dest, int cmd, Type type) => mSocketClient.RegisterProtocol(CreateKey(dest, cmd), type);

    /// <summary>Sends now, or as soon as the connection stands. Number 0 takes the next one. What only asks for something goes through <see cref="Ask"/>.</summary>
    public void PushMessage(int dest, int cmd, ASObject? args = null, int sn = 0) => Push(dest, cmd, args, sn, isQuestion: false);

    /// <summary>
    /// For what changes nothing, or nothing more when it comes twice: when a lost connection takes the answer along, it is sent again.
    /// </summary>
    public void Ask(int dest, int cmd, ASObject? args = null) => Push(dest, cmd, args, 0, isQuestion: true);

    /// <summary>For what the game wants to know while the player does something else: he waits for none of the answers.</summary>
    internal void Quietly(Action ask)
    {
        mIsQuiet = true;
        try
        {
            ask();
        }
        finally
        {
            mIsQuiet = false;
        }
    }

    void Push(int dest, int cmd, ASObject? args, int sn, bool isQuestion)
    {
        args ??= mDefaultArg;
        var request = new SocketRequest(sn == 0 ? ++mSN : sn, dest, cmd, args, AMFCoder.Encode(args), isQuestion) { IsQuiet = mIsQuiet || IsUnasked };
        if (mInterrupted is null || request.IsLogin)
            Send(request);
        else
            mInterrupted.Add(request);
    }

    void Send(SocketRequest request)
    {
        request.IsSent = true;
        var (sn, dest, cmd, args) = (request.Sn, request.Dest, request.Cmd, request.Args);
        mSocketClient.PushMessage(new SocketProtocol { Sn = sn, Dest = dest, Cmd = cmd, Request = request.Payload });
        var key = CreateKey(dest, cmd);
        var number = CreateSnKey(sn, dest, cmd);
        mRequests[number] = request;
        if (args.Count > 0 && mCallbackLua.ContainsKey(key))
            onRequest?.Call(number, args);
        request.IsAwaited = !request.IsQuiet && mConnectPolicy.GetValueOrDefault(key);
        if (request.IsAwaited)
        {
            if (IsConnected)
                ConnectAlert.Show(true);
            mIsAwaited = !IsConnected;
        }

        Logger.Log($"发送数据: {dest} - {cmd} - {sn}\nvalue:{ObjectHelper.GetString((object)args, 1)}");
    }

    public void LuaPushMessage(int sn, int dest, int cmd, ScriptTable table) => PushMessage(dest, cmd, Util.GetTableToASObject(table), sn);

    /// <summary>Takes over the scripts' table of the pairs they own: by pair key five entries, of which the second to fourth count.</summary>
    public void InitLuaNetwork(ScriptTable table)
    {
        foreach (var (key, row) in table.Entries)
        {
            var values = ((ScriptTable)row!).ToArray();
            int Read(int position) => int.Parse(Convert.ToString(values[position - 1], System.Globalization.CultureInfo.InvariantCulture)!);
            mConnectPolicy[(string)key] = Read(2) == 1;
            mCallbackLua[(string)key] = (Read(3), Read(4) == 1);
        }
    }

    void ISocketListener.OnSend(SocketProtocol message)
    {
    }

    void ISocketListener.OnReceive(SocketProtocol message) => Take(message);

    void Take(SocketProtocol message)
    {
        var key = CreateKey(message.Dest, message.Cmd);
        mRequests.Remove(CreateSnKey(message.Sn, message.Dest, message.Cmd), out var request);
        // Whoever waits for another answer keeps the overlay, and with it the time limit.
        if (mConnectPolicy.GetValueOrDefault(key) && !mRequests.Values.Any(static open => open.IsAwaited))
            ConnectAlert.Hide();
        var (delivery, isSkipping) = mCallbackLua.GetValueOrDefault(key);
        if (delivery == RawBytes)
            ScriptManager.MessageManager?.LuaSocketProtobufSend(message.Sn, key, message.ResponseBytes ?? new ByteBuffer());
        else if (!isSkipping)
        {
            IsUnasked = request is { IsQuiet: true };
            CallBack(key, message, request?.Args);
            IsUnasked = false;
        }

        if (delivery == JsonText)
            LuaSocketSend(message, key);
        if (message.Time > 0)
            SetClock(message.Time / 1000);
        Waiting.AskAgain();
        if (request is { IsQuestion: false })
            News.Tell(new ChangeAnswered());
    }

    /// <summary>Who was ahead has told of a new hour too early, and tells of it again when it comes.</summary>
    static void SetClock(long time)
    {
        var wasAhead = Config.IsLogined && TimeHelper.ServerTime > time;
        TimeHelper.StartServerTimer(time);
        if (wasAhead)
            ModelManager.GetModel<GlobalModel>().WatchClock();
    }

    void CallBack(string key, SocketProtocol message, ASObject? request)
    {
        if (!mCallbackDelegates.TryGetValue(key, out var callbacks))
            return;
        Logger.Log($"返回数据: {message.Dest} - {message.Cmd} - {message.Sn}\nvalue:{ObjectHelper.GetString(message.Response, 1)}");
        callbacks.CallEach(callback => callback(message.Response as ASObject, request));
    }

    /// <summary>A copy for the scripts: plain values as their text, everything else as JSON.</summary>
    static void LuaSocketSend(SocketProtocol message, string key)
    {
        try
        {
            var text = message.Response switch
            {
                null => "",
                int or float or double or string or bool => Convert.ToString(message.Response, System.Globalization.CultureInfo.InvariantCulture)!,
                _ => Json.Write(message.Response),
            };
            ScriptManager.MessageManager?.LuaSocketJsonSend(message.Sn, key, text);
        }
        catch (Exception)
        {
            Logger.Log("LuaSocketSend json decode error: " + key);
        }
    }

    void ISocketListener.OnLog(string msg) => Logger.Log(msg);
}
