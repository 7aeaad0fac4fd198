namespace Sixfold;

/// <summary>A toast: a line that rises and fades.</summary>
[ForScripts]
public sealed class LabelAlert : UIScriptBehaviour
{
    public static LabelAlert? Show(string text, SceneObject? parent = null) => null;
}
