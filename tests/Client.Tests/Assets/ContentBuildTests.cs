using Sixfold.ContentBuilder;

namespace Sixfold.Tests;

public sealed class ContentBuildTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;

    public ContentBuildTests()
    {
        Write("modules/Hall/HallModule.xml", """<Panel name="Hall"><Use template="Shared/Row" name="Row"/></Panel>""");
        Write("modules/Hall/Row.xml", "<Label text='hall'/>");
        Write("modules/Shared/Row.xml", "<Label text='shared'/>");
        Write("sounds/none.txt", "");
        Write("tables/none.txt", "");
        Write("channel/channel_define.txt", "NW_TEST");
        Write("channel/channel_map.txt", "NW_TEST|nwtest");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ClientsFetchOnlyWhatHasChanged()
    {
        var first = Build("build");
        Assert.Equal(0, Build("build").Outputs.WrittenCount);
        Assert.Equal(first.Bundles, Build("other").Bundles);

        Write("modules/Hall/Row.xml", "<Label text='great hall'/>");
        var second = Build("build");
        Assert.Equal(("1", "2"), (first.Values["resversion"], second.Values["resversion"]));
        Assert.Equal(["modules/hall.bundle"], second.Bundles.Except(first.Bundles).Select(static changed => changed.Key));

        // Every listed file lies where clients will ask for it, and is what the list says.
        var served = Path.Combine(folder, "build", second.ResourceFolder);
        var lines = File.ReadAllLines(Path.Combine(served, "files2.txt"));
        Assert.Equal(second.Bundles.Count, lines.Length);
        Assert.All(lines, line => Assert.Equal(line.Split('|')[1], Util.md5file(Path.Combine(served, "assetbundle", line.Split('|')[0]))));
        Assert.False(File.Exists(Path.Combine(served, "files1.txt")));
    }

    [Fact]
    public void NamesThatExistTwiceAreFoundByTheirWholePath()
    {
        var build = Build("build");
        var record = AssetRecord.Read(File.ReadAllText(build.Outputs.PathOf("bundles/abRecord.txt")));
        Assert.Equal("modules/hall.bundle", record["Modules/Hall/Row.tmpl"]);
        Assert.Equal("modules/shared.bundle", record["Modules/Shared/Row.tmpl"]);
        Assert.Equal("modules/hall.bundle", record["HallModule.tmpl"]);
        Assert.DoesNotContain("Row.tmpl", record.Keys);
        Assert.Equal(["modules/shared.bundle"], Bundle.Open(build.Outputs.PathOf("bundles/assetbundle"))!.Load<BundleManifest>("AssetBundleManifest")!.DependenciesOf("modules/hall.bundle"));
    }

    ContentBuild Build(string output)
    {
        var build = new ContentBuild(Path.Combine(folder, "content"), Path.Combine(folder, output));
        build.Run();
        Assert.Empty(build.Problems);
        return build;
    }

    void Write(string path, string text)
    {
        var full = Path.Combine(folder, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllText(full, text);
    }
}
