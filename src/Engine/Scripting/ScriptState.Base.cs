/*
 * Prepares a Lua state by running the embedded base script and holds the client services which
 * that script builds on. RunBase creates the registry tables, hands the script a table of
 * services, stores its first five results in the registry and makes a ScriptLooper of the next
 * four. The services run later, when scripts call them through the functions made by PushCode;
 * they read arguments by place and return the number of results pushed. PushMember is the service
 * that looks up members of client classes.
 */
using System.Text;

namespace Sixfold.Engine;

public sealed partial class ScriptState
{
    /// <summary>
    /// Read once and shared by the states that run it.
    /// </summary>
    static readonly byte[] baseScript = ReadBaseScript();

    static byte[] ReadBaseScript()
    {
        using var file = typeof(ScriptState).Assembly.GetManifestResourceStream("base.lua")!;
        var bytes = new byte[file.Length];
        // A single Read may return fewer bytes than asked for; ReadExactly goes on until the array
        // is full.
        file.ReadExactly(bytes);
        return bytes;
    }

    ScriptLooper RunBase(nint L)
    {
        // A copy of the new table goes into the registry and the table itself stays on the stack.
        // After the loop Objects is therefore on top and receives the metatable with weak values
        // below, so it has to stay last in this list.
        foreach (var key in (int[])[RegistryKey.Values, RegistryKey.Numbers, RegistryKey.Classes, RegistryKey.ClassNumbers, RegistryKey.Metatables, RegistryKey.Objects])
        {
            Lua.PushTable(L, 0, 0);
            Lua.PushCopy(L, -1);
            Lua.RawSetAt(L, Lua.Registry, key);
        }

        // Only the scripts keep the client's objects alive there.
        Lua.PushTable(L, 0, 1);
        Lua.PushText(L, "__mode");
        Lua.PushText(L, "v");
        Lua.RawSet(L, -3);
        _ = Lua.SetMetatable(L, -2);
        // The base script's results are read by place from 1, so the stack must be empty before it
        // is loaded.
        Lua.SetTop(L, 0);

        if (!Lua.Load(L, baseScript, "@base"))
            throw Failure(L);
        Lua.PushTable(L, 0, 32);
        foreach (var (name, code) in Services())
        {
            Lua.PushText(L, name);
            // With an empty name, Fail passes on the bare message without a prefix.
            PushCode(L, "", code);
            Lua.RawSet(L, -3);
        }

        // The error handler is 0, meaning none, because the trace function is itself the first
        // result of this call.
        if (Lua.Call(L, 1, Lua.AllResults, 0) != 0)
            throw Failure(L);
        // Results 1 to 5 go to the keys Trace to Trace + 4, so those keys must follow one another
        // in the order in which the base script returns its values. Begin and Do later take the
        // first as their error handler.
        for (var i = 0; i < 5; i++)
        {
            Lua.PushCopy(L, i + 1);
            Lua.RawSetAt(L, Lua.Registry, RegistryKey.Trace + i);
        }

        // The order is frame, late, step, routines; FunctionAt must read them before the stack is
        // cleared.
        var looper = new ScriptLooper(this, FunctionAt(L, 6), FunctionAt(L, 7), FunctionAt(L, 8), FunctionAt(L, 9));
        Lua.SetTop(L, 0);
        return looper;
    }

    /// <summary>Of a file that a script names.</summary>
    string PlaceOf(string name) => folder is not null && Path.GetFullPath(name, folder) is var path && path.StartsWith(folder, StringComparison.Ordinal)
        ? path : throw new ScriptException($"scripts have no place at {name}");

    /// <summary>What the base script gets of the client.</summary>
    static IEnumerable<(string Name, ScriptCode Code)> Services() =>
    [
        ("member", static (state, L) => state.PushMember(L)),
        ("class", static (state, L) => One(() => state.Push(L, Lua.Type(L, 1) == LuaType.Text ? ScriptTypes.Find(Values.Text(state, L, 1)!) : null))),
        ("item", static (state, L) => One(() => state.Push(L, Items.Get(state, L)))),
        ("setitem", static (state, L) => None(() => Items.Set(state, L))),
        ("count", static (state, L) => One(() => Lua.PushNumber(L, Items.Count(state.ObjectAt(L, 1))))),
        ("totable", static (state, L) => One(() => Items.PushTable(state, L))),
        ("text", static (state, L) => One(() => state.Push(L, state.ObjectAt(L, 1)?.ToString()))),
        ("invoke", static (state, L) => ScriptClass.Of(state.ObjectAt(L, 1)!.GetType()).Find("Invoke", false) is { Call: { } call } ? call(state, L)
            : throw new ScriptException("an object cannot be called like a function")),
        ("isnil", static (state, L) => One(() => Lua.PushBoolean(L, Values.IsAbsent(L, 1) || state.ObjectAt(L, 1) is Mortal { IsDestroyed: true } ? 1 : 0))),
        ("addhandler", static (state, L) => None(() => ScriptHandlers.Change(state, L, Delegate.Combine))),
        ("removehandler", static (state, L) => None(() => ScriptHandlers.Change(state, L, Delegate.Remove))),
        ("component", static (state, L) => None(() => ScriptComponents.Register(Values.Text(state, L, 1)!, state.TableAt(L, 2)))),
        ("int64", static (state, L) => One(() => Values.Push(state, L, Values.Long(state, L, 1)))),
        ("file", static (state, L) => One(() => state.Push(L, state.files(Values.Text(state, L, 1)!)))),
        ("place", static (state, L) => One(() => state.Push(L, state.PlaceOf(Values.Text(state, L, 1)!)))),
        ("print", static (state, L) => None(() => Log.Info(state.Line(L)))),
        ("report", static (state, L) => None(() => Log.Error(Values.Text(state, L, 1)!))),
        ("encode", static (state, L) => One(() => Lua.PushBytes(L, ScriptJson.Encode(state, L)))),
        ("decode", static (state, L) => One(() => ScriptJson.Decode(state, L))),
        // Every call of the client fails when the thread's stack comes to its end; this one does nothing else.
        ("room", static (_, _) => 0),
        ("null", static (state, L) => One(() => Lua.PushPointer(L, 0))),
    ];

    /// <summary>
    /// The count is fixed, so the action must push exactly one value; Lua takes the topmost as the
    /// result.
    /// </summary>
    static int One(Action push)
    {
        push();
        return 1;
    }

    static int None(Action work)
    {
        work();
        return 0;
    }

    /// <summary>
    /// Place 1 holds the number of a class, an index into classes, and place 2 the member's name.
    /// The first result tells the base script how to use the rest: "call" and a function,
    /// "constant" and a value, or "value" with getter and setter. No results at all mean that there
    /// is no such member.
    /// </summary>
    int PushMember(nint L)
    {
        var type = classes[(int)Lua.ToNumber(L, 1)];
        if (Lua.Type(L, 2) != LuaType.Text || ScriptClass.Of(type).Find(Values.Text(this, L, 2)!, Lua.ToBoolean(L, 3) != 0) is not { } member)
            return 0;
        if (member.Call is { } call)
        {
            Lua.PushText(L, "call");
            PushCode(L, member.Name, call);
            return 2;
        }

        if (member.Constant is { } constant)
        {
            Lua.PushText(L, "constant");
            Push(L, constant);
            return 2;
        }

        Lua.PushText(L, "value");
        // A missing getter or setter is pushed as false, so the setter stays the third result in
        // either case.
        PushCodeOrFalse(L, member.Name, member.Get);
        PushCodeOrFalse(L, member.Name, member.Set);
        return 3;
    }

    void PushCodeOrFalse(nint L, string name, ScriptCode? code)
    {
        if (code is null)
            Lua.PushBoolean(L, 0);
        else
            PushCode(L, name, code);
    }

    /// <summary>
    /// Joins all arguments with tabs: three arguments give two tabs, a null value is written as
    /// nil, and no arguments give an empty line.
    /// </summary>
    string Line(nint L)
    {
        var line = new StringBuilder();
        for (var i = 1; i <= Lua.Top(L); i++)
            line.Append(i > 1 ? "\t" : "").Append(ValueAt(L, i) ?? "nil");
        return line.ToString();
    }
}
