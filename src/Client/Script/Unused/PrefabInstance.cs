namespace Sixfold;

/// <summary>Carries a template along with a screen.</summary>
[ForScripts]
public class PrefabInstance : Component
{
    public Template? prefab;
}
