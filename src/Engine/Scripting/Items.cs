/*
 * Reads, counts, stores and copies out the elements of client lists and maps for scripts. The
 * arguments lie on the script's stack: the object at 1, the key or index at 2 and, for Set, the
 * new value at 3. Get and Set count list elements from 0, while PushTable numbers them from 1. Get
 * answers null for what is missing, where Set throws.
 */
using System.Collections;
using System.Globalization;

namespace Sixfold.Engine;

/// <summary>The elements of the client's lists and maps, as scripts reach them: list[0], map.key.</summary>
static class Items
{
    public static object? Get(ScriptState state, nint L)
    {
        switch (state.ObjectAt(L, 1))
        {
            case IDictionary map:
                var key = Key(map, state, L);
                // The key is null when the script's value doesn't fit the map's key type; Contains
                // would throw on it.
                return key is not null && map.Contains(key) ? map[key] : null;
            case IList list when Lua.Type(L, 2) == LuaType.Number:
                var index = Values.Read<int>(state, L, 2);
                return index >= 0 && index < list.Count ? list[index] : null;
            // For lists that are not IList. Variance covers reference types only, so a read-only
            // list of int doesn't match.
            case IReadOnlyList<object> list when Lua.Type(L, 2) == LuaType.Number:
                return list.ElementAtOrDefault(Values.Read<int>(state, L, 2));
            default:
                return null;
        }
    }

    public static int Count(object? items) => items switch
    {
        ICollection list => list.Count,
        IReadOnlyCollection<object> list => list.Count,
        _ => 0,
    };

    public static void Set(ScriptState state, nint L)
    {
        switch (state.ObjectAt(L, 1))
        {
            case IDictionary map:
                var key = Key(map, state, L) ?? throw new ScriptException("a map has no element nil");
                // Storing nil removes the entry, as in a script's own table; None means there is
                // no third value.
                if (Lua.Type(L, 3) <= LuaType.Nil)
                    map.Remove(key);
                else
                    map[key] = Shape.Of(Collections.Elements(map.GetType(), typeof(IDictionary<,>)).Second).Read(state, L, 3);
                break;
            case IList list when Lua.Type(L, 2) == LuaType.Number:
                // The list never grows here: an index outside it makes the list itself throw.
                list[Values.Read<int>(state, L, 2)] = Shape.Of(Collections.Elements(list.GetType(), typeof(IList<>)).First).Read(state, L, 3);
                break;
            case var other:
                throw new ScriptException($"{other?.GetType().Name} has no {Convert.ToString(state.ValueAt(L, 2), CultureInfo.InvariantCulture)} that can be set");
        }
    }

    /// <summary>Pushes a table with the elements: those of a list from 1 on.</summary>
    public static void PushTable(ScriptState state, nint L)
    {
        var value = state.ObjectAt(L, 1);
        Lua.PushTable(L, 0, 0);
        if (value is IDictionary map)
        {
            foreach (DictionaryEntry entry in map)
            {
                state.Push(L, entry.Key);
                state.Push(L, entry.Value);
                // Takes key and value off, which leaves the table on top for the next entry.
                Lua.RawSet(L, -3);
            }
        }
        else if (value is IEnumerable list)
        {
            var place = 0;
            foreach (var item in list)
            {
                state.Push(L, item);
                Lua.RawSetAt(L, -2, ++place);
            }
        }
        else
        {
            throw new ScriptException("only a list or a map of the client can become a table");
        }
    }

    /// <summary>
    /// Fit gives 0 for a value that can't be read as the key type, so Read is not tried.
    /// </summary>
    static object? Key(IDictionary map, ScriptState state, nint L) =>
        Shape.Of(Collections.Elements(map.GetType(), typeof(IDictionary<,>)).First) is var shape && shape.Fit(state, L, 2) > 0 ? shape.Read(state, L, 2) : null;
}
