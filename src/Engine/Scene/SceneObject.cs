namespace Sixfold.Engine;

/// <summary>
/// A named place in the scene tree: position, turn and scale for everything below, and the components that act there.
/// An object of a <see cref="Template"/> has no stage, and none of its steps run.
/// </summary>
[ForScripts]
public sealed partial class SceneObject : Mortal
{
    SceneObject? parent;
    bool active = true;
    Handlers<SceneObject>? clicked;

    /// <summary>Makes an object on the current stage; without a parent it stands beside the scene's root.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, parent ?? Stage.Current.Top, parent is null ? Stage.Current : parent.Stage)
    {
    }

    internal SceneObject(string name, SceneObject? parent, Stage? stage)
    {
        Name = name;
        Stage = stage;
        this.parent = parent;
        parent?.Children.Insert(parent.Children.Count, this);
        IsShown = stage is not null && (parent is null || parent.IsShown);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Where its steps run; none for a template.</summary>
    public Stage? Stage { get; private set; }

    /// <summary>In drawing order. Destroyed ones are gone at once.</summary>
    public ChildList Children { get; } = new();

    /// <summary>Survives the loading of a scene.</summary>
    public bool IsPersistent { get; set; }

    /// <summary>Something here or below may wait for its start.</summary>
    internal bool IsMarkedWaiting { get; set; }

    internal bool IsSceneRoot => ReferenceEquals(Stage?.SceneRoot, this);

    internal void MarkWaiting()
    {
        for (var place = this; place is { IsMarkedWaiting: false }; place = place.parent)
            place.IsMarkedWaiting = true;
    }

    /// <summary>Its own switch; whether it is seen depends on everything above too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed)
                return;
            active = value;
            UpdateShown();
            // Who was hidden when the others got their places has none of his own yet.
            if (active && parent?.Get<Grid>() is { IsStarted: true, SkipsHidden: true } grid)
                grid.Place();
        }
    }

    /// <summary>Active with everything above it.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Setting the parent it has already makes it the last child. The local position stays.</summary>
    public SceneObject? Parent
    {
        get => ReferenceEquals(parent, Stage?.Top) ? null : parent;
        set => Insert(value ?? Stage?.Top, int.MaxValue);
    }

    /// <summary>Place among the children of its parent.</summary>
    public int Index
    {
        get => parent?.Children.IndexOf(this) ?? 0;
        set => Insert(parent, value);
    }

    public bool IsBelow(SceneObject other)
    {
        for (var above = parent; above is not null; above = above.parent)
            if (ReferenceEquals(above, other))
                return true;
        return false;
    }

    /// <summary>Names from the scene's root down to this object, for messages.</summary>
    public string FullPath => Parent is { } above ? $"{above.FullPath}/{Name}" : Name;

    public override string ToString() => FullPath;

    /// <summary>Called in order by a click that hits this object, after its components and its button.</summary>
    public Handlers<SceneObject> Clicked => clicked ??= new Handlers<SceneObject>();

    internal Handlers<SceneObject>? ClickedOrNone => clicked;

    void Insert(SceneObject? target, int index)
    {
        if (IsDestroyed || target is null or { IsDestroyed: true } || ReferenceEquals(target, this) || target.IsBelow(this))
            return;
        parent?.Children.Remove(this);
        parent = target;
        parent.Children.Insert(Math.Clamp(index, 0, parent.Children.Count), this);
        if (!ReferenceEquals(Stage, target.Stage))
            Join(target.Stage);
        Stage?.TreeChanged();
        MarkMoved();
        UpdateShown();
    }

    void Join(Stage? stage)
    {
        Stage = stage;
        foreach (var child in Children)
            child.Join(stage);
    }

    void UpdateShown()
    {
        var shown = active && Stage is not null && (parent is null || parent.IsShown);
        if (shown == IsShown || IsDestroyed)
            return;
        IsShown = shown;
        Stage?.TreeChanged();
        foreach (var component in Components)
            Stage?.EnabledChanged(component);
        foreach (var child in Children)
            child.UpdateShown();
    }

    /// <summary>
    /// At once it and all below read as none and are neither drawn nor touched.
    /// Their hidden and destroyed steps run when the running call is over.
    /// </summary>
    public override void Destroy()
    {
        if (IsDestroyed)
            return;
        parent?.Children.Remove(this);
        Stage?.TreeChanged();
        Die();
    }

    void Die()
    {
        IsDestroyed = true;
        IsShown = false;
        foreach (var component in Components)
            component.IsDestroyed = true;
        foreach (var component in Components)
            Stage?.Died(component);
        foreach (var child in Children)
            child.Die();
    }
}
