/*
 * Loads text assets through the AssetManager from bundles written into a temporary folder, some of
 * them whole, some damaged or absent. The constructor points the services at the folder, writes
 * the bundles and their manifest, and then hands the manager the table from asset to bundle. Log
 * lines are collected in a list, because a failed load returns null and only the log tells why.
 * The manager is shared by the whole process, so Dispose has to undo this.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class AssetManagerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    readonly List<string> lines = [];

    public AssetManagerTests()
    {
        Services.Desktop = new HostDesktop(folder, folder);
        Services.Preferences = new FilePreferences(Path.Combine(folder, "preferences"));
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST;
        Log.Written += Hear;
        Write("one.bundle", "first", "second");
        Write("two.bundle", "third");
        Directory.CreateDirectory(Path.Combine(folder, "assetbundle"));
        File.WriteAllBytes(Path.Combine(folder, "outside.bundle"), Pack("secret"));
        // Three bytes are missing at the end, so the file is shorter than it says.
        File.WriteAllBytes(Path.Combine(folder, "assetbundle/damaged.bundle"), Pack("fourth")[..^3]);
        // One byte has changed.
        var sixth = Pack("sixth");
        // Flips one bit near the end and leaves the length as it was, so only a look at the
        // content can tell.
        sixth[^2] ^= 1;
        File.WriteAllBytes(Path.Combine(folder, "assetbundle/changed.bundle"), sixth);
        // The manifest makes one.bundle depend on two.bundle, which is why loading "second" logs
        // two.bundle.
        File.WriteAllBytes(Path.Combine(folder, "assetbundle/assetbundle"),
            BundleFile.Write([new BundlePart("AssetBundleManifest", AssetKind.Manifest, BundleManifest.Write([("one.bundle", ["two.bundle"])]))]));
        AssetManager.Instace.Initialization(new()
        {
            ["first.txt"] = "one.bundle",
            ["Folder/second.txt"] = "one.bundle",
            ["third.txt"] = "two.bundle",
            ["fourth.txt"] = "damaged.bundle",
            ["fifth.txt"] = "missing.bundle",
            ["sixth.txt"] = "changed.bundle",
            ["secret.txt"] = "../outside.bundle",
            ["absent.txt"] = "one.bundle",
        });
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        // Empties the table so that later tests don't look for bundles in the deleted folder.
        AssetManager.Instace.Initialization([]);
        ((FilePreferences)Services.Preferences).Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// "any/where/first.txt" is found by its file name alone. "second.txt" is listed with its
    /// folder, so "Other/second.txt" finds nothing. "absent.txt" is listed for a bundle that exists
    /// but doesn't hold it.
    /// </summary>
    [Theory]
    [InlineData("any/where/first.txt", "first", "")]
    [InlineData("Folder/second.txt", "second", "依赖文件==>two.bundle")]
    [InlineData("Other/second.txt", null, "")]
    [InlineData("fourth.txt", null, "cut short")]
    [InlineData("fifth.txt", null, "Please load the AssetBundle 'missing.bundle ' first.")]
    [InlineData("sixth.txt", null, "sixth in")]
    [InlineData("secret.txt", null, "Please load the AssetBundle '../outside.bundle ' first.")]
    [InlineData("absent.txt", null, "Load Asset 'absent.txt' Failed!")]
    public void AssetsAreFoundByNameThenByPath(string path, string? expected, string line)
    {
        var text = AssetManager.Instace.LoadTextAsset(path);
        Assert.Equal(expected, text is null ? null : System.Text.Encoding.UTF8.GetString(text));
        Assert.Contains(lines.Append(""), logged => logged.Contains(line));
    }

    [Fact]
    public void AMissingBundleIsTriedAgainOnlyAfterARelease()
    {
        Assert.Null(AssetManager.Instace.LoadTextAsset("fifth.txt"));
        Write("missing.bundle", "fifth");
        // The file is there by now, but the failure is remembered until Release.
        Assert.Null(AssetManager.Instace.LoadTextAsset("fifth.txt"));
        AssetManager.Instace.Release();
        Assert.NotNull(AssetManager.Instace.LoadTextAsset("fifth.txt"));
    }

    void Write(string bundle, params string[] names)
    {
        Directory.CreateDirectory(Path.Combine(folder, "assetbundle"));
        File.WriteAllBytes(Path.Combine(folder, "assetbundle", bundle), Pack(names));
    }

    /// <summary>
    /// Each part holds its own name as its content, so the loaded text shows which part was found.
    /// </summary>
    static byte[] Pack(params string[] names) => BundleFile.Write(names.Select(static name => new BundlePart(name, AssetKind.Bytes, System.Text.Encoding.UTF8.GetBytes(name))));

    void Hear(LogLevel level, string line) => lines.Add(line);
}
