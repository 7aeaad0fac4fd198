namespace Sixfold;

/// <summary>Where an orb grows.</summary>
[ForScripts]
public sealed class GenuineStrengController : UIAutoCommitBehaviour
{
    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
