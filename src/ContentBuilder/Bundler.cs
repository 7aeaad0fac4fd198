using System.Text;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder;

/// <summary>Puts assets into bundles, and writes the record that tells clients which bundle holds what, and the list of what each bundle needs.</summary>
sealed class Bundler(ContentBuild build)
{
    public const string Folder = "bundles";

    const string version = "2";

    /// <summary>What is in a bundle is made side by side as well, and all of it is held until the bundle is written.</summary>
    const int few = 2;

    readonly Dictionary<string, string> bundleOf = [];

    /// <summary>By their names.</summary>
    public SortedDictionary<string, OutputFile> Write()
    {
        var bundles = Distribute();
        var files = SideBySide.Make(bundles, bundle =>
        {
            var key = Cache.KeyOf(bundle.Value.Select(static asset => $"{asset.Path} {asset.Key}").Prepend(version));
            return build.Outputs.Write($"{Folder}/{bundle.Key}", key, () => Pack(bundle.Value));
        }, few);
        var written = new SortedDictionary<string, OutputFile>(bundles.Keys.Zip(files).ToDictionary(), StringComparer.Ordinal);
        written["abRecord.txt"] = build.Outputs.Write($"{Folder}/abRecord.txt", Encoding.UTF8.GetBytes(Record()));
        var manifest = BundleManifest.Write(bundles.Select(bundle => (bundle.Key, Needed(bundle.Key, bundles))));
        written["assetbundle"] = build.Outputs.Write($"{Folder}/assetbundle", BundleFile.Write([new BundlePart("AssetBundleManifest", AssetKind.Manifest, manifest)]));
        return written;
    }

    public static byte[] Pack(IReadOnlyCollection<SourceAsset> assets) => BundleFile.Write(SideBySide.Make(assets, static asset => asset.Parts()).SelectMany(static parts => parts));

    /// <summary>Two assets that a bundle would know by one name get different ones.</summary>
    SortedDictionary<string, List<SourceAsset>> Distribute()
    {
        var bundles = new SortedDictionary<string, List<SourceAsset>>(StringComparer.Ordinal);
        foreach (var asset in build.Assets.OrderBy(static asset => asset.Path, StringComparer.Ordinal))
        {
            var name = asset.Bundle;
            for (var number = 2; bundles.TryGetValue(name, out var others) && others.Exists(other => other.Name == asset.Name && Path.GetExtension(other.Path) == Path.GetExtension(asset.Path)); number++)
                name = asset.Bundle.Replace(".", $"{number}.");
            if (!bundles.TryGetValue(name, out var bundle))
                bundles[name] = bundle = [];
            bundle.Add(asset);
            if (!bundleOf.TryAdd(asset.Path, name))
                build.Report($"{asset.Path} exists twice");
        }

        return bundles;
    }

    /// <summary>Clients look for the bare file name first, so it stands there only when it means one asset.</summary>
    string Record()
    {
        var counts = bundleOf.Keys.CountBy(static path => Path.GetFileName(path)).ToDictionary();
        var record = new StringBuilder();
        foreach (var (path, bundle) in bundleOf.OrderBy(static entry => entry.Key, StringComparer.Ordinal))
            record.Append(counts[Path.GetFileName(path)] == 1 ? Path.GetFileName(path) : path).Append('=').Append(bundle).Append('\n');
        return record.ToString();
    }

    IEnumerable<string> Needed(string bundle, SortedDictionary<string, List<SourceAsset>> bundles)
    {
        var needed = new SortedSet<string>(StringComparer.Ordinal);
        var open = new Queue<string>([bundle]);
        while (open.TryDequeue(out var next))
            foreach (var mention in bundles[next].SelectMany(static asset => asset.Mentions))
                if (Mentioned(mention) is { } other && other != bundle && needed.Add(other))
                    open.Enqueue(other);
        return needed;
    }

    /// <summary>A text may be a path, "Module/Template" or "Module/Atlas:picture".</summary>
    string? Mentioned(string text) => bundleOf.GetValueOrDefault(text)
        ?? bundleOf.GetValueOrDefault(Engine.Assets.TemplatePath(text))
        ?? bundleOf.GetValueOrDefault(Engine.Assets.AtlasPath(text.Split(':')[0]));
}
