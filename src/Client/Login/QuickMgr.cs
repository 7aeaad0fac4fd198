namespace Sixfold;

/// <summary>What the channel is told about the player.</summary>
[ForScripts]
public sealed class QuickMgr
{
    static readonly QuickMgr instance = new();

    public static QuickMgr GetIns() => instance;

    public void UpRoleInfoEnterGame()
    {
    }

    public void UpRoleInfoLevelUp()
    {
    }

    /// <summary>The channel's answer returns the player to the login screen.</summary>
    public void Logout()
    {
    }
}
