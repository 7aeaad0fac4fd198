namespace Sixfold;

/// <summary>Where a hero gains levels.</summary>
[ForScripts]
public sealed class HeroStrengthenPopup : UIAutoCommitBehaviour
{
    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
