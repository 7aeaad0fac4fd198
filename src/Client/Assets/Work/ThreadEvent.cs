namespace Sixfold;

/// <summary>A job for the worker.</summary>
[ForScripts]
public sealed class ThreadEvent
{
    public string? Key;
    public List<object> evParams = [];
}
