/*
 * Gives each client type a number and keeps, in registry tables of the scripts, the class table
 * and the metatable that base script functions make for it. PushClass and PushMetatable look there
 * first and call the maker only on a miss. Both leave one value on the stack, nil when the making
 * failed. ClassAt goes the other way, from a class table through its number to the type.
 */
namespace Sixfold.Engine;

public sealed partial class ScriptState
{
    readonly Dictionary<Type, int> classNumbers = [];
    readonly List<Type> classes = [];

    /// <summary>The table that stands for a class in the scripts: its static members, and called, a new object.</summary>
    void PushClass(nint L, Type type)
    {
        var number = NumberOf(type);
        if (TryPushKept(L, RegistryKey.Classes, number))
            return;
        if (!PushMade(L, RegistryKey.MakeClass, RegistryKey.Classes, type, number))
            return;
        // The class table is the key here and its number the value, which is how ClassAt knows a
        // class from any other table.
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.ClassNumbers);
        Lua.PushCopy(L, -2);
        Lua.PushNumber(L, number);
        Lua.RawSet(L, -3);
        Lua.Pop(L);
    }

    void PushMetatable(nint L, Type type)
    {
        var number = NumberOf(type);
        if (!TryPushKept(L, RegistryKey.Metatables, number))
            PushMade(L, RegistryKey.MakeMetatable, RegistryKey.Metatables, type, number);
    }

    internal Type? ClassAt(nint L, int index)
    {
        // The copy comes first, as a relative index would mean another slot once something else is
        // pushed.
        Lua.PushCopy(L, index);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.ClassNumbers);
        Lua.PushCopy(L, -2);
        Lua.RawGet(L, -2);
        var type = Lua.Type(L, -1) == LuaType.Number ? classes[(int)Lua.ToNumber(L, -1)] : null;
        Lua.Pop(L, 3);
        return type;
    }

    /// <summary>
    /// The number is the place in the list: the first type gets 0, the next 1. Script tables store
    /// these numbers, so a type must keep its place.
    /// </summary>
    int NumberOf(Type type)
    {
        if (classNumbers.TryGetValue(type, out var number))
            return number;
        classes.Add(type);
        return classNumbers[type] = classes.Count - 1;
    }

    static bool TryPushKept(nint L, int table, int number)
    {
        Lua.RawGetAt(L, Lua.Registry, table);
        Lua.RawGetAt(L, -1, number);
        // Only the entry stays on the stack. On a miss that nil goes too, and the caller finds the
        // stack as it was.
        Lua.Remove(L, -2);
        if (Lua.Type(L, -1) == LuaType.Table)
            return true;
        Lua.Pop(L);
        return false;
    }

    /// <summary>Nil and false when there was no room to make it.</summary>
    static bool PushMade(nint L, int maker, int table, Type type, int number)
    {
        Lua.RawGetAt(L, Lua.Registry, maker);
        Lua.PushNumber(L, number);
        Lua.PushText(L, type.Name);
        if (!CallBase(L, 2))
            return false;
        Lua.RawGetAt(L, Lua.Registry, table);
        Lua.PushCopy(L, -2);
        Lua.RawSetAt(L, -2, number);
        Lua.Pop(L);
        return true;
    }
}
