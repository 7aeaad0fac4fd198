/*
 * Turns results into plain values, arrays and ASObjects by recursion: Write chooses a form by
 * runtime type and is called again for each item, entry and member. How a type's members are read
 * is found by reflection and then cached by type. Read builds the same shapes from JSON.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>Turns what handlers return into values that the protocol can carry.</summary>
static class Wire
{
    static readonly ConcurrentDictionary<Type, (string Name, Func<object, object?> Read)[]> members = [];

    /// <summary>
    /// The order matters: strings and dictionaries are sequences too, so they must be caught before
    /// IEnumerable. Enums are IConvertible but go out as numbers, DayOfWeek.Saturday as 6.
    /// </summary>
    public static object? Write(object? value) => value switch
    {
        null or string or IConvertible and not Enum => value,
        Enum => Convert.ToInt32(value),
        IDictionary entries => WriteEntries(entries),
        IEnumerable items => items.Cast<object?>().Select(Write).ToArray(),
        _ => WriteObject(value),
    };

    /// <summary>The same from JSON, for pushes that somebody types.</summary>
    public static object? Read(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Object => new ASObject(json.EnumerateObject().ToDictionary(entry => entry.Name, entry => Read(entry.Value))),
        JsonValueKind.Array => json.EnumerateArray().Select(Read).ToArray(),
        JsonValueKind.String => json.GetString(),
        JsonValueKind.Number => json.TryGetInt32(out var number) ? number : json.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    public static ASObject WriteObject(object value)
    {
        // Callers can come here without passing Write; by reflection a dictionary would give
        // properties like Count instead of its entries.
        if (value is IDictionary entries)
            return WriteEntries(entries);
        var written = new ASObject();
        foreach (var (name, read) in members.GetOrAdd(value.GetType(), FindMembers))
            written[name] = Write(read(value));
        return written;
    }

    static ASObject WriteEntries(IDictionary entries)
    {
        var written = new ASObject();
        foreach (DictionaryEntry entry in entries)
            written[entry.Key.ToString()!] = Write(entry.Value);
        return written;
    }

    /// <summary>The fields of records, the properties of anonymous objects.</summary>
    static (string, Func<object, object?>)[] FindMembers(Type type)
    {
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance);
        // One public field is enough for the properties to be ignored, even if the filter then
        // drops that field. "isNew" is dropped, "island" stays, for its third letter is small.
        return fields.Length > 0
            ? [.. fields.Where(field => !IsClientsOwn(field.Name)).Select(field => (field.Name, (Func<object, object?>)field.GetValue))]
            : [.. type.GetProperties().Select(property => (property.Name, (Func<object, object?>)property.GetValue))];
    }

    /// <summary>Marks like isNew, which the client sets for itself.</summary>
    static bool IsClientsOwn(string name) => name.Length > 2 && name.StartsWith("is") && char.IsUpper(name[2]);
}
