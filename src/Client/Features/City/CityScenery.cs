namespace Sixfold;

/// <summary>The town behind the buttons. Its layers drift apart as the player drags it, and a little by themselves.</summary>
public sealed class CityScenery : Component, ITouched
{
    /// <summary>How far the nearest layer can be dragged to either side.</summary>
    const float reach = 68;

    /// <summary>The layers reach this much farther.</summary>
    const float sway = 12;
    const float swaySpeed = 0.22f;
    const float strength = 5;

    /// <summary>The layers move by so much at a time: nobody sees the steps, and the town need not be drawn anew for less.</summary>
    const float step = 0.5f;

    /// <summary>From the farthest to the nearest.</summary>
    public SceneObject[] layers = [];

    /// <summary>The share of the way that each layer follows.</summary>
    public float[] shares = [];

    float dragged;
    float shown;
    float time;
    float waited;

    bool ITouched.TakesDrags => true;

    void ITouched.OnTouch(Touch touch)
    {
        if (touch.Kind == TouchKind.Dragged)
            dragged = Math.Clamp(dragged + touch.Moved.X, -reach, reach);
    }

    protected override void OnFrame(float elapsed)
    {
        var goal = dragged + MathF.Sin(time * swaySpeed) * sway;
        if (!CityPace.IsDue(this, elapsed, ref waited) && MathF.Abs(goal - shown) < 1)
            return;
        time += waited;
        shown = float.Lerp(shown, goal, 1 - MathF.Exp(-strength * waited));
        waited = 0;
        for (var i = 0; i < layers.Length && i < shares.Length; i++)
            layers[i].X = MathF.Round(shown * shares[i] / step) * step;
    }
}
