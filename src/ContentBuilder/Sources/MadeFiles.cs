using Sixfold.Art;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Sources;

/// <summary>Pictures and sounds that are drawn and synthesised from descriptions.</summary>
sealed class MadeFiles : IContentSource
{
    static readonly Lock hall = new();

    public IEnumerable<SourceAsset> Find(ContentBuild build)
    {
        var files = Makers.List(build.ContentFolder).ToLookup(static file => file.Path.StartsWith("Atlases/", StringComparison.Ordinal));
        foreach (var file in files[false])
            yield return new SourceAsset(file.Path, KeyOf(build, file), () => [new BundlePart(Path.GetFileNameWithoutExtension(file.Path), KindOf(file.Path), Make(build, file))], []);
        foreach (var atlas in files[true].GroupBy(static file => Path.GetDirectoryName(file.Path)!.Replace('\\', '/')))
            yield return AtlasOf(build, atlas.Key, [.. atlas.OrderBy(static file => file.Path, StringComparer.Ordinal)]);
    }

    static SourceAsset AtlasOf(ContentBuild build, string folder, MadeFile[] files)
    {
        var name = Path.GetFileName(folder);
        var key = build.Cache.Need(Cache.KeyOf(files.Select(file => KeyOf(build, file)).Prepend(AtlasPacker.Version).Prepend(name)));
        return new SourceAsset($"{folder}.tmpl", key, () => BundleFile.Read(build.Cache.Get(key, () => Pack(build, name, files))), []);
    }

    static byte[] Pack(ContentBuild build, string name, MadeFile[] files)
    {
        var made = files.AsParallel().AsOrdered().Select(file => (Name: Path.GetFileName(file.Path), Data: Make(build, file))).ToArray();
        return BundleFile.Write(AtlasPacker.Pack(name, made));
    }

    static byte[] Make(ContentBuild build, MadeFile file)
    {
        try
        {
            return build.Cache.Get(KeyOf(build, file), KindOf(file.Path) == AssetKind.Sound ? () => Play(file) : file.Make);
        }
        catch (Exception exception) when (exception is not IOException)
        {
            throw new FormatException($"{file.Path} can't be made from {file.Inputs}: {exception.Message}", exception);
        }
    }

    /// <summary>One after the other: while a piece of music is played, each of its instruments takes its whole length in memory.</summary>
    static byte[] Play(MadeFile file)
    {
        lock (hall)
            return file.Make();
    }

    static string KeyOf(ContentBuild build, MadeFile file) => build.Cache.Need(Cache.KeyOf(file.Code, file.Path, file.Inputs));

    static AssetKind KindOf(string path) => Path.GetExtension(path) switch
    {
        ".png" => AssetKind.Image,
        ".mp3" => AssetKind.Sound,
        _ => AssetKind.Bytes,
    };
}
