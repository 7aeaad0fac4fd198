namespace Sixfold.Engine;

/// <summary>
/// The client's objects that scripts hold. One object has one userdata as long as any script holds it;
/// its place is free again some time after the scripts' collector has dropped that userdata.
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
        // The collector forgets a userdata some time before it tells us so.
        if (Lua.Type(L, -1) == LuaType.Userdata)
            return true;
        Lua.Pop(L);
        return false;
    }

    /// <summary>Makes a userdata for this object and pushes it, without a metatable.</summary>
    public void PushNew(nint L, object value)
    {
        if (free.Count == 0 && used == objects.Length)
            Sweep(L);
        var handle = (Handle*)Lua.PushNewUserdata(L, sizeof(Handle));
        if (!free.TryPop(out var place))
        {
            place = used++;
            if (place == objects.Length)
                Array.Resize(ref objects, place * 2);
        }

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

    /// <summary>Lets go what the scripts' collector has dropped.</summary>
    public void Sweep(nint L)
    {
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Dropped);
        Lua.PushNil(L);
        while (Lua.Next(L, -2) != 0)
        {
            Lua.Pop(L);
            Release(L, -1);
            Lua.PushCopy(L, -1);
            Lua.PushNil(L);
            Lua.RawSet(L, -4);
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

    void Release(nint L, int index)
    {
        var handle = (Handle*)Lua.ToPointer(L, index);
        var place = handle->Place;
        handle->Mark = 0;
        if (objects[place] is { } value && places.GetValueOrDefault(value, -1) == place)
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
