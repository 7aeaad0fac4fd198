namespace Sixfold;

[ForScripts]
public sealed class PlatformManager
{
    static readonly PlatformManager instance = new();

    public static PlatformManager GetInstance() => instance;

    public TypeEventHandler? Callback { get; set; }

    public void Initialize()
    {
    }

    public void ExtraFunction(string code) => Logger.Log("ExtraFunction:" + code);

    /// <summary>Logs out at the channel, which then returns the player to the login screen.</summary>
    public void Logout()
    {
    }

    /// <summary>4 tells the channel that the player logs out.</summary>
    public void LuaCallPlatform(int function)
    {
    }

    /// <summary>Reports how far a new player has come.</summary>
    public void Tracking(int step)
    {
    }
}
