namespace Sixfold.Engine;

/// <summary>A value that lives in the scripts. The same value there is the same handle here. Void once its state is closed.</summary>
public abstract class ScriptHandle
{
    readonly ScriptState state;

    internal ScriptHandle(ScriptState state, int number)
    {
        this.state = state;
        Number = number;
    }

    ~ScriptHandle() => state.Drop(Number);

    public bool IsVoid => state.IsClosed;

    internal ScriptState State => state;

    internal int Number { get; }
}
