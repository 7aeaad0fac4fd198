namespace Sixfold;

/// <summary>Blocks all touches while the game waits for the server, and shows that after a second.</summary>
[ForScripts]
public sealed class ConnectAlert : UIScriptBehaviour
{
    /// <summary>With check, a request that is never answered drops the connection.</summary>
    public static void Show(bool check)
    {
    }

    public static void Hide()
    {
    }
}
