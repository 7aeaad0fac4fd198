using System.Reflection;

namespace Sixfold.Engine;

/// <summary>The component classes that templates, code and scripts may name. Nothing else can be made by name.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> types = [];

    static ComponentTypes() => Register(typeof(Component).Assembly);

    /// <summary>Every component class of an assembly becomes known under its bare name.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (type is { IsAbstract: false, IsGenericTypeDefinition: false } && type.IsSubclassOf(typeof(Component)))
                types[type.Name] = type;
    }

    internal static void Register(Type type) => types[type.Name] = type;

    public static Type? Find(string className) => types.GetValueOrDefault(className);

    internal static bool IsNamed(Component component, string className)
    {
        for (var type = component.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
            if (type.Name == className)
                return true;
        return false;
    }

    internal static Component Make(Type type) => (Component)Activator.CreateInstance(type, nonPublic: true)!;
}
