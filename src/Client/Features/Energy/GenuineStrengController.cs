namespace Sixfold;

/// <summary>Where an orb grows.</summary>
[ForScripts]
public sealed class GenuineStrengController : UIAutoCommitBehaviour
{
    /// <param name="type">The page: 1 raises the orb's level, 2 its quality.</param>
    public static void Show(GenuineValue? value, CloseEventHandler? closeHandler, int type)
    {
    }

    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
