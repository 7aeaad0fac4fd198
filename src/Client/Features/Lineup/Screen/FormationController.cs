namespace Sixfold;

/// <summary>The line-up: the heroes who fight, and all that they wear.</summary>
[ForScripts]
public sealed class FormationController : Controller
{
    /// <summary>The slot that the player looks at, also while another screen is open.</summary>
    public static int selectedHPos = 1;
}
