/*
 * Start opens a SocketAdapter, whose callbacks arrive on system threads and only change state or
 * queue records under mLocker; Update later passes these to the listener on the main thread.
 * PushMessage queues requests, and SendNext puts them on the wire one at a time, each started by
 * the end of the one before. Each callback names its adapter, and one that isn't mSocket any more
 * is ignored, which is how late reports of a stopped connection are shed. Stop must come before
 * Start can connect again after a failure.
 */
namespace Sixfold;

/// <summary>
/// One connection to the game server: frames and decodes on system threads, queues what came, and hands out one record a frame.
/// </summary>
public sealed class SocketClient(ISocketListener listener)
{
    public const int PACKAGE_HEAD = unchecked((int)0x88301C24);

    /// <summary>Magic and length.</summary>
    public const int HEAD_LENGTH = 8;
    public const int MAX_SEND_BUFFER_SIZE = 51_200;
    /// <summary>
    /// Bounds a whole frame with its head, so at most 409,592 bytes may follow the length.
    /// </summary>
    public const int MAX_RECV_BUFFER_SIZE = 409_600;
    public const float MAX_CONNECT_WAIT_TIME = 30;

    /// <summary>Bytes that may wait to be handed out. Meanwhile nothing more is read.</summary>
    const long mostWaiting = 64 << 20;
    /// <summary>
    /// Milliseconds between two looks at whether there is room again.
    /// </summary>
    const int patience = 50;

    /// <summary>What a reply takes up besides its payload.</summary>
    const int recordSize = 128;

    /// <summary>What follows the length before the payload: in requests, and in replies with the payload's type.</summary>
    public const int RequestHeader = 20;
    public const int ReplyHeader = 24;

    /// <summary>
    /// Guards the state and both queues, but is not held while decoding or calling the listener.
    /// The same thread may enter it again, as Start does through Stop.
    /// </summary>
    readonly Lock mLocker = new();
    /// <summary>
    /// Shared by all sends. The socket reads from it while a send runs, so it may be refilled only
    /// when mIsSending is false.
    /// </summary>
    readonly CSByteBuffer mSendBuffer = new(MAX_SEND_BUFFER_SIZE);
    readonly Queue<SocketProtocol> mSendQueue = [];
    readonly Queue<SocketProtocol> mRecvQueue = [];
    readonly ReplyDecoder mDecoder = new();

    /// <summary>Requests without an answer, by number.</summary>
    readonly Dictionary<int, IDisposable> mUnderway = [];
    SocketAdapter? mSocket;
    FrameReader mFrames = null!;
    string mHost = "";
    int mPort;
    float mConnectWaitTime;
    bool mIsSending;
    long mWaiting;

    public ENetStatus Status { get; private set; }

    /// <summary>Whether all that came waits to be handed out, as far as there is room for it.</summary>
    internal bool IsUpToDate
    {
        get
        {
            // Once the limit is reached the read loop pauses, so news left in the socket doesn't
            // count as missing.
            lock (mLocker)
                return mSocket?.HasNews != true || mWaiting >= mostWaiting;
        }
    }

    /// <summary>Connects, unless a connection to this very endpoint stands or is being made.</summary>
    public void Start(string host, int port)
    {
        lock (mLocker)
        {
            if (Status is ENetStatus.Connecting or ENetStatus.Connected)
            {
                if (mHost == host && mPort == port)
                    return;
                Stop();
            }

            mHost = host;
            mPort = port;
            // Stop above leads here too. After ConnectFailed or Disconnected only the endpoint is
            // noted, and nothing connects until Stop has reset the status.
            if (Status == ENetStatus.Uninitialized)
                Connect();
        }
    }

    void Connect()
    {
        // A new reader for each connection, so half a frame of the last one can't run into the
        // first of this one.
        mFrames = new FrameReader(ReplyHeader);
        mSocket = new SocketAdapter
        {
            OnConnected = OnConnected,
            OnConnectFailed = (from, error) => End(from, ENetStatus.ConnectFailed, EReplyStatus.ConnectFailed, error),
            OnSent = OnSent,
            OnSendFailed = (from, error) => End(from, ENetStatus.Disconnected, EReplyStatus.SendFailed, error),
            OnReceived = OnReceived,
            OnReceiveFailed = OnReceiveFailed,
            OnClosed = from => End(from, ENetStatus.Disconnected, EReplyStatus.Disconnected, 0),
        };
        mConnectWaitTime = 0;
        // Number 0 stands for the connecting itself; OnConnected ends it.
        BeginWaiting(0);
        Status = ENetStatus.Connecting;
        mSocket.Connect(mHost, mPort);
    }

    /// <summary>Closes the connection; whatever waited in either direction is dropped.</summary>
    public void Stop()
    {
        lock (mLocker)
        {
            mSocket?.Disconnect();
            // From here on callbacks of the old adapter no longer match and do nothing.
            mSocket = null;
            mIsSending = false;
            mSendQueue.Clear();
            mRecvQueue.Clear();
            mWaiting = 0;
            EndWaiting();
            Status = ENetStatus.Uninitialized;
        }
    }

    /// <summary>Sends after everything that was pushed before, as soon as the connection stands.</summary>
    public void PushMessage(SocketProtocol? message)
    {
        lock (mLocker)
        {
            if (message is not null)
            {
                mSendQueue.Enqueue(message);
                // Without a connection the message stays queued but isn't counted as under way;
                // SendNext counts it when it goes out.
                if (Status is ENetStatus.Connecting or ENetStatus.Connected)
                    BeginWaiting(message.Sn);
            }

            SendNext();
        }
    }

    /// <summary>The message class of the replies of a pair; the first one counts.</summary>
    public void RegisterProtocol(string key, Type? type)
    {
        if (type is not null)
            mDecoder.Types.TryAdd(key, type);
    }

    /// <summary>Main thread, every frame.</summary>
    public void Update(float deltaTime)
    {
        SocketProtocol? record;
        lock (mLocker)
        {
            // An overdue connection goes first and is marked by a null record, even if records
            // wait.
            if (IsConnectOverdue(deltaTime))
                record = null;
            else if (!mRecvQueue.TryDequeue(out record))
                return;
            else
                mWaiting -= record.Size;
        }

        // The listener may stop or restart this client, so it is called outside the lock and nothing follows it.
        if (record is null)
        {
            listener.OnLog("连接超时!!");
            listener.OnConnectFailed(-2);
        }
        else
        {
            HandOut(record);
        }
    }

    bool IsConnectOverdue(float deltaTime)
    {
        // Time is added only while connecting. The new status makes this report come once, and a
        // connection that succeeds later is ignored by OnConnected.
        if (Status != ENetStatus.Connecting || (mConnectWaitTime += deltaTime) <= MAX_CONNECT_WAIT_TIME)
            return false;
        Status = ENetStatus.ConnectFailed;
        return true;
    }

    void HandOut(SocketProtocol record)
    {
        switch (record.Status)
        {
            case EReplyStatus.InitializeFailed:
                listener.OnLog("初始化失败!!");
                listener.OnConnectFailed(record.Sn);
                break;
            case EReplyStatus.Connected:
                listener.OnLog("连接成功...");
                listener.OnConnected();
                break;
            case EReplyStatus.ConnectFailed:
                listener.OnLog("连接失败!! error:" + record.Sn);
                listener.OnConnectFailed(record.Sn);
                break;
            case EReplyStatus.Sent:
                listener.OnSend(record);
                break;
            case EReplyStatus.SendFailed:
                listener.OnLog("发送失败 error:" + record.Sn);
                listener.OnDisconnected();
                break;
            case EReplyStatus.Received:
                listener.OnReceive(record);
                break;
            // Must stand before the plain case. A set Error comes from the decoder and concerns
            // one reply, while the connection goes on; otherwise Sn holds the error of the
            // connection itself.
            case EReplyStatus.ReceiveFailed when record.Error != 0:
                listener.OnLog("数据读取失败!! error:" + record.Error);
                listener.OnUnreadable(record);
                break;
            case EReplyStatus.ReceiveFailed:
                listener.OnLog("数据读取失败!! error:" + record.Sn);
                listener.OnReceiveFailed(record.Sn);
                break;
            case EReplyStatus.Disconnected:
                listener.OnLog("连接断开!! error:" + record.Sn);
                listener.OnDisconnected();
                break;
        }
    }

    void SendNext()
    {
        // TryDequeue comes last, so a message leaves the queue only when it can be sent at once.
        if (mIsSending || Status != ENetStatus.Connected || !mSendQueue.TryDequeue(out var message))
            return;
        mIsSending = true;
        BeginWaiting(message.Sn);
        mSendBuffer.Clear();
        mSendBuffer.Reserve(HEAD_LENGTH + RequestHeader + message.Request.Length);
        mSendBuffer.Write(PACKAGE_HEAD);
        // Counts what follows this field: a request of 100 bytes gives 120, and 128 bytes go out
        // in all.
        mSendBuffer.Write(RequestHeader + message.Request.Length);
        mSendBuffer.Write(message.Sn);
        mSendBuffer.Write(message.Dest);
        mSendBuffer.Write(message.Cmd);
        mSendBuffer.Write(message.Time);
        mSendBuffer.Write(message.Request);
        // Hands over a view of mSendBuffer, which must stay untouched until OnSent.
        mSocket!.Send(mSendBuffer.Written);
    }

    void OnConnected(SocketAdapter from)
    {
        lock (mLocker)
        {
            if (from != mSocket || Status != ENetStatus.Connecting)
                return;
            Status = ENetStatus.Connected;
            Queue(EReplyStatus.Connected, 1);
            EndWaiting(0);
            SendNext();
        }
    }

    void OnSent(SocketAdapter from)
    {
        lock (mLocker)
        {
            if (from != mSocket)
                return;
            mIsSending = false;
            SendNext();
        }
    }

    /// <summary>Decoding takes no lock, so the main thread never waits for it. The read loop keeps the order.</summary>
    bool OnReceived(SocketAdapter from, ReadOnlyMemory<byte> chunk)
    {
        FrameReader frames;
        lock (mLocker)
        {
            if (from != mSocket)
                return false;
            // Used outside the lock below, which works because this connection's read loop alone
            // feeds it.
            frames = mFrames;
        }

        if (frames.Add(chunk.Span, frame => QueueReply(from, frame)))
            return true;
        OnReceiveFailed(from, -1);
        return false;
    }

    void QueueReply(SocketAdapter from, byte[] frame)
    {
        var record = mDecoder.Decode(frame);
        record.Size += recordSize;
        // The connection may have been stopped during decoding, so it is compared again before
        // anything is queued.
        lock (mLocker)
        {
            if (from != mSocket)
                return;
            mRecvQueue.Enqueue(record);
            mWaiting += record.Size;
            // Taken from the frame, so a reply that can't be decoded still ends the waiting for
            // its request.
            EndWaiting(ReplyDecoder.NumberOf(frame));
        }

        // Holding up this thread holds up the adapter's next read. The record is already queued,
        // so the limit can be passed by one record.
        WaitForRoom(from);
    }

    void WaitForRoom(SocketAdapter from)
    {
        while (true)
        {
            // The lock is let go before each sleep, or Update could never take records out and
            // make room.
            lock (mLocker)
                if (from != mSocket || mWaiting < mostWaiting)
                    return;
            Thread.Sleep(patience);
        }
    }

    /// <summary>Without reading no reply can come, so the connection is over.</summary>
    void OnReceiveFailed(SocketAdapter from, int error)
    {
        lock (mLocker)
        {
            if (from != mSocket || Status != ENetStatus.Connected)
                return;
            // Two records in this order: the failure, then the disconnect. End changes the status,
            // so a second failure stops at the check above.
            Queue(EReplyStatus.ReceiveFailed, error);
            End(from, ENetStatus.Disconnected, EReplyStatus.Disconnected, error);
        }
    }

    void End(SocketAdapter from, ENetStatus status, EReplyStatus report, int error)
    {
        lock (mLocker)
        {
            // The first end wins: when sending and receiving both fail, one report is queued.
            if (from != mSocket || Status is not (ENetStatus.Connecting or ENetStatus.Connected))
                return;
            Status = status;
            mIsSending = false;
            Queue(report, error);
            EndWaiting();
        }
    }

    void BeginWaiting(int number)
    {
        // A pushed message comes here again when it is sent, and must not be counted twice.
        if (!mUnderway.ContainsKey(number))
            mUnderway[number] = Underway.Begin();
    }

    void EndWaiting(int number)
    {
        if (mUnderway.Remove(number, out var piece))
            piece.Dispose();
    }

    void EndWaiting()
    {
        foreach (var piece in mUnderway.Values)
            piece.Dispose();
        mUnderway.Clear();
    }

    /// <summary>
    /// Sn carries the error or other number here; HandOut reads it from there.
    /// </summary>
    void Queue(EReplyStatus status, int number) => mRecvQueue.Enqueue(new SocketProtocol { Status = status, Sn = number });
}
