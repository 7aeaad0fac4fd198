namespace Sixfold.Engine;

/// <summary>A file of assets, opened by name. Keeps no file handle.</summary>
public sealed class Bundle
{
    /// <summary>None, and a line in the log, when the file is missing or damaged.</summary>
    public static Bundle? Open(string path) => null;

    public IReadOnlyCollection<string> Names => [];

    /// <summary>By file name without extension; none when there is no such asset of this kind.</summary>
    public T? Load<T>(string name) where T : class => null;

    /// <summary>With force, what was loaded from it is destroyed, too.</summary>
    public void Close(bool force)
    {
    }
}
