namespace Sixfold;

/// <summary>Where a treasure is refined.</summary>
[ForScripts]
public sealed class TreasureRefinePopup : UIAutoCommitBehaviour
{
    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
