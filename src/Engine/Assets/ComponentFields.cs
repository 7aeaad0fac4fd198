using System.Reflection;

namespace Sixfold.Engine;

/// <summary>The members of a component class that templates may set, by the names that they use there.</summary>
sealed class ComponentFields
{
    static readonly Dictionary<Type, ComponentFields> known = [];

    /// <summary>Shorter words for members whose names say more in code.</summary>
    static readonly Dictionary<string, string> shortNames = new()
    {
        ["colour"] = "tint",
        ["flip"] = "isFlipped",
        ["skipHidden"] = "skipsHidden",
        ["copy"] = "copies",
        ["change"] = "changed",
        ["submit"] = "submitted",
        ["centred"] = "picked",
    };

    readonly Dictionary<string, ComponentField> fields = [];

    ComponentFields(Type type)
    {
        for (var level = type; level != typeof(Component) && level is not null; level = level.BaseType)
        {
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                Add(field.Name, new ComponentField(field.FieldType, field.GetValue, field.IsInitOnly ? null : field.SetValue));
            foreach (var property in level.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (property.GetMethod?.IsPublic == true && property.GetIndexParameters().Length == 0 && (property.SetMethod?.IsPublic == true || ComponentField.IsHandlers(property.PropertyType)))
                    Add(property.Name, new ComponentField(property.PropertyType, property.GetValue, property.SetMethod?.IsPublic == true ? property.SetValue : null));
        }

        fields["enabled"] = new ComponentField(typeof(bool), null, static (component, value) => ((Component)component!).Enabled = (bool)value!);
    }

    public static ComponentFields Of(Type type) => known.TryGetValue(type, out var fields) ? fields : known[type] = new ComponentFields(type);

    /// <summary>By the member's name with a small first letter, without its "is" or "has", or by its short name.</summary>
    public ComponentField? Find(string name)
    {
        name = LowerFirst(name);
        return fields.GetValueOrDefault(name)
            ?? fields.GetValueOrDefault("is" + UpperFirst(name))
            ?? fields.GetValueOrDefault("has" + UpperFirst(name))
            ?? (shortNames.TryGetValue(name, out var longer) ? fields.GetValueOrDefault(longer) : null);
    }

    /// <summary>A member of a derived class hides one of the same name below it.</summary>
    void Add(string name, ComponentField field) => fields.TryAdd(LowerFirst(name), field);

    static string LowerFirst(string name) => char.ToLowerInvariant(name[0]) + name[1..];

    static string UpperFirst(string name) => char.ToUpperInvariant(name[0]) + name[1..];
}

/// <summary>One member; without a setter it is a list of handlers that is only added to.</summary>
sealed record ComponentField(Type Type, Func<object?, object?>? Get, Action<object?, object?>? Set)
{
    public static bool IsHandlers(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Handlers<>);
}
