using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Sixfold.Engine;

/// <summary>Component classes that scripts bring along. Templates and code name them like all others.</summary>
static class ScriptComponents
{
    static readonly ConcurrentDictionary<string, Type> types = new();
    static readonly ConcurrentDictionary<Type, ScriptTable> classes = new();
    static readonly ModuleBuilder module = AssemblyBuilder.DefineDynamicAssembly(new("Sixfold.Scripts"), AssemblyBuilderAccess.Run).DefineDynamicModule("Scripts");

    /// <summary>The newest table of a name counts; components that stand already keep theirs.</summary>
    public static void Register(string name, ScriptTable table)
    {
        if (!types.ContainsKey(name) && ComponentTypes.Find(name) is not null)
            throw new ScriptException($"the client has a component class {name} of its own");
        var type = types.GetOrAdd(name, static name => module.DefineType(name, TypeAttributes.Public, typeof(ScriptComponent)).CreateType());
        classes[type] = table;
        ComponentTypes.Register(type);
    }

    public static ScriptTable? ClassOf(Type type) => classes.GetValueOrDefault(type);
}
