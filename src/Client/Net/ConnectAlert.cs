namespace Sixfold;

/// <summary>
/// Blocks all touches while the game waits for the server, shows that after a second, and gives the connection up when a
/// request stays without an answer.
/// </summary>
[ForScripts]
public sealed class ConnectAlert : WaitingOverlay
{
    const float ShowAfter = 1;

    static ConnectAlert? mInstance;

    bool mCheck = true;

    /// <summary>With check, a request that is never answered drops the connection.</summary>
    public static void Show(bool check) => Find(ref mInstance)?.Open(check);

    public static void Hide() => mInstance.Live()?.Close();

    /// <summary>Begins to count anew; what was counting until now no longer matters.</summary>
    public void Open(bool check)
    {
        mCheck = check;
        Object.Active = true;
        CallAfter(ShowAfter, DelayShow);
        Logger.Log("ConnectAlert Open");
    }

    public void DelayShow()
    {
        if (mCheck)
            CallAfter(Config.Timeout, Timeout);
        ShowBox(true);
    }

    public void Timeout()
    {
        Logger.Log("request timeout...");
        SocketManager.GetInstance().Stop(true);
    }

    public void Close() => Disappear();
}
