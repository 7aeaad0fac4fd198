namespace Sixfold;

/// <summary>Hears strokes across it. Shorter ones are touches.</summary>
public sealed class SwipeArea : Component, ITouched
{
    const float shortest = 30;

    float start;

    /// <summary>-1 for one to the left, 1 for one to the right.</summary>
    public Action<int>? Swiped { get; set; }

    bool ITouched.TakesDrags => true;

    void ITouched.OnTouch(Touch touch)
    {
        var x = touch.World.X * Screen.Height / 2;
        if (touch.Kind == TouchKind.Pressed)
            start = x;
        else if (touch.Kind == TouchKind.Released && MathF.Abs(x - start) > shortest)
            Swiped?.Invoke(MathF.Sign(x - start));
    }
}
