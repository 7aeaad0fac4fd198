namespace Sixfold;

/// <summary>Hears on the main thread what happens to the connection.</summary>
public interface ISocketListener
{
    void OnConnected();

    void OnDisconnected();

    void OnSend(SocketProtocol message);

    void OnReceive(SocketProtocol message);

    void OnConnectFailed(int error);

    void OnReceiveFailed(int error);

    /// <summary>A reply has come that can't be read; its numbers are there.</summary>
    void OnUnreadable(SocketProtocol message) => OnReceiveFailed(message.Error);

    void OnLog(string msg);
}
