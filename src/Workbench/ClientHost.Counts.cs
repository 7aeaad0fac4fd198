/*
 * Walks the scene tree from the stage's top and adds up what it finds with the sizes of the
 * managers' lists, into a record that compares by value.
 */
using System.Reflection;

namespace Sixfold.Workbench;

/// <summary>What is alive in a client. After a return to login it must be what it was before.</summary>
public sealed record LiveCounts(int Objects, int Components, int Handlers, int Routines, int Timers, int Models);

public sealed partial class ClientHost
{
    public LiveCounts Count()
    {
        var objects = new List<SceneObject>();
        Collect(Stage.Top, objects);
        var components = objects.SelectMany(static place => place.Components.ToArray()).ToList();
        return new LiveCounts(
            objects.Count,
            components.Count,
            objects.Sum(static place => place.ClickedOrNone?.Count ?? 0) + components.Sum(CountHandlers),
            Stage.Routines.Count,
            UpdateManager.GetInstance().Count,
            ModelManager.GetInstance().Count);
    }

    /// <summary>
    /// Depth first; the starting place itself is not added, so the stage's top stays out of the
    /// count.
    /// </summary>
    static void Collect(SceneObject place, List<SceneObject> found)
    {
        foreach (var child in place.Children)
        {
            found.Add(child);
            Collect(child, found);
        }
    }

    static int CountHandlers(Component component)
    {
        var count = 0;
        // Reflection on a derived type leaves out private fields of its base classes, so each
        // class below Component is asked for its own; DeclaredOnly keeps inherited fields from
        // counting twice.
        for (var type = component.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.GetValue(component) is IHandlers handlers)
                    count += handlers.Count;
        return count;
    }
}
