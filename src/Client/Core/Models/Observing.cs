namespace Sixfold;

/// <summary>What the components of one object hear of models. It ends with the object.</summary>
public sealed class Observing : Component
{
    readonly List<(IModel Model, string Name, NotificationObserver Observer)> heard = [];

    internal void Add(IModel model, string name, NotificationObserver observer)
    {
        model.AddObserver(name, observer);
        heard.Add((model, name, observer));
    }

    protected override void OnDestroyed()
    {
        foreach (var (model, name, observer) in heard)
            model.RemoveObserver(name, observer);
    }
}

public static class ObservingExtensions
{
    /// <summary>Calls the observer at every such event of the model, until the object of this component is gone.</summary>
    public static void Observe(this Component screen, IModel model, string name, NotificationObserver observer) =>
        screen.Object.GetOrAdd<Observing>().Add(model, name, observer);
}
