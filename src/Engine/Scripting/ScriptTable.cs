namespace Sixfold.Engine;

/// <summary>A table of the scripts, read and written as a map. What is read is a copy of the moment.</summary>
public sealed class ScriptTable : ScriptHandle
{
    internal ScriptTable(ScriptState state, int number) : base(state, number)
    {
    }

    public object? this[object key]
    {
        get => Get<object>(key);
        set => Set(key, value);
    }

    /// <summary>How many elements it has from 1 on.</summary>
    public int Count => Open(static (state, L) => (int)Lua.Length(L, -1));

    public IReadOnlyList<KeyValuePair<object, object?>> Entries => EntriesAs(typeof(object), typeof(object));

    /// <summary>The elements from 1 to the first gap.</summary>
    public object?[] ToArray() => [.. ItemsAs(typeof(object))];

    public T? Get<T>(object key) => Open((state, L) =>
    {
        state.Push(L, key);
        Lua.RawGet(L, -2);
        return Values.Read<T>(state, L, -1);
    });

    public void Set(object key, object? value) => Open((state, L) =>
    {
        state.Push(L, key);
        if (Lua.Type(L, -1) == LuaType.Nil || key is double.NaN or float.NaN)
            throw new ArgumentException("Nothing can stand under this key in a table", nameof(key));
        state.Push(L, value);
        Lua.RawSet(L, -3);
        return 0;
    });

    /// <summary>A new table that finds here what it does not have itself.</summary>
    internal ScriptTable NewChild() => Open(static (state, L) =>
    {
        Lua.PushTable(L, 0, 4);
        Lua.PushTable(L, 0, 1);
        Lua.PushText(L, "__index");
        Lua.PushCopy(L, -4);
        Lua.RawSet(L, -3);
        _ = Lua.SetMetatable(L, -2);
        return state.TableAt(L, -1);
    })!;

    internal List<KeyValuePair<object, object?>> EntriesAs(Type key, Type value) => Open((state, L) =>
    {
        var entries = new List<KeyValuePair<object, object?>>();
        var (keys, values) = (Shape.Of(key), Shape.Of(value));
        Lua.PushNil(L);
        while (Lua.Next(L, -2) != 0)
        {
            // Without a type a value arrives as it is; a read with a type never changes the key in place.
            entries.Add(new(keys.Read(state, L, -2)!, values.Read(state, L, -1)));
            Lua.Pop(L);
        }

        return entries;
    }) ?? [];

    internal List<object?> ItemsAs(Type type) => Open((state, L) =>
    {
        var items = new List<object?>();
        var shape = Shape.Of(type);
        var count = (int)Lua.Length(L, -1);
        for (var i = 1; i <= count; i++)
        {
            Lua.RawGetAt(L, -1, i);
            items.Add(shape.Read(state, L, -1));
            Lua.Pop(L);
        }

        return items;
    }) ?? [];

    T? Open<T>(Func<ScriptState, nint, T?> read)
    {
        if (IsVoid)
            return default;
        var L = State.Scratch;
        var top = Lua.Top(L);
        State.PushHandle(L, this);
        try
        {
            return read(State, L);
        }
        finally
        {
            Lua.SetTop(L, top);
        }
    }
}
