using System.Collections.Concurrent;
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>What scripts may use of a client class. A member is looked up and compiled when a script first names it, once for the process.</summary>
sealed class ScriptClass(Type type)
{
    public const string Constructor = ".new";

    const BindingFlags Static = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy;
    const BindingFlags Instance = BindingFlags.Public | BindingFlags.Instance;

    static readonly ConcurrentDictionary<Type, ScriptClass> classes = new();

    readonly ConcurrentDictionary<(string, bool), ScriptMember?> members = new();

    public static ScriptClass Of(Type type) => classes.GetOrAdd(type, static type => new(type));

    public ScriptMember? Find(string name, bool isStatic) => members.GetOrAdd((name, isStatic), _ => isStatic ? Make(name, Static) : Make(name, Instance) ?? MakeOnObject(name));

    /// <summary>Scripts need not know which methods do without the object that they have.</summary>
    ScriptMember? MakeOnObject(string name) => Find(name, true) is { Call: { } call } member
        ? member with
        {
            Call = (state, L) =>
            {
                if (!type.IsInstanceOfType(state.ObjectAt(L, 1)))
                    throw Values.NoSelf(type);
                Lua.Remove(L, 1);
                return call(state, L);
            },
        }
        : null;

    ScriptMember? Make(string name, BindingFlags flags)
    {
        if (name == Constructor)
            return MakeCall(type.Name, type.IsAbstract ? [] : type.GetConstructors().Where(ScriptTypes.IsOpen));
        var found = type.GetMember(name, flags).Where(ScriptTypes.IsOpen).ToArray();
        var label = $"{type.Name}.{name}";
        return found.FirstOrDefault() switch
        {
            MethodInfo => MakeCall(label, found.OfType<MethodBase>()),
            FieldInfo { IsLiteral: true } field => new(label) { Constant = field.GetRawConstantValue() },
            FieldInfo field => new(label) { Get = ScriptCompiler.Getter(field), Set = field.IsInitOnly ? null : ScriptCompiler.Setter(field) },
            PropertyInfo property when property.GetIndexParameters().Length == 0 => new(label)
            {
                Get = property.GetMethod is { IsPublic: true } ? ScriptCompiler.Getter(property) : null,
                Set = property.SetMethod is { IsPublic: true } ? ScriptCompiler.Setter(property) : null,
            },
            Type nested => new(label) { Constant = nested },
            // Types within a base class are no members of this one.
            null when flags == Static && type.BaseType is { } parent => Of(parent).Find(name, true),
            _ => null,
        };
    }

    static ScriptMember? MakeCall(string name, IEnumerable<MethodBase> methods)
    {
        // Of two that take a callback, the one that tells it more comes first: a script function may ignore what it is told.
        var overloads = methods.Where(ScriptCompiler.CanCall).OrderByDescending(Overload.Told).Select(static method => new Overload(method)).ToArray();
        return overloads.Length switch
        {
            0 => null,
            1 => new(name) { Call = overloads[0].Code },
            _ => new(name) { Call = (state, L) => Overload.Choose(overloads, state, L).Code(state, L) },
        };
    }
}
