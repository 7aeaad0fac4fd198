/*
 * Show ignores its arguments and returns null, so no box appears and closeHandler isn't called.
 */
namespace Sixfold;

/// <summary>The common message box.</summary>
[ForScripts]
public sealed class Alert : UIScriptBehaviour
{
    public static Alert? Show(
        string text = "", string title = "提示", uint flags = 1, SceneObject? parent = null, CloseEventHandler? closeHandler = null, int color = 0) => null;
}
