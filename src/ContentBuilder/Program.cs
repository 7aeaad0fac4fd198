using System.Diagnostics;

namespace Sixfold.ContentBuilder;

/// <summary>Builds the content: [CONTENT-FOLDER [BUILD-FOLDER]], by default "content" and "build".</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        var watch = Stopwatch.StartNew();
        var build = new ContentBuild(arguments.ElementAtOrDefault(0) ?? "content", arguments.ElementAtOrDefault(1) ?? "build");
        build.Run();
        foreach (var problem in build.Problems)
            Console.WriteLine(problem);
        Console.WriteLine($"{build.Bundles.Count} bundles, {build.Outputs.WrittenCount} files written in {watch.Elapsed.TotalSeconds:0.0} s");
        return 0;
    }
}
