namespace Sixfold;

/// <summary>Makes its widget as long as the content of another object when told to.</summary>
[ForScripts]
public class UIResetSize : Component
{
    public enum Style
    {
        Horizontal,
        vertical,
    }

    public SceneObject? baseTransform;
    public Style style = Style.vertical;
    public float gap;

    public void UpdateSize() => ContentSize.Fit(Object, baseTransform, style == Style.vertical, gap);
}
