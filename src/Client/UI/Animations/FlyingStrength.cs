namespace Sixfold;

/// <summary>The strength of a thing rises from it and flies into another one.</summary>
static class FlyingStrength
{
    const float rest = 0.5f;
    const float flight = 0.4f;

    /// <summary>Over the popups that lie directly on the screen around it.</summary>
    const int above = 5;

    /// <summary>Until it has arrived.</summary>
    public const float Duration = rest + flight;

    /// <param name="after">Seconds behind the first one, when several follow each other.</param>
    public static void Begin(SceneObject from, SceneObject to, float after = 0)
    {
        var light = EffectManager.Show("Strengthen", "release_", (from.GetAbove<Panel>()?.Depth ?? 0) + above, from, 0);
        (light.framerate, light.width, light.height) = (12, 80, 78);
        light.Play();
        if (after == 0)
            AudioManager.GetInstance().PlaySound("qianghua");
        var place = light.Object.Parent!;
        var move = Move.Begin(place, flight, to.PointIn(from, Vector2.Zero));
        (move.Delay, move.Ease) = (rest + after, Easing.Out);
        move.Ended.AddOnce(place.Destroy);
        Grow.Begin(place, flight, new Vector2(0.6f)).Delay = rest + after;
    }
}
