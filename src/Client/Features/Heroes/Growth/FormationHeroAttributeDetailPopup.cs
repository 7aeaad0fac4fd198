namespace Sixfold;

/// <summary>Every attribute of one hero.</summary>
[ForScripts]
public sealed class FormationHeroAttributeDetailPopup : UIAutoCommitBehaviour
{
    public static void Show(HeroValue? hero, SceneObject? parent)
    {
    }
}
