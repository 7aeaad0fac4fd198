namespace Sixfold;

/// <summary>What the channel is told about the player.</summary>
[ForScripts]
public sealed class QuickMgr
{
    static readonly QuickMgr instance = new();

    public static QuickMgr GetIns() => instance;

    /// <summary>Hears of logins.</summary>
    public TypeEventHandler? Handler { get; set; }

    public void Login(string type)
    {
    }

    public void UpRoleInfoCreate(int serverId, int userId, string nickname, int sex)
    {
    }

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
