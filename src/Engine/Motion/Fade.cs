/*
 * Blends alpha from From to To by the progress that Tween hands to Apply.
 */
namespace Sixfold.Engine;

/// <summary>Tweens the alpha of the object's panel or widget.</summary>
public sealed class Fade : Tween
{
    public float From = 1;
    public float To = 1;

    public static Fade Begin(SceneObject target, float time, float to, float? from = null)
    {
        var fade = On<Fade>(target);
        // Without a given start it continues from the present alpha, or from 1 if nothing here can
        // fade.
        fade.From = from ?? target.Get<IFading>()?.Alpha ?? 1;
        fade.To = to;
        fade.Time = time;
        fade.Restart();
        return fade;
    }

    protected override void Apply(float progress)
    {
        if (Object.Get<IFading>() is { } fading)
            fading.Alpha = From + (To - From) * progress;
    }
}
