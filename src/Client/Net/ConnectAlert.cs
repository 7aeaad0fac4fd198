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

    /// <param name="check">A request that is never answered drops the connection.</param>
    /// <param name="atOnce">The player has waited long enough to be told.</param>
    public static void Show(bool check, bool atOnce = false)
    {
        var alert = Find(ref mInstance);
        alert?.Open(check);
        if (atOnce)
            alert?.DelayShow();
    }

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
