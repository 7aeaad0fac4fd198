namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly List<SceneObject> waiting = [];
    readonly List<Component> starting = [];
    readonly List<Component> finished = [];
    readonly StepList frames = new(StepKinds.Frame, static (component, elapsed) => component.OnFrame(elapsed));
    readonly StepList late = new(StepKinds.Late, static (component, elapsed) => component.OnLate(elapsed));

    bool IsAnyoneWaiting => waiting.Count > 0 || finished.Count > 0;

    /// <summary>Called whenever a component may have begun or ceased to work.</summary>
    internal void EnabledChanged(Component component)
    {
        if (!component.IsCreated || component.IsDestroyed)
            return;
        var works = component.IsWorking;
        if (works && !component.IsStarted)
            waiting.Add(component.Object);
        else if (works && !component.IsShown)
            Show(component);
        else if (!works && component.IsShown)
            Hide(component);
    }

    internal void Died(Component component)
    {
        if (component.IsCreated)
            finished.Add(component);
    }

    static void Show(Component component)
    {
        component.IsShown = true;
        Guard(component, static shown => shown.OnShown());
    }

    static void Hide(Component component)
    {
        component.IsShown = false;
        Guard(component, static hidden => hidden.OnHidden());
    }

    internal void StartNew()
    {
        if (IsAnyoneWaiting)
            StartWaiting();
    }

    /// <summary>Destroyed steps that wait, then the start steps of all that waited when this began.</summary>
    void StartWaiting()
    {
        FinishDestroyed();
        if (waiting.Count == 0)
            return;
        foreach (var place in waiting)
            place.MarkWaiting();
        waiting.Clear();
        CollectStarting(Top);

        // A start step may hide or destroy those that come after it; they start when they are shown again.
        foreach (var component in starting)
            if (component.IsWorking && !component.IsStarted)
                Start(component);
        starting.Clear();
    }

    /// <summary>Parents before children, then child order. Only marked branches can hold one that waits.</summary>
    void CollectStarting(SceneObject place)
    {
        place.IsMarkedWaiting = false;
        foreach (var component in place.Components)
            if (component is { IsCreated: true, IsStarted: false, IsWorking: true })
                starting.Add(component);
        foreach (var child in place.Children)
            if (child.IsMarkedWaiting)
                CollectStarting(child);
    }

    void Start(Component component)
    {
        component.IsStarted = true;
        frames.Add(component);
        late.Add(component);
        Guard(component, static started => started.OnStart());
        if (component.IsWorking && !component.IsShown)
            Show(component);
    }

    void FinishDestroyed()
    {
        // A destroyed step may destroy more.
        for (var i = 0; i < finished.Count; i++)
        {
            var component = finished[i];
            if (component.IsShown)
                Hide(component);
            Guard(component, static destroyed => destroyed.OnDestroyed());
        }

        finished.Clear();
    }

    void RunFrames(float elapsed) => frames.Run(elapsed);

    void RunLate(float elapsed) => late.Run(elapsed);
}
