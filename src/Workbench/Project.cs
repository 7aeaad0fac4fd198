/*
 * Finds the project's folder once, by climbing from the program's own folder to the nearest one
 * that holds Sixfold.slnx, and derives the other folders from it.
 */
namespace Sixfold.Workbench;

/// <summary>The folders of the sources that this program was built from.</summary>
public static class Project
{
    public static string Folder { get; } = Find();

    public static string Content => Path.Combine(Folder, "content");

    public static string Build => Path.Combine(Folder, "build");

    static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Sixfold.slnx")))
                return folder.FullName;
        // Thrown while the class is initialised, so callers meet it inside a
        // TypeInitializationException.
        throw new DirectoryNotFoundException("The workbench runs only within the project's folder.");
    }
}
