namespace Sixfold;

/// <summary>
/// Blocks all touches while the game waits for the server, shows that after a second, and gives the connection up when a
/// request stays without an answer.
/// </summary>
[ForScripts]
public sealed class ConnectAlert : DisableBehaviour
{
    const float ShowAfter = 1;

    static ConnectAlert? mInstance;

    /// <summary>The visible part.</summary>
    public SceneObject? alert;
    public Sprite? overlay;

    UIDelayCall? mDelay;
    bool mCheck = true;

    /// <summary>With check, a request that is never answered drops the connection.</summary>
    public static void Show(bool check)
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtCommon("ConnectAlert")?.Make() is not { } popup)
                return;
            PopupManager.AddPopup(popup, true, false);
            mInstance = popup.Get<ConnectAlert>();
        }

        mInstance.Live()?.Open(check);
    }

    public static void Hide() => mInstance.Live()?.Close();

    /// <summary>Begins to count anew; what was counting until now no longer matters.</summary>
    public void Open(bool check)
    {
        mCheck = check;
        Object.Active = true;
        mDelay = UIDelayCall.Begin(Object, ShowAfter, DelayShow);
        Logger.Log("ConnectAlert Open");
    }

    public void DelayShow()
    {
        if (mCheck)
            mDelay = UIDelayCall.Begin(Object, Config.Timeout, Timeout);
        ShowBox(true);
    }

    public void Timeout()
    {
        Logger.Log("request timeout...");
        SocketManager.GetInstance().Stop(true);
    }

    public void Close()
    {
        ShowBox(false);
        Object.Active = false;
        if (mDelay.Live() is not { } delay)
            return;
        delay.Enabled = false;
        delay.onFinished = null;
    }

    void ShowBox(bool shown)
    {
        if (overlay.Live() is { } shade)
            shade.Alpha = shown ? 1 : 0;
        if (alert.Live() is { } box)
            box.Active = shown;
    }
}
