using System.Reflection;

namespace Sixfold;

/// <summary>Marks static methods that are called for what they are marked with. Nobody lists them: they are found when the first one is needed.</summary>
[AttributeUsage(AttributeTargets.Method)]
abstract class FoundAttribute : Attribute
{
    static readonly Lazy<MethodInfo[]> all = new(static () => [.. typeof(FoundAttribute).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(static method => method.IsDefined(typeof(FoundAttribute)))]);

    /// <summary>Those with this mark, by the type that they take.</summary>
    protected static IEnumerable<(Type Taken, MethodInfo Method)> Find<T>() where T : FoundAttribute =>
        all.Value.Where(static method => method.IsDefined(typeof(T))).Select(static method => (method.GetParameters()[0].ParameterType, method));
}
