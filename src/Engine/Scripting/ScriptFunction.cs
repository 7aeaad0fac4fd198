using System.Collections.Concurrent;

namespace Sixfold.Engine;

/// <summary>
/// A function of the scripts. An error in it gives a line in the log with the script's trace, and the caller goes on with none.
/// </summary>
public sealed class ScriptFunction : ScriptHandle
{
    internal ScriptFunction(ScriptState state, int number) : base(state, number)
    {
    }

    /// <summary>The first result.</summary>
    public object? Call(params ReadOnlySpan<object?> arguments) => Call<object>(arguments);

    public T? Call<T>(params ReadOnlySpan<object?> arguments)
    {
        var call = Begin();
        foreach (var argument in arguments)
            call.Push(argument);
        return call.Finish<T>();
    }

    /// <summary>All results; none when it failed.</summary>
    public object?[]? CallAll(params ReadOnlySpan<object?> arguments)
    {
        var call = Begin();
        foreach (var argument in arguments)
            call.Push(argument);
        return call.FinishAll();
    }

    /// <summary>This function as a callback of the client. The same function gives equal callbacks, so they can be removed again.</summary>
    public T As<T>() where T : Delegate => (T)As(typeof(T));

    internal Delegate As(Type callback) => Callbacks.Bind(callback, this);

    internal ScriptCall Begin() => State.Begin(this);
}
