namespace Sixfold;

/// <summary>Puts its object just below, or right of, the content of another when told to.</summary>
[ForScripts]
public class UIResetPosition : Component
{
    public enum Style
    {
        Horizontal,
        vertical,
    }

    public SceneObject? baseTransform;
    public Style style = Style.vertical;
    public float gap;

    protected override void OnStart() => Enabled = false;

    public void UpdatePosition()
    {
        if (baseTransform == null)
            return;
        var (start, size) = (baseTransform!.Position, ContentSize.Of(baseTransform));
        Object.Position = style == Style.vertical
            ? Object.Position with { Y = start.Y - size.Y - gap }
            : Object.Position with { X = start.X + size.X + gap };
    }
}
