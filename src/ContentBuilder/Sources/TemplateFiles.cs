/*
 * Reads the theme files into the build's looks, then turns the files of four other folders into
 * assets, chosen by extension. Templates have the looks applied before they are packed, so the
 * theme loop must finish before the first template is read. Find is an iterator: nothing happens
 * until its result is enumerated. A file whose XML is broken is reported to the build and left
 * out; other exceptions end the enumeration.
 */
using System.Xml;
using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Sources;

/// <summary>Templates, with their looks written out, and the clips and skeletons that lie beside them.</summary>
sealed class TemplateFiles : IContentSource
{
    static readonly (string Folder, string Path)[] places = [("modules", "Modules"), ("animations", "Animations"), ("sprites", "Sprite"), ("bonar", "Bonar")];

    public IEnumerable<SourceAsset> Find(ContentBuild build)
    {
        foreach (var (path, file) in build.Files("theme", "*.xml"))
            Guard(build, path, () => build.Looks.Add(File.ReadAllText(file), path));
        foreach (var (folder, place) in places)
            foreach (var (path, file) in build.Files(folder, "*.*"))
                if (Guard(build, path, () => Read($"{place}/{path}", file, build.Looks)) is { } asset)
                    yield return asset;
    }

    static SourceAsset? Read(string path, string file, Looks looks)
    {
        switch (Path.GetExtension(path))
        {
            case ".xml":
                // Renamed before the looks are applied, so they and the asset get the same path:
                // "a/b.xml" in modules is "Modules/a/b.tmpl" to both.
                path = Path.ChangeExtension(path, ".tmpl");
                var node = looks.Apply(TemplateXml.Read(File.ReadAllText(file), Path.GetFileNameWithoutExtension(path)), path);
                // Any field value with a slash counts as a mention, whatever the field is called.
                // ProgramResources follows these to pack what its own templates need.
                var mentions = node.All().SelectMany(static element => element.Fields).Select(static field => field.Value).Where(static value => value.Contains('/')).Distinct();
                return SourceAsset.From(path, AssetKind.Template, PackedTemplate.Write(node), [.. mentions]);
            case ".anim":
                return SourceAsset.From(path, AssetKind.Clip, File.ReadAllBytes(file));
            case ".skeleton":
                return Skeleton(path, File.ReadAllBytes(file));
            default:
                return null;
        }
    }

    static SourceAsset Skeleton(string path, byte[] data)
    {
        var atlas = System.Xml.Linq.XDocument.Load(new MemoryStream(data)).Root!.Attribute("atlas")?.Value;
        return SourceAsset.From(Path.ChangeExtension(path, null) + "_SkeletonData.asset", AssetKind.Skeleton, data, atlas is null ? [] : [atlas]);
    }

    /// <summary>
    /// Null makes Find skip the file, just as an unknown extension does.
    /// </summary>
    static T? Guard<T>(ContentBuild build, string path, Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (XmlException exception)
        {
            build.Report($"{path}: {exception.Message}");
            return null;
        }
    }

    static void Guard(ContentBuild build, string path, Action read) => Guard<object>(build, path, () =>
    {
        read();
        return null;
    });
}
