/*
 * Keeps the components of one object in an array and takes each from being added to being removed.
 * The Add methods make an instance and pass it to Begin, which attaches it, fills its child fields
 * and runs its created step. The lookups walk the array in the order of adding, so the first match
 * wins. Start, shown, hidden and destroyed steps are left to the stage, which learns of changes
 * through EnabledChanged and Died.
 */
namespace Sixfold.Engine;

public sealed partial class SceneObject
{
    static readonly Component[] none = [];

    // Replaced as a whole on every change, so that loops over it may add and remove.
    Component[] components = none;

    /// <summary>
    /// The span stays on the array of this moment: a loop over it misses components added meanwhile
    /// and still meets ones just removed.
    /// </summary>
    public ReadOnlySpan<Component> Components => components;

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Begin(component);
        return component;
    }

    public Component Add(Type type)
    {
        var component = ComponentTypes.Make(type);
        Begin(component);
        return component;
    }

    /// <summary>Adds the component class that is registered under this name; none and a line in the log when there is none.</summary>
    public Component? Add(string className)
    {
        if (ComponentTypes.Find(className) is { } type)
            return Add(type);
        Log.Warning($"No component class is named {className}");
        return null;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    public Component? Get(string className)
    {
        foreach (var component in components)
            if (ComponentTypes.IsNamed(component, className))
                return component;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>
    /// Filters lazily, but over the array held at the time of the call, so later additions don't
    /// appear.
    /// </summary>
    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>The nearest one here or above.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var place = this; place is not null; place = place.parent)
            if (place.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All here and below in tree order.</summary>
    public List<T> GetBelow<T>(bool hidden = true) where T : class
    {
        var found = new List<T>();
        Collect(found, hidden);
        return found;
    }

    void Collect<T>(List<T> found, bool hidden) where T : class
    {
        // Whatever lies below a hidden object is hidden too, so the whole branch is skipped.
        // Without a stage nothing is shown, and the list stays empty.
        if (!hidden && !IsShown)
            return;
        foreach (var component in components)
            if (component is T match)
                found.Add(match);
        foreach (var child in Children)
            child.Collect(found, hidden);
    }

    internal void Attach(Component component)
    {
        component.Object = this;
        components = [.. components, component];
        Stage?.TreeChanged();
    }

    void Begin(Component component)
    {
        Attach(component);
        // Comes before Create, so that OnCreated runs with Object and the child fields already
        // set.
        ChildFields.Fill(component);
        Create(component);
    }

    /// <summary>Calls the created step of a component that stands complete.</summary>
    internal void Create(Component component)
    {
        if (Stage is not { } stage || component.IsCreated || component.IsDestroyed)
            return;
        // Set before the call, so that a component destroyed within its own OnCreated still counts
        // for Died and gets its destroyed step.
        component.IsCreated = true;
        Stage.Guard(component, static created => created.OnCreated());
        stage.EnabledChanged(component);
    }

    internal void Remove(Component component)
    {
        components = Array.FindAll(components, other => !ReferenceEquals(other, component));
        component.IsDestroyed = true;
        Stage?.TreeChanged();
        // Only queues the component; its hidden and destroyed steps run later, in FinishDestroyed.
        Stage?.Died(component);
    }
}
