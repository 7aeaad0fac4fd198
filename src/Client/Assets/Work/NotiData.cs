namespace Sixfold;

/// <summary>What the worker tells of a job.</summary>
[ForScripts]
public sealed class NotiData(string name, object? param)
{
    public string evName = name;
    public object? evParam = param;
}
