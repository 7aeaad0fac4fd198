/*
 * Carries calls both ways between client and scripts. Begin prepares the stack for a script
 * function, Run calls it, Result or Results read what came back, and End clears the stack; Do goes
 * the same way for a piece of source but throws where Run logs. In the other direction PushCode
 * wraps client code so that Lua enters it through Answer, which turns exceptions into results.
 * Both directions share running, the Lua stack in use, while depth counts the calls begun from the
 * client.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Sixfold.Engine;

public sealed unsafe partial class ScriptState
{
    // Client and scripts calling each other without end must fail before the thread's stack does.
    const int MostDepth = 160;

    static readonly string tooDeep = $"Scripts and client call each other {MostDepth} times deep";

    /// <summary>
    /// Lua sees these handles as plain pointers, which keep nothing alive; the GCHandle behind each
    /// one is what holds its Bound.
    /// </summary>
    readonly List<nint> bound = [];
    nint running;
    int depth;
    /// <summary>
    /// Bridges the way of an error through Lua, which carries only text: Fail sets it and Failure
    /// takes it.
    /// </summary>
    Exception? lastFailure;

    /// <summary>
    /// The count catches endless mutual calls; the second test catches a thread whose stack runs
    /// short before 160 is reached.
    /// </summary>
    bool IsTooDeep => depth >= MostDepth || !RuntimeHelpers.TryEnsureSufficientExecutionStack();

    internal ScriptCall Begin(ScriptFunction function)
    {
        if (IsClosed)
            return default;
        if (IsTooDeep)
        {
            Log.Error(tooDeep);
            return default;
        }

        // Leaves the trace function at top + 1 and the script function at top + 2, with arguments
        // to follow; Remove takes out the Values table that was needed in between. The depth
        // raised here is lowered only in End, so a call once begun must get there.
        var L = running;
        var top = Lua.Top(L);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Trace);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Values);
        Lua.RawGetAt(L, -1, function.Number);
        Lua.Remove(L, -2);
        depth++;
        return new(this, L, top);
    }

    /// <summary>Calls what lies on the stack. An error in it is logged.</summary>
    internal bool Run(nint L, int arguments, int results, int handler)
    {
        if (Lua.Call(L, arguments, results, handler) == 0)
            return true;
        var failure = Failure(L);
        Log.Error(failure.InnerException is { } cause ? $"{failure.Message}\n{cause}" : failure.Message);
        return false;
    }

    internal void End(nint L, int top)
    {
        // This drops the results, so they must be read before. A state closed during the call is
        // handed to CloseWhenIdle once the depth has been lowered.
        Lua.SetTop(L, top);
        depth--;
        if (IsClosed)
            CloseWhenIdle();
    }

    internal T? Result<T>(nint L)
    {
        try
        {
            return Values.Read<T>(this, L, -1);
        }
        catch (Exception exception) when (exception is ScriptException or OverflowException)
        {
            Log.Error($"A script function gave back something else than the client needs: {exception.Message}");
            return default;
        }
    }

    internal object?[] Results(nint L, int first)
    {
        // With first 3 and top 5 there are 3 results; when top is below first, Max makes the array
        // empty.
        var results = new object?[Math.Max(Lua.Top(L) - first + 1, 0)];
        for (var i = 0; i < results.Length; i++)
            results[i] = ValueAt(L, first + i);
        return results;
    }

    /// <summary>Makes client code a function of the scripts. If it fails it gives nil and a message; a wrapper in the scripts turns that into an error.</summary>
    internal void PushCode(nint L, string name, ScriptCode code)
    {
        var handle = GCHandle.ToIntPtr(GCHandle.Alloc(new Bound(this, name, code)));
        bound.Add(handle);
        Lua.PushPointer(L, handle);
        Lua.PushFunction(L, &Answer, 1);
    }

    // No exception may leave this method, and no error of the scripts may be raised in it: either would end the process.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Answer(nint L)
    {
        // Unsafe.As checks nothing: it relies on PushCode having stored a handle to a Bound as the
        // first upvalue.
        var call = Unsafe.As<Bound>(GCHandle.FromIntPtr(Lua.ToPointer(L, Lua.Upvalue(1))).Target!);
        var state = call.State;
        var before = state.running;
        // L may be the stack of a routine, and calls back into scripts must use that one. The
        // former value is restored after success and failure alike, since the catch takes every
        // exception.
        state.running = L;
        int results;
        try
        {
            // Throws while there is still stack enough to catch it and report it as a script
            // error.
            RuntimeHelpers.EnsureSufficientExecutionStack();
            results = call.Code(state, L);
        }
        catch (Exception exception)
        {
            results = state.Fail(L, call.Name, exception);
        }

        state.running = before;
        return results;
    }

    int Fail(nint L, string name, Exception exception)
    {
        // The arguments are cleared so that just nil and the message remain. Successful calls with
        // a second result put null in the message's place, which keeps the two cases apart.
        lastFailure = exception;
        Lua.SetTop(L, 0);
        Lua.PushNil(L);
        Lua.PushText(L, name.Length > 0 ? $"{name}: {exception.Message}" : exception.Message);
        return 2;
    }

    ScriptException Failure(nint L)
    {
        var message = Lua.Type(L, -1) == LuaType.Text ? Values.Text(this, L, -1)! : "A script failed without a message";
        // A script may have caught an earlier client exception and then failed for another reason,
        // so the last one counts as the cause only if its text is in the message.
        var cause = lastFailure is { } last && message.Contains(last.Message) ? last : null;
        lastFailure = null;
        return new(message, cause);
    }

    object? Do(ReadOnlySpan<byte> code, string name)
    {
        if (IsClosed)
            return null;
        if (IsTooDeep)
            throw new ScriptException(tooDeep);
        var L = running;
        var top = Lua.Top(L);
        depth++;
        try
        {
            // The trace function lands at top + 1 and serves as the error handler. The result is
            // read before the finally block clears the stack, which also happens when Failure is
            // thrown.
            Lua.RawGetAt(L, Lua.Registry, RegistryKey.Trace);
            if (!Lua.Load(L, code, $"@{name}") || Lua.Call(L, 0, 1, top + 1) != 0)
                throw Failure(L);
            return ValueAt(L, -1);
        }
        finally
        {
            End(L, top);
        }
    }

    sealed record Bound(ScriptState State, string Name, ScriptCode Code);
}
