using System.Diagnostics;
using System.Xml;

namespace Sixfold.ContentBuilder;

/// <summary>Builds the content: [CONTENT-FOLDER [BUILD-FOLDER]], by default "content" and "build".</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        var watch = Stopwatch.StartNew();
        var build = new ContentBuild(arguments.ElementAtOrDefault(0) ?? "content", arguments.ElementAtOrDefault(1) ?? "build");
        try
        {
            Run(build);
        }
        catch (Exception exception) when (Describe(exception) is { } problem)
        {
            Console.Error.WriteLine(problem);
            return 1;
        }

        foreach (var problem in build.Problems)
            Console.WriteLine(problem);
        Console.WriteLine($"{build.Bundles.Count} bundles, {build.Outputs.WrittenCount} files written in {watch.Elapsed.TotalSeconds:0.0} s");
        return 0;
    }

    /// <summary>Who waits at a terminal sees how far it is. What is written next covers that.</summary>
    static void Run(ContentBuild build)
    {
        var run = Task.Run(() => build.Run());
        while (!run.Wait(500))
            if (!Console.IsErrorRedirected)
                Console.Error.Write($"{build.Cache.MeasureDone():0%}\r");
    }

    /// <summary>What is wrong with the content, for those who write it; nothing for other failures.</summary>
    static string? Describe(Exception exception) => exception switch
    {
        AggregateException { InnerExceptions: [var first, ..] } => Describe(first),
        XmlException { SourceUri: { } file } => $"{new Uri(file).LocalPath}: {exception.Message}",
        UnauthorizedAccessException => $"{exception.Message} The build folder may belong to another user: delete it, or make it yours with \"sudo chown -R $USER build\".",
        FormatException or InvalidDataException or IOException => exception.Message,
        _ => null,
    };
}
