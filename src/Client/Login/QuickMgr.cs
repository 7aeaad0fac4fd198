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
}
