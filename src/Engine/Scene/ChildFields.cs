/*
 * Sets the marked fields of a component to objects or components found from its own object. Fill
 * gets the field list from Of, which reflects over a type once and keeps the result, then uses
 * Pick for a single field and Below for an array. Copier fills a whole copied tree before its
 * first created step, so those steps can use the fields.
 */
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>Fills the fields that a component declares with <see cref="ChildAttribute"/> and <see cref="ChildrenAttribute"/>.</summary>
static class ChildFields
{
    static readonly Dictionary<Type, (FieldInfo Field, ChildAttribute? One, ChildrenAttribute? All)[]> fieldsOf = [];

    public static void Fill(Component component)
    {
        if (component.Object.Stage is null)
            return;
        foreach (var (field, one, all) in Of(component.GetType()))
        {
            var place = component.Object.Find(one?.Path ?? all!.Path);
            // A missing place gives an empty array and no warning, so a loop over the field needs
            // no null check.
            if (all is not null)
                field.SetValue(component, place is null ? Array.CreateInstance(field.FieldType.GetElementType()!, 0) : Below(place, field.FieldType.GetElementType()!));
            else if (Pick(place, field.FieldType) is { } found)
                field.SetValue(component, found);
            else if (!one!.Optional)
                Log.Warning($"{component.GetType().Name} on {component.Object.FullPath} finds no {field.FieldType.Name} at \"{one.Path}\"");
        }
    }

    internal static IEnumerable<(FieldInfo Field, ChildAttribute? One, ChildrenAttribute? All)> Declared(Type type) => Of(type);

    internal static object? Pick(SceneObject? place, Type kind)
    {
        if (place is null || kind == typeof(SceneObject))
            return place;
        // The first component that fits wins, a subclass or an interface match included.
        foreach (var component in place.Components)
            if (kind.IsInstanceOfType(component))
                return component;
        return null;
    }

    static Array Below(SceneObject place, Type kind)
    {
        // Objects come from the direct children only, components from GetBelow.
        object[] found = kind == typeof(SceneObject) ? [.. place.Children] : [.. place.GetBelow<Component>().Where(kind.IsInstanceOfType)];
        // Made with the exact element type, because SetValue would refuse an object[] for a typed
        // array field.
        var array = Array.CreateInstance(kind, found.Length);
        found.CopyTo(array, 0);
        return array;
    }

    static (FieldInfo Field, ChildAttribute? One, ChildrenAttribute? All)[] Of(Type type)
    {
        if (fieldsOf.TryGetValue(type, out var known))
            return known;
        var fields = new List<(FieldInfo, ChildAttribute?, ChildrenAttribute?)>();
        // Reflection on a subclass leaves out private fields of its bases, so the walk asks level
        // by level; DeclaredOnly keeps inherited fields from turning up twice.
        for (var level = type; level != typeof(Component) && level is not null; level = level.BaseType)
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if ((field.GetCustomAttribute<ChildAttribute>(), field.GetCustomAttribute<ChildrenAttribute>()) is var (one, all) && (one is not null || all is not null))
                    fields.Add((field, one, all));
        return fieldsOf[type] = [.. fields];
    }
}
