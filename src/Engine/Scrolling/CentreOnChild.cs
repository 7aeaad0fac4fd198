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
        FindScroll()?.DragEnded.Add(AfterDrag);
        CentreAgain();
    }

    protected internal override void OnDestroyed() => scroll.Live()?.DragEnded.Remove(AfterDrag);

    /// <summary>Picks the nearest child now and reports it, also when it is the same one.</summary>
    public void CentreAgain() => CentreNearest(0);

    public void CentreOn(SceneObject child)
    {
        Centred = child;
        picked?.Invoke(child);
        if (FindScroll() is not { } view)
            return;
        var panel = view.Object;
        var way = view.Window.Centre - child.PointIn(panel, Vector2.Zero);
        way = view.IsAcross ? way with { Y = 0 } : way with { X = 0 };
        Spring.Begin(panel, panel.Position + way, Strength, () => finished?.Invoke(child));
    }

    void AfterDrag(ScrollView view) => CentreNearest(view.Speed * lookAhead);

    void CentreNearest(float ahead)
    {
        if (FindScroll() is not { } view)
            return;
        var middle = view.Window.Centre - (view.IsAcross ? new Vector2(ahead, 0) : new Vector2(0, ahead));
        SceneObject? nearest = null;
        var shortest = float.MaxValue;
        foreach (var child in Object.Children)
        {
            var way = child.PointIn(view.Object, Vector2.Zero) - middle;
            var distance = MathF.Abs(view.IsAcross ? way.X : way.Y);
            if (!child.Active || distance >= shortest)
                continue;
            nearest = child;
            shortest = distance;
        }

        if (nearest is not null)
            CentreOn(nearest);
    }

    ScrollView? FindScroll() => scroll = scroll.Live() ?? Object.GetAbove<ScrollView>();
}
