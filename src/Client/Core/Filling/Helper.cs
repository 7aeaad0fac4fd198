/*
 * Answers reflection questions about a class: field lookups go through the RecordType cache and so
 * see only public instance fields, while the others ask Type directly.
 */
using System.Reflection;

namespace Sixfold;

/// <summary>Questions about record classes. From any thread.</summary>
public static class Helper
{
    /// <summary>The public fields as declared, inherited ones included.</summary>
    public static FieldInfo[] GetFields(Type type) => [.. RecordType.Of(type).Fields.Select(field => field.Info)];

    /// <summary>
    /// Upper and lower case count; an unknown name gives null.
    /// </summary>
    public static FieldInfo? GetField(Type type, string name) => RecordType.Of(type).Field(name)?.Info;

    public static PropertyInfo? GetProperty(Type type, string name) => type.GetProperty(name);

    public static MethodInfo? GetMethod(Type type, string name, Type[]? parameterTypes = null) =>
        Array.Find(type.GetMethods(), method => method.Name == name);

    /// <summary>
    /// Matches a name without its namespace and in any case: ilist finds IList.
    /// </summary>
    public static bool ImplementsInterface(Type type, string interfaceName) => type.GetInterface(interfaceName, ignoreCase: true) is not null;

    public static TypeCode GetTypeCode(Type type) => Type.GetTypeCode(type);

    public static Type[] GetGenericArguments(Type type) => type.GetGenericArguments();

    /// <summary>
    /// Throws when the index is outside the arguments, so also for a type that isn't generic.
    /// </summary>
    public static Type GetGenericArgument(Type type, int index) => type.GetGenericArguments()[index];
}
