/*
 * Runs one kind of step for the started components whose class replaces it. Stage keeps one list
 * for frame steps and one for late steps, adds to both when a component starts and runs each once
 * per tick. The first rootCount entries belong to the scene root.
 */
namespace Sixfold.Engine;

/// <summary>Components with one kind of step, in the order in which they started; the scene root's come first.</summary>
sealed class StepList(StepKinds kind, Action<Component, float> step)
{
    readonly List<Component> components = [];
    int rootCount;
    bool hasDead;

    public void Add(Component component)
    {
        if (!StepKindsOf.Type(component.GetType()).HasFlag(kind))
            return;
        // With two root entries, a third goes to index 2, ahead of all the others, and rootCount
        // becomes 3.
        if (component.Object.IsSceneRoot)
            components.Insert(rootCount++, component);
        else
            components.Add(component);
    }

    public void Run(float elapsed)
    {
        // Destroyed entries are only noted here, since removing them inside the loop would shift
        // those still to come.
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (component.IsDestroyed)
                hasDead = true;
            else if (component.IsWorking)
                Run(component, elapsed);
        }

        if (hasDead)
            Sweep();
    }

    void Run(Component component, float elapsed)
    {
        try
        {
            step(component, elapsed);
        }
        catch (Exception exception)
        {
            Log.Error($"A step of {component.GetType().Name} on {component.Object.FullPath} failed", exception);
        }
    }

    void Sweep()
    {
        hasDead = false;
        // Must come before RemoveAll, while indices below the old rootCount still mark root
        // entries.
        for (var i = rootCount - 1; i >= 0; i--)
            if (components[i].IsDestroyed)
                rootCount--;
        components.RemoveAll(static component => component.IsDestroyed);
    }
}
