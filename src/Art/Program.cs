/*
 * Runs from the command line in one of two modes, both fed by Makers.List and filtered by a
 * regular expression on the path. Main writes each match to its own file below the output folder,
 * or passes on to DrawSheet, which joins the matching PNG pictures into one image. The exit code
 * is 0 on success and 1 for wrong usage or when nothing matches.
 */
using System.Text.RegularExpressions;

namespace Sixfold.Art;

/// <summary>
/// Makes the files whose path matches, to look at them: dotnet run --project src/Art -- PATTERN OUTPUT-FOLDER,
/// or as one contact sheet, each picture at most SIZE pixels wide: dotnet run --project src/Art -- sheet PATTERN SHEET.png SIZE
/// </summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is ["sheet", var pattern, var sheet, var size]) return DrawSheet(pattern, sheet, int.Parse(size));
        if (arguments.Length != 2)
        {
            Console.Error.WriteLine("usage: PATTERN OUTPUT-FOLDER, for example 'Sprite/Hero/.*' /tmp/heroes; or: sheet PATTERN SHEET.png SIZE");
            return 1;
        }

        // "content" is relative to the working directory. The pattern is not anchored, so it may
        // match anywhere in the path, and case counts.
        var files = Makers.List("content").Where(file => Regex.IsMatch(file.Path, arguments[0])).ToList();
        if (files.Count == 0) return TellNothingMatches(arguments[0]);
        // Files are made on several threads at once, so Make must not depend on their order or on
        // unguarded shared state.
        Parallel.ForEach(files, file =>
        {
            var path = Path.Combine(arguments[1], file.Path);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, file.Make());
        });
        Console.WriteLine($"{files.Count} files");
        return 0;
    }

    static int TellNothingMatches(string pattern)
    {
        Console.Error.WriteLine($"No picture matches '{pattern}'. Their paths look like Sprite/Hero/body_11001.png or Atlases/Common/HeadIcon/head_11001.png");
        return 1;
    }

    static int DrawSheet(string pattern, string sheet, int size)
    {
        // AsOrdered keeps the list's order on the sheet although the pictures are made in
        // parallel.
        var pictures = Makers.List("content").Where(file => file.Path.EndsWith(".png", StringComparison.Ordinal) && Regex.IsMatch(file.Path, pattern))
            .AsParallel().AsOrdered().Select(file => (Path.GetFileNameWithoutExtension(file.Path), file.Make())).ToList();
        if (pictures.Count == 0) return TellNothingMatches(pattern);
        // A bare file name has an empty folder part, and creating a folder with an empty name
        // would throw.
        if (Path.GetDirectoryName(sheet) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(sheet, Sheet.Draw(pictures, size, new SKColor(0x5a, 0x3c, 0x34)));
        Console.WriteLine($"{pictures.Count} pictures");
        return 0;
    }
}
