/*
 * Turns the listed files into assets: one for each file, but a single atlas for each folder below
 * "Atlases/". Find only works out keys; drawing waits until Parts is called, and its results go
 * through the cache. Atlases are cached twice, as single pictures and as the packed whole, so one
 * changed picture is redrawn alone before repacking.
 */
using Sixfold.Art;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Sources;

/// <summary>Pictures and sounds that are drawn and synthesised from descriptions.</summary>
sealed class MadeFiles : IContentSource
{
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
        // Working out the files' keys also marks each picture as needed, so Sweep keeps them even
        // when the packed atlas is found and nobody asks for them. The files come sorted, which
        // keeps this key the same however they were listed.
        var key = build.Cache.Need(Cache.KeyOf(files.Select(file => KeyOf(build, file)).Prepend(AtlasPacker.Version).Prepend(name)));
        return new SourceAsset($"{folder}.tmpl", key, () => BundleFile.Read(build.Cache.Get(key, () => Pack(build, name, files))), []);
    }

    static byte[] Pack(ContentBuild build, string name, MadeFile[] files)
    {
        var made = SideBySide.Make(files, file => (Path.GetFileName(file.Path), Make(build, file)));
        return BundleFile.Write(AtlasPacker.Pack(name, made));
    }

    static byte[] Make(ContentBuild build, MadeFile file)
    {
        try
        {
            return build.Cache.Get(KeyOf(build, file), file.Make);
        }
        catch (Exception exception) when (exception is not IOException)
        {
            // Program prints the message of a FormatException, so the writer of the description
            // learns which file failed. An IOException passes unchanged, as its cause is not the
            // description.
            throw new FormatException($"{file.Path} can't be made from {file.Inputs}: {exception.Message}", exception);
        }
    }

    static string KeyOf(ContentBuild build, MadeFile file) => build.Cache.Need(Cache.KeyOf(file.Code, file.Path, file.Inputs));

    static AssetKind KindOf(string path) => Path.GetExtension(path) switch
    {
        ".png" => AssetKind.Image,
        ".mp3" => AssetKind.Sound,
        _ => AssetKind.Bytes,
    };
}
