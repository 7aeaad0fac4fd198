using System.Text.RegularExpressions;

namespace Sixfold.Art;

/// <summary>Makes the files whose path matches, to look at them: dotnet run --project src/Art -- PATTERN OUTPUT-FOLDER</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments.Length != 2)
        {
            Console.Error.WriteLine("usage: PATTERN OUTPUT-FOLDER, for example 'Sprite/Hero/.*' /tmp/heroes");
            return 1;
        }

        var files = Makers.List("content").Where(file => Regex.IsMatch(file.Path, arguments[0])).ToList();
        Parallel.ForEach(files, file =>
        {
            var path = Path.Combine(arguments[1], file.Path);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, file.Make());
        });
        Console.WriteLine($"{files.Count} files");
        return 0;
    }
}
