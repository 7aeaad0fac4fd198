/*
 * Shrinks its object to nine tenths on a press and brings it back on release, drag or hiding; the
 * scale kept meanwhile also marks that a press is open, so a second press can't shrink it further.
 */
namespace Sixfold;

/// <summary>Its object gives way a little while it is pressed.</summary>
public sealed class PressedShrink : Component, ITouched
{
    const float time = 0.08f;
    const float share = 0.9f;

    Vector2? whole;

    void ITouched.OnTouch(Touch touch)
    {
        if (touch.Kind == TouchKind.Pressed && whole is null)
        {
            whole = Object.Scale;
            Grow.Begin(Object, time, Object.Scale * share);
        }
        else if (touch.Kind is TouchKind.Released or TouchKind.DragStarted && whole is { } size)
        {
            whole = null;
            Grow.Begin(Object, time, size);
        }
    }

    protected override void OnHidden()
    {
        if (whole is not { } size)
            return;
        whole = null;
        // A Grow still running would go on changing the scale set next.
        Object.Get<Grow>()?.Stop();
        Object.Scale = size;
    }
}
