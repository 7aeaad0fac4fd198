namespace Sixfold;

/// <summary>Its object comes a little nearer under the pointer, and gives way while it is pressed.</summary>
public sealed class Springy : Component, ITouched
{
    const float time = 0.08f;
    const float near = 1.06f;
    const float far = 0.9f;

    [Child] TouchArea area;

    /// <summary>Scale and touched area at rest, from the first touch on.</summary>
    (Vector2 Scale, Area Area)? rest;
    bool isNear;
    bool isPressed;

    void ITouched.OnTouch(Touch touch)
    {
        switch (touch.Kind)
        {
            case TouchKind.Entered or TouchKind.Left:
                isNear = touch.Kind is TouchKind.Entered;
                break;
            case TouchKind.Pressed or TouchKind.Released or TouchKind.DragStarted:
                isPressed = touch.Kind is TouchKind.Pressed;
                break;
            default:
                return;
        }

        rest ??= (Object.Scale, area.Area);
        var grow = Grow.Begin(Object, time, rest.Value.Scale * (isPressed ? far : isNear ? near : 1));
        grow.Ended.Clear();
        // What shrinks away from a pointer at its rim would miss the release.
        if (isPressed)
            Reach(1 / far);
        else
            grow.Ended.AddOnce(() => Reach(1));
    }

    protected override void OnHidden()
    {
        isNear = isPressed = false;
        if (rest is null)
            return;
        Object.Get<Grow>()?.Stop();
        Object.Scale = rest.Value.Scale;
        Reach(1);
    }

    void Reach(float share) => (area.Centre, area.Size) = (rest!.Value.Area.Centre * share, rest.Value.Area.Size * share);
}
