using System.Runtime.InteropServices;
using System.Text;

namespace Sixfold.Engine;

/// <summary>
/// One world of scripts. It belongs to the main thread. Classes that are marked with <see cref="ForScriptsAttribute"/> and
/// whose assembly is in <see cref="ScriptTypes"/> stand there under their own names.
/// </summary>
public sealed unsafe partial class ScriptState : IDisposable
{
    static int isWarm;

    readonly Func<string, byte[]?> files;
    readonly string? folder;
    readonly nint main;
    bool isGone;

    /// <param name="files">Gives source text or a compiled chunk by the name that a script asked for, or none.</param>
    /// <param name="folder">Where scripts may read and write; without one they have no files.</param>
    public ScriptState(Func<string, byte[]?>? files = null, string? folder = null)
    {
        this.files = files ?? (static _ => null);
        this.folder = folder is null ? null : Path.GetFullPath(folder).TrimEnd(Path.DirectorySeparatorChar) + Path.DirectorySeparatorChar;
        main = Lua.NewState();
        if (main == 0)
            throw new ScriptException("There is no memory for scripts");
        running = main;
        Hooks = new(this);
        Lua.OpenLibraries(main);
        Scratch = Lua.PushNewThread(main);
        Lua.RawSetAt(main, Lua.Registry, RegistryKey.Scratch);
        Looper = RunBase(main);
    }

    /// <summary>Takes the time that the first state of a process costs. On any thread, while the main one goes on.</summary>
    public static void WarmUp()
    {
        if (Interlocked.Exchange(ref isWarm, 1) != 0)
            return;
        using var state = new ScriptState();
        state.DoString("local place = Vector2(1, 2) place.X = place.Y pcall(Vector2.Distance, place, {})");
    }

    /// <summary>Raises the frame events of the scripts and moves their routines on.</summary>
    public ScriptLooper Looper { get; }

    /// <summary>Every handle is void from now on; the state itself goes when the last call into it has returned.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>How many objects of the client the scripts hold.</summary>
    public int ObjectCount => objects.Count;

    /// <summary>How many functions and tables of the scripts the client holds.</summary>
    public int HandleCount => values.Count;

    /// <summary>Runs source text or a compiled chunk and gives its first result.</summary>
    public object? DoString(string code, string name = "text") => Do(Encoding.UTF8.GetBytes(code), name);

    /// <summary>Runs one file of the scripts. A missing file or an error in it is an exception here.</summary>
    public object? DoFile(string name) => Do(files(name) ?? throw new ScriptException($"There is no script {name}"), name);

    /// <summary>A function by its name, or by its way through tables: "Game.ModuleOpen".</summary>
    public ScriptFunction? GetFunction(string name) => Find(name) as ScriptFunction;

    public ScriptTable? GetTable(string name) => Find(name) as ScriptTable;

    public void SetGlobal(string name, object? value)
    {
        if (IsClosed)
            return;
        var top = Lua.Top(running);
        Lua.PushText(running, name);
        Push(running, value);
        Lua.RawSet(running, Lua.Globals);
        Lua.SetTop(running, top);
    }

    public void Dispose()
    {
        if (IsClosed)
            return;
        IsClosed = true;
        Hooks.Clear();
        CloseWhenIdle();
    }

    /// <summary>The thread of the scripts that runs now.</summary>
    internal nint Running => running;

    /// <summary>A thread on which no script runs, for client code that needs more of a stack than a script may have left.</summary>
    internal nint Scratch { get; }

    internal ScriptHooks Hooks { get; }

    internal void Drop(int number)
    {
        if (!IsClosed)
            values.Drop(number);
    }

    object? Find(string name)
    {
        if (IsClosed)
            return null;
        var top = Lua.Top(running);
        Lua.PushCopy(running, Lua.Globals);
        foreach (var part in name.AsSpan().Split('.'))
        {
            if (Lua.Type(running, -1) != LuaType.Table)
                Lua.PushNil(running);
            else
                PushField(running, name.AsSpan()[part]);
        }

        var found = ValueAt(running, -1);
        Lua.SetTop(running, top);
        return found;
    }

    static void PushField(nint L, ReadOnlySpan<char> name)
    {
        Lua.PushText(L, name);
        Lua.RawGet(L, -2);
    }

    void CloseWhenIdle()
    {
        if (!IsClosed || isGone || depth > 0)
            return;
        isGone = true;
        Lua.Close(main);
        foreach (var handle in bound)
            GCHandle.FromIntPtr(handle).Free();
        bound.Clear();
        objects.Clear();
    }
}
