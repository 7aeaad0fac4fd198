using Sixfold.ContentBuilder;

namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    Dictionary<string, string> record = [];

    string BundleFolder => Path.Combine(Desktop.DataFolder, "assetbundle");

    /// <summary>A template for this client only, written like those in content/modules: "Module/Template" and its XML, with the looks of the theme.</summary>
    public void AddTemplate(string name, string xml)
    {
        var file = Path.GetFileName(name);
        var bundle = $"{name.Replace('/', '_')}.bundle";
        var packed = PackedTemplate.Write(Content.Looks.Apply(TemplateXml.Read(xml, file), name));
        File.WriteAllBytes(Path.Combine(BundleFolder, bundle), BundleFile.Write([new BundlePart(file, AssetKind.Template, packed)]));
        record[$"{file}.tmpl"] = bundle;
        AssetManager.Instace.Initialization(record);
    }

    /// <summary>The client finds its bundles where an earlier start would have left them.</summary>
    void LinkBundles()
    {
        Directory.CreateDirectory(BundleFolder);
        var bundles = Content.Outputs.PathOf("bundles");
        foreach (var file in Directory.EnumerateFiles(bundles, "*", SearchOption.AllDirectories))
        {
            var link = Path.Combine(BundleFolder, Path.GetRelativePath(bundles, file));
            Directory.CreateDirectory(Path.GetDirectoryName(link)!);
            File.CreateSymbolicLink(link, file);
        }

        record = AssetRecord.Read(File.ReadAllText(Path.Combine(bundles, "abRecord.txt")));
        AssetManager.Instace.Initialization(record);
    }
}
