namespace Sixfold.Engine;

/// <summary>
/// The client's objects that scripts hold. One object has one userdata as long as any script holds it; <see cref="Sweep"/> finds
/// those that the scripts' collector has dropped. Finalisers would do that too, but they run inside whatever client code
/// makes a value for scripts, and an error in one would end the process there.
/// </summary>
sealed unsafe class HeldObjects
{
    // Tells our userdata from those of the system's script extensions.
    static readonly ulong mark = (ulong)Random.Shared.NextInt64() | 1;

    readonly Dictionary<object, int> places = new(ReferenceEqualityComparer.Instance);
    readonly Stack<int> free = [];
    object?[] objects = new object?[64];
    int used;

    public int Count => used - free.Count;

    /// <summary>Pushes the userdata that stands for this object already.</summary>
    public bool TryPush(nint L, object value)
    {
        if (!places.TryGetValue(value, out var place))
            return false;
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Objects);
        Lua.RawGetAt(L, -1, place);
        Lua.Remove(L, -2);
        if (Lua.Type(L, -1) == LuaType.Userdata)
            return true;
        Lua.Pop(L);
        return false;
    }

    /// <summary>Makes a userdata for this object and pushes it, without a metatable.</summary>
    public void PushNew(nint L, object value)
    {
        var handle = (Handle*)Lua.PushNewUserdata(L, sizeof(Handle));
        var place = NewPlace(L);
        *handle = new Handle { Mark = mark, Place = place };
        objects[place] = value;
        places[value] = place;
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Objects);
        Lua.PushCopy(L, -2);
        Lua.RawSetAt(L, -2, place);
        Lua.Pop(L);
    }

    public object? At(nint L, int index)
    {
        if (Lua.Type(L, index) != LuaType.Userdata || Lua.Length(L, index) != sizeof(Handle))
            return null;
        var handle = (Handle*)Lua.ToPointer(L, index);
        return handle->Mark == mark ? objects[handle->Place] : null;
    }

    /// <summary>Lets go of the objects that no script holds any more.</summary>
    public void Sweep(nint L)
    {
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Objects);
        for (var place = 0; place < used; place++)
        {
            if (objects[place] is not { } value)
                continue;
            Lua.RawGetAt(L, -1, place);
            if (Lua.Type(L, -1) != LuaType.Userdata)
                Release(place, value);
            Lua.Pop(L);
        }

        Lua.Pop(L);
    }

    /// <summary>When the state is gone.</summary>
    public void Clear()
    {
        places.Clear();
        free.Clear();
        (objects, used) = ([], 0);
    }

    int NewPlace(nint L)
    {
        if (free.Count == 0 && used == objects.Length)
        {
            Sweep(L);
            if (free.Count < used / 2)
                Array.Resize(ref objects, used * 2);
        }

        return free.TryPop(out var place) ? place : used++;
    }

    void Release(int place, object value)
    {
        // The same object may have got a newer userdata meanwhile.
        if (places.GetValueOrDefault(value, -1) == place)
            places.Remove(value);
        objects[place] = null;
        free.Push(place);
    }

    struct Handle
    {
        public ulong Mark;
        public int Place;
    }
}
