using System.Collections.Concurrent;

namespace Sixfold.Engine;

/// <summary>
/// The functions and tables of scripts that the client holds. One of them has one handle as long as anybody holds it;
/// when the handle is collected, the scripts may collect theirs too.
/// </summary>
sealed class HeldValues
{
    readonly Dictionary<int, WeakReference<ScriptHandle>> handles = [];
    readonly ConcurrentQueue<int> dropped = new();
    int last;

    public int Count => handles.Count;

    public THandle At<THandle>(ScriptState state, nint L, int index, Func<ScriptState, int, THandle> make) where THandle : ScriptHandle
    {
        Lua.PushCopy(L, index);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Numbers);
        Lua.PushCopy(L, -2);
        Lua.RawGet(L, -2);
        var number = Lua.Type(L, -1) == LuaType.Number ? (int)Lua.ToNumber(L, -1) : 0;
        Lua.Pop(L, 2);
        if (number != 0 && handles[number].TryGetTarget(out var known))
        {
            Lua.Pop(L);
            return (THandle)known;
        }

        Sweep(L);
        return Keep(L, make(state, ++last));
    }

    /// <summary>Called by the garbage collector's thread.</summary>
    public void Drop(int number) => dropped.Enqueue(number);

    /// <summary>Lets go in the scripts what the client has let go.</summary>
    public void Sweep(nint L)
    {
        while (dropped.TryDequeue(out var number))
        {
            handles.Remove(number);
            Lua.RawGetAt(L, Lua.Registry, RegistryKey.Numbers);
            Lua.RawGetAt(L, Lua.Registry, RegistryKey.Values);
            Lua.RawGetAt(L, -1, number);
            Lua.PushCopy(L, -1);
            Lua.RawGet(L, -4);
            // The same value may have got a newer handle meanwhile.
            if ((int)Lua.ToNumber(L, -1) == number)
            {
                Lua.Pop(L);
                Lua.PushNil(L);
                Lua.RawSet(L, -4);
            }
            else
            {
                Lua.Pop(L, 2);
            }

            Lua.PushNil(L);
            Lua.RawSetAt(L, -2, number);
            Lua.Pop(L, 2);
        }
    }

    THandle Keep<THandle>(nint L, THandle handle) where THandle : ScriptHandle
    {
        handles[handle.Number] = new(handle);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Values);
        Lua.PushCopy(L, -2);
        Lua.RawSetAt(L, -2, handle.Number);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Numbers);
        Lua.PushCopy(L, -3);
        Lua.PushNumber(L, handle.Number);
        Lua.RawSet(L, -3);
        Lua.Pop(L, 3);
        return handle;
    }
}
