namespace Sixfold;

/// <summary>What the components of one object hear of models. It ends with the object.</summary>
public sealed class Observing : Component
{
    readonly List<Action> ends = [];

    internal void Add(IModel model, string name, NotificationObserver observer)
    {
        model.AddObserver(name, observer);
        AtEnd(() => model.RemoveObserver(name, observer));
    }

    internal void AtEnd(Action end) => ends.Add(end);

    protected override void OnDestroyed() => ends.ForEach(static end => end());
}

public static class ObservingExtensions
{
    /// <summary>Calls the observer at every such event of the model, until the object of this component is gone.</summary>
    public static void Observe(this Component screen, IModel model, string name, NotificationObserver observer) =>
        screen.Object.GetOrAdd<Observing>().Add(model, name, observer);
}
