namespace Sixfold;

/// <summary>Where one hero grows.</summary>
[ForScripts]
public sealed class HeroPromotePopup : UIAutoCommitBehaviour
{
    public static void Show(FormationPromoteType type, object? data, SceneObject? parent, TypeEventHandler? handler, bool isPartner)
    {
    }
}
