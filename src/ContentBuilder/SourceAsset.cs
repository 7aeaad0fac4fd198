using Sixfold.Engine;

namespace Sixfold.ContentBuilder;

/// <summary>Something that clients can load by its path.</summary>
/// <param name="Path">As the client asks for it, for example "Modules/Sample/Notice.tmpl".</param>
/// <param name="Key">Changes whenever the parts do.</param>
/// <param name="Parts">What goes into the bundle; the asset itself comes first. Called on any thread.</param>
/// <param name="Mentions">Texts in it that may name other assets.</param>
public sealed record SourceAsset(string Path, string Key, Func<IReadOnlyList<BundlePart>> Parts, IReadOnlyList<string> Mentions)
{
    /// <summary>What bundles know it by.</summary>
    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);

    /// <summary>The bundle it asks for; by default one for each module, or for each folder of other assets.</summary>
    public string Bundle { get; init; } = BundleOf(Path.Split('/'));

    public static SourceAsset From(string path, AssetKind kind, byte[] data, IReadOnlyList<string>? mentions = null) =>
        new(path, Cache.KeyOf(data), () => [new BundlePart(System.IO.Path.GetFileNameWithoutExtension(path), kind, data)], mentions ?? []);

    /// <summary>Bundle names hold no "-" and only the dot of their ending, since clients cut checksums out there.</summary>
    static string BundleOf(string[] folders)
    {
        var place = folders[0] is "Atlases" or "Texture" ? "Modules" : folders[0];
        return (folders.Length > 2 ? $"{place}/{folders[1]}" : place).ToLowerInvariant().Replace("-", "").Replace(".", "") + ".bundle";
    }
}

/// <summary>One kind of assets in the content folder. Sources are found by this interface.</summary>
public interface IContentSource
{
    IEnumerable<SourceAsset> Find(ContentBuild build);
}

/// <summary>
/// Files that the server hands out or that come with the program, made after the bundles. Steps are found by this interface
/// and write through <see cref="ContentBuild.Outputs"/>, which does nothing when nothing has changed.
/// </summary>
public interface IBuildStep
{
    /// <summary>Lower ones run first.</summary>
    int Order => 0;

    void Run(ContentBuild build);
}
