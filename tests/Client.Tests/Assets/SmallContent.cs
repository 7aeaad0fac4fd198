/*
 * Builds a minimal content tree in a temporary folder. The constructor writes the first few files,
 * tests add or overwrite others with Write, and Build turns the tree into an output folder beside
 * it and fails the test if a problem is reported. Dispose deletes everything, outputs included.
 */
using Sixfold.ContentBuilder;

namespace Sixfold.Tests;

/// <summary>A content folder of a test's own, which is built in no time.</summary>
sealed class SmallContent : IDisposable
{
    public SmallContent()
    {
        Write("sounds/none.txt", "");
        Write("tables/none.txt", "");
        Write("channel/channel_define.txt", "NW_TEST");
        Write("channel/channel_map.txt", "NW_TEST|nwtest");
    }

    /// <summary>
    /// Property initializers run before the constructor's body, which already writes into this
    /// folder.
    /// </summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("sixfold").FullName;

    public void Write(string path, string text)
    {
        var full = Path.Combine(Folder, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllText(full, text);
    }

    public ContentBuild Build(string output = "build")
    {
        var build = new ContentBuild(Path.Combine(Folder, "content"), Path.Combine(Folder, output));
        build.Run();
        Assert.Empty(build.Problems);
        return build;
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
