using System.Reflection;

namespace Sixfold;

/// <summary>Fills the fields that are marked with <see cref="FromScriptsAttribute"/>.</summary>
static class ScriptFunctions
{
    /// <summary>Those of every static class.</summary>
    public static void FindAll()
    {
        foreach (var type in typeof(ScriptFunctions).Assembly.GetTypes())
            if (type is { IsAbstract: true, IsSealed: true })
                Find(type);
    }

    /// <summary>Those of one class; none where the scripts have no such function.</summary>
    public static void Find(Type type)
    {
        foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.Public))
            if (field.GetCustomAttribute<FromScriptsAttribute>() is { } source)
                field.SetValue(null, ScriptManager.LuaManager?.GetFunction(source.Function));
    }
}
