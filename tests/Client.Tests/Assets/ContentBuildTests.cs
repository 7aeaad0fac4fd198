/*
 * Builds a small content folder and checks what clients would be given: bundles, version, file
 * list and asset record. The constructor writes a Hall and a Shared module that both have a
 * template called Row, and Hall uses the shared one, which gives the tests a double name and a
 * dependency between bundles. Each test then changes files through SmallContent, builds and looks
 * at the result.
 */
namespace Sixfold.Tests;

public sealed class ContentBuildTests : IDisposable
{
    readonly SmallContent content = new();

    public ContentBuildTests()
    {
        content.Write("modules/Hall/HallModule.xml", """<Panel name="Hall"><Use template="Shared/Row" name="Row"/></Panel>""");
        content.Write("modules/Hall/Row.xml", "<Label text='hall'/>");
        content.Write("modules/Shared/Row.xml", "<Label text='shared'/>");
    }

    public void Dispose() => content.Dispose();

    [Fact]
    public void ClientsFetchOnlyWhatHasChanged()
    {
        var first = content.Build();
        // Nothing has changed, so a second build writes no file.
        Assert.Equal(0, content.Build().Outputs.WrittenCount);
        Assert.Equal(first.Bundles, content.Build("other").Bundles);

        content.Write("modules/Hall/Row.xml", "<Label text='great hall'/>");
        var second = content.Build();
        // The rebuild without changes did not raise the version; only the new text did.
        Assert.Equal(("1", "2"), (first.Values["resversion"], second.Values["resversion"]));
        // Shared/Row has the same name but was not touched, so its bundle keeps its entry.
        Assert.Equal(["modules/hall.bundle"], second.Bundles.Except(first.Bundles).Select(static changed => changed.Key));

        // Every listed file lies where clients will ask for it, and is what the list says.
        var served = second.Outputs.PathOf(second.ResourceFolder);
        var lines = File.ReadAllLines(Path.Combine(served, "files2.txt"));
        Assert.Equal(second.Bundles.Count, lines.Length);
        // A line is the bundle's path, a bar and the MD5 of the file.
        Assert.All(lines, line => Assert.Equal(line.Split('|')[1], Util.md5file(Path.Combine(served, "assetbundle", line.Split('|')[0]))));
        Assert.False(File.Exists(Path.Combine(served, "files1.txt")));
    }

    /// <summary>Players would never hear of a cell that is left out, so nobody gets to play with it.</summary>
    [Theory]
    [InlineData("<data id='1' gold_cost='viel'/>", ", line 2: gold_cost=\"viel\" is no Int32")]
    [InlineData("<data id='1' gold_kost='5'/>", ", line 2: XmlItemShop has no field 'gold_kost'")]
    [InlineData("<data id='1'", ": ")]
    public void AWrongRowStopsTheBuildWithItsFileAndLine(string row, string problem)
    {
        // The row stands on the second line of the file, which is the line the messages have to
        // name.
        content.Write("tables/XmlItemShop.xml", $"<table>\n{row}\n</table>");
        Assert.Contains("XmlItemShop.xml" + problem, Assert.Throws<FormatException>(() => content.Build()).Message);
    }

    [Fact]
    public void NamesThatExistTwiceAreFoundByTheirWholePath()
    {
        var build = content.Build();
        var record = AssetRecord.Read(File.ReadAllText(build.Outputs.PathOf("bundles/abRecord.txt")));
        // Both Rows are listed by whole path and the bare "Row.tmpl" is not, as it could mean
        // either. HallModule exists once, so its file name is enough.
        Assert.Equal("modules/hall.bundle", record["Modules/Hall/Row.tmpl"]);
        Assert.Equal("modules/shared.bundle", record["Modules/Shared/Row.tmpl"]);
        Assert.Equal("modules/hall.bundle", record["HallModule.tmpl"]);
        Assert.DoesNotContain("Row.tmpl", record.Keys);
        Assert.Equal(["modules/shared.bundle"], Bundle.Open(build.Outputs.PathOf("bundles/assetbundle"))!.Load<BundleManifest>("AssetBundleManifest")!.DependenciesOf("modules/hall.bundle"));
    }
}
