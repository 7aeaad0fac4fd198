using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Sixfold.LocalServer;

/// <summary>How state is written: readable, and without what stands at its initial value anyway.</summary>
static class StateJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        WriteIndented = true,
        NewLine = "\n",
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepInitialValues } },
    };

    static void KeepInitialValues(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object || type.CreateObject is null)
            return;
        var fresh = type.CreateObject();
        foreach (var property in type.Properties)
        {
            if (property.Get is not { } read)
                continue;
            var initial = read(fresh);
            if (initial is null or string or ValueType)
                property.ShouldSerialize = (_, value) => !Equals(value, initial);
            // Nobody asks whether a list is there.
            if (initial is not (null or ValueType) && property.Set is { } set)
                property.Set = (part, value) => set(part, value ?? property.Get(part));
        }
    }
}
