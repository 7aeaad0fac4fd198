using System.Reflection;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder;

/// <summary>
/// Makes everything that clients load out of the readable files in content/. The build folder holds "cache" (results that took long),
/// "bundles" (as a client keeps them), "cdn" (as a server hands them out) and "program" (what comes with the client).
/// </summary>
public sealed class ContentBuild
{
    readonly List<string> problems = [];
    string? flag;

    public ContentBuild(string contentFolder, string buildFolder)
    {
        ContentFolder = Path.GetFullPath(contentFolder);
        BuildFolder = Path.GetFullPath(buildFolder);
        Cache = new Cache(Path.Combine(BuildFolder, "cache"));
        Looks = new Looks { Report = Report };
    }

    public string ContentFolder { get; }

    public string BuildFolder { get; }

    public Cache Cache { get; }

    public Outputs Outputs { get; private set; } = null!;

    /// <summary>Everything that lies in bundles.</summary>
    public IReadOnlyList<SourceAsset> Assets { get; private set; } = [];

    /// <summary>By name; set once they are written.</summary>
    public IReadOnlyDictionary<string, OutputFile> Bundles { get; private set; } = new Dictionary<string, OutputFile>();

    /// <summary>Of content/theme.</summary>
    public Looks Looks { get; }

    /// <summary>Passwords and signatures; made by the first build in this folder.</summary>
    public BuildKeys Keys { get; private set; } = null!;

    /// <summary>Words that stand in braces in the channel files, with what is filled in for them.</summary>
    public SortedDictionary<string, string> Values { get; } = new(StringComparer.Ordinal) { ["xmlversion"] = "1" };

    /// <summary>Names all bundles with their checksums and sizes.</summary>
    public byte[] FileList { get; internal set; } = [];

    /// <summary>This game's folder on the content server.</summary>
    public string ServedFolder => $"cdn/{GameDefines.PackageFlag}";

    public string ResourceFolder => $"{ServedFolder}/res/android_{ResourceFlag}";

    /// <summary>Second field of the channel map's line for this build's define.</summary>
    public string ResourceFlag => flag ??= FindFlag();

    /// <summary>What is wrong with the content, in words. The build goes on.</summary>
    public IReadOnlyList<string> Problems => problems;

    /// <param name="isForServer">Also makes what only servers and installed programs need.</param>
    public void Run(bool isForServer = true)
    {
        Assets = [.. All<IContentSource>().SelectMany(source => source.Find(this))];
        using var alone = WaitForOthers();
        // While nobody else builds: two processes that make the keys at once would each sign with their own.
        Keys = new BuildKeys(Path.Combine(BuildFolder, "keys"), isNew: !Outputs.IsThere(BuildFolder));
        Outputs = new Outputs(BuildFolder);
        Bundles = new Bundler(this).Write();
        if (isForServer)
            foreach (var step in All<IBuildStep>().OrderBy(static step => step.Order))
                step.Run(this);
        Outputs.Finish(isComplete: isForServer);
        Cache.Sweep();
    }

    public void Report(string problem)
    {
        lock (problems)
            problems.Add(problem);
    }

    /// <summary>With the signature beside it, by which clients know that it comes from here.</summary>
    public void WriteSigned(string path, int version, byte[] data)
    {
        var file = SignedFile.At(path, version);
        Outputs.Write(path, data);
        Outputs.Write(path + ".sig", Cache.KeyOf(Keys.Settings.PublicKey, $"{file}", Cache.KeyOf(data)), () => Keys.Sign(file, data));
    }

    /// <summary>Files below a folder of the content in a fixed order, with their paths from there.</summary>
    public IEnumerable<(string Path, string File)> Files(string folder, string pattern)
    {
        var root = Path.Combine(ContentFolder, folder);
        return !Directory.Exists(root) ? [] : Directory.EnumerateFiles(root, pattern, SearchOption.AllDirectories)
            .Select(file => (Path: Path.GetRelativePath(root, file).Replace('\\', '/'), file))
            .OrderBy(static found => found.Path, StringComparer.Ordinal);
    }

    string FindFlag()
    {
        var folder = Path.Combine(ContentFolder, "channel");
        if (!File.Exists(Path.Combine(folder, "channel_define.txt")))
            return "test";
        var define = File.ReadAllText(Path.Combine(folder, "channel_define.txt"));
        // Both kinds of test builds share their content.
        if (define == LocalDefines.NW_TEST_QUICK)
            define = LocalDefines.NW_TEST;
        var map = Path.Combine(folder, "channel_map.txt");
        return File.ReadLines(map).Select(static line => line.Split('|', StringSplitOptions.TrimEntries)).FirstOrDefault(line => line.Length > 1 && line[0] == define)?[1]
            ?? throw new FormatException($"{map}: no line begins with {define}|");
    }

    static IEnumerable<T> All<T>() => Assembly.GetExecutingAssembly().GetTypes()
        .Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);

    /// <summary>Only one process builds into a folder at a time.</summary>
    FileStream WaitForOthers()
    {
        Directory.CreateDirectory(BuildFolder);
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(BuildFolder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(50);
            }
        }
    }
}
