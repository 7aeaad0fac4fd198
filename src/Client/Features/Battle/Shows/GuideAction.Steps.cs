namespace Sixfold;

/// <summary>What steps are made of. Each returns the wait for its end; a step that nobody waits for runs beside the next.</summary>
public abstract partial class GuideAction
{
    protected Wait After(float seconds) => Wait.Seconds(seconds * Pace);

    protected Wait MoveTo(SceneObject what, float seconds, float x, float y, Easing ease = Easing.Linear, float delay = 0, Vector2? from = null)
    {
        var move = Move.Begin(what, seconds * Pace, new Vector2(x, y), from);
        return Set(move, ease, delay);
    }

    protected Wait GrowTo(SceneObject what, float seconds, float x, float y, Easing ease = Easing.Linear, float delay = 0, float? from = null)
    {
        var grow = Grow.Begin(what, seconds * Pace, new Vector2(x, y), from is { } size ? new Vector2(size) : null);
        return Set(grow, ease, delay);
    }

    protected Wait FadeTo(SceneObject what, float seconds, float alpha, float delay = 0, float? from = null)
    {
        var fade = Fade.Begin(what, seconds * Pace, alpha, from);
        return Set(fade, Easing.Linear, delay);
    }

    protected Wait TurnOnce(SceneObject what, float seconds) => Set(Turn.Begin(what, seconds * Pace, 360, from: 0), Easing.InOut, 0);

    /// <summary>Until the pictures of an effect have run out, but no longer than they should take.</summary>
    protected static Wait Show(SceneObject? effect)
    {
        if (effect is null)
            return Wait.Seconds(0);
        effect.Active = true;
        if (effect.Get<UIAnimation>() is not { } animation)
            return Wait.Seconds(0);
        animation.onFinished = () => effect.Active = false;
        animation.RebuildSpriteList();
        animation.ResetToBeginning();
        return Wait.Seconds((float)animation.SpriteNames.Count / Math.Max(1, animation.framerate));
    }

    /// <summary>A pale copy of the hero that grows out of him.</summary>
    protected Wait LeaveShadow()
    {
        var shadow = mImage2.CopyImage(mImage2.Parent!);
        FadeTo(shadow, 0.7f, 0, 0.1f, from: 0.8f);
        GrowTo(shadow, 0.7f, 2, 2, Easing.Out, 0.1f);
        Grown(shadow);
        return After(0.3f);
    }

    /// <summary>One that runs after him.</summary>
    protected Wait LeaveGhost(float alpha, int depth, float delay)
    {
        var ghost = mImage2.CopyImage(Object);
        ghost.Get<Widget>()?.Depth = depth;
        ghost.Get<IFading>()?.Alpha = alpha;
        return MoveTo(ghost, 0.6f, 550, 0, Easing.In, delay);
    }

    static void Grown(SceneObject shadow) => shadow.Get<Grow>()!.Ended.AddOnce(shadow.Destroy);

    Wait Set(Tween tween, Easing ease, float delay)
    {
        (tween.Ease, tween.Delay) = (ease, delay * Pace);
        return Wait.Seconds(tween.Time + tween.Delay);
    }
}
