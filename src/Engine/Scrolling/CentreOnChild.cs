namespace Sixfold.Engine;

/// <summary>After a drag, and when the list first appears, springs to the child nearest the window's middle.</summary>
public sealed class CentreOnChild : Component
{
    const float lookAhead = 0.15f;

    ScrollView? scroll;
    [Copied] Handlers<SceneObject>? picked;
    [Copied] Handlers<SceneObject>? finished;

    public float Strength { get; set; } = 8;

    /// <summary>The child in the middle, as soon as it is picked.</summary>
    public SceneObject? Centred { get; private set; }

    /// <summary>Hears the child that was picked.</summary>
    public Handlers<SceneObject> Picked => picked ??= new Handlers<SceneObject>();

    /// <summary>Hears the child that has arrived.</summary>
    public Handlers<SceneObject> Finished => finished ??= new Handlers<SceneObject>();

    protected internal override void OnStart()
    {
        if (FindScroll() is { } view)
        {
            view.DragEnded.Add(AfterDrag);
            view.Wheeled = Step;
            view.IsCentring = true;
        }

        CentreAgain();
    }

    protected internal override void OnDestroyed()
    {
        if (scroll.Live() is not { } view)
            return;
        view.DragEnded.Remove(AfterDrag);
        view.Wheeled = null;
        view.IsCentring = false;
    }

    /// <summary>Picks the nearest child now and reports it, also when it is the same one.</summary>
    public void CentreAgain() => CentreNearest(0);

    /// <summary>Who hears of it may send the list elsewhere.</summary>
    public void CentreOn(SceneObject child)
    {
        Centred = child;
        if (FindScroll() is { } view)
        {
            var panel = view.Object;
            var way = view.Window.Centre - child.PointIn(panel, Vector2.Zero);
            way = view.IsAcross ? way with { Y = 0 } : way with { X = 0 };
            Spring.Begin(panel, panel.Position + way, Strength, () => finished?.Invoke(child));
        }

        picked?.Invoke(child);
    }

    /// <summary>Each notch of the wheel leads to the next child, upwards to the one before.</summary>
    public void Step(float notches)
    {
        if (Nearest(0) is { } here && Nearest(0, child => Past(child, here) * notches < 0) is { } next)
            CentreOn(next);
    }

    float Past(SceneObject child, SceneObject other)
    {
        var way = child.Position - other.Position;
        return FindScroll() is { IsAcross: true } ? way.X : -way.Y;
    }

    void AfterDrag(ScrollView view) => CentreNearest(view.Speed * lookAhead);

    void CentreNearest(float ahead)
    {
        if (Nearest(ahead) is { } nearest)
            CentreOn(nearest);
    }

    SceneObject? Nearest(float ahead, Func<SceneObject, bool>? isMeant = null)
    {
        if (FindScroll() is not { } view)
            return null;
        var middle = view.Window.Centre - (view.IsAcross ? new Vector2(ahead, 0) : new Vector2(0, ahead));
        SceneObject? nearest = null;
        var shortest = float.MaxValue;
        foreach (var child in Object.Children)
        {
            var way = child.PointIn(view.Object, Vector2.Zero) - middle;
            var distance = MathF.Abs(view.IsAcross ? way.X : way.Y);
            if (!child.Active || distance >= shortest || isMeant?.Invoke(child) == false)
                continue;
            nearest = child;
            shortest = distance;
        }

        return nearest;
    }

    ScrollView? FindScroll() => scroll = scroll.Live() ?? Object.GetAbove<ScrollView>();
}
