/*
 * Blends the widget's size from From to To by the progress that Tween hands to Apply; without a
 * widget it changes nothing.
 */
namespace Sixfold.Engine;

/// <summary>Tweens the size of the object's widget.</summary>
public sealed class Resize : Tween
{
    public Vector2 From;
    public Vector2 To;

    public static Resize Begin(SceneObject target, float time, Vector2 to, Vector2? from = null)
    {
        var resize = On<Resize>(target);
        // Starts from the present size unless one is given, or from zero without a widget.
        resize.From = from ?? target.Get<Widget>()?.Size ?? Vector2.Zero;
        resize.To = to;
        resize.Time = time;
        resize.Restart();
        return resize;
    }

    protected override void Apply(float progress)
    {
        if (Object.Get<Widget>() is { } widget)
            widget.Size = From + (To - From) * progress;
    }
}
