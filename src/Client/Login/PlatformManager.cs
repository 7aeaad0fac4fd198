namespace Sixfold;

[ForScripts]
public sealed class PlatformManager
{
    static readonly PlatformManager instance = new();

    public static PlatformManager GetInstance() => instance;

    /// <summary>Logs out at the channel, which then returns the player to the login screen.</summary>
    public void Logout()
    {
    }
}
