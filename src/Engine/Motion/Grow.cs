/*
 * Blends the object's scale from From to To, each axis by itself, as Tween hands progress to
 * Apply.
 */
namespace Sixfold.Engine;

/// <summary>Tweens the scale.</summary>
public sealed class Grow : Tween
{
    public Vector2 From = Vector2.One;
    public Vector2 To = Vector2.One;

    public static Grow Begin(SceneObject target, float time, Vector2 to, Vector2? from = null)
    {
        var grow = On<Grow>(target);
        // Without a given start it grows from the present scale.
        grow.From = from ?? target.Scale;
        grow.To = to;
        grow.Time = time;
        grow.Restart();
        return grow;
    }

    protected override void Apply(float progress) => Object.Scale = From + (To - From) * progress;
}
