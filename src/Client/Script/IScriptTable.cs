namespace Sixfold;

/// <summary>A table of the scripts, read entry by entry.</summary>
public interface IScriptTable
{
    IEnumerable<KeyValuePair<object, object?>> Entries { get; }

    /// <summary>The elements 1 to n.</summary>
    object?[] ToArray();
}
