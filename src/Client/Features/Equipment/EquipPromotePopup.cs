namespace Sixfold;

/// <summary>Where a worn piece grows.</summary>
[ForScripts]
public sealed class EquipPromotePopup : UIAutoCommitBehaviour
{
    /// <param name="data">A piece of equipment or a treasure.</param>
    /// <param name="handler">Hears "OnClickClose" when it closes.</param>
    public static void Show(EquipPromoteType type, object? data, SceneObject? parent, TypeEventHandler? handler, float y)
    {
    }

    /// <summary>Gives the open popup another record of what it shows.</summary>
    public static void Update(object? data)
    {
    }

    public static void Hide()
    {
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
