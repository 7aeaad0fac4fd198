namespace Sixfold.Engine;

/// <summary>One member of a client class as scripts use it: a call, a value to get and set, or something that never changes.</summary>
sealed record ScriptMember(string Name)
{
    public ScriptCode? Call { get; init; }

    public ScriptCode? Get { get; init; }

    public ScriptCode? Set { get; init; }

    public object? Constant { get; init; }
}
