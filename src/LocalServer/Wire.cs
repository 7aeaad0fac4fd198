using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Sixfold.LocalServer;

/// <summary>Turns what handlers return into values that the protocol can carry.</summary>
static class Wire
{
    static readonly ConcurrentDictionary<Type, (string Name, Func<object, object?> Read)[]> members = [];

    public static object? Write(object? value) => value switch
    {
        null or string or IConvertible and not Enum => value,
        Enum => Convert.ToInt32(value),
        IDictionary entries => WriteEntries(entries),
        IEnumerable items => items.Cast<object?>().Select(Write).ToArray(),
        _ => WriteObject(value),
    };

    public static ASObject WriteObject(object value)
    {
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
        return fields.Length > 0
            ? [.. fields.Where(field => !IsClientsOwn(field.Name)).Select(field => (field.Name, (Func<object, object?>)field.GetValue))]
            : [.. type.GetProperties().Select(property => (property.Name, (Func<object, object?>)property.GetValue))];
    }

    /// <summary>Marks like isNew, which the client sets for itself.</summary>
    static bool IsClientsOwn(string name) => name.Length > 2 && name.StartsWith("is") && char.IsUpper(name[2]);
}
