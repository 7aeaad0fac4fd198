namespace Sixfold;

/// <summary>Where a hero is born again.</summary>
[ForScripts]
public sealed class HeroRelivePopup : UIAutoCommitBehaviour
{
    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
