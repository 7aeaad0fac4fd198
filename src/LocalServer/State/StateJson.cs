/*
 * Holds the JSON options for state, and adjusts each class's contract so that values equal to
 * those of a newly created object are left out. Reading creates the object anew, which brings the
 * omitted values back.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Sixfold.LocalServer;

/// <summary>How state is written: without what stands at its initial value anyway.</summary>
static class StateJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepInitialValues } },
    };

    /// <summary>For people.</summary>
    public static readonly JsonSerializerOptions ForPeople = new(Options) { WriteIndented = true, NewLine = "\n" };

    /// <summary>
    /// If a field starts at 1, then 1 is left out and 0 is written. Changing an initial value
    /// therefore also changes what is read from text that omitted it. Lists are written even when
    /// empty, and a null read for one leaves the list that the new object has.
    /// </summary>
    static void KeepInitialValues(JsonTypeInfo type)
    {
        // Without a constructor to call there are no initial values to compare with.
        if (type.Kind != JsonTypeInfoKind.Object || type.CreateObject is null)
            return;
        var fresh = type.CreateObject();
        foreach (var property in type.Properties)
        {
            // They would be written every second.
            if (type.Type == typeof(UserValue) && ToldFields.Countdowns.Contains(property.Name))
            {
                property.ShouldSerialize = static (_, _) => false;
                continue;
            }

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
