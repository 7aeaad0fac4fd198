namespace Sixfold;

/// <summary>Where a worn piece grows.</summary>
[ForScripts]
public sealed class EquipPromotePopup : UIAutoCommitBehaviour
{
    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
