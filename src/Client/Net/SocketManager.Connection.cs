namespace Sixfold;

public sealed partial class SocketManager
{
    internal const string Lost = "主人您的网络状态不稳定\n网络连接已断开，请重新登录。";

    /// <summary>Connects again to where it was connected last.</summary>
    public void Start()
    {
        if (mHost.Length > 0)
            Start(mHost, mPort);
    }

    public void Start(string host, int port)
    {
        DebugUtil.LogColor($"开始连接：{host}:{port}   Connecting...");
        // A connection that stands already reports nothing more.
        IsConnected &= mHost == host && mPort == port;
        if (!IsConnected)
            ConnectAlert.Show(false);
        mHost = host;
        mPort = port;
        mSocketClient.Start(host, port);
    }

    /// <summary>Ends the connection and drops what waits. No request is left that could time out, so the overlay goes too.</summary>
    /// <param name="reconnect">The server has been silent for too long, and another connection may help.</param>
    public void Stop(bool reconnect = false)
    {
        if (reconnect)
        {
            GiveUp();
            return;
        }

        End();
        ConnectAlert.Hide();
    }

    void End()
    {
        Logger.Log("Socket stop.");
        IsConnected = mIsAwaited = false;
        mSocketClient.Stop();
        mRequests.Clear();
        mInterrupted = null;
        onStop?.Call();
    }

    void ISocketListener.OnConnected()
    {
        IsConnected = true;
        if (mIsAwaited)
            ConnectAlert.Show(true);
        else
            ConnectAlert.Hide();
        mIsAwaited = false;
    }

    void ISocketListener.OnConnectFailed(int error)
    {
        if (TryAgain())
            return;
        Stop();
        Alert.Show("连接服务器失败!\n请检查您的网络状态", closeHandler: _ => GameManager.GetInstance().RetrunLogin());
    }

    void ISocketListener.OnReceiveFailed(int error) => ConnectAlert.Hide();

    /// <summary>Players who are past the tutorial and in no battle notice nothing but a moment's wait.</summary>
    public void OnDisconnected()
    {
        var isInTutorial = GlobalModel.GetUser().is_newer == 0;
        IInterrupted[] broken = [.. ModelManager.All<IInterrupted>().Where(static model => model.IsBusy)];
        if (!isInTutorial && broken.Length == 0)
        {
            TakeUp();
            return;
        }

        Stop();
        var alert = Alert.Show(Lost, closeHandler: detail =>
        {
            if (!isInTutorial)
                Array.ForEach(broken, model => model.Break(detail));
            GameManager.GetInstance().RetrunLogin();
        });
        if (!isInTutorial && alert is not null)
            alert.LabelYes = "重新登录";
    }
}
