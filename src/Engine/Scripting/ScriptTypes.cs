using System.Collections.Concurrent;
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>The classes that scripts may name. Nothing else can be reached from a script by name.</summary>
public static class ScriptTypes
{
    static readonly ConcurrentDictionary<string, Type?> found = new();
    static readonly HashSet<Type> opened = [typeof(Vector2)];
    static (Assembly Assembly, string Prefix)[] places = [(typeof(ScriptTypes).Assembly, "Sixfold.Engine.")];

    /// <summary>The marked classes of this type's assembly and namespace become known, before those that were known already.</summary>
    public static void Register(Type neighbour)
    {
        var place = (neighbour.Assembly, $"{neighbour.Namespace}.");
        if (places.Contains(place))
            return;
        places = [place, .. places];
        found.Clear();
    }

    /// <summary>A class by its bare name, if it or one of its members is marked.</summary>
    public static Type? Find(string name) => found.GetOrAdd(name, static name =>
    {
        // Other letters would make it a description of a type, not a name.
        if (!name.All(static letter => char.IsLetterOrDigit(letter) || letter == '_'))
            return null;
        foreach (var (assembly, prefix) in places)
            if (assembly.GetType(prefix + name) is { } type && IsOpen(type))
                return type;
        return opened.FirstOrDefault(type => type.Name == name);
    });

    /// <summary>Whether scripts may use this member: it is marked, or the class that declares it is.</summary>
    internal static bool IsOpen(MemberInfo member)
    {
        if (member.IsDefined(typeof(NotForScriptsAttribute), false))
            return false;
        if (member.IsDefined(typeof(ForScriptsAttribute), false) || (member.DeclaringType is { } type && IsMarked(type)))
            return true;
        // What replaces an open member of a base class is as open.
        return Replaced(member) is { } first && IsOpen(first);
    }

    static MemberInfo? Replaced(MemberInfo member)
    {
        var method = member as MethodInfo ?? (member as PropertyInfo)?.GetMethod;
        var first = method?.GetBaseDefinition();
        return first == method ? null : member is MethodInfo ? first : first!.DeclaringType!.GetProperty(member.Name);
    }

    internal static bool IsOpen(Type type) => IsMarked(type) || type.GetMembers().Any(static member => member is not Type && IsOpen(member));

    static bool IsMarked(Type type) => type.IsDefined(typeof(ForScriptsAttribute), false) || opened.Contains(type)
        || type.IsSubclassOf(typeof(Delegate)) || (type.IsGenericType && type.Namespace == "System.Collections.Generic")
        || type == typeof(System.Collections.ArrayList) || (type is { IsEnum: true, IsNestedPublic: true, DeclaringType: { } around } && IsMarked(around));
}
