/*
 * Turns a script table into the array, list or map that a client type asks for. Make lets MakerOf
 * pick a concrete class, creates it empty and fills it through the non-generic IDictionary or
 * IList, after the table's values were read as the element types that Elements finds. Arrays go
 * through MakeArray instead, since their length is fixed when they are created.
 */
using System.Collections;

namespace Sixfold.Engine;

/// <summary>Lists and maps of the client made from script tables.</summary>
static class Collections
{
    public static bool CanMake(Type type) => type.IsArray || MakerOf(type) is not null;

    /// <summary>A new list or map with what the table holds; none for other types.</summary>
    public static object? Make(Type type, ScriptState state, nint L, int index)
    {
        if (type.IsArray)
            return MakeArray(type.GetElementType()!, state.TableAt(L, index));
        if (MakerOf(type) is not { } maker)
            return null;
        var made = Activator.CreateInstance(maker)!;
        var table = state.TableAt(L, index);
        if (made is IDictionary map)
        {
            var (key, value) = Elements(maker, typeof(IDictionary<,>));
            foreach (var entry in table.EntriesAs(key, value))
                map[entry.Key] = entry.Value;
        }
        else
        {
            var (item, _) = Elements(maker, typeof(IList<>));
            foreach (var value in table.ItemsAs(item))
                ((IList)made).Add(value);
        }

        return made;
    }

    static Array MakeArray(Type element, ScriptTable table)
    {
        var items = table.ItemsAs(element);
        var array = Array.CreateInstance(element, items.Count);
        for (var i = 0; i < items.Count; i++)
            array.SetValue(items[i], i);
        return array;
    }

    static Type? MakerOf(Type type)
    {
        // An interface can't be created, so a class that implements it stands in:
        // IReadOnlyList<int> gives List<int>.
        if (type.IsGenericType && type.IsInterface)
            return MakerOfInterface(type.GetGenericTypeDefinition(), type.GetGenericArguments());
        if (type == typeof(IList) || type == typeof(ICollection) || type == typeof(IEnumerable))
            return typeof(List<object>);
        // Make fills only through these two interfaces, so a class without them, such as
        // HashSet<int>, is refused even though it has a public constructor without parameters.
        var isCollection = typeof(IList).IsAssignableFrom(type) || typeof(IDictionary).IsAssignableFrom(type);
        return isCollection && !type.IsAbstract && type.GetConstructor([]) is not null ? type : null;
    }

    static Type? MakerOfInterface(Type definition, Type[] arguments)
    {
        if (definition == typeof(IDictionary<,>) || definition == typeof(IReadOnlyDictionary<,>))
            return typeof(Dictionary<,>).MakeGenericType(arguments);
        var isList = definition == typeof(IList<>) || definition == typeof(IReadOnlyList<>) || definition == typeof(ICollection<>)
            || definition == typeof(IReadOnlyCollection<>) || definition == typeof(IEnumerable<>);
        return isList ? typeof(List<>).MakeGenericType(arguments) : null;
    }

    /// <summary>The declared element types of a collection class.</summary>
    public static (Type First, Type Second) Elements(Type type, Type contract)
    {
        // GetInterfaces leaves out the type itself, so pass a class and not the contract.
        // Dictionary<string, int> gives (string, int); List<int> has one argument, which is first
        // and last, and gives (int, int).
        foreach (var candidate in type.GetInterfaces())
            if (candidate.IsGenericType && candidate.GetGenericTypeDefinition() == contract)
                return (candidate.GetGenericArguments()[0], candidate.GetGenericArguments()[^1]);
        // Untyped collections such as ArrayList take anything.
        return (typeof(object), typeof(object));
    }
}
