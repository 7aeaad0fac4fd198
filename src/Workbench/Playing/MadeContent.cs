using System.Security.Cryptography;
using System.Text;

namespace Sixfold.Workbench.Playing;

/// <summary>What clients load, made out of content/. Whether it is still good is seen at a glance, since players wait for that at every start.</summary>
static class MadeContent
{
    static readonly string stampFile = Path.Combine(Project.Build, "content");

    /// <summary>Makes it anew when the content, the programs or what was made have changed since the last time.</summary>
    /// <returns>Whether there is something to play with.</returns>
    public static bool Update()
    {
        var sources = StampOf(new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("Sixfold.*.dll").Concat(FilesIn(Project.Content)));
        if (File.Exists(stampFile) && File.ReadAllText(stampFile) == sources + StampOfMade())
            return true;
        if (!Directory.Exists(Path.Combine(Project.Build, "bundles")))
            Console.WriteLine("Drawing the world, which takes about a minute the first time");
        using var builder = OtherProgram.Start("ContentBuilder");
        var lines = 0;
        for (; builder.ReadLine() is { } line; lines++)
            Console.WriteLine(line);
        if (!builder.HasSucceeded())
            return false;
        // Problems come before the last line. They are told each time until they are mended.
        if (lines == 1)
            File.WriteAllText(stampFile, sources + StampOfMade());
        return true;
    }

    static string StampOfMade() => StampOf(((string[])["bundles", "cdn", "keys", "program"]).SelectMany(static folder => FilesIn(Path.Combine(Project.Build, folder))));

    static IEnumerable<FileInfo> FilesIn(string folder) =>
        Directory.Exists(folder) ? new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories) : [];

    /// <summary>Of names, sizes and times.</summary>
    static string StampOf(IEnumerable<FileInfo> files)
    {
        var text = new StringBuilder();
        foreach (var file in files.OrderBy(static file => file.FullName, StringComparer.Ordinal))
            text.Append(file.FullName).Append(' ').Append(file.Length).Append(' ').Append(file.LastWriteTimeUtc.Ticks).Append('\n');
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}
