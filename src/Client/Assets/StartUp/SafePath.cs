namespace Sixfold;

/// <summary>Turns names from lists and archives into paths that stay within their folder.</summary>
public static class SafePath
{
    /// <summary>Throws when the name leads elsewhere.</summary>
    public static string Below(string folder, string name)
    {
        var root = Path.GetFullPath(folder);
        if (!Path.EndsInDirectorySeparator(root))
            root += Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(Path.Combine(root, name.Trim()));
        return path.StartsWith(root, StringComparison.Ordinal) && path.Length > root.Length
            ? path
            : throw new InvalidDataException($"The name \"{name}\" leads out of its folder");
    }
}
