namespace Sixfold;

/// <summary>Tells where it is pressed and where it is let go, in units from the middle of the picture.</summary>
public sealed class SwipeArea : Component, ITouched
{
    public Action<float, bool>? onPress;

    bool ITouched.TakesDrags => true;

    void ITouched.OnTouch(Touch touch)
    {
        if (touch.Kind is TouchKind.Pressed or TouchKind.Released)
            onPress?.Invoke(touch.World.X * Screen.Height / 2, touch.Kind == TouchKind.Pressed);
    }
}
