using System.Net;
using System.Net.Sockets;

namespace Sixfold;

/// <summary>One TCP connection. Everything is reported on system threads; what comes after <see cref="Disconnect"/> may be late and must be ignored.</summary>
public sealed class SocketAdapter
{
    const int ReadSize = 5120;

    readonly CancellationTokenSource mClosing = new();
    Socket? mSocket;
    volatile bool mIsReporting;

    public required Action<SocketAdapter> OnConnected;
    public required Action<SocketAdapter, int> OnConnectFailed;
    public required Action<SocketAdapter> OnSent;
    public required Action<SocketAdapter, int> OnSendFailed;

    /// <summary>The next read begins when this returns; false ends the reading.</summary>
    public required Func<SocketAdapter, ReadOnlyMemory<byte>, bool> OnReceived;
    public required Action<SocketAdapter, int> OnReceiveFailed;

    /// <summary>The other side closed the connection in good order.</summary>
    public required Action<SocketAdapter> OnClosed;

    /// <summary>Something came, be it the end, that was not reported yet.</summary>
    internal bool HasNews
    {
        get
        {
            try
            {
                return mSocket?.Poll(0, SelectMode.SelectRead) == true || mIsReporting;
            }
            catch (ObjectDisposedException)
            {
                return false;
            }
        }
    }

    public void Connect(string host, int port) => Task.Run(async () =>
    {
        IPAddress[] addresses;
        try
        {
            addresses = await Dns.GetHostAddressesAsync(host, mClosing.Token);
        }
        catch (Exception)
        {
            OnConnectFailed(this, 0);
            return;
        }

        foreach (var address in addresses)
        {
            if (!await TryConnect(address, port))
                continue;
            OnConnected(this);
            await ReceiveAll();
            // Nobody may be left to disconnect it.
            mSocket!.Dispose();
            return;
        }

        OnConnectFailed(this, -1);
    });

    async Task<bool> TryConnect(IPAddress address, int port)
    {
        Socket? socket = null;
        try
        {
            socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            await socket.ConnectAsync(address, port, mClosing.Token);
            mSocket = socket;
            return true;
        }
        catch (Exception)
        {
            socket?.Dispose();
            return false;
        }
    }

    public void Send(ReadOnlyMemory<byte> bytes) => Task.Run(async () =>
    {
        try
        {
            while (bytes.Length > 0)
                bytes = bytes[await mSocket!.SendAsync(bytes, mClosing.Token)..];
        }
        catch (Exception)
        {
            OnSendFailed(this, -1);
            return;
        }

        OnSent(this);
    });

    async Task ReceiveAll()
    {
        var buffer = new byte[ReadSize];
        while (true)
        {
            mIsReporting = false;
            int length;
            try
            {
                // Only looks, so nothing leaves the socket before it counts as news.
                await mSocket!.ReceiveAsync(buffer.AsMemory(0, 1), SocketFlags.Peek, mClosing.Token);
                mIsReporting = true;
                length = await mSocket.ReceiveAsync(buffer, mClosing.Token);
            }
            catch (Exception)
            {
                OnReceiveFailed(this, -1);
                return;
            }

            if (length == 0)
            {
                OnClosed(this);
                return;
            }

            if (!OnReceived(this, buffer.AsMemory(0, length)))
                return;
        }
    }

    public void Disconnect()
    {
        mClosing.Cancel();
        mSocket?.Dispose();
    }
}
