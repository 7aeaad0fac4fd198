using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Sixfold;

/// <summary>What filling by name needs to know of a class, found once. From any thread.</summary>
sealed class RecordType
{
    static readonly ConcurrentDictionary<Type, RecordType> types = new();

    readonly Dictionary<string, RecordField> byName = [];

    RecordType(Type type)
    {
        Type = type;
        // Reflection promises no order; the metadata keeps that of the source.
        Fields = [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public).OrderBy(field => field.MetadataToken).Select(RecordField.Of)];
        foreach (var field in Fields)
            byName[field.Name] = field;
        if (type.IsAssignableTo(typeof(IList)) && type.GetGenericArguments() is [var element])
            ElementType = element;
    }

    public static RecordType Of(Type type) => types.TryGetValue(type, out var known) ? known : types.GetOrAdd(type, static missing => new RecordType(missing));

    public Type Type { get; }

    /// <summary>The public fields as declared.</summary>
    public RecordField[] Fields { get; }

    /// <summary>Of a generic list.</summary>
    public Type? ElementType { get; }

    public RecordField? Field(string name) => byName.GetValueOrDefault(name);

    public object New() => Activator.CreateInstance(Type)!;
}
