namespace Sixfold.Engine;

/// <summary>
/// A function of the scripts. An error in it gives a line in the log with the script's trace, and the caller goes on with none.
/// </summary>
public sealed class ScriptFunction : ScriptHandle
{
    // Every script has room for as many, however full its stack is.
    internal const int MostArguments = 12;

    internal ScriptFunction(ScriptState state, int number) : base(state, number)
    {
    }

    /// <summary>The first result.</summary>
    public object? Call(params ReadOnlySpan<object?> arguments) => Call<object>(arguments);

    public T? Call<T>(params ReadOnlySpan<object?> arguments)
    {
        var call = BeginWith(arguments);
        return call.Finish<T>();
    }

    /// <summary>All results; none when it failed.</summary>
    public object?[]? CallAll(params ReadOnlySpan<object?> arguments)
    {
        var call = BeginWith(arguments);
        return call.FinishAll();
    }

    /// <summary>This function as a callback of the client. The same function gives equal callbacks, so they can be removed again.</summary>
    public T As<T>() where T : Delegate => (T)As(typeof(T));

    internal Delegate As(Type callback) => Callbacks.Bind(callback, this);

    internal ScriptCall Begin() => State.Begin(this);

    ScriptCall BeginWith(ReadOnlySpan<object?> arguments)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(arguments.Length, MostArguments, nameof(arguments));
        var call = Begin();
        foreach (var argument in arguments)
            call.Push(argument);
        return call;
    }
}
