namespace Sixfold;

/// <summary>Under which cup is the ball?</summary>
[ForScripts]
public sealed class CupPlayController : Controller
{
    /// <summary>Scripts open the game.</summary>
    public static void Show(EventHandler? closeHandler = null)
    {
    }
}
