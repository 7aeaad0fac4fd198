namespace Sixfold;

/// <summary>
/// What the software kit of a channel can do: its own accounts, its own payments, and reports about the player's character.
/// It answers through the listener, on the main thread and never inside the call.
/// </summary>
interface ISdk
{
    ISdkListener? Listener { set; }

    string UserId { get; }

    string DeviceId { get; }

    int ChannelType { get; }

    /// <summary>The channel asks before it leaves; otherwise the game does.</summary>
    bool HasExitDialog { get; }

    void Init();

    void ShowPrivacy();

    void Login();

    void Logout();

    void Pay(SdkOrder order, SdkRole role);

    void ReportCreated(SdkRole role);

    void ReportEntered(SdkRole role);

    void ReportChanged(SdkRole role);

    void Exit();

    /// <summary>Ends the application.</summary>
    void ExitGame();

    /// <summary>One of the channel's further functions, by its code.</summary>
    string Call(int function);

    bool Supports(int function);

    /// <summary>Empty when the channel has no such value.</summary>
    string Setting(string key);

    void ShowToolbar();

    void HideToolbar();

    void OpenFloatingCentre();
}
