namespace Sixfold.Engine;

/// <summary>One call from the client into the scripts: begin, push the arguments, finish. Void when there is no state to call.</summary>
struct ScriptCall(ScriptState? state, nint L, int top)
{
    int arguments;

    public void Push<T>(T value)
    {
        if (state is null)
            return;
        Values.Push(state, L, value);
        arguments++;
    }

    public readonly void Finish()
    {
        if (state is null)
            return;
        state.Run(L, arguments, 0, top + 1);
        state.End(L, top);
    }

    public readonly T? Finish<T>()
    {
        if (state is null)
            return default;
        var result = default(T);
        if (state.Run(L, arguments, 1, top + 1))
            result = state.Result<T>(L);
        state.End(L, top);
        return result;
    }

    public readonly object?[]? FinishAll()
    {
        if (state is null)
            return null;
        object?[]? results = null;
        if (state.Run(L, arguments, Lua.AllResults, top + 1))
            results = state.Results(L, top + 2);
        state.End(L, top);
        return results;
    }
}
